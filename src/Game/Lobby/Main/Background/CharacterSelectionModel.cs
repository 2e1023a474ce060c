namespace Vitrail.Lobby;

/// <summary>A hero that the player doesn't own, holding the weapon of a style.</summary>
public sealed class CharacterSelectionModel(SceneObject container, int groupId, ReplaceEquipmentInfo weapon, ConfigManager configManager)
    : IModelLogic
{
    public string ModelPath => PathOf(groupId);

    public SceneObject ModelContainer => container;

    public IEnumerable<string> TemplateDependencyPaths => Enum.GetValues<Character>().Select(hero => PathOf(hero.ToInt()));

    /// <summary>Puts a weapon into a model's hand and plays the stance of its style.</summary>
    public static void Arm(ModelPreview model, int groupId, ReplaceEquipmentInfo weapon, ConfigManager configManager)
    {
        Utils.ReplaceEquipment(model.Owner, groupId, EquipmentType.Weapon, weapon, configManager, isShowOff: true, isCloneVfx: true);
        if (weapon.VisualId > 0)
            model.SetForcePlayStyle(true, StyleOf(weapon, groupId, configManager));
    }

    public static int StyleOf(ReplaceEquipmentInfo weapon, int groupId, ConfigManager configManager) =>
        EquipmentUtils.GetWeaponStyle(new(EquipmentType.Weapon, weapon.Rarity, weapon.VisualId), new(groupId, 1), configManager);

    public void OnInstantiateTemplate(ModelPreview model)
    {
        model.InitModelPreviewAnimationEvent(groupId);
        Arm(model, groupId, weapon, configManager);
    }

    private static string PathOf(int group) => CharacterTemplateLoader.ShowPath(new(group, 1));
}
