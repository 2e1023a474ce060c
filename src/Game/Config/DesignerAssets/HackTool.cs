/*
 * Holds plain switches and values that ScriptableObjectData.InitHackTool reads from the record at
 * HACK_TOOL_PATH. If there is no record, an instance with the defaults below takes its place and
 * an error is logged.
 */
namespace Vitrail.Configuration;

/// <summary>The developer profile. The game loads it but reads none of its switches; they are there for experiments.</summary>
public sealed class HackTool
{
    public CloudEnvironmentType cloudEnvironment;
    public bool enableInternet = true;
    /// <summary>
    /// Together with enableInternet the only switch that starts out true.
    /// </summary>
    public bool disableTut = true;
    public bool enableBossAppearFx;
    public bool enableSlowmotionWhenWin;
    public bool enableWinPopup;
    public bool enableDamageOverriding;
    /// <summary>
    /// Nothing here ties a value to its switch: this is 1 even while enableDamageOverriding is
    /// false, so a reader has to check both.
    /// </summary>
    public int damageOverridingValue = 1;
    public bool enableHPOverriding;
    public int hpOverridingValue = 99999;
    public string globalSkill = "";
    public string globalSkillPlayer2 = "";
    public bool activeSkillFreeCast;
    public bool enableExpOverriding;
    public int expOverridingValue = 1000;
    public bool enableBloodOverriding;
    public int bloodOverridingValue = 9999;
    public bool enableEquipmentDropRateOverriding;
    public float equipmentDropRateOverridingValue = 1;
    public float essenseDropRateOverridingValue = 1;
    public float fragmentDropRateOverridingValue = 1;
    public bool overrideAI;
    public string AIName = "";
    public bool enableCharacterAI;
    public float timeScaleStep = 1;
    public bool openAllMap;
    public bool enableTimeOffset;
    public int offsetDays;
    public int offsetHours;
    public int offsetMinutes;
    public int offsetSeconds;
    public bool disableCacheAI;
    public bool enablePauseWhenWinBloodTower;
}
