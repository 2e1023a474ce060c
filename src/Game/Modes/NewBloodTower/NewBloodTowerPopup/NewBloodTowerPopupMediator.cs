/*
 * Passes the presses on floors and rooms to the popup: the rows and nodes dispatch a number, and
 * the mediator hands it to SelectFloor or SelectRoom, so they need no reference to the popup.
 */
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
        Listen(OnSelectBloodTowerFloorSignal, view.SelectFloor);
        Listen(OnSelectBloodTowerRoomSignal, view.SelectRoom);
    }
}
