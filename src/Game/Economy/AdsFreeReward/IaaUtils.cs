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
            hero.iaaData.SetLogIaa($"{step.Step}", new(Pick(table.GetTupleRewardIdWeightsOfTier(Pick(tiers))), hasClaimed: false));
    }

    /// <summary>One of the ids; the heavier, the likelier. Where none has a weight it is the first.</summary>
    private static int Pick(List<(int Id, int Weight)> entries)
    {
        var drawn = SharedRandom.Range(0, entries.Sum(entry => entry.Weight));
        foreach (var (id, weight) in entries)
            if ((drawn -= weight) < 0) return id;
        return entries[0].Id;
    }
}
