namespace Vitrail.Lobby;

/// <summary>Offers more room in an inventory and answers whether it was bought.</summary>
public sealed class ShowBuySlotInventorySignal : Signal<SlotInventoryType, Action<bool>>;

public sealed class ShowBuySlotInventoryCmd : Command
{
    public override void Execute() => throw NotBuilt.Yet();
}
