/*
 * Keeps picture atlas names as compile-time constants; another assembly that uses one holds a copy
 * of its value until it is rebuilt.
 */
namespace Vitrail.Shell;

/// <summary>The atlases of content/Pictures.</summary>
public static class AtlasNames
{
    public const string EQUIPMENT_ICON = "EquipmentIcon";
    public const string ICON_ATLAS = "IconAtlas";
    public const string ATLAS_ELEMENT = "AtlasElement";
    /// <summary>
    /// The value turns the words round: "SkillIcon".
    /// </summary>
    public const string ICON_SKILL = "SkillIcon";
    public const string BATTLE_ATLAS = "BattleAtlas";
    public const string SHOP_ICON = "ShopIcon";
    public const string PET_ICON = "PetIcon";
    public const string COSTUME_ICON = "CostumeIcon";
}
