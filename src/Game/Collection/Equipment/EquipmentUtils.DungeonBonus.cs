/*
 * Both public queries run one sum over a node's parallel bonus arrays and differ only in the stat
 * they ask for.
 */
namespace Vitrail.Collection;

// What wearing a node's recommended equipment adds to its rewards.
public static partial class EquipmentUtils
{
    public static float ExpBonusFromDungeonEquipment(MainCharacterData hero, DungeonConfig.Node node) =>
        SumDungeonBonus(hero, node, StatType.ExpBonus);

    public static float BloodShardBonusFromDungeonEquipment(MainCharacterData hero, DungeonConfig.Node node) =>
        SumDungeonBonus(hero, node, StatType.BloodShardBonus);

    /// <summary>
    /// Index i ties an amount to its stat name, slot and piece, so the other arrays must reach as
    /// far as bonusAmount. No match gives 0.
    /// </summary>
    private static float SumDungeonBonus(MainCharacterData hero, DungeonConfig.Node node, StatType stat) =>
        node
            .bonusAmount.Where(
                (_, i) =>
                    node.bonusStatType[i] == $"{stat}"
                    && IsEquippedWithEquipment(hero, node.bonusEquipmentType[i].ToEquipmentType(), node.bonusEquipment[i])
            )
            .Sum();
}
