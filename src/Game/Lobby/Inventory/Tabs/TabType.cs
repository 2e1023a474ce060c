/*
 * Maps each kind of tab to the asset path of the template that builds it. PetTab,
 * CharacterEquipmentTab and SetItem share one path, so the path alone does not tell them apart.
 */
namespace Vitrail.Lobby;

/// <summary>Chooses the template of a tab.</summary>
public enum TabType
{
    Default = 0,
    Shop = 1,
    PetTab = 2,
    CharacterEquipmentTab = 3,
    CharacterEquipmentSubTab = 4,
    Setting = 5,
    Leaderboard = 6,
    SeasonPromo = 7,
    StyleWeaponCharacterSelect = 8,
    News = 9,
    Arcana = 10,
    Costume = 11,
    SetItem = 12,
}

public static class TabTypeMethod
{
    /// <summary>
    /// Default and values without an arm of their own end at BASE_TAB_VIEW, so a member added to
    /// the enum but not here gets the plain tab and no exception.
    /// </summary>
    public static string GetPath(this TabType type) =>
        type switch
        {
            TabType.Shop => AssetPaths.SHOP_TAB_VIEW,
            TabType.PetTab or TabType.CharacterEquipmentTab or TabType.SetItem => AssetPaths.EQM_TAB_VIEW,
            TabType.CharacterEquipmentSubTab => AssetPaths.EQM_SUB_TAB_VIEW,
            TabType.Costume => AssetPaths.COSTUME_TAB_VIEW,
            TabType.Setting => AssetPaths.SETTING_TAB_VIEW,
            TabType.Leaderboard => AssetPaths.LEADERBOARD_TAB_VIEW,
            TabType.SeasonPromo => AssetPaths.SEASONPROMO_TAB_VIEW,
            TabType.StyleWeaponCharacterSelect => AssetPaths.STYLE_WEAPON_TAB_VIEW,
            TabType.News => AssetPaths.NEWS_TAB_VIEW,
            TabType.Arcana => AssetPaths.ARCANA_TAB_VIEW,
            _ => AssetPaths.BASE_TAB_VIEW,
        };
}
