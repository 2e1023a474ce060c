/*
 * Gives picture names to code that shows settings, currencies and marks. The constants are plain
 * strings, and ICON_POTION alone is a prefix to be completed. Some values also occur in
 * SpriteNames, at times under another constant's name, so a renamed picture needs a change in both
 * classes.
 */
namespace Vitrail.Shell;

/// <summary>Pictures of settings, currencies and marks.</summary>
public static class IconNames
{
    public const string ICON_FPS = "icon_fps";
    public const string ICON_MUSIC = "icon_music";
    public const string ICON_SOUND = "icon_sound";
    public const string ICON_LOCK = "icon_lock";
    public const string ICON_LOCK_WHITE = "icon_lockWhite";
    public const string ICON_UNLOCK_WHITE = "icon_unlockWhite";
    public const string ICON_BLOOD = "icon_blood";
    public const string ICON_SOUL = "icon_soul";
    public const string ICON_NOTIFY = "icon_notify";
    /// <summary>
    /// Same picture as ICON_VANTLE_TOKEN; change both together.
    /// </summary>
    public const string ICON_VANTLE_TICKET = "icon_VantleToken";
    public const string ICON_VIDEO = "icon_video";
    public const string BG_3 = "bg_3";
    public const string ICON_SELECT = "icon_select";

    /// <summary>Followed by the potion type in lower case, "_" and the potion's id.</summary>
    public const string ICON_POTION = "icon_potion_";

    /// <summary>
    /// Differs from ICON_BLOOD here, but equals SpriteNames.ICON_BLOOD.
    /// </summary>
    public const string ICON_BLOOD2 = "icon_blood_resource";
    public const string ICON_SOUL2 = "icon_soul_resource";
    public const string ICON_ARENACOIN = "icon_arenaCoin_1";
    public const string ICON_VANTLE_TOKEN = "icon_VantleToken";
    public const string ICON_GOLDEN_CARD = "icon_GoldenCard";
    public const string ICON_WING_TOKEN = "icon_WingToken";
}
