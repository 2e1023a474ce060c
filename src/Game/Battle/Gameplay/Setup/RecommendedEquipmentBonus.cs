/*
 * Compares the hero's equipment with the bonuses listed in a dungeon node and adds a modifier for
 * each match. Apply finds the stat, and UpdateStats then carries the new value into the component
 * that depends on it. The hero entity must already have its stats and health components.
 */
namespace Vitrail.Battle;

/// <summary>Raises the stats of a hero who wears what an adventure node recommends.</summary>
public static class RecommendedEquipmentBonus
{
    public static void Apply(DungeonConfig.Node node, MainCharacterData heroData, Entity hero)
    {
        DLog.Log("Apply bonus stats by dungeon recommend equipments");
        // The four lists are parallel: index i describes one bonus across all of them. If their
        // lengths differ, no bonus is applied, not even the entries that would line up.
        var count = node.bonusEquipment.Count;
        if (node.bonusEquipmentType.Count != count || node.bonusStatType.Count != count || node.bonusAmount.Count != count)
        {
            DLog.LogError($"Bonus equipment config error node: {node.nodeId}");
            return;
        }

        var stats = hero.GetComponent<StatsComponent>()!;
        for (var i = 0; i < count; i++)
        {
            if (!EquipmentUtils.IsEquippedWithEquipment(heroData, node.bonusEquipmentType[i].ToEquipmentType(), node.bonusEquipment[i]))
                continue;

            // Bonuses of experience and blood are not battle stats: the win pays them.
            var type = node.bonusStatType[i].ToCombatStatType();
            // Character stats are searched before buff stats; a type found in neither is skipped.
            if ((stats.CharacterStats.FindStats(type) ?? stats.BuffStats.FindStats(type)) is { } stat)
                UpdateStats(hero, stat, node.bonusAmount[i]);
        }
    }

    /// <summary>
    /// The modifier changes just the stat. Cooldown, aether and health are held by other components
    /// and need the explicit push below; other stat types need none.
    /// </summary>
    private static void UpdateStats(Entity hero, Stats stat, float amount)
    {
        stat.AddModifier(StatsModifierOperator.Addition, amount);
        var health = hero.GetComponent<HealthComponent>()!;
        switch (stat.Type)
        {
            case StatsType.CDReductionScale:
                // The stat is a reduction, the argument a factor: a baked value of 0.2 passes 0.8.
                hero.GetComponent<SkillComponent>()!.ModifyCoolDown(1 - stat.BakedFloatValue);
                DLog.Log($"{stat.Type}: {stat.BakedFloatValue}");
                break;
            case StatsType.Aether:
                hero.GetComponent<AetherComponent>()!.UpdateAether(stat.BakedIntValue);
                break;
            case StatsType.HpScale:
                // Update precedes the read of MaxHealth, so the recovery is measured by the
                // maximum after the bonus.
                health.Update();
                health.RecoverHealthBy(health.MaxHealth, saveInHistory: false);
                break;
            case StatsType.Hp:
                health.SetHealthTo(Numbers.ToInt(stat.BakedFloatValue));
                health.Update();
                break;
        }
    }
}
