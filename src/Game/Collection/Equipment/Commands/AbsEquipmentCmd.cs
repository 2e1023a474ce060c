namespace Vitrail.Collection;

/// <summary>A command that changes the equipment of the hero in play.</summary>
public abstract class AbsEquipmentCmd : HeroCmd
{
    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected static Cookie[] CookiesOf(EquipmentConfigId id) =>
        [new(CookieName.EquipmentType, $"{id.equipmentType}"), new(CookieName.Rarity, $"{id.rarity}")];

    /// <summary>Tells the player why nothing happens.</summary>
    protected void Refuse(string term) => Tell(LocalizationText.GetString(term));

    protected void Tell(string text) => ShowTooltipPopupSignal.Dispatch(new(text));

    /// <summary>Refuses if one of the pieces is gone, as after a double click or from a popup that is out of date.</summary>
    protected bool CheckOwned(params IEnumerable<EquipmentCollectData> pieces)
    {
        if (pieces.All(Hero.inventoryData.Contains))
            return true;
        Refuse("EQUIPMENT_NOT_OWNED");
        return false;
    }

    protected void ReportHeroStats()
    {
        if (AchievementLogic is not { } logic)
            return;
        var stats = StatUtils.GetTotalStat(Hero, ConfigManager);
        Report(MetricName.REACH_ATK_LEVEL, StatType.Atk, stats.Attack.GetFinalValue());
        Report(MetricName.REACH_HP_LEVEL, StatType.Hp, stats.Hp.GetFinalValue());
        Report(MetricName.REACH_DEF_LEVEL, StatType.Def, stats.Def.GetFinalValue());

        void Report(MetricName metric, StatType type, float value) =>
            logic.UpdateMetric(
                metric,
                1,
                new Cookie(CookieName.StatType, $"{type}"),
                new Cookie(CookieName.StatValue, $"{Numbers.ToInt(value)}")
            );
    }
}
