/*
 * Decides which achievements and quests are complete, claimable or next in line, and what they
 * pay. Rows and chests come from AchievementConfig, progress and requirement from
 * AchievementLogic, and the stored flags isUnlock and isClaimed from the hero's data through
 * StateOf. IsUnlockAchievement compares the current progress, whereas the chest rules count the
 * isUnlock flag, which AchievementUnlockListener sets when a metric is reported. The methods here
 * set neither flag; the claim commands check with them first and then record the claim.
 */
namespace Vitrail.Progress;

/// <summary>The rules that the achievement screens and the claim commands share.</summary>
public static partial class AchievementUtils
{
    /// <summary>Completed, whether claimed or not.</summary>
    public static bool IsUnlockAchievement(AchievementItem item, AchievementLogic logic) =>
        logic.GetProgress(item) >= logic.GetRequirement(item);

    public static bool HasClaim(AchievementItem item, MainCharacterData hero) => StateOf(item, hero).isClaimed;

    /// <summary>
    /// The isClaimed flag is what stops a second payment, and a row that isn't displayed can't be
    /// claimed even when complete.
    /// </summary>
    public static bool IsCanClaim(AchievementItem item, MainCharacterData hero, AchievementLogic logic) =>
        item.Display && !HasClaim(item, hero) && IsUnlockAchievement(item, logic);

    /// <summary>From 0 to 1.</summary>
    public static float GetAchievementProgressRatio(AchievementItem item, AchievementLogic logic) =>
        IsUnlockAchievement(item, logic) ? 1 : (float)logic.GetProgress(item) / logic.GetRequirement(item);

    public static List<AchievementItem> GetAllAchievement(ConfigManager configManager, AchievementTabType tab) =>
        configManager.GetConfig<AchievementConfig>().GetAchievementByTabType(tab);

    /// <summary>
    /// Joins the tabs in the order of their enum values.
    /// </summary>
    public static List<AchievementItem> GetAllAchievement(ConfigManager configManager) =>
        [.. Enum.GetValues<AchievementTabType>().SelectMany(tab => GetAllAchievement(configManager, tab))];

    /// <summary>Drives the red dots; a period's chest doesn't count.</summary>
    public static bool HasAchievementCanClaimReward(
        MainCharacterData hero,
        AchievementLogic logic,
        ConfigManager configManager,
        AchievementTabType tab
    ) => GetAllAchievement(configManager, tab).Exists(item => IsCanClaim(item, hero, logic));

    /// <summary>
    /// Stops at the first tab that has something to claim.
    /// </summary>
    public static bool HasAchievementCanClaimReward(MainCharacterData hero, AchievementLogic logic, ConfigManager configManager) =>
        Enum.GetValues<AchievementTabType>().Any(tab => HasAchievementCanClaimReward(hero, logic, configManager, tab));

    /// <summary>The next step of each group, the most advanced first, and then everything claimed.</summary>
    public static List<AchievementRowData> GetListAchievement(
        AchievementTabType tab,
        MainCharacterData hero,
        AchievementLogic logic,
        ConfigManager configManager
    )
    {
        var items = GetAllAchievement(configManager, tab);
        // Each group keeps the first of its unclaimed rows. Rows flagged isUnlock sort before the
        // others, which follow by id. If 71 is claimed and neither 72 nor 73 is unlocked, 72
        // stays; if only 73 is unlocked, 73 does.
        var nextSteps = items
            .Where(item => !HasClaim(item, hero))
            .OrderBy(item => StateOf(item, hero).isUnlock ? int.MinValue : item.Id)
            .DistinctBy(item => item.Group);
        // The ratio is negated to put the largest first: complete gives -1, half done -0.5,
        // untouched 0, and claimed rows get 1, which puts them last. Display is checked after the
        // step was picked, so a hidden step isn't replaced by a later one of its group.
        return
        [
            .. from item in nextSteps.Concat(items.Where(item => HasClaim(item, hero)))
            where item.Display
            orderby HasClaim(item, hero) ? 1 : -GetAchievementProgressRatio(item, logic), item.Group, item.Id
            select new AchievementRowData(item, tab),
        ];
    }

    /// <summary>Null for the tabs without a period.</summary>
    public static (int Completed, int Total)? GetDateTimeQuestProgress(
        MainCharacterData hero,
        AchievementTabType tab,
        ConfigManager configManager
    )
    {
        // Only the daily, weekly and monthly tabs have a challenge type, so null also means that
        // the tab has no period.
        if (ToChallengeType(tab) == null)
            return null;
        var quests = GetAllAchievement(configManager, tab);
        // Claimed quests stay in both counts, so claiming them one by one doesn't lower the
        // progress towards the chest.
        return (quests.Count(quest => StateOf(quest, hero).isUnlock), quests.Count);
    }

    /// <summary>Whether all quests of the period are completed and its chest is still there.</summary>
    public static bool CanClaimBigQuest(MainCharacterData hero, AchievementTabType tab, ConfigManager configManager)
    {
        var (periods, now) = (hero.achievementData.QuestDateTime, hero.days.Date);
        // The pattern rejects null as well as a tab without quests, where 0 of 0 would otherwise
        // pass as complete. The period must also be the current one on the hero's date, with its
        // chest not yet taken.
        return GetDateTimeQuestProgress(hero, tab, configManager) is { Total: > 0 } progress
            && progress.Completed == progress.Total
            && periods.HasCurrentQuest(tab, now)
            && !periods.IsFinishCurrentQuest(tab, now);
    }

    /// <summary>
    /// Callers have to expect null: the view hides itself and the claims pay nothing for the row.
    /// </summary>
    public static AbsRewardLogic? GetReward(AchievementItem item, ConfigManager configManager) =>
        RewardUtils.ParseToRewardInfo(item.RewardType, item.RewardValue, item.RewardQuantity, configManager);

    /// <summary>The contents of a period's chest; empty for the other tabs.</summary>
    public static List<AbsRewardLogic> GetBigRewards(AchievementTabType tab, ConfigManager configManager)
    {
        if (ChestOf(tab, configManager.GetConfig<AchievementConfig>()) is not { } chest)
            return [];
        // The three lists run in parallel: entry i of the types belongs to entry i of the values
        // and of the quantities. A shorter list would throw when the result is built below.
        var rewards = chest.ItemTypes.Select(
            (type, i) => RewardUtils.ParseToRewardInfo(type, chest.RewardValues[i], chest.RewardQuantities[i], configManager)
        );
        // Entries that parse to null are dropped, so the result can be shorter than the chest's
        // lists.
        return [.. rewards.OfType<AbsRewardLogic>()];
    }

    /// <summary>
    /// The Achievement tab has no case of its own and takes the campaign reason, as would a newly
    /// added tab.
    /// </summary>
    public static AddReason ToAddReason(AchievementTabType tab) =>
        tab switch
        {
            AchievementTabType.MonthlyQuest => AddReason.ClaimAchievementMonthlyQuest,
            AchievementTabType.WeeklyQuest => AddReason.ClaimAchievementWeeklyQuest,
            AchievementTabType.DailyQuest => AddReason.ClaimAchievementDailyQuest,
            AchievementTabType.Challenge => AddReason.ClaimAchievementChallenge,
            _ => AddReason.ClaimAchievementCampaign,
        };

    /// <summary>What a claim counts as for the recurring events; null for the tabs without a period.</summary>
    public static CHALLENGE_TYPE? ToChallengeType(AchievementTabType tab) =>
        tab switch
        {
            AchievementTabType.MonthlyQuest => CHALLENGE_TYPE.monthly,
            AchievementTabType.WeeklyQuest => CHALLENGE_TYPE.weekly,
            AchievementTabType.DailyQuest => CHALLENGE_TYPE.daily,
            _ => null,
        };

    /// <summary>
    /// Null for a tab without a chest, which GetBigRewards turns into an empty list.
    /// </summary>
    private static AchievementConfig.QuestReward? ChestOf(AchievementTabType tab, AchievementConfig config) =>
        tab switch
        {
            AchievementTabType.MonthlyQuest => config.GetRewardMonthlyQuest(),
            AchievementTabType.WeeklyQuest => config.GetRewardWeeklyQuest(),
            AchievementTabType.DailyQuest => config.GetRewardDailyQuest(),
            _ => null,
        };

    private static AchievementItemData StateOf(AchievementItem item, MainCharacterData hero) =>
        hero.achievementData.GetAchievementItemData(item.Id);
}
