namespace Vitrail.Collection;

/// <summary>Lets a button of the equipment screens reach the ascension selection.</summary>
public sealed class UnSelectEquipmentSignal : Signal<EquipmentCollectData>;

public sealed class UnSelectEquipmentCmd : Command
{
    [Inject]
    private EquipmentCollectData Piece { get; set; }

    [Inject]
    private UnSelectEquipmentAscensionSignal UnSelectEquipmentAscensionSignal { get; set; }

    public override void Execute() => UnSelectEquipmentAscensionSignal.Dispatch(Piece);
}
