/*
 * Writes a picture for each name in a fixed list by copying one of the common icons. Generate goes
 * through Common and has EquipmentIcons.Recoloured load each icon, without passing any colours, so
 * the copies look the same as their sources. Nothing is drawn here: a new look for an icon comes
 * from the file in Pictures/Icons, and it reaches all the names that point to it.
 */
namespace Vitrail.Tables;

/// <summary>The icons of features that open, of the sources of materials, of sign-in methods, of empty slots and of the season's own quests: common icons under the names that the tables give them.</summary>
public sealed class FeatureIcons : ITableGenerator
{
    /// <summary>
    /// Keys are paths below Pictures, with the atlas as folder; values are file names in
    /// Pictures/Icons without ".json". Some subjects stand here under two names, such as
    /// icon_feature_bossMode and icon_bossMode, and both have to be changed to keep them alike. A
    /// key written twice raises no error: the later entry replaces the earlier.
    /// </summary>
    private static readonly Dictionary<string, string> Common = new()
    {
        ["AtlasElement/icon_feature_shopResources"] = "shop",
        ["AtlasElement/icon_feature_shopCard"] = "golden-card",
        ["AtlasElement/icon_feature_shopVendor"] = "bag",
        ["AtlasElement/icon_feature_dailyLogin"] = "calendar",
        ["AtlasElement/icon_feature_achievement"] = "trophy",
        ["AtlasElement/icon_feature_hardHellMode"] = "flame",
        ["AtlasElement/icon_feature_bossMode"] = "chapel-seal",
        ["AtlasElement/icon_feature_pet"] = "companion",
        ["AtlasElement/icon_feature_character2"] = "user",
        ["AtlasElement/icon_feature_character3"] = "user",
        ["AtlasElement/icon_feature_character4"] = "user",
        ["AtlasElement/icon_feature_character5"] = "user",
        ["AtlasElement/icon_feature_costume"] = "costume",
        ["AtlasElement/icon_feature_newsPopup"] = "mail",
        ["AtlasElement/icon_feature_bloodTower"] = "tower",
        ["AtlasElement/icon_feature_battlePass"] = "scroll",
        ["AtlasElement/icon_feature_arena"] = "laurel",
        ["AtlasElement/icon_feature_wing"] = "wing",
        ["AtlasElement/icon_community"] = "globe",
        ["AtlasElement/icon_plus"] = "plus",
        ["AtlasElement/icon_playgames"] = "swords",
        ["AtlasElement/icon_gamecenter"] = "trophy",
        ["AtlasElement/icon_apple"] = "key",
        ["AtlasElement/icon_facebook"] = "user",
        ["AtlasElement/icon_shopResources"] = "shop",
        ["AtlasElement/icon_challenge"] = "laurel",
        ["AtlasElement/icon_achievement"] = "trophy",
        ["AtlasElement/icon_bossMode"] = "chapel-seal",
        ["AtlasElement/icon_bloodTower"] = "tower",
        ["IconAtlas/icon_shopVendor"] = "bag",
        ["IconAtlas/icon_inventory_Helmet"] = "helmet",
        ["IconAtlas/icon_inventory_Armor"] = "armour",
        ["IconAtlas/icon_inventory_Set"] = "costume",
        ["IconAtlas/icon_inventory_set_item_Weapon"] = "sword",
        ["IconAtlas/icon_inventory_set_item_Helmet"] = "helmet",
        ["IconAtlas/icon_inventory_set_item_ChestArmor"] = "armour",
        ["IconAtlas/icon_inventory_set_item_Pant"] = "trousers",
        ["IconAtlas/icon_inventory_set_item_Amulet"] = "amulet",
        ["IconAtlas/icon_inventory_set_item_Ring"] = "ring",
        ["IconAtlas/icon_inventory_set_item_Wing"] = "wing",
        ["IconAtlas/icon_achievement_tab_daily"] = "clock",
        ["IconAtlas/icon_achievement_tab_weekly"] = "scroll",
        ["IconAtlas/icon_achievement_tab_monthly"] = "calendar",
        ["IconAtlas/icon_achievement_tab_achievement"] = "trophy",
        ["IconAtlas/icon_achievement_tab_challenge"] = "swords",
        ["IconAtlas/icon_achievement_group_411"] = "potion",
        ["IconAtlas/icon_achievement_group_419"] = "map",
    };

    /// <summary>
    /// Each entry reads its file again, so names that share an icon still get separate nodes, and
    /// changing one leaves the others alone. Reading happens while the result is enumerated, which
    /// is also when a missing icon file throws.
    /// </summary>
    public IEnumerable<(string Name, object Table)> Generate() => Common.Select(icon => ($"Pictures/{icon.Key}", (object)EquipmentIcons.Recoloured(icon.Value)));
}
