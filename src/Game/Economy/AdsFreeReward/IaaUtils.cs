namespace Vitrail.Economy;

/// <summary>The draws and levels of the board of free rewards.</summary>
public static class IaaUtils
{
    public const int NUM_TIER = 5;

    /// <summary>
    /// Draws a reward for every step that has none: all for a new hero, later those that the table gained or whose reward it lost.
    /// </summary>
    public static void GenerateIaaRewardDatas(ConfigManager configManager, MainCharacterData hero)
    {
        var table = configManager.GetConfig<IAAConfig>();
        foreach (var step in table.GetFreeRewardsAdConfig())
        {
            var log = hero.iaaData.GetLogIaa($"{step.Step}");
            if (log != null && table.HasReward(log.currentRewardId))
                continue;
            var reward = DrawReward(table, DrawTier(table, hero.iaaData.currentLevelPool));
            if (log == null)
                hero.iaaData.SetLogIaa($"{step.Step}", new(reward, hasClaimed: false));
            else
                log.currentRewardId = reward;
        }
    }

    public static void GenerateSingleIaaReward(ConfigManager configManager, MainCharacterData hero, int step)
    {
        var table = configManager.GetConfig<IAAConfig>();
        var log = hero.iaaData.GetLogIaa($"{step}")!;
        var tier = DrawTier(table, hero.iaaData.currentLevelPool);
        (log.hasClaimed, log.currentRewardId) = (false, DrawReward(table, tier));
        Service.Get<SaveAndLoadController>()?.Save();
        DLog.Log($"Pick - TierId = {tier} | RewardId = {log.currentRewardId}");
    }

    /// <summary>Negative once the step's interval since its last claim has passed.</summary>
    public static int SecondsUntilDue(IAAConfig.FreeRewardsAdConfig step, MainCharacterData hero) =>
        TimeUtils.SecondsLeft(hero.iaaData.GetLogIaa($"{step.Step}")?.lastTimeClaimed ?? 0, step.IntervalInSeconds);

    /// <summary>Whether it can be had now. A reward that has been drawn anew waits even if the clock goes back.</summary>
    public static bool IsWaiting(IAAConfig.FreeRewardsAdConfig step, MainCharacterData hero) =>
        hero.iaaData.GetLogIaa($"{step.Step}") is not { hasClaimed: true } || SecondsUntilDue(step, hero) < 0;

    /// <summary>Time without breaks skips the video.</summary>
    public static bool NeedsVideo(IAAConfig.FreeRewardsAdConfig step, MainCharacterData hero) =>
        step.Currency == ResourcesType.Ads && !hero.CheckHasRemainTimeRemoveAdsPack();

    /// <summary>Returns whether the point completed a level, whose milestone is then due. The last level's bar stays full.</summary>
    public static bool AddPoint(ConfigManager configManager, MainCharacterData hero)
    {
        if (IsMaxLevelPoint(configManager, hero))
            return false;
        var (data, pool) = (hero.iaaData, GetPool(configManager, hero));
        data.AddPoint();
        if (data.currentPoint < pool.PointToNextLevel)
            return false;
        data.dueMilestoneIds.Add(pool.MilestoneId);
        if (IsMaxLevel(configManager, hero))
            return true;
        data.IncreaseLevelPool();
        data.currentPoint = 0;
        return true;
    }

    public static bool IsMaxLevel(ConfigManager configManager, MainCharacterData hero) =>
        hero.iaaData.currentLevelPool >= configManager.GetConfig<IAAConfig>().GetMaxLevelPool();

    public static bool IsMaxLevelPoint(ConfigManager configManager, MainCharacterData hero) =>
        IsMaxLevel(configManager, hero) && hero.iaaData.currentPoint >= GetPool(configManager, hero).PointToNextLevel;

    public static IAAConfig.RewardPool GetPool(ConfigManager configManager, MainCharacterData hero) =>
        configManager.GetConfig<IAAConfig>().GetRewardPool(hero.iaaData.currentLevelPool);

    public static AbsRewardLogic GetReward(ConfigManager configManager, int rewardId)
    {
        var row = configManager.GetConfig<IAAConfig>().GetRewardInfo(rewardId);
        return RewardUtils.ParseToRewardInfo(row.RewardType, row.Value, row.Quantity, configManager)!;
    }

    public static AbsRewardLogic GetMilestoneReward(ConfigManager configManager, int milestoneId)
    {
        var row = configManager.GetConfig<IAAConfig>().GetMilestone(milestoneId);
        return RewardUtils.ParseToRewardInfo(row.RewardType, row.Value, row.Quantity, configManager)!;
    }

    public static HUDTextType ConvertTierAdsFreeRewardToHUDTextType(int tier) =>
        (HUDTextType)(tier is >= 1 and <= NUM_TIER ? NUM_TIER + 1 - tier : 1);

    /// <summary>For developers: logs how often the tiers of a level, and the rewards of each tier, are drawn.</summary>
    public static void TestGenerateIaaRewardDatas(ConfigManager configManager, int level)
    {
        var table = configManager.GetConfig<IAAConfig>();
        DebugList("Test Tier", () => DrawTier(table, level));
        foreach (var tier in Enumerable.Range(1, NUM_TIER))
            DebugList($"Test Reward of Tier {tier}", () => DrawReward(table, tier));
    }

    private static int DrawTier(IAAConfig table, int level) => table.GetRewardPool(level).TierRates.DrawByRate(tier => tier.Weight).Tier;

    private static int DrawReward(IAAConfig table, int tier) =>
        table.GetTupleRewardIdWeightsOfTier(tier).DrawByRate(reward => reward.Weight).RewardId;

    private static void DebugList(string title, Func<int> draw)
    {
        const int draws = 10_000;
        var lines = Enumerable
            .Range(0, draws)
            .CountBy(_ => draw())
            .Select(id => $" Id = {id.Key} : {id.Value} times ~ {100.0 * id.Value / draws} %");
        DLog.Log(string.Join('\n', [title, "========== Test Generate Result ==========", .. lines]));
    }
}
