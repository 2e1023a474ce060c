namespace Vitrail.Lobby;

/// <summary>A pointer that invites a new player to press a button.</summary>
public abstract class AbsReminder : AbsNonActiveButtonMask
{
    protected bool defaultActive { get; private set; } = true;

    /// <summary>Null in scenes without a player.</summary>
    [Inject]
    protected MainCharacterData? Hero { get; set; }

    public void ForceActive(bool isActive) => buttonNonActiveMask.Active = defaultActive = isActive;
}
