/*
 * Carries a request for the sell-all popup, together with the callback that receives the chosen
 * pieces.
 */
namespace Vitrail.Collection;

public sealed class ShowSelectAllEquipmentPopupSignal : Signal<ShowSelectAllEquipmentPopupParameter>;

public sealed class ShowSelectAllEquipmentPopupParameter(Action<List<EquipmentCollectData>> onSelect) : AbsShowPopupParameter
{
    public Action<List<EquipmentCollectData>> OnSelect { get; } = onSelect;
}
