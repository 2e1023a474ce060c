namespace Vitrail.Economy;

/// <summary>Draws what the board of free rewards holds.</summary>
public static class IaaUtils
{
    /// <summary>A new reward for every step.</summary>
    public static void GenerateIaaRewardDatas(ConfigManager configManager, MainCharacterData hero)
    {
        var table = configManager.GetConfig<IAAConfig>();
        var tiers = table.GetRewardPool(hero.iaaData.currentLevelPool).TierRates;
        foreach (var step in table.GetFreeRewardsAdConfig())
            hero.iaaData.SetLogIaa($"{step.Step}", new(DrawReward(), hasClaimed: false));

        int DrawReward() =>
            table.GetTupleRewardIdWeightsOfTier(tiers.DrawByRate(tier => tier.Weight).Tier).DrawByRate(reward => reward.Weight).RewardId;
    }
}
