namespace Vitrail.Lobby;

public sealed class ShowAskForFeedbackPopupSignal : Signal<ShowAskForFeedbackPopupParameter>;

/// <param name="onClose">Runs when the popup closes, with or without an answer.</param>
public sealed class ShowAskForFeedbackPopupParameter(Action? onClose) : AbsShowPopupParameter
{
    public Action? OnClose { get; } = onClose;
}

public sealed class ShowAskForFeedbackPopupCmd : AbsShowPopupCmd<AskForFeedBackPopup, ShowAskForFeedbackPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.ASK_FOR_FEEDBACK_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
