/*
 * Supplies the parts of a check-and-consume command that are specific to enhancing: the price, the
 * reasons to refuse, and the work that follows once the resources check has succeeded. No
 * materials are asked for, only the price.
 */
namespace Vitrail.Collection;

/// <summary>Raises the enhance level of a piece by one, for Blood.</summary>
public sealed class EnhanceEquipmentSignal : Signal<EquipmentCollectData>;

public sealed class EnhanceEquipmentCmd() : AbsCheckAndConsumeMaterialCmd(ConsumeReason.EnhanceEquipment, Sfx.UpgradeEquipmentSuccess)
{
    [Inject]
    private OnEnhanceEquipmentSuccessSignal OnEnhanceEquipmentSuccessSignal { get; set; }

    protected override List<MaterialInfo> MaterialInfos => [];

    protected override PriceInfo PriceInfo => EquipmentUtils.GetEnhancePrice(Piece, Hero.CharacterId(), ConfigManager);

    /// <summary>
    /// Returns the text key of the obstacle, or null if there is none. A due evolution is tested
    /// first, so it wins over the maximum level.
    /// </summary>
    protected override string? FindObstacle()
    {
        // An evolution is only offered at its exact level, so it must not be passed.
        if (EquipmentUtils.IsCanEvolve(Piece, ConfigManager))
            return "TUTORIAL_EVOLVE";
        return EquipmentUtils.IsMaxEnhanceLevel(Piece, ConfigManager) ? "MAX_LEVEL_EQM" : null;
    }

    protected override void AfterCheckResourcesSuccess(List<MaterialInfo> spent)
    {
        // RecordEnhancement sees the piece at its old level because the increase comes after it;
        // the signal and the metrics below see the new level.
        EquipmentUtils.RecordEnhancement(Piece, Hero.CharacterId(), ConfigManager);
        Piece.IncreaseEnhanceLevel();
        OnEnhanceEquipmentSuccessSignal.Dispatch(Piece);
        var (id, count) = (Piece.equipmentConfigId, CountStep("metric_equipment_upgrade_count_"));
        Metrics.Equipment.SendEquipmentUpgrade(Hero, ConfigManager, id.equipmentType, id.rarity, Piece.enhanceLevel, count);
        ReportAchievements(MetricName.UPGRADE_AN_EQUIPMENT);
    }
}
