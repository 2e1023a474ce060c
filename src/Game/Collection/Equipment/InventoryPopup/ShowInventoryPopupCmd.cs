namespace Vitrail.Collection;

public sealed class ShowInventoryPopupSignal : Signal<ShowInventoryPopupParameter>;

public sealed class ShowInventoryPopupParameter(InventoryTab tab) : AbsShowPopupParameter
{
    public InventoryTab InventoryTab { get; } = tab;
}
