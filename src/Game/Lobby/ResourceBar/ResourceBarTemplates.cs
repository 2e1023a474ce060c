/*
 * Offers the creation of a resource bar as a static member of TemplateUtils, from the lobby's
 * namespace.
 */
namespace Vitrail.Lobby;

public static class ResourceBarTemplates
{
    extension(TemplateUtils)
    {
        public static UserResourcesView InstantiateUserResourcesView(SceneObject parent) =>
            TemplateUtils.InstantiateTemplate(parent, AssetPaths.USER_RESOURCES_VIEW)!.Get<UserResourcesView>()!;
    }
}
