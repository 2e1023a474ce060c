namespace Vitrail.Collection;

/// <summary>Dismantles the pieces, which yields the same as selling them, without a popup.</summary>
public sealed class DissembleEquipmentSignal : Signal<List<EquipmentCollectData>>;

public sealed class DissembleEquipmentCmd : AbsSellListCmd
{
    protected override void Process(List<EquipmentCollectData> pieces)
    {
        foreach (var piece in pieces)
            Sell(piece, updateUi: true);
        foreach (var piece in pieces)
            AchievementLogic?.UpdateMetric(MetricName.RECYCLE_EQUIPMENT, 1, CookiesOf(piece.equipmentConfigId));
        Metrics.Recycle.SendSell(Hero, ConfigManager, pieces.Select(piece => piece.equipmentConfigId.rarity));
    }
}
