/*
 * Carries out the evolution that is due for a piece. FindObstacle refuses it or lets it through,
 * the due evolution names the materials, and AfterCheckResourcesSuccess stores the refund, evolves
 * the piece and reports it.
 */
namespace Vitrail.Collection;

/// <summary>Takes the evolution that is due at the piece's level, for materials. The caller checks the hero's level.</summary>
public sealed class EvolveEquipmentSignal : Signal<EquipmentCollectData>;

public sealed class EvolveEquipmentCmd() : AbsCheckAndConsumeMaterialCmd(ConsumeReason.EvolveEquipment, Sfx.EvolveEquipmentSuccess)
{
    [Inject]
    private OnEvolveEquipmentSuccessSignal OnEvolveEquipmentSuccessSignal { get; set; }

    [Inject]
    private OnEvolveEquipmentSignal OnEvolveEquipmentSignal { get; set; }

    /// <summary>
    /// Valid only while an evolution is due: a null from GetDueEvolveInfo would throw here.
    /// </summary>
    protected override List<MaterialInfo> MaterialInfos => EquipmentUtils.GetDueEvolveInfo(Piece, ConfigManager)!.GetMaterials();

    protected override PriceInfo PriceInfo => new(ResourcesType.Blood, 0);

    public override void Execute()
    {
        base.Execute();
        // Sent whatever the base call did, so it does not mean success; only
        // OnEvolveEquipmentSuccessSignal does, and it carries the piece.
        OnEvolveEquipmentSignal.Dispatch();
    }

    protected override string? FindObstacle()
    {
        if (Piece.equipmentConfigId.rarity > EquipmentUtils.MaxRarity(ConfigManager))
            return "MAX_LEVEL_EQM";
        return EquipmentUtils.IsCanEvolve(Piece, ConfigManager) ? null : "EQUIPMENT_CANNOT_EVOLVE";
    }

    protected override void AfterCheckResourcesSuccess(List<MaterialInfo> spent)
    {
        // Computed before Evolve, from the piece as it still is. The materials just spent are then
        // added, so the stored refund includes them.
        Piece.refund = EquipmentUtils.GetRefund(Piece, Hero.CharacterId(), ConfigManager);
        Piece.refund.materials.AddRange(spent);
        Piece.Evolve();
        ReportAchievements(MetricName.EVOLVE_AN_EQUIPMENT);
        OnEvolveEquipmentSuccessSignal.Dispatch(Piece);
        var (id, count) = (Piece.equipmentConfigId, CountStep("metric_equipment_evolve_count_"));
        Metrics.Equipment.SendEquipmentEvolve(Hero, ConfigManager, id.equipmentType, id.rarity, count);
    }
}
