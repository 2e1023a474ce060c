namespace Vitrail.Modes;

/// <summary>From where the boss mode was opened.</summary>
public enum BOSSMODE_ENTER_TRIGGER
{
    LOBBY = 0,
    POPUP_INFO = 1,
    RELOAD = 2,
}
