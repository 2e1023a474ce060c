namespace Vitrail.Battle;

/// <summary>What a clear of a node pays besides its drops, with every bonus of the hero.</summary>
public static class ClearEarnings
{
    /// <summary>For a battle as for an instant clear.</summary>
    public static int GetExp(MainCharacterData hero, DungeonConfig.Node node, ConfigManager configManager) =>
        Numbers.ToInt(
            (
                1
                + StatUtils.GetTotalStat(hero, configManager).ExpBonus.GetFinalValue()
                + EquipmentUtils.ExpBonusFromDungeonEquipment(hero, node)
            ) * node.exp
        );

    /// <summary>For a battle. An instant clear knows no bonus for the node's recommended equipment.</summary>
    public static int GetBlood(MainCharacterData hero, DungeonConfig.Node node, ConfigManager configManager) =>
        Numbers.ToInt(
            (
                1
                + StatUtils.GetTotalStat(hero, configManager).BloodShardBonus.GetFinalValue()
                + EquipmentUtils.BloodShardBonusFromDungeonEquipment(hero, node)
            ) * node.blood
        );
}
