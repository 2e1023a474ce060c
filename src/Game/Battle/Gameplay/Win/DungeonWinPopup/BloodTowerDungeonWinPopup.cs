/*
 * Runs the end of a won tower room as a chain of callbacks: stars, room progress, rewards and,
 * half a second later, the buttons. The room number decides the way out: Next exits from the
 * floor's last room, and from an earlier one moves the saved data on and asks for the buff choice.
 * TryToOpenRoomView swaps the result for a preview of the next room.
 */
namespace Vitrail.Battle;

/// <summary>Closes a won tower room: on to the next room's buff choice, or out after the floor's last room.</summary>
public sealed class BloodTowerDungeonWinPopup : DungeonWinPopup
{
    private const float SecondsBeforeButton = 0.5f;

    [Child]
    private readonly Button btnContinue;

    [Child]
    private readonly Button btnClaim;

    [Child]
    private readonly NewBloodTowerRoomContainer roomNodeContainer;

    private NewBloodTowerRoomView? roomView;

    [Inject]
    private ShowSelectBuffBloodTowerSignal ShowSelectBuffBloodTowerSignal { get; set; }

    protected override string PlaceName => NewBloodTowerUtils.GetMapName(DungeonId);

    private int Floor => NewBloodTowerUtils.GetFloorByDungeonId(DungeonId);
    private int Room => NewBloodTowerUtils.GetRoomByDungeonId(DungeonId);
    private bool IsLastRoom => Room == NewBloodTowerUtils.LAST_ROOM_OF_FLOOR;

    /// <summary>
    /// The back key leads onward like the continue button, and leaves only after the last room.
    /// </summary>
    public override void ExecuteBack() => Next();

    public override void Next()
    {
        if (IsLastRoom)
            Exit();
        else
            OpenBuffView();
    }

    /// <summary>Previews the next room in place of the result; its start button leads on to the buff choice.</summary>
    public void TryToOpenRoomView()
    {
        btnContinue.Owner.Active = false;
        if (IsLastRoom)
            return;

        // The container itself stays active, or the back key would be ignored.
        foreach (var part in container.Children)
            part.Active = false;
        // Built on the first call and reused afterwards.
        roomView ??= TemplateUtils.InstantiateTemplate(Owner, NewBloodTowerPopupTemplate.RoomViewPath)!.Get<NewBloodTowerRoomView>()!;
        roomView.SetSource(PopupKey.CombatUI);
        roomView.Select(Floor, Room + 1);
        Focus.Enter(roomView.btnStart.Owner);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        OnClick(btnContinue, Next);
        OnClick(btnClaim, Exit);
    }

    protected override void Present(DungeonWinParameter parameter)
    {
        btn_exit.Owner.Active = false;
        // The callback is handed over before the stars start, because their end triggers
        // OnPlayNextRoomSequence on this container.
        roomNodeContainer.OnShow(
            Floor,
            Room,
            () => dungeonWinRewardContainer.Show(() => Tasks.WaitThenInvoke(SecondsBeforeButton, ShowButtons, owner: this))
        );
        starNoRuleContainer!.Show(DungeonWinStarNoRuleContainer.MaxWinStar, roomNodeContainer.OnPlayNextRoomSequence);
    }

    private void ShowButtons()
    {
        var main = (IsLastRoom ? btnClaim : btnContinue).Owner;
        main.Active = true;
        // After the last room the claim button is itself the exit, so this one stays hidden.
        btn_exit.Owner.Active = !IsLastRoom;
        Focus.Enter(main);
    }

    private void OpenBuffView()
    {
        // After room 3 this moves the data to room 4, before listeners of the signal can read it.
        NewBloodTowerUtils.MoveToRoom(MainCharacterData, Floor, Room + 1, ConfigManager);
        ShowSelectBuffBloodTowerSignal.Dispatch();
    }
}
