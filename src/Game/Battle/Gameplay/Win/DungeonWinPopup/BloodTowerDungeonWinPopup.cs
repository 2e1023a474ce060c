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

    [Inject]
    private ShowSelectBuffBloodTowerSignal ShowSelectBuffBloodTowerSignal { get; set; }

    protected override string PlaceName => NewBloodTowerUtils.GetMapName(DungeonId);

    private int Floor => NewBloodTowerUtils.GetFloorByDungeonId(DungeonId);
    private int Room => NewBloodTowerUtils.GetRoomByDungeonId(DungeonId);
    private bool IsLastRoom => Room == NewBloodTowerUtils.LAST_ROOM_OF_FLOOR;

    public override void ExecuteBack() => Next();

    public override void Next()
    {
        if (IsLastRoom)
            Exit();
        else
            OpenBuffView();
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
        btn_exit.Owner.Active = !IsLastRoom;
        if (CanBack)
            Focus.Enter(main);
    }

    private void OpenBuffView()
    {
        NewBloodTowerUtils.MoveToRoom(MainCharacterData, Floor, Room + 1, ConfigManager);
        ShowSelectBuffBloodTowerSignal.Dispatch();
    }
}
