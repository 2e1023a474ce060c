namespace Vitrail.Battle;

/// <summary>What a clear of a node pays besides its drops, with every bonus of the hero. It is the same for a battle and an instant clear.</summary>
public static class ClearEarnings
{
    public static int GetExp(MainCharacterData hero, DungeonConfig.Node node, ConfigManager configManager) =>
        Numbers.ToInt(
            (
                1
                + StatUtils.GetTotalStat(hero, configManager).ExpBonus.GetFinalValue()
                + EquipmentUtils.ExpBonusFromDungeonEquipment(hero, node)
            ) * node.exp
        );

    public static int GetBlood(MainCharacterData hero, DungeonConfig.Node node, ConfigManager configManager) =>
        Numbers.ToInt(
            (
                1
                + StatUtils.GetTotalStat(hero, configManager).BloodShardBonus.GetFinalValue()
                + EquipmentUtils.BloodShardBonusFromDungeonEquipment(hero, node)
            ) * node.blood
        );
}
