namespace Vitrail.Collection;

/// <summary>Pays to raise one random sub-stat of a piece.</summary>
public sealed class UpgradeSubStatSignal : Signal<EquipmentCollectData>;

/// <summary>This sub-stat has grown.</summary>
public sealed class OnUpgradeSubStatSuccessSignal : Signal<SubStatsData>;

public sealed class UpgradeSubStatCmd : AbsPieceCmd
{
    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private OnUpgradeSubStatSuccessSignal OnUpgradeSubStatSuccessSignal { get; set; }

    protected override void Process()
    {
        if (!EquipmentUtils.IsCanAscend(Piece, Hero, ConfigManager))
        {
            Refuse("STAT_MAX_LEVEL");
            return;
        }
        var id = Piece.equipmentConfigId;
        CheckAndConsumeResourcesSignal.Dispatch(
            new(
                SubStatsUtils.GetResourceUpgradeForSubStat(id),
                SubStatsUtils.GetUpgradeCost(id, ConfigManager),
                ConsumeReason.SubStat,
                OnPaid,
                shouldShowLocation: true
            )
        );
    }

    private void OnPaid()
    {
        var open = SubStatsUtils.GetOpenSubStats(Piece, Hero, ConfigManager);
        var raised = open[SharedRandom.Range(0, open.Count)];
        raised.IncreaseEnhance();
        OnUpgradeSubStatSuccessSignal.Dispatch(raised);
        SoundManager.instance.PlaySfx(Sfx.CraftingLevelUp, checkInterrupt: true);
        var id = Piece.equipmentConfigId;
        AchievementLogic?.UpdateMetric(
            MetricName.ASCEND_AN_EQUIPMENT,
            1,
            new Cookie(CookieName.EquipmentType, $"{id.equipmentType}"),
            new Cookie(CookieName.Rarity, $"{id.rarity}"),
            new Cookie(CookieName.UpgradeNumber, $"{raised.enhance + 1}")
        );
        Metrics.Equipment.SendEquipmentAscend(Hero, ConfigManager, id.equipmentType, id.rarity);
    }
}
