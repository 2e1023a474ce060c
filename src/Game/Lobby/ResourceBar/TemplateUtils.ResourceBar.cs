/*
 * Builds a resource bar from its template under the given parent and returns its view.
 */
namespace Vitrail.Foundation;

public static partial class TemplateUtils
{
    public static UserResourcesView InstantiateUserResourcesView(SceneObject parent) =>
        InstantiateTemplate(parent, AssetPaths.USER_RESOURCES_VIEW)!.Get<UserResourcesView>()!;
}
