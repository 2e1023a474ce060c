namespace Vitrail.Collection;

public sealed class ShowStatChangeToolTipPopupSignal : Signal<ShowStatChangeToolTipParameter>;

/// <summary>The hero's power before and after a change.</summary>
public sealed class ShowStatChangeToolTipParameter(int before, int after) : AbsShowPopupParameter
{
    public int cpBefore { get; } = before;
    public int cpAfter { get; } = after;
}
