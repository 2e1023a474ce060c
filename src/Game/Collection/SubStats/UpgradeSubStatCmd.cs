/*
 * Turns a request to ascend into a paid chance of growth. Process checks the piece and asks for
 * the catalysts, handing over OnPaid as the step that follows payment. OnPaid draws a sub-stat,
 * then raises and announces it, or refuses if the draw finds none. Both outcomes are reported to
 * the metrics.
 */
namespace Vitrail.Collection;

/// <summary>Pays for an attempt to raise one random sub-stat of a piece.</summary>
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
        // Checked before anything is consumed, so a piece that can't ascend costs the hero
        // nothing.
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
        var raised = Draw();
        if (raised == null)
            Refuse("ASCEND_WITHOUT_GROWTH");
        else
        {
            raised.IncreaseEnhance();
            OnUpgradeSubStatSuccessSignal.Dispatch(raised);
            SoundManager.instance.PlaySfx(Sfx.CraftingLevelUp, checkInterrupt: true);
        }
        // Reached after a failed draw too, since the payment counts as an ascent. With nothing
        // raised, the upgrade number is -1.
        var id = Piece.equipmentConfigId;
        AchievementLogic?.UpdateMetric(
            MetricName.ASCEND_AN_EQUIPMENT,
            1,
            new Cookie(CookieName.EquipmentType, $"{id.equipmentType}"),
            new Cookie(CookieName.Rarity, $"{id.rarity}"),
            new Cookie(CookieName.UpgradeNumber, $"{raised?.enhance + 1 ?? -1}")
        );
        Metrics.Equipment.SendEquipmentAscend(Hero, ConfigManager, id.equipmentType, id.rarity);
    }

    /// <summary>Makes as many attempts as there are sub-stats. If each picks one at its maximum, none is raised.</summary>
    private SubStatsData? Draw()
    {
        var open = SubStatsUtils.GetOpenSubStats(Piece, Hero, ConfigManager);
        // Picks can repeat. With two open sub-stats, one of them at its maximum, both tries miss
        // in 1 of 4 cases. An empty list skips the loop and gives null.
        for (var tries = open.Count; tries > 0; tries--)
        {
            var slot = open[SharedRandom.Range(0, open.Count)];
            if (SubStatsUtils.CanGrow(Piece, slot, ConfigManager))
                return slot;
        }
        return null;
    }
}
