namespace Vitrail.Lobby;

/// <summary>A pointer that invites a new player to press a button.</summary>
public abstract class AbsReminder : AbsNonActiveButtonMask
{
    protected bool defaultActive { get; private set; } = true;

    /// <summary>Null in scenes without a player.</summary>
    [Inject]
    protected MainCharacterData? Hero { get; set; }

    [Inject]
    private PopupManager? PopupManager { get; set; }

    public void ForceActive(bool isActive) => buttonNonActiveMask.Active = defaultActive = isActive;

    /// <summary>While a tutorial points at one control, no second arrow points at another.</summary>
    protected override void OnLateFrame() => Get<Widget>()!.Alpha = PopupManager?.IsShowPopup<TutorialPopup>() == true ? 0 : 1;
}
