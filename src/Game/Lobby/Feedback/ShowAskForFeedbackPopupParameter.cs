namespace Vitrail.Lobby;

/// <param name="OnClose">Runs when the player is done, with or without an answer.</param>
public sealed class ShowAskForFeedbackPopupParameter(Action? OnClose) : AbsShowPopupParameter
{
    public Action? OnClose { get; set; } = OnClose;
}
