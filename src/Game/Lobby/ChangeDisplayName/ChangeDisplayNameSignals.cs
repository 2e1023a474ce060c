namespace Vitrail.Lobby;

public sealed class ChangeDisplayNameSignal : Signal<string>;

public sealed class ShowChangeDisplayNamePopupSignal : Signal<ShowChangeDisplayNameParameter>;

/// <param name="allowHide">Shows the close button.</param>
/// <param name="onHide">Receives the chosen name.</param>
public sealed class ShowChangeDisplayNameParameter(bool allowHide, Action<string> onHide) : AbsShowPopupParameter
{
    public bool AllowHide { get; } = allowHide;

    public Action<string> OnHide { get; } = onHide;
}
