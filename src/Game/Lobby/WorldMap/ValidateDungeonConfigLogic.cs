namespace Vitrail.Lobby;

/// <summary>Checks that the reward table knows every piece of equipment that a battle can drop.</summary>
public static class ValidateDungeonConfigLogic
{
    public static void Validate(ConfigManager configManager)
    {
        var rewards = configManager.GetConfig<RewardConfig>();
        var drops =
            from node in configManager.GetConfig<DungeonConfig>().GetAllNodes()
            from id in node.equipmentId
            where id > 0
            select rewards.GetEquipmentRewardInfo(id)
                ?? throw new InvalidDataException($"Not found equipment reward info {id} {WorldMapUtils.ToDungeonId(node)}");
        foreach (var (rarity, count) in drops.CountBy(drop => drop.Rarity))
            DLog.Log($"Num of dungeon drop reward has rarity {rarity} is {count}");
    }
}
