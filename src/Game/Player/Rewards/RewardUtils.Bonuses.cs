namespace Vitrail.Player;

/// <summary>What the hero's equipment adds to rewards.</summary>
public static partial class RewardUtils
{
    /// <summary>Which stat raises what, in per cent.</summary>
    private static readonly Dictionary<RewardType, StatType> Bonuses = new()
    {
        [Player.RewardType.Nectar] = StatType.NectarScale,
        [Player.RewardType.EquipmentEssence] = StatType.EssenceScale,
        [Player.RewardType.Blood] = StatType.BloodShardBonus,
        [Player.RewardType.ArenaCoin] = StatType.CoinScale,
        [Player.RewardType.Oculus] = StatType.OculusScale,
    };

    /// <summary>The reward command adds this by itself. Screens that promise an amount beforehand add it to what they show.</summary>
    /// <param name="lost">Worn pieces that will have lost their bonuses when the reward is paid.</param>
    public static int GetEquipmentBonus(
        AbsRewardLogic reward,
        AddReason reason,
        MainCharacterData hero,
        ConfigManager configManager,
        IReadOnlyCollection<EquipmentCollectData>? lost = null
    )
    {
        if (
            reward is RandomRewardLogic
            || !Bonuses.TryGetValue(reward.GetRewardType(), out var stat)
            || !IsRaisedByEquipment(reward.GetRewardType(), reason)
        )
            return 0;
        var percent = SubStatsUtils.FindSubStatOfAllEquipmentEquipped(stat, hero, configManager, lost);
        return percent > 0 ? Numbers.Round(percent * 0.01f * reward.Quantity()) : 0;
    }

    private static bool IsRaisedByEquipment(RewardType type, AddReason reason) =>
        reason switch
        {
            // Materials that come back from a piece would multiply with each evolution and sale.
            AddReason.SellEquipment or AddReason.SellEquipmentMaterial or AddReason.Merge => type == Player.RewardType.Blood,
            // Contains the bonus already: see ClearEarnings.
            AddReason.AdventureWin => false,
            _ => !SubStatsUtils.IsIAPPurchase(reason),
        };
}
