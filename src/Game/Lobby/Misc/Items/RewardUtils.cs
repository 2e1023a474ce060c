namespace Vitrail.Lobby;

/// <summary>Makes rewards from what tables say.</summary>
public static class RewardUtils
{
    /// <summary>Nothing for kinds that can't be made this way.</summary>
    public static AbsRewardLogic? ParseRewardLogic(ItemType type, int id, int amount, ConfigManager configManager) => throw NotBuilt.Yet();

    public static AbsRewardLogic? ParseToRewardInfo(ItemType type, int value, int quantity, ConfigManager configManager, bool generateNow) => throw NotBuilt.Yet();
}
