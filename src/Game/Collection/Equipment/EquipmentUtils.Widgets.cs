/*
 * Writes equipment names, icons, prices and material requirements into the widgets it is given.
 * Text and icon names are worked out first, and then set on the label or on a sprite with the
 * atlas that holds the icon. ShowMaterials fills a row of item views through ShowMaterial and
 * treats the leftover views separately. Widgets may be reused, so whatever a method skips keeps
 * its former look.
 */
namespace Vitrail.Collection;

/// <summary>Puts the names and icons of equipment on labels and sprites.</summary>
public static partial class EquipmentUtils
{
    /// <summary>
    /// Sets only the text; the label keeps its colour, unlike with ShowLbType and ShowLbName.
    /// </summary>
    public static void ShowLbRarity(Label label, Rarity rarity) => label.Text = ShowLbRarity(rarity);

    public static string ShowLbCombinedType(EquipmentCombinedType type) => Text($"{type}");

    /// <summary>As in "Rare Helm", in the word order of the language.</summary>
    public static string GetKindOfRarity(string kindTerm, Rarity rarity) =>
        string.Format(Text("KIND_OF_RARITY"), ShowLbRarity(rarity), Text(kindTerm));

    /// <summary>A weapon is called by its style.</summary>
    public static void ShowLbType(Label label, EquipmentConfigId id, CharacterId characterId, ConfigManager configManager)
    {
        // Weapon terms combine the style with the hero's group: style 2 in group 1 gives
        // WEAPONSTYLE2_CHAR1. Other pieces use the name of their type, which Text turns to upper
        // case later.
        var term =
            id.equipmentType == EquipmentType.Weapon
                ? $"WEAPONSTYLE{GetWeaponStyle(id, characterId, configManager)}_CHAR{characterId.GroupId}"
                : $"{id.equipmentType}";
        ShowInRarityColor(label, GetKindOfRarity(term, id.rarity), id.rarity);
    }

    /// <summary>
    /// A piece with an unknown visual still gets the fallback name, in the colour of its rarity.
    /// </summary>
    public static void ShowLbName(Label label, EquipmentConfigId id, CharacterId characterId, ConfigManager configManager) =>
        ShowInRarityColor(label, GetName(id, characterId, configManager), id.rarity);

    /// <summary>An unknown visual leaves the sprite as it is.</summary>
    public static void ShowEquipmentIcon(Sprite sprite, EquipmentConfigId id, CharacterId characterId, ConfigManager configManager)
    {
        // The pattern rejects both a null and an empty icon name.
        if (GetIconName(id, characterId, configManager) is { Length: > 0 } icon)
            sprite.Show(AtlasNames.EQUIPMENT_ICON, icon);
    }

    /// <summary>The placeholder of an empty slot.</summary>
    public static void ShowIconSlot(Sprite sprite, EquipmentType type) =>
        sprite.Show(AtlasNames.ICON_ATLAS, $"icon_inventory_set_item_{type}");

    public static void ShowRandomEquipment(Sprite sprite, EquipmentType type, int playStyle = 0) =>
        sprite.Show(AtlasNames.EQUIPMENT_ICON, GetRandomEquipmentIcon(type, playStyle));

    public static void ShowIconFragment(Sprite sprite, EquipmentType type) => sprite.Show(AtlasNames.ICON_ATLAS, GetIconFragment(type));

    /// <summary>
    /// The rarity is appended to the icon name as the enum spells it; the fragment's visual id is
    /// not used.
    /// </summary>
    public static void ShowEquipmentFragmentIcon(Sprite sprite, EquipmentFragmentID id, CharacterId characterId) =>
        sprite.Show(AtlasNames.EQUIPMENT_ICON, $"{GetIconNameNewFragment(id.equipmentType, characterId)}_{id.rarity}");

    /// <summary>
    /// Essences, like catalysts, have their icons in the shop atlas, not in the equipment one.
    /// </summary>
    public static void ShowEquipmentEssenceIcon(Sprite sprite, EquipmentEssenceId id) =>
        sprite.Show(AtlasNames.SHOP_ICON, GetEquipmentEssenceIcon(id));

    public static void ShowEquipmentCataLystIcon(Sprite sprite, EquipmentCatalystId id) =>
        sprite.Show(AtlasNames.SHOP_ICON, GetEquipmentCatalystIcon(id));

    /// <summary>Green if the hero can pay, red if not. Only prices in Blood and Soul are shown.</summary>
    public static void ShowPrice(PriceInfo price, ButtonWithPrice button, MainCharacterData hero)
    {
        // For other currencies the button is left untouched, so a reused one keeps its former
        // price and colour.
        if (price.ResourcesType is not (ResourcesType.Blood or ResourcesType.Soul))
            return;
        // After the check above, anything but Blood must be Soul. A new currency needs a branch
        // here as well as in that check.
        var (item, balance) =
            price.ResourcesType == ResourcesType.Blood ? (ItemType.Blood, hero.GetBlood()) : (ItemType.Soul, hero.GetSoul());
        button.Show(item, price.Price);
        // An exact balance is enough: at a price of 100, holding 100 shows green and holding 99
        // shows red.
        button.lb_price.Color = balance < price.Price ? Look.Shortage : Look.Growth;
    }

    /// <summary>Shows each requirement with the held and the needed amount. A click explains the material.</summary>
    /// <param name="hideEmpty">Hides the views that are left over instead of showing a lock in them.</param>
    public static void ShowMaterials(
        EquipmentCollectData piece,
        IReadOnlyList<ItemView> itemViews,
        List<MaterialInfo> materials,
        MainCharacterData hero,
        ConfigManager configManager,
        bool hideEmpty
    )
    {
        // Zip stops at the shorter list. With three views and two materials the third view falls
        // to the loop below; with more materials than views, the surplus is not shown.
        foreach (var (view, material) in itemViews.Zip(materials))
        {
            // An earlier call with hideEmpty may have switched this view off.
            view.Owner.Active = true;
            ShowMaterial(view, piece, material, hero, configManager);
            if (ToReward(material, piece, configManager) is { } reward)
                view.UpdateClickInfo(reward, hero, configManager);
        }
        // Skips as many views as there are materials, so it starts just where the loop above ended
        // and does nothing if no view is left.
        foreach (var view in itemViews.Skip(materials.Count))
        {
            view.ShowCraftMaterialLock();
            view.DisableCollider();
            // Set in both cases, so a view hidden earlier comes back with its lock when hideEmpty
            // is false.
            view.Owner.Active = !hideEmpty;
        }
    }

    private static void ShowMaterial(
        ItemView view,
        EquipmentCollectData piece,
        MaterialInfo material,
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        // For fragments this counts the whole type, although the view is given the id of one
        // rarity and visual.
        var held = GetMaterialRemain(piece, material, hero, configManager);
        // The kind of id picks the view's method. A requirement without a material id matches no
        // case and draws nothing.
        switch (GetMaterialId(material, piece, configManager))
        {
            case EquipmentFragmentID id:
                view.ShowEquipmentFragment(id, held, material.Quantity, hero.CharacterId(), configManager);
                break;
            case EquipmentEssenceId id:
                view.ShowEquipmentEssence(id, held, material.Quantity, showRequire: true);
                break;
            case EquipmentCatalystId id:
                view.ShowEquipmentCatalyst(id, held, material.Quantity, showRequire: true);
                break;
        }
    }

    private static void ShowInRarityColor(Label label, string text, Rarity rarity)
    {
        label.Text = text;
        // A rarity without a style changes the text only, and the label keeps its previous colour.
        if (GetHudConfigForRarity(rarity) is { } style)
            label.Color = style.color;
    }
}
