namespace Vitrail.Lobby;

/// <summary>A pointer that invites a new player to press a button.</summary>
public abstract class AbsReminder : AbsNonActiveButtonMask
{
    protected bool defaultActive { get; private set; } = true;

    /// <summary>Null in scenes without a player.</summary>
    [Inject]
    protected MainCharacterData? Hero { get; set; }

    /// <summary>What the reminder points at; by default the button that holds it.</summary>
    public Button? Button { get; set; }

    public void ForceActive(bool isActive) => buttonNonActiveMask.Active = defaultActive = isActive;

    protected override void OnCreated()
    {
        base.OnCreated();
        Button ??= Owner.GetInParents<Button>();
    }

    /// <summary>Nothing points at a button that is locked, or at a second one while a tutorial points at another. In battles a notice takes its place.</summary>
    protected override void OnLateFrame() =>
        Get<Widget>()!.Alpha = Button is { IsGrey: true } || TutorialPopup.IsPointing || AchivementUnlockNotifyPopup.IsShown ? 0 : 1;
}
