namespace Vitrail.Modes;

/// <summary>The trait of the boss trial; it changes with time.</summary>
public enum Trait
{
    Poison = 0,
    Shock = 1,
    Bleed = 2,
    Dark = 3,
}

/// <summary>From where the boss trial was opened.</summary>
public enum BOSSMODE_ENTER_TRIGGER
{
    LOBBY = 0,
    POPUP_INFO = 1,
    RELOAD = 2,
}
