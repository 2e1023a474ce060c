/*
 * Builds sprite names from the ids of pieces, skills and materials, and draws rarity frames and
 * enhance marks onto widgets. The icon getters only return names, while ShowBgRarity,
 * ShowBorderRarity, ShowBgNameRarity and ShowLbEnhance change the widget they are given. Names are
 * put together from enum names and numbers, so renaming or renumbering an enum member changes
 * which picture is looked up.
 */
namespace Vitrail.Collection;

/// <summary>The pictures of equipment and its materials, and the frames that show their rarity.</summary>
public static partial class EquipmentUtils
{
    public const float FRAGMENT_SCALE = 1;

    /// <summary>The picture is the same for each rarity.</summary>
    public static string GetIconName(EquipmentType type, int visualId, Rarity rarity, CharacterId characterId, ConfigManager configManager)
    {
        var looks = configManager.GetConfig<EquipmentVisualConfig>();
        // A look without visual info gives an empty name; a known one ends in the name of Common,
        // whatever rarity is passed.
        return looks.IsFoundEquipmentVisualInfo(type, visualId)
            ? $"{looks.GetEquipmentVisualInfo(type, visualId).GetIcon(characterId)}_{Rarity.Common}"
            : "";
    }

    public static string GetIconName(EquipmentConfigId piece, CharacterId characterId, ConfigManager configManager) =>
        GetIconName(piece.equipmentType, piece.visualId, piece.rarity, characterId, configManager);

    /// <summary>The icon of a skill that a piece lends.</summary>
    public static string GetEquipmentSkill(EquipmentSkillInfo skill, CharacterId characterId, ConfigManager configManager) =>
        GetSkillIcon(new(characterId.GroupId, skill.EquipmentType.ToSkillCategory(configManager), skill.SkillId, 1), skill.WeaponPlayStyle);

    public static string GetSkillIcon(SkillId id, int weaponStyle)
    {
        // The weapon style enters the name only in the default case, so callers may pass any style
        // for the categories listed.
        var name = id.Category switch
        {
            SkillCategory.Resurrect => $"skillResurrection_{id.MinorId}",
            SkillCategory.Healing => $"skillHealing_{id.MinorId}",
            SkillCategory.Passive => $"passive{id.MinorId}",
            SkillCategory.PassiveEvent => $"passiveEvent{id.MinorId}",
            SkillCategory.PassiveStat => $"passiveStat{id.MinorId}",
            SkillCategory.PassiveRecovery => $"passiveRecovery{id.MinorId}",
            _ => $"skill{id.MinorId}_{weaponStyle}",
        };
        // Group 1 has no suffix: minor id 2 with style 3 gives "icon_skill2_3" there and
        // "icon_skill2_3_char2" for group 2.
        return id.GroupId == 1 ? $"icon_{name}" : $"icon_{name}_char{id.GroupId}";
    }

    /// <summary>The icon for any piece of a slot; weapons also have one per style.</summary>
    public static string GetRandomEquipmentIcon(EquipmentType type, int playStyle = 0) =>
        $"icon_random{type}_common{(type == EquipmentType.Weapon && playStyle != 0 ? $"_{playStyle}" : "")}";

    /// <summary>The icon for fragments of any piece of a slot. Wings have none.</summary>
    public static string GetIconFragment(EquipmentType type) => type < EquipmentType.Wing ? GetRandomEquipmentIcon(type) : "";

    /// <summary>The name of a rarity follows after "_".</summary>
    public static string GetIconNameNewFragment(EquipmentType type, CharacterId characterId) =>
        type.Group() switch
        {
            1 => $"weapon_broadSword_char{characterId.GroupId}",
            2 => "chestArmor_fragmentBodyArmor_char1",
            3 => "amulet_fragmentAmulet",
            _ => "wing_fragmentWing",
        };

    /// <summary>
    /// The rarity goes in as its number, not its name. Lower-casing is invariant, so the player's
    /// language cannot alter the name.
    /// </summary>
    public static string GetEquipmentEssenceIcon(EquipmentEssenceId essence) =>
        $"icon_essence_{essence.essenceType}_{(int)essence.rarity}".ToLowerInvariant();

    public static string GetEquipmentCatalystIcon(EquipmentCatalystId catalyst) =>
        $"icon_catalyst_{catalyst.catalystType}_{(int)catalyst.rarity}".ToLowerInvariant();

    /// <summary>
    /// One base picture serves every rarity; the colour from the rarity config tells them apart.
    /// </summary>
    public static void ShowBgRarity(Sprite sprite, Rarity rarity) =>
        Frame(sprite, "bg_rarity_base", ScriptableObjectData.RarityConfig.GetBGRarityInfo(rarity));

    public static void ShowBorderRarity(Sprite sprite, Rarity rarity) =>
        Frame(sprite, "border_rarity_base", ScriptableObjectData.RarityConfig.GetBorderRariryInfo(rarity));

    /// <summary>
    /// Here each rarity number has its own picture and no tint is set.
    /// </summary>
    public static void ShowBgNameRarity(Sprite sprite, Rarity rarity) => sprite.Show(AtlasNames.ATLAS_ELEMENT, $"name_rarity{(int)rarity}");

    /// <summary>"+3"; the mark disappears at 0.</summary>
    public static void ShowLbEnhance(Label? label, int level)
    {
        if (label == null)
            return;
        // The text is emptied at 0 even though the mark is hidden too, because a label without a
        // parent has no mark to hide.
        label.Text = level == 0 ? "" : $"+{level}";
        // The whole parent is switched, so anything else placed under it comes and goes with the
        // level.
        if (label.Owner.Parent is { } mark)
            mark.Active = level != 0;
    }

    /// <summary>
    /// Returns the text and touches no label; the enum name of the rarity is what gets looked up.
    /// </summary>
    public static string ShowLbRarity(Rarity rarity) => Text($"{rarity}");

    public static HUDTextInfo? GetHudConfigForRarity(Rarity rarity) => rarity.ToHudTextType().HudTextInfo();

    private static void Frame(Sprite sprite, string picture, RarityInfo? look)
    {
        sprite.Show(AtlasNames.ATLAS_ELEMENT, picture);
        // Without a look the picture is still shown, but no accent is set here.
        if (look != null)
            sprite.Accent = look.color;
    }
}
