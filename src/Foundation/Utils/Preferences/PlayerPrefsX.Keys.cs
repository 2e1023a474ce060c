/*
 * Gathers the keys that callers pass to the getters and setters of PlayerPrefsX, and the defaults
 * of some switches. The text of a key, not the name of its constant, finds a stored value: a
 * constant can be renamed freely, but a changed text starts again as a missing key.
 */
namespace Vitrail.Foundation;

/// <summary>The names under which settings, shown-once marks and daily counts are kept; players' files hold them as they are.</summary>
public static partial class PlayerPrefsX
{
    public const string LAST_VERSION_PLAY = "lastVersionPlay";
    /// <summary>
    /// The text says "disable" where the constant and its default say "enable". It serves only as a
    /// key, so its wording doesn't invert the stored value.
    /// </summary>
    public const string ENABLE_AI_CONFIG = "disableAIConfig";
    public const string ENABLE_TERRAIN_CONFIG = "enableTerrainConfig";
    public const string ENABLE_EFFECT_CONFIG = "enableEffectConfig";
    public const string ENABLE_SKILL_RARITY_CONFIG = "enableSkillRarityConfig";
    public const string ENABLE_CHAR3D_MAINMENU = "enableChar3DMainMenu";
    public const string ENABLE_GATE_EFFECT = "enableGateEffect";
    /// <summary>
    /// The digits belong to the key; with other digits the mark would count as not yet stored.
    /// </summary>
    public const string AUTO_NOTIFY_FEEDBACK_POPUP = "notifyFeedbackPopup20230806";
    /// <summary>
    /// IsOfDevice matches this key and the next two in a pattern, so they must stay constants. They
    /// are kept when another player takes over.
    /// </summary>
    public const string FPS_CONFIG = "fpsConfig";
    public const string MUSIC_CONFIG = "musicConfig";
    public const string SOUND_CONFIG = "soundConfig";
    public const string HAS_SHOW_DAILY_LOGIN = "hasShowDailyLogin";
    public const string HAS_SHOW_OFFER = "hasShowOffer";
    public const string HAS_SHOW_NEWS_POPUP = "hasShowNewsPopup";
    public const string HAS_SHOW_NEWS_EVENT_POPUP = "hasShowNewsEventPopup";
    public const string SHOW_DAMAGE = "showDamage";
    public const string SETTING_BIG_BUTTON = "BigButton";
    public const string SETTING_SWAP_DASH_JUMP = "SwapDashJump";
    public const string SETTING_TIGHT_LAYOUT = "TightLayout";
    public const string LAST_LOGIN_METHOD = "lastLoginMethod";
    /// <summary>
    /// Here too the text says "disable"; unlike the switches with defaults below, this one has no
    /// default constant.
    /// </summary>
    public const string ENABLE_TUT_CONFIG = "disableTutConfig";
    public const string LINKED_LOGIN_METHODS = "linkedLoginMethods";
    public const string HAS_DAILY_SUBSCRIPTION_POPUP = "hasDailySubscriptionPopup";
    public const string FREE_CAST_SKILL_CONFIG = "freeCastSkillConfig";
    public const string OVERRIDE_HP_CONFIG = "overrideHPConfig";
    public const string OVERRIDE_HP_CONFIG_VALUE = "overrideHPConfigValue";
    public const string OVERRIDE_DAMAGE_CONFIG = "overrideDamageConfig";
    public const string OVERRIDE_DAMAGE_CONFIG_VALUE = "overrideDamageConfigValue";
    /// <summary>
    /// The spelling is part of the key, so correcting it would lose what is already stored.
    /// </summary>
    public const string SKIP_ALL_TUT = "skllAllTut";
    public const string AD_COUNT_SHOP_SUPPLY = "adCountShopSupply";
    public const string AD_COUNT_SHOP_AEON = "adCountShopAeon";
    public const string AD_COUNT_SHOP_FEATURED_PET = "adCountShopFeaturedPET";
    public const string AD_COUNT_SHOP_FEATURED_EQUIPMENT = "adCountShopFeaturedEQM";
    public const string AD_COUNT_SHOP_FEATURED_WEAPON = "adCountShopFeaturedWeapon";
    /// <summary>
    /// The texts of the four FREE keys lack the "Shop" of their constants, so a text can't be
    /// derived from a name.
    /// </summary>
    public const string AD_COUNT_SHOP_FREE_WEAPON = "adCountFreeWeapon";
    public const string AD_COUNT_SHOP_FREE_ARMOR = "adCountFreeArmor";
    public const string AD_COUNT_SHOP_FREE_ACCESSORY = "adCountFreeAccessory";
    public const string AD_COUNT_SHOP_FREE_WING = "adCountFreeWing";
    public const string AD_COUNT_PVP_TICKET = "adCountPVPTicket";
    public const string AD_COUNT_BOSS_KEY = "adCountBossKey";
    public const string AD_COUNT_RESURRECT = "adCountResurrect";
    public const string AD_COUNT_VANTLETICKET = "adCountVantleTicket";
    public const string AD_COUNT_BLOOD_BONUS = "adCountBloodBonus";
    public const string AD_COUNT_DAILY_REWARD = "adCountDailyReward";
    public const string AD_COUNT_INSTANTCLEAR_MAP = "adCountInstantClearMap";
    public const string AD_COUNT_RAID_BLOODTOWER = "adCountRaidBloodTower";

    /// <summary>
    /// These defaults don't apply by themselves. GetBool falls back to false, so a caller must pass
    /// the matching constant to get true for a missing key.
    /// </summary>
    public const bool ENABLE_AI_CONFIG_DEFAULT_VALUE = true;
    public const bool ENABLE_TERRAIN_CONFIG_DEFAULT_VALUE = true;
    public const bool ENABLE_EFFECT_CONFIG_DEFAULT_VALUE = true;
    public const bool ENABLE_SKILL_RARITY_CONFIG_DEFAULT_VALUE = true;
    public const bool ENABLE_CHAR3D_MAINMENU_DEFAULT_VALUE = true;
    public const bool ENABLE_GATE_EFFECT_DEFAULT_VALUE = true;
}
