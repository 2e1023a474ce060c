/*
 * Numbers the seven tabs of the settings popup, from 0 to 6.
 */
namespace Vitrail.Lobby;

public enum SettingPopupTabType
{
    Game = 0,
    Account = 1,
    Control = 2,
    GiftCode = 3,
    Developer = 4,
    Languages = 5,
    Credit = 6,
}
