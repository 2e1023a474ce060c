namespace Vitrail.Modes;

/// <summary>Reads the rewards of a pass's table.</summary>
public static class PassCommonUtils
{
    public static PassRewardExtra ConvertToExtra(
        string nameOfPack,
        int idOfItem,
        IEnumerable<PassRewardInfo> infos,
        ConfigManager configManager
    ) => new(idOfItem, nameOfPack, [.. ConvertToReward(infos, configManager)]);

    /// <summary>An entry that gives no reward is logged and left out.</summary>
    public static List<AbsRewardLogic> ConvertToReward(IEnumerable<PassRewardInfo> infos, ConfigManager configManager)
    {
        var rewards = new List<AbsRewardLogic>();
        foreach (var info in infos)
        {
            if (RewardUtils.ParseToRewardInfo(info.ItemType, info.value, info.quantity, configManager) is { } reward)
                rewards.Add(reward);
            else
                Log.Error($"Error reward: {info.id}");
        }
        return rewards;
    }
}

/// <param name="Id">The level.</param>
public sealed record PassRewardExtra(int Id, string NameOfPack, AbsRewardLogic[] Rewards);

/// <param name="IdOfItem">The level.</param>
/// <param name="SatisfyConditionOfPack">The level is reached.</param>
public sealed record PassItemData(string PackName, int IdOfItem, bool SatisfyConditionOfPack, AbsRewardLogic[] Rewards);
