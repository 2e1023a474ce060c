/*
 * Settles a won tower room. Execute marks the room as won and counts the clear; a fight begun from
 * the tower selection then returns there, while a normal run goes on to UpdateBattleResult. That
 * method pays the rewards, counts pass quests, logs the fight, advances the run and, after the
 * last room, clears the floor. The save follows all of these, and the win effect comes last.
 */
namespace Vitrail.Modes;

public sealed class OnBloodTowerWinSignal : Signal;

/// <summary>Grants a room's rewards, advances the run and saves both in one frame, then starts the win effect.</summary>
public sealed class OnBloodTowerWinCmd : AbsBloodTowerCmd
{
    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private DungeonDataManager Record { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private AddRecurringEventResourcesSignal AddRecurringEventResourcesSignal { get; set; }

    [Inject]
    private PlayDungeonWinEffectSignal PlayDungeonWinEffectSignal { get; set; }

    /// <summary>
    /// Derived anew from the dungeon id at each use, so it does not depend on the progress of the
    /// run.
    /// </summary>
    private BloodTowerId Place => NewBloodTowerUtils.GenerateBloodTowerId(DungeonId);

    public override void Execute()
    {
        if (Record.IsRewarded)
            return;
        // Set before anything is granted, so that a second win signal for the same fight pays
        // nothing.
        Record.IsRewarded = true;

        // Makes sure that a record exists, which the lookup below relies on.
        Tower.AddNodeProgress(DungeonId);
        var progress = Tower.GetNodeProgress(DungeonId)!;
        // Has to be read before the status is set, or no win would ever count as the first.
        var isFirstWin = progress.status != NodeStatus.ThreeStar;
        progress.SetNodeStatus(NodeStatus.ThreeStar);
        CountClear();

        // This way skips the rewards, pass quests, room log and save of UpdateBattleResult.
        if (GlobalData.GetEnterDungeonFrom() == EnterDungeonFrom.BloodTowerSelection)
            Driver.BackToBloodTowerSelector();
        else
            UpdateBattleResult(progress, isFirstWin);
    }

    private void UpdateBattleResult(NodeProgress progress, bool isFirstWin)
    {
        var result = Record.GetBloodTowerWinParameter(isFirstWin);
        AddRewardFromItemInfoSignal.Pay(result.rewards, AddReason.BloodTowerClearFloor);
        AddRewardFromItemInfoSignal.Pay(result.firstTimeRewards, AddReason.BloodTowerClearFloor);
        BloodTowerPassQuestFactory.Trigger(Hero, PassQuestType.ClearBloodTowerRoom, new BloodTowerPassClearRoomParameter(Place.RoomId));
        // Runs before ClearFloor, which adds up the best times that are updated here.
        LogRoom(progress.nodeCombatLogInfo);
        // Without a live hero the health is passed on as 0.
        NewBloodTowerUtils.WinRoom(Hero, Place, Driver.LiveHero?.GetComponent<HealthComponent>()!.Percent ?? 0, ConfigManager);
        // Only the last room closes the floor; earlier rooms just advance the run.
        if (Place.RoomId == NewBloodTowerUtils.LAST_ROOM_OF_FLOOR)
            ClearFloor(Place.FloorId, isFirstWin);
        SaveAndLoadController.SaveFrame();
        PlayDungeonWinEffectSignal.Dispatch(result);
    }

    private void LogRoom(NodeCombatLogInfo log)
    {
        WorldMapUtils.AddPlayTime(DungeonId, Record.BattleTime, Hero);
        WorldMapUtils.UpdateBestRunInfo(DungeonId, Record.BattleTime, Record.GetDamageTakenRaw(), Record.ComboCount, Hero);
        Metrics.BloodTower.SendBloodTowerWinRoom(
            Hero,
            ConfigManager,
            log.loseCount,
            log.tryCount,
            Place.FloorId,
            Place.RoomId,
            Record.BattleTime,
            resurrect: Driver.LiveHero?.GetComponent<CachingComponent>()?.NumResurrected ?? 0,
            SeasonStart,
            Tower.seasonId
        );
    }

    /// <summary>The floor's own reward is granted when the tower is opened next.</summary>
    private void ClearFloor(int floor, bool isFirstWin)
    {
        BloodTowerPassQuestFactory.Trigger(Hero, PassQuestType.ClearBloodTowerFloor, new BloodTowerPassClearFloorParameter(floor));
        AddRecurringEventResourcesSignal.Dispatch(new(QuickPathName.BloodTower, CHALLENGE_TYPE.normal, isShowReward: false, quantity: 1));
        AchievementLogic?.UpdateMetric(MetricName.CLEAR_A_BLOOD_TOWER, 1, new Cookie(CookieName.FloorId, $"{floor}"));
        // The quest, event and achievement above count every clear, but the floor's report is sent
        // only for the first win of its last room.
        if (!isFirstWin)
            return;

        // Adds the best times of the floor's recorded rooms, with negative ones taken as 0: 40, -1
        // and 25 give 65 seconds.
        var seconds = Tower
            .nodeProgresses.Values.Where(room => NewBloodTowerUtils.GetFloorByDungeonId(room.dungeonId) == floor)
            .Sum(room => Math.Max(0, room.nodeBestRunInfo.battleTime));
        Metrics.BloodTower.SendBloodTowerClearFloor(Hero, ConfigManager, floor, seconds, SeasonStart);
    }

    /// <summary>
    /// Without a live hero the weapon style is sent as an empty text.
    /// </summary>
    private void CountClear() =>
        AchievementLogic?.UpdateMetric(
            MetricName.CLEAR_A_DUNGEON,
            1,
            new(CookieName.DungeonId, $"{DungeonId.NodeId}"),
            new(CookieName.MapId, $"{DungeonId.MapId}"),
            new(CookieName.Difficulty, $"{DungeonId.Difficulty}"),
            new(
                CookieName.WeaponStyle,
                $"{Driver.LiveHero?.GetComponent<CustomizeVisualComponent>()?.GetWeaponStyleThatIsCurrentlyInUse()}"
            )
        );
}
