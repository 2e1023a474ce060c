/*
 * Opens SimpleMessagePopup on camera group UI_3 with a text and an optional callback.
 */
namespace Vitrail.Lobby;

/// <param name="Callback">Runs when the player confirms, but not on back.</param>
public sealed class ShowSimpleMessagePopupParameter(string Content, Action? Callback = null) : AbsShowPopupParameter
{
    public string Content { get; set; } = Content;
    /// <summary>
    /// The popup keeps the parameter object and reads this only on confirm, so a change made while
    /// the message is open still counts; Content is read once, on show.
    /// </summary>
    public Action? Callback { get; set; } = Callback;
}

public sealed class ShowSimpleMessagePopupSignal : Signal<ShowSimpleMessagePopupParameter>;

public sealed class ShowSimpleMessagePopupCmd : AbsShowPopupCmd<SimpleMessagePopup, ShowSimpleMessagePopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.SIMPLEMESSAGE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
