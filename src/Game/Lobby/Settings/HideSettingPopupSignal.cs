/*
 * Asks for the settings to close; SettingPopupMediator listens for it.
 */
namespace Vitrail.Lobby;

public sealed class HideSettingPopupSignal : Signal;
