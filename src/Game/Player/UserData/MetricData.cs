/*
 * Remembers which events of a player were already recognized, through counters that only go up,
 * flags that are only set, and one action text. Callers pair a Recognize or Set method with the
 * matching query, which changes nothing. The fields are private and reach the save through
 * JsonInclude, so their names are part of its format.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Player;

/// <summary>What was already reported of a player.</summary>
public sealed class MetricData
{
    [JsonInclude]
    private int topUpSoulCount;

    [JsonInclude]
    private string firstActionAfterTopUpSoul = "";

    [JsonInclude]
    private Dictionary<string, int> countByMetric = [];

    [JsonInclude]
    private bool isEquipment7DaysSent;

    [JsonInclude]
    private Dictionary<string, int> countByAchievementTab = [];

    [JsonInclude]
    private bool isAchievement7DaysSent;

    [JsonInclude]
    private bool isDailyLogin7DaysSent;

    public void RecognizeTopUpSoul() => topUpSoulCount++;

    public bool IsTopUpSoulPerformed() => topUpSoulCount > 0;

    /// <summary>
    /// A null or empty action is ignored and leaves the stored text as it was, so
    /// IsAnyActionsAfterTopUpSoul turns true only with a real name.
    /// </summary>
    public void RecognizeFirstActionAfterTopUpSoul(string action)
    {
        if (!string.IsNullOrEmpty(action))
            firstActionAfterTopUpSoul = action;
    }

    public string ShowFirstActionAfterTopUpSoul() => firstActionAfterTopUpSoul;

    public bool IsAnyActionsAfterTopUpSoul() => !string.IsNullOrEmpty(firstActionAfterTopUpSoul);

    /// <summary>
    /// A name not seen before counts as 0, so its first call stores 0 + 1 = 1.
    /// </summary>
    public void RecognizeActionOfMetric(string name) => countByMetric[name] = ShowActionCount(name) + 1;

    public int ShowActionCount(string name) => countByMetric.GetValueOrDefault(name);

    /// <summary>
    /// Tabs are counted like metrics, but in their own dictionary, so equal names don't mix.
    /// </summary>
    public void RecognizedClaimOfAchievement(string tab) => countByAchievementTab[tab] = ShowAchievementClaimCount(tab) + 1;

    public int ShowAchievementClaimCount(string tab) => countByAchievementTab.GetValueOrDefault(tab);

    public void SetGroupOfEquipment7DaySent() => isEquipment7DaysSent = true;

    public bool IsGroupOfEquipment7DaysSent() => isEquipment7DaysSent;

    public void SetGroupOfAchievement7DaysSent() => isAchievement7DaysSent = true;

    public bool IsGroupOfAchievement7DaysSent() => isAchievement7DaysSent;

    public void SetDailyLogin7DaysSent() => isDailyLogin7DaysSent = true;

    public bool IsDailyLogin7DaysSent() => isDailyLogin7DaysSent;
}
