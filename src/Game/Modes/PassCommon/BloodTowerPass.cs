namespace Vitrail.Modes;

/// <summary>The rules of the tower's pass, applied to one hero. Changes are saved by the caller.</summary>
public sealed class BloodTowerPass(MainCharacterData hero, ConfigManager configManager)
{
    public PassData Data => hero.bloodTowerPass;
    public BloodTowerPassConfig Table => configManager.GetConfig<BloodTowerPassConfig>();
    public int Level => Table.GetLevel(Data.Point);
    public int MaxLevel => Table.GetLevels().Count;
    public bool HasRewardToClaim => ClaimableCells().Any();
    public bool HasQuestToClaim => Data.GetAllQuests().Exists(quest => quest.CanClaim);

    /// <summary>For the red dots that lead to it.</summary>
    public bool HasNews => Data.IsExist && (HasRewardToClaim || HasQuestToClaim);

    public IEnumerable<PassType> UnlockedTracks => Enum.GetValues<PassType>().Where(track => Data.IsUnlockedPack($"{track}"));

    /// <summary>By level, the free track first.</summary>
    public IEnumerable<(int Level, PassType Track)> ClaimableCells() =>
        from level in Enumerable.Range(1, Level)
        from track in UnlockedTracks
        where !Data.IsReceivedReward($"{track}", level)
        select (level, track);

    public List<AbsRewardLogic> RewardsOf(IEnumerable<PassRewardInfo> infos) => PassCommonUtils.ConvertToReward(infos, configManager);

    /// <summary>Marks the cells as received and returns their merged rewards.</summary>
    public List<AbsRewardLogic> Claim(IEnumerable<(int Level, PassType Track)> cells)
    {
        var claimed = cells.ToList();
        claimed.ForEach(cell => Data.ClaimReward($"{cell.Track}", cell.Level));
        return RewardUtils.Merge(RewardsOf(claimed.SelectMany(cell => Table.GetRewards(cell.Level, cell.Track))));
    }

    /// <summary>Returns the points that were paid; 0 if the quest can't be claimed.</summary>
    public int ClaimQuest(PassQuestData quest)
    {
        if (!quest.CanClaim || Table.GetQuest(quest.id) is not { } row)
            return 0;
        Data.Point += row.Exp;
        Data.ClaimQuest(quest.questType, quest.id);
        return row.Exp;
    }

    /// <summary>Moves to the start of a higher level, at most the last one, and returns the points gained.</summary>
    public int AddLevels(int levels)
    {
        var gained = Math.Max(0, Table.GetExpRequire(Math.Min(MaxLevel, Level + levels)) - Data.Point);
        Data.Point += gained;
        return gained;
    }
}
