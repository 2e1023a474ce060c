/*
 * Builds a character's resource path from its id and loads the scene object there through the
 * shared cache.
 */
namespace Vitrail.Shell;

/// <summary>Where the body of a character is.</summary>
public static class CharacterTemplateLoader
{
    /// <summary>
    /// Group 3 with sub-id 12 gives "Characters/Group_3/12/3_12".
    /// </summary>
    public static string ShowPath(CharacterId id) => $"Characters/Group_{id.GroupId}/{id.SubId}/{id.GroupId}_{id.SubId}";

    public static Promise<SceneObject?> Load(CharacterId id) =>
        ResourceLoaderPromise.Load<SceneObject>(ShowPath(id), ResourceContext.Dungeon, ResourceLoadMode.Async);
}
