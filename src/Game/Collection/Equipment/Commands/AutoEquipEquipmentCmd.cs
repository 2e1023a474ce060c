/*
 * Equips a proposed set of pieces in one step: the command checks ownership, empties the list of
 * obtained equipment, lets the parameter do the equipping and then announces it once.
 */
namespace Vitrail.Collection;

/// <summary>Wears the proposed pieces and nothing else.</summary>
public sealed class AutoEquipEquipmentSignal : Signal<AbsAutoEquipEquipmentParameter>;

public sealed class AutoEquipEquipmentCmd : AbsEquipmentCmd
{
    [Inject]
    private AbsAutoEquipEquipmentParameter Parameter { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private OnAutoEquipEquipmentSignal OnAutoEquipEquipmentSignal { get; set; }

    public override void Execute()
    {
        // Runs before anything changes, so a failed check leaves the list and the worn pieces
        // alone and sends no signal.
        if (!CheckOwned(Parameter.GetEquipmentCollectDatas()))
            return;
        GlobalData.ListEquipmentObtained.Clear();
        Parameter.Equip(InjectionBinder);
        OnAutoEquipEquipmentSignal.Dispatch();
    }
}
