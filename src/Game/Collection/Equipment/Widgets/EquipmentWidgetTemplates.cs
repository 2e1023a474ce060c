/*
 * Builds the widget for each of five asset paths through Kit and names its root object after the
 * last segment of the path.
 */
namespace Vitrail.Collection;

/// <summary>The equipment widgets for views that create them by path. Templates use <see cref="EquipmentKit"/> directly.</summary>
[Template(AssetPaths.EQUIPMENT_VIEW)]
[Template(AssetPaths.NEW_EQUIPMENT_CHARACTER_VIEW)]
[Template(AssetPaths.SKILL_VIEW)]
[Template(AssetPaths.SKILL_VIEW_EQUIPMENT_VIEW)]
[Template(AssetPaths.BUTTON_LOCK_EQUIPMENT)]
internal sealed class EquipmentWidgetTemplates : ITemplate
{
    public SceneObject Build(string path)
    {
        var name = Path.GetFileName(path);
        // The default arm serves both skill paths; a path added to the attributes without an arm
        // of its own would also become a skill icon.
        return path switch
        {
            AssetPaths.EQUIPMENT_VIEW => Kit.Equipment(name),
            AssetPaths.NEW_EQUIPMENT_CHARACTER_VIEW => Kit.Equipment(name, hasSkills: true),
            AssetPaths.BUTTON_LOCK_EQUIPMENT => Kit.IconButton(name, "lock", size: 40).With(new ButtonEquipmentLock()),
            _ => Kit.Skill(name),
        };
    }
}
