using System.Text.Json.Serialization;

namespace Vitrail.Progress;

/// <summary>A hero's season of the battle pass. Times are seconds of the server's clock since 1970, 0 before the first season.</summary>
public sealed class BattlePassData
{
    private const string Daily = "daily",
        Weekly = "weekly";

    /// <summary>When the pass was last opened, or its day last turned.</summary>
    [JsonInclude]
    private int lastTimeLogin;

    [JsonInclude]
    private int startEvent;

    [JsonInclude]
    private int endEvent;

    [JsonInclude]
    private int exp;

    [JsonInclude]
    private int seasonId;

    /// <summary>Levels whose reward was taken.</summary>
    [JsonInclude]
    private List<int>? freeClaims;

    [JsonInclude]
    private List<int>? premiumClaim;

    [JsonInclude]
    private bool unlockPremium;

    [JsonInclude]
    private Dictionary<string, List<BattlePassQuestProgress>> quest = [];

    /// <summary>The season that was left for this one. It goes on if that was for a wrong date.</summary>
    [JsonInclude]
    private BattlePassData? previous;

    [JsonIgnore]
    public int SeasonId => seasonId;

    [JsonIgnore]
    public int Exp => exp;

    [JsonIgnore]
    public int LastTimeLogin => lastTimeLogin;

    [JsonIgnore]
    public int StartTimeEvent => startEvent;

    [JsonIgnore]
    public int EndTimeEvent => endEvent;

    [JsonIgnore]
    public bool IsUnlockPremium => unlockPremium;

    [JsonIgnore]
    public BattlePassData? Previous => previous;

    /// <summary>Whether the pass was last opened during its season.</summary>
    [JsonIgnore]
    public bool IsRunning =>
        startEvent != 0 && endEvent != 0 && lastTimeLogin != 0 && startEvent <= lastTimeLogin && lastTimeLogin <= endEvent;

    /// <summary>The daily quests, then the weekly ones.</summary>
    public List<BattlePassQuestProgress> GetAllQuests() => [.. GetDailyQuests(), .. GetWeeklyQuests()];

    public List<BattlePassQuestProgress> GetQuests(BattlePassQuestType type) =>
        type == BattlePassQuestType.Daily ? GetDailyQuests() : GetWeeklyQuests();

    public bool IsClaimed(int level, bool isPremium) => isPremium ? IsClaimedPremium(level) : IsClaimedFree(level);

    public void SetClaim(int level, bool isPremium)
    {
        if (isPremium)
            SetClaimPremium(level);
        else
            SetClaimFree(level);
    }

    public BattlePassQuestProgress? FindQuest(int id) =>
        quest.Values.SelectMany(quests => quests).FirstOrDefault(known => known.PropertyId == id);

    public List<BattlePassQuestProgress> GetDailyQuests() => quest.GetValueOrDefault(Daily) ?? [];

    public List<BattlePassQuestProgress> GetWeeklyQuests() => quest.GetValueOrDefault(Weekly) ?? [];

    public bool IsClaimedFree(int level) => freeClaims?.Contains(level) ?? false;

    public bool IsClaimedPremium(int level) => premiumClaim?.Contains(level) ?? false;

    public void SetClaimFree(int level)
    {
        if (!IsClaimedFree(level))
            (freeClaims ??= []).Add(level);
    }

    public void SetClaimPremium(int level)
    {
        if (!IsClaimedPremium(level))
            (premiumClaim ??= []).Add(level);
    }

    /// <summary>Replaces the level numbers of all claims.</summary>
    public void RenumberClaims(Func<List<int>, List<int>> renumber) =>
        (freeClaims, premiumClaim) = (renumber(freeClaims ?? []), renumber(premiumClaim ?? []));

    public void AddExp(int value) => exp += value;

    public void SetUnlockPremium() => unlockPremium = true;

    public void SetLastTimeLogin(int time) => lastTimeLogin = time;

    /// <summary>Makes another season the previous one. Of that, none before it is kept.</summary>
    public void Follow(BattlePassData season) => (previous, season.previous) = (season, null);

    /// <summary>Restarts; what was bought lasts one season.</summary>
    public void NewSeason(
        int start,
        int end,
        int newSeasonId,
        List<BattlePassQuestProgress> dailyQuests,
        List<BattlePassQuestProgress> weeklyQuests
    )
    {
        lastTimeLogin = startEvent = start;
        endEvent = end;
        exp = 0;
        seasonId = newSeasonId;
        freeClaims = [];
        premiumClaim = [];
        unlockPremium = false;
        quest = new() { [Daily] = dailyQuests, [Weekly] = weeklyQuests };
    }
}

public sealed class BattlePassQuestProgress : Progress
{
    [JsonInclude]
    private bool isClaim;

    [JsonInclude]
    private int maxValue;

    public BattlePassQuestProgress() { }

    public BattlePassQuestProgress(int propertyId, int progressValue, int maxValue)
        : base(propertyId, Math.Max(0, progressValue)) => this.maxValue = maxValue;

    [JsonIgnore]
    public bool IsClaimed => isClaim;

    [JsonIgnore]
    public int MaxValue => maxValue;

    [JsonIgnore]
    public bool CanClaim => !isClaim && GetProgressValue() >= maxValue;

    public void SetClaim() => isClaim = true;

    public void ResetByNextDay()
    {
        SetProgressValue(0);
        isClaim = false;
    }
}
