/*
 * Draws the preview of the selected room and decides what the start button does. SetSource tells
 * where the view is shown, and Select then fills in the rooms, rewards, enemies and the button for
 * a floor and room. The button moves on to the selected room after a battle, asks about a run in
 * progress, or spends a ticket on a new run. SetSource has to come before Select, because it does
 * not refresh the button itself.
 */
namespace Vitrail.Modes;

/// <summary>Previews one room of a floor, and starts or sweeps that floor.</summary>
public sealed class NewBloodTowerRoomView : View
{
    [Child]
    public readonly Button btnStart;

    [Child]
    private readonly Label lbTitle;

    [Child]
    private readonly Label lbRequireCP;

    [Child]
    private readonly Label lbStart;

    [Child("price")]
    private readonly SceneObject ticketCost;

    [Child]
    private readonly List<NewBloodTowerRoomNode> roomViews;

    [Child]
    private readonly List<BloodTowerEnemyView> portraits;

    [Child]
    private readonly List<ItemView> tbFirstReward;

    [Child]
    private readonly List<ItemView> tbObtainReward;

    [Child]
    private readonly List<ItemView> tbConsumable;

    [Child]
    private readonly ButtonSweepView sweepView;

    /// <summary>
    /// Set by Select only. The start button acts on these values, so Select must have run before it
    /// is pressed.
    /// </summary>
    private int floorId,
        roomId;
    private PopupKey popupKey = PopupKey.BloodTower;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowSelectBuffBloodTowerSignal ShowSelectBuffBloodTowerSignal { get; set; }

    [Inject]
    private ConsumeTicketBloodTowerSignal ConsumeTicketBloodTowerSignal { get; set; }

    [Inject]
    private ShowBuyBloodTowerKeyPopupSignal ShowBuyBloodTowerKeyPopupSignal { get; set; }

    [Inject]
    private ShowPotionEquipPopupSignal ShowPotionEquipPopupSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    private NewBloodTowerConfig Config => ConfigManager.GetConfig<NewBloodTowerConfig>();

    /// <param name="key">From the tower the start button begins the floor; from a battle it goes on to the selected room.</param>
    public void SetSource(PopupKey key)
    {
        popupKey = key;
        ShowConsume();
    }

    /// <summary>
    /// Redraws the potions alone, so that equipping or removing one leaves the selected room as it
    /// is.
    /// </summary>
    public void ShowConsume() => WorldMapUtils.ShowConsumable(tbConsumable, Hero, ConfigManager);

    /// <summary>
    /// Stores the floor and room first, as the helpers called below read the fields and not the
    /// parameters. Calling it again with the same values refreshes the view, which is how the
    /// button recovers after a run is abandoned.
    /// </summary>
    public void Select(int floor, int room)
    {
        (floorId, roomId) = (floor, room);
        lbTitle.Text = NewBloodTowerUtils.GetMapName(floor, room);
        var isCleared = NewBloodTowerUtils.IsClearFloor(floor, Hero, ConfigManager);
        foreach (var node in roomViews)
        {
            node.SetRoomOpen(node.RoomId == room);
            node.SetRoomClear(isCleared || NewBloodTowerUtils.IsUnlockRoom(floor, node.RoomId, Hero));
        }

        ShowFirstRewards();
        tbObtainReward.ShowRewards(
            NewBloodTowerUtils.ParseRewards(Config.GetObtainRewardInfoRoom(floor, room), ConfigManager),
            Hero,
            ConfigManager
        );
        ShowEnemies();
        StatUtils.SetRecommendedCP(Config.GetRecommnededCP(floor), lbRequireCP, Hero, ConfigManager);
        // The sweep gets its floor before the start button is updated.
        sweepView.SetTargetRaidFloor(floor);
        UpdateStatusButton();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnStart.Clicked += Start;
        // The start button is blocked during a sweep, so it has to be judged again when the sweep
        // view changes.
        sweepView.Changed += UpdateStatusButton;
        WorldMapUtils.LetChoosePotions(tbConsumable, ShowPotionEquipPopupSignal);
    }

    /// <summary>What the floor still pays; when it has paid everything, all of it as taken.</summary>
    private void ShowFirstRewards()
    {
        var left = Enumerable
            .Range(1, NewBloodTowerUtils.LAST_ROOM_OF_FLOOR)
            .Where(room => !NewBloodTowerUtils.IsWon(floorId, room, Hero, ConfigManager))
            .SelectMany(room => Config.GetFirstRewardInfoRoom(floorId, room))
            .ToList();
        var isTaken = left.Count == 0;
        // If rooms 1 to 3 are won, only the rewards from room 4 on are listed. With nothing left,
        // the full list is fetched again so that the slots show what was paid.
        var shown = NewBloodTowerUtils.ParseRewards(isTaken ? Config.GetAllFirstRewardInfoRoom(floorId) : left, ConfigManager);
        tbFirstReward.ShowRewards(RewardUtils.Merge(shown), Hero, ConfigManager);
        tbFirstReward.ForEach(view => view.ShowTaken(isTaken));
    }

    private void ShowEnemies()
    {
        // Only the first wave is previewed. Without spawn data for the room the portraits are left
        // untouched.
        if (Config.GetSpawnInfo(floorId, roomId)?[0].GetEnemies() is not { } enemies)
            return;
        foreach (var (index, portrait) in portraits.Index())
        {
            // With two enemies and three portraits the third is hidden, and the check below keeps
            // it from reading past the end of the list.
            portrait.Owner.Active = index < enemies.Count;
            if (portrait.Owner.Active)
                portrait.Show(enemies[index], Config.GetMonsterType(enemies[index]));
        }
    }

    private void UpdateStatusButton()
    {
        var isRunning = popupKey == PopupKey.CombatUI || NewBloodTowerUtils.HasArchivedRecordExist(Hero);
        // As && binds tighter than ||, a run in progress keeps the button usable even when the
        // floor on view is locked or a sweep is on. Only a new run needs an unlocked floor and no
        // sweep.
        btnStart.SetUsable(isRunning || NewBloodTowerUtils.IsUnlockFloor(floorId, Hero) && !Hero.newBloodTowerData.isSweeping);
        lbStart.Text = LocalizationText.GetString(isRunning ? "BTN_CONTINUE" : "TO_BATTLE");
        ticketCost.Active = !isRunning;
    }

    private void Start()
    {
        // Tested before the archived run, since a run is normally still archived between two rooms
        // and would otherwise bring up the question each time.
        if (popupKey == PopupKey.CombatUI)
        {
            NewBloodTowerUtils.MoveToRoom(Hero, floorId, roomId, ConfigManager);
            ShowSelectBuffBloodTowerSignal.Dispatch();
        }
        // Leaving a win screen leads here with the run still in progress.
        else if (NewBloodTowerUtils.HasArchivedRecordExist(Hero))
            ShowConfirmPopupSignal.Dispatch(
                NewBloodTowerUtils.AskToContinue(Hero, ConfigManager, ShowSelectBuffBloodTowerSignal, () => Select(floorId, 1))
            );
        else
            BeginFloor(floorId);
    }

    private void BeginFloor(int floor)
    {
        // The floor comes as a parameter, which the callback captures. If the player selects
        // another floor before the reply, the run still begins on the floor that was paid for.
        if (NewBloodTowerUtils.CanEnter(Hero))
            ConsumeTicketBloodTowerSignal.Dispatch(new(floor, 1), new(1, OnAnswered));
        else
            ShowBuyBloodTowerKeyPopupSignal.Dispatch();

        // The order of the conditions matters: an unspent ticket begins no run, while a spent one
        // begins it even if the view is no longer active. Only the choice of buffs depends on
        // IsActive.
        void OnAnswered(bool wasSpent)
        {
            // After a late reply the player may be elsewhere; the run then waits to be continued.
            if (wasSpent && NewBloodTowerUtils.BeginRun(Hero, floor, ConfigManager) && IsActive)
                ShowSelectBuffBloodTowerSignal.Dispatch();
        }
    }
}
