namespace Vitrail.Collection;

/// <param name="source">The screen to return to.</param>
public sealed class ShowDissembleEquipmentParameter(AbsPopup source) : AbsShowPopupParameter
{
    public AbsPopup Source { get; } = source;
}
