namespace Vitrail.Lobby;

/// <summary>Opens the lobby's main screen.</summary>
public sealed class ShowMainScenePopupSignal : Signal;
