/*
 * Shows the pause choices and keeps the battle stopped between OnShowPopup and OnDeactivated. Both
 * go through SetPaused, which calls the virtual Pause and UnPause only on a change, so a subclass
 * can swap the way of stopping without counting calls. Duels are not stopped at all, and they
 * offer neither continue nor retry. The ways out add the play time before they leave or restart
 * the battle.
 */
namespace Vitrail.Battle;

/// <summary>Stops the battle for as long as it is open.</summary>
public class PausePopup : AbsBattlePopup
{
    private const int FirstHero = 1;
    /// <summary>
    /// An upper bound that is itself left out: in map 4, node 5 can be guided and node 6 cannot.
    /// IsGuided also demands the same map, so nodes of other maps do not qualify.
    /// </summary>
    private static readonly DungeonId LastGuidedNode = new(4, 6, Difficulty.Normal);

    [Child]
    private readonly Button btn_continue;

    /// <summary>
    /// This button, the exit and the stamina view may be null, because the blood tower's window has
    /// none of them.
    /// </summary>
    [Child]
    private readonly Button? btn_retry;

    [Child]
    private readonly Button? btn_exit;

    [Child]
    private readonly CostStaminaView? costStaminaView;

    /// <summary>
    /// Whether Pause has run without its UnPause. A duel never sets it, so closing the popup there
    /// leaves the clock alone.
    /// </summary>
    private bool isPaused;

    /// <summary>
    /// The hero who entered the dungeon. On a trial this is a different object from the player's
    /// own MainCharacterData.
    /// </summary>
    [Inject(EntryContextInjectionName.MainCharacterDataEnterDungeon)]
    protected MainCharacterData MainCharacterDataDungeon { get; private set; }

    private bool IsEnterFromArenaMode => Origin is EnterDungeonFrom.Arena or EnterDungeonFrom.PvpCharacterSelection;

    /// <summary>A new player's retry is free after a loss, so none is sold before it.</summary>
    private bool IsGuided =>
        Origin == EnterDungeonFrom.WorldMap
        && MainCharacterData is { groupId: FirstHero, versionCreateCharacter.Length: > 0 }
        && DungeonId.MapId == LastGuidedNode.MapId
        && DungeonId.IsSmallerThan(LastGuidedNode)
        && DungeonId.Equals(MainCharacterData.worldMapData.GetHighestNodePlayable()?.dungeonId);

    /// <summary>Leaves to the developers' dungeon selector, whatever the battle's origin.</summary>
    public void Back()
    {
        IsLeaving = true;
        AddPlayTime();
        Driver.BackToDungeonSelector();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Continue only hides the popup; the battle is resumed from OnDeactivated, not here.
        OnClick(btn_continue, Hide);
        if (btn_retry != null)
            OnClick(btn_retry, Retry);
        if (btn_exit != null)
            OnClick(btn_exit, Exit);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        btn_continue.Owner.Active = !IsEnterFromArenaMode;
        // Hidden in duels, in boss battles and on guided nodes.
        btn_retry?.Owner.Active = !IsEnterFromArenaMode && !DungeonId.IsBossMode() && !IsGuided;
        if (costStaminaView != null)
            ShowCostStamina(costStaminaView);
        Focus.Enter(btn_continue.Owner);
        SetPaused(!IsEnterFromArenaMode);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        // Runs for every way of closing, so the clock is not left at 0 for what comes next.
        SetPaused(false);
    }

    protected virtual void Pause() => Clock.Scale = 0;

    protected virtual void UnPause() => Clock.Scale = 1;

    /// <summary>The time of a hero on trial is not the player's.</summary>
    protected void AddPlayTime()
    {
        // Returning here skips the save as well as the play time.
        if (MainCharacterDataDungeon != MainCharacterData)
            return;
        WorldMapUtils.AddPlayTime(DungeonId, Driver.BattleSeconds, MainCharacterData);
        SaveAndLoadController.Save();
    }

    private void SetPaused(bool value)
    {
        if (isPaused == value)
            return;
        isPaused = value;
        if (value)
            Pause();
        else
            UnPause();
    }

    /// <summary>
    /// The play time is added inside the callback, so nothing is added or restarted unless
    /// PayStamina runs it.
    /// </summary>
    private void Retry() =>
        PayStamina(() =>
        {
            AddPlayTime();
            if (DungeonId.IsBossMode())
                RetryBossMode();
            else
                RestartBattle();
        });

    private void RetryBossMode()
    {
        if (NewBossModeUtils.CurrentTicket(MainCharacterData) <= 0)
        {
            ShowToast("NOT_ENOUGH_BOSS_ENTRY");
            return;
        }

        IsLeaving = true;
        new EnterDungeonLogic().Enter(DungeonId, MainCharacterData, EnterDungeonFrom.WorldMap);
    }

    /// <summary>A duel is left only through its result.</summary>
    private void Exit()
    {
        if (IsEnterFromArenaMode)
            return;
        // Added before leaving, while the driver can still tell the battle's length.
        AddPlayTime();
        LeaveToOrigin();
    }
}
