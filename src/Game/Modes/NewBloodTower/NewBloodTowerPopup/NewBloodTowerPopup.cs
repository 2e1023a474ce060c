/*
 * Runs the tower's main screen: a list of floors, the season's countdown and a preview of one
 * room. Each showing creates the rows if there are none, starts the countdown, then selects the
 * floor and room where the hero goes on. Later selections arrive through the mediator as
 * SelectFloor and SelectRoom. The field floorId holds the selected floor, and SelectRoom and the
 * scrolling depend on it.
 */
namespace Vitrail.Modes;

/// <summary>The tower's floors, beside the rooms of the selected one.</summary>
[FullScreen, BackTo<ShowChallengeModePopupSignal>]
public sealed class NewBloodTowerPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly ScrollView scFloor;

    [Child]
    private readonly SceneObject tbFloor;

    [Child]
    private readonly Label lbInfo;

    [Child]
    private readonly Countdown seasonCountdown;

    [Child]
    private readonly Button obInfo;

    [Child]
    private readonly Button pass;

    [Child]
    private readonly NewBloodTowerRoomView roomView;

    /// <summary>The top floor comes first.</summary>
    private readonly List<NewBloodTowerFloorView> floorViews = [];
    private int floorId;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowInfoPanelPopupSignal ShowInfoPanelPopupSignal { get; set; }

    [Inject]
    private ShowBloodTowerPassPopupSignal ShowBloodTowerPassPopupSignal { get; set; }

    [Inject]
    private ShowChallengeModePopupSignal ShowChallengeModePopupSignal { get; set; }

    [Inject]
    private ShowNewBloodTowerPopupSignal ShowNewBloodTowerPopupSignal { get; set; }

    protected override bool EnableBack => true;
    protected override bool CheckInternet => true;

    /// <summary>
    /// Redraws the rows together, because the old one has to lose its highlight too. It falls back
    /// to room 1, so a caller that wants another room must select it afterwards.
    /// </summary>
    public void SelectFloor(int floor)
    {
        floorId = floor;
        foreach (var row in floorViews)
            row.Show(isSelected: row.FloorId == floor);
        SelectRoom(1);
    }

    public void SelectRoom(int room) => roomView.Select(floorId, room);

    /// <summary>At the end of the season the countdown closes the tower instead.</summary>
    public override void OnNewDay()
    {
        if (IsTopmost && seasonCountdown.SecondsLeft > 0)
            ShowNewBloodTowerPopupSignal.Dispatch(TriggerReason.RELOAD);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.AddListenerWhenBack(() => BackPopup());
        resourceBar.EnableForBloodTower();
        obInfo.Clicked += () => ShowInfoPanelPopupSignal.Dispatch(new(obInfo.Owner, LocalizationText.GetString("BLOODTOWER_TOOLTIP")));
        pass.Clicked += ShowPass;
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        // The rows are kept when the popup is shown again; a second pass would list each floor
        // twice.
        if (floorViews.Count == 0)
            CreateFloors();
        ShowSeason(Hero.newBloodTowerData);

        // Goes before the selection, which words and enables the start button according to this
        // source.
        roomView.SetSource(PopupKey.BloodTower);
        var next = NewBloodTowerUtils.FindNextRoom(Hero);
        // Without a run in progress there is no next room, and the highest floor reached is
        // selected.
        SelectFloor((next ?? NewBloodTowerUtils.GetHighestBloodTower(Hero)).FloorId);
        // Corrects the room 1 that SelectFloor chose. If room 3 of floor 7 was won last, this
        // selects room 4.
        if (next != null)
            SelectRoom(next.RoomId);
        ScrollToSelected();
        Focus.Enter(roomView.btnStart.Owner);
    }

    private void CreateFloors()
    {
        for (var floor = ConfigManager.GetConfig<NewBloodTowerConfig>().TotalFloor(); floor >= 1; floor--)
        {
            var row = TemplateUtils.InstantiateTemplate(tbFloor, AssetPaths.NEW_BLOODTOWER_FLOOR_VIEW)!.Get<NewBloodTowerFloorView>()!;
            row.Init(floor);
            floorViews.Add(row);
        }
    }

    /// <summary>Leaves the floor below the selected one in view too.</summary>
    private void ScrollToSelected()
    {
        // The rows need their final places before the list can scroll to one of them.
        Get<Flow>()!.Reposition();
        scFloor.ResetPosition();
        // Counted from the end, ^1 is floor 1 and ^n is floor n. With floor 7 selected, ^6 brings
        // floor 6 into view; for floor 1, Max keeps the index at ^1, as ^0 would be out of range.
        scFloor.ScrollIntoView(floorViews[^Math.Max(1, floorId - 1)].Owner);
    }

    private void ShowSeason(BloodTowerData data)
    {
        lbInfo.Text = NewBloodTowerUtils.GetSeasonText(data);
        // The time left is measured against the server's clock, not the device's.
        ServerClock.Read(now => seasonCountdown.Start(data.endSeasonTime - now, CloseSeason));
    }

    private void CloseSeason()
    {
        Hide();
        ShowChallengeModePopupSignal.Dispatch();
    }

    private void ShowPass()
    {
        Hide();
        ShowBloodTowerPassPopupSignal.Dispatch();
    }
}
