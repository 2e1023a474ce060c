/*
 * Gives picture names for resources and progress as plain strings. Several values are shared with
 * IconNames, so compare values, not constant names, before replacing one class's constant with the
 * other's.
 */
namespace Vitrail.Shell;

/// <summary>Pictures of resources and of progress.</summary>
public static class SpriteNames
{
    public const string ICON_BLOOD = "icon_blood_resource";
    public const string ICON_SOUL = "icon_soul_resource";
    public const string ICON_STAR = "icon_star";
    public const string ICON_STAR_DARK = "icon_star_dark";
    public const string ICON_MASTERY_POINT = "icon_masteryPoint";
    /// <summary>
    /// Equals IconNames.ICON_BLOOD, while ICON_BLOOD above is "icon_blood_resource".
    /// </summary>
    public const string ICON_EXP = "icon_blood";
    public const string ICON_BOSS_ENTRY = "icon_bossEntry";
    public const string ICON_STAMINA = "stamina_key_1";
    public const string ICON_BLOOD_TOWER = "ticket_bloodTower";
    /// <summary>
    /// Same picture as ICON_BOSS_ENTRY.
    /// </summary>
    public const string ICON_BOSS_ENTRY_KEY = "icon_bossEntry";
    public const string ICON_EXPPOTION = "icon_expPotion";
    public const string ICON_ARENACOIN = "icon_arenaCoin_1";
    public const string ICON_OCULUS = "icon_oculus";
    public const string ICON_ARENA_TAG = "arenaticketicon";
}
