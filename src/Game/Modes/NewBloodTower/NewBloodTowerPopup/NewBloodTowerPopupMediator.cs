namespace Vitrail.Modes;

public sealed class OnSelectBloodTowerFloorSignal : Signal<int>;

public sealed class OnSelectBloodTowerRoomSignal : Signal<int>;

public sealed class NewBloodTowerPopupMediator : Mediator<NewBloodTowerPopup>
{
    [Inject]
    private OnSelectBloodTowerFloorSignal OnSelectBloodTowerFloorSignal { get; set; }

    [Inject]
    private OnSelectBloodTowerRoomSignal OnSelectBloodTowerRoomSignal { get; set; }

    protected override void OnRegister()
    {
        OnSelectBloodTowerFloorSignal.AddListener(view.SelectFloor);
        OnSelectBloodTowerRoomSignal.AddListener(view.SelectRoom);
    }

    protected override void OnRemove()
    {
        OnSelectBloodTowerFloorSignal.RemoveListener(view.SelectFloor);
        OnSelectBloodTowerRoomSignal.RemoveListener(view.SelectRoom);
    }
}
