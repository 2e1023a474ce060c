namespace Vitrail.Collection;

/// <summary>Puts the names and icons of equipment on labels and sprites.</summary>
public static partial class EquipmentUtils
{
    public static void ShowLbRarity(Label label, Rarity rarity) => label.Text = ShowLbRarity(rarity);

    public static string ShowLbCombinedType(EquipmentCombinedType type) => Text($"{type}");

    /// <summary>As in "Rare Helmet"; a weapon is called by its style.</summary>
    public static void ShowLbType(Label label, EquipmentConfigId id, CharacterId characterId, ConfigManager configManager)
    {
        var term =
            id.equipmentType == EquipmentType.Weapon
                ? $"WEAPONSTYLE{GetWeaponStyle(id, characterId, configManager)}_CHAR{characterId.GroupId}"
                : $"{id.equipmentType}";
        ShowInRarityColor(label, $"{ShowLbRarity(id.rarity)} {Text(term)}", id.rarity);
    }

    public static void ShowLbName(Label label, EquipmentConfigId id, CharacterId characterId, ConfigManager configManager) =>
        ShowInRarityColor(label, GetName(id, characterId, configManager), id.rarity);

    /// <summary>An unknown visual leaves the sprite as it is.</summary>
    public static void ShowEquipmentIcon(Sprite sprite, EquipmentConfigId id, CharacterId characterId, ConfigManager configManager)
    {
        if (GetIconName(id, characterId, configManager) is { Length: > 0 } icon)
            sprite.Show(AtlasNames.EQUIPMENT_ICON, icon);
    }

    /// <summary>The placeholder of an empty slot.</summary>
    public static void ShowIconSlot(Sprite sprite, EquipmentType type) =>
        sprite.Show(AtlasNames.ICON_ATLAS, $"icon_inventory_set_item_{type}");

    public static void ShowRandomEquipment(Sprite sprite, EquipmentType type, int playStyle = 0) =>
        sprite.Show(AtlasNames.EQUIPMENT_ICON, GetRandomEquipmentIcon(type, playStyle));

    public static void ShowIconFragment(Sprite sprite, EquipmentType type) => sprite.Show(AtlasNames.ICON_ATLAS, GetIconFragment(type));

    public static void ShowEquipmentFragmentIcon(Sprite sprite, EquipmentFragmentID id, CharacterId characterId) =>
        sprite.Show(AtlasNames.EQUIPMENT_ICON, $"{GetIconNameNewFragment(id.equipmentType, characterId)}_{id.rarity}");

    public static void ShowEquipmentEssenceIcon(Sprite sprite, EquipmentEssenceId id) =>
        sprite.Show(AtlasNames.SHOP_ICON, GetEquipmentEssenceIcon(id));

    public static void ShowEquipmentCataLystIcon(Sprite sprite, EquipmentCatalystId id) =>
        sprite.Show(AtlasNames.SHOP_ICON, GetEquipmentCatalystIcon(id));

    private static void ShowInRarityColor(Label label, string text, Rarity rarity)
    {
        label.Text = text;
        if (GetHudConfigForRarity(rarity) is { } style)
            label.Color = style.color;
    }
}
