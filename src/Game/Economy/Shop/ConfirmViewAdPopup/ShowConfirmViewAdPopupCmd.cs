namespace Vitrail.Economy;

public sealed class ShowConfirmViewAdPopupSignal : Signal<ShowConfirmViewAdParameter>;

// NotBuilt.Yet(): the offers that the popup shows.
public sealed class ShowConfirmViewAdParameter : AbsShowPopupParameter
{
    public bool isShow { get; private init; }

    /// <summary>Creates the popup without showing it.</summary>
    public static ShowConfirmViewAdParameter Preload() => new() { isShow = false };
}
