namespace Vitrail.Collection;

/// <summary>Returns to the inventory from a screen that it opened.</summary>
public sealed class ReShowInventoryPopupSignal : Signal;

public sealed class ReShowInventoryPopupCmd : Command
{
    [Inject]
    private ShowInventoryPopupSignal ShowInventoryPopupSignal { get; set; }

    public override void Execute() => ShowInventoryPopupSignal.Dispatch(new(InventoryTab.Equipment));
}
