namespace Vitrail.Battle;

public static class WeaponStats
{
    /// <summary>
    /// Sets attack and the weapon's signature stats to what the hero has with that weapon. Stops at a stat that the entity lacks.
    /// </summary>
    public static void UpdateStat(Entity entity, EquipmentCollectData weapon, MainCharacterData hero, ConfigManager configManager)
    {
        var stats = entity.GetComponent<StatsComponent>()!.CharacterStats;
        var total = StatUtils.GetTotalStat(hero, configManager, [weapon]);
        stats.FindStats(StatsType.Atk)!.SetBaseFloatValue(total.Attack.GetFinalValue());
        var signature = EquipmentUtils.GetSignatureStatInfos(weapon, hero.CharacterId(), configManager);
        foreach (var type in signature.Select(info => info.StatType).Prepend(StatType.Atk).Distinct())
        {
            var battleType = StatUtils.ToStatsType(type);
            if (battleType == StatsType.Invalid)
                continue;
            if (stats.FindStats(battleType) is not { } stat)
                return;
            try
            {
                stat.SetBaseFloatValue(total.GetFinalValue(type));
            }
            catch (Exception error)
            {
                DLog.LogException(error);
            }
        }
    }
}
