/*
 * Routes a won battle by its mode and then saves once, whichever way it went. Boss and blood tower
 * wins are only passed on, while a duel also pays event resources. An adventure win first
 * completes the objectives, then either shows a trial's result directly or sends the win signal,
 * pays event resources and updates the achievements. Those achievements are read from the battle's
 * record in DungeonDataManager, from the living hero's components and from the player's saved
 * progress.
 */
namespace Vitrail.Battle;

/// <summary>Hands a win to its game mode and saves all that follows from it. Adventure wins also count towards achievements.</summary>
public sealed class OnWinCommand : Command
{
    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private DungeonDataManager DungeonDataManager { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    /// <summary>
    /// May be null. CountClear and CountPerfectMaps then send nothing, and the rest of the win goes
    /// on as usual.
    /// </summary>
    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private OnAdventureWinSignal OnAdventureWinSignal { get; set; }

    [Inject]
    private PlayDungeonWinEffectSignal PlayDungeonWinEffectSignal { get; set; }

    [Inject]
    private OnBossModeWinSignal OnBossModeWinSignal { get; set; }

    [Inject]
    private OnBloodTowerWinSignal OnBloodTowerWinSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private ShowFinishArenaBattlePopupSignal ShowFinishArenaBattlePopupSignal { get; set; }

    [Inject]
    private AddRecurringEventResourcesSignal AddRecurringEventResourcesSignal { get; set; }

    private Cookie DifficultyCookie => new(CookieName.Difficulty, $"{DungeonId.Difficulty}");

    public override void Execute()
    {
        BattleUIView.Instance?.DisablePause();
        switch (DungeonId.GetDungeonMode())
        {
            case DungeonMode.BossMode:
                OnBossModeWinSignal.Dispatch(DungeonId);
                break;
            case DungeonMode.BloodTowerMode:
                OnBloodTowerWinSignal.Dispatch();
                break;
            case DungeonMode.PvpMode:
                ShowFinishArenaBattlePopupSignal.Dispatch(DungeonResult.Completed);
                AddEventResources(QuickPathName.Arena);
                break;
            default:
                WinAdventure();
                break;
        }
        // Reached after a trial win as well, because the early return there leaves only
        // WinAdventure.
        SaveAndLoadController.SaveFrame();
    }

    /// <summary>
    /// The cast drops the fraction and does not round: 25.6 becomes "25".
    /// </summary>
    private static Cookie Count(float value) => new(CookieName.Count, $"{(int)value}");

    private void WinAdventure()
    {
        // Placed before the trial check, so the objectives are completed for trial wins too.
        Driver.DungeonObjectiveManager.OnDungeonComplete(DungeonDataManager);
        if (GlobalData.IsTrial)
        {
            // A trial goes straight to the win effect. It skips OnAdventureWinSignal, the event
            // resources and the achievements below.
            PlayDungeonWinEffectSignal.Dispatch(DungeonDataManager.GetAdventureWinParameter(MainCharacterData, ConfigManager));
            return;
        }
        OnAdventureWinSignal.Dispatch();
        AddEventResources(QuickPathName.Adventure);
        // With no living hero there are no components to read, so the achievements are skipped
        // while the win itself stands.
        if (Driver.LiveHero is { } hero)
            UpdateAchievement(hero);
    }

    private void AddEventResources(QuickPathName source) =>
        AddRecurringEventResourcesSignal.Dispatch(new(source, CHALLENGE_TYPE.normal, isShowReward: false, quantity: 1));

    /// <summary>
    /// Needs a hero that has both the visual and the combo component; a missing one throws here.
    /// </summary>
    private void UpdateAchievement(Entity hero)
    {
        var style = new Cookie(
            CookieName.WeaponStyle,
            $"{hero.GetComponent<CustomizeVisualComponent>()!.GetWeaponStyleThatIsCurrentlyInUse()}"
        );
        // Measured in maximum health bars, so damage of 150 against a maximum of 200 gives 0.75,
        // which is sent below as a loss of 75. Healing does not lower it, so it can pass 1.
        var damageTaken = DungeonDataManager.GetDamageTaken();

        CountClear(MetricName.CLEAR_A_DUNGEON, style);
        if (damageTaken <= 0)
            CountClear(MetricName.CLEAR_A_DUNGEON_WITHOUT_HIT);
        if (DungeonDataManager.SkillCastingCount < 1)
            CountClear(MetricName.CLEAR_A_DUNGEON_WITHOUT_SKILL);
        CountClear(MetricName.CLEAR_A_DUNGEON_COMBO, Count(hero.GetComponent<ComboCounterComponent>()!.highestCombo));
        // A try count of 0 passes as well as 1.
        if (MainCharacterData.worldMapData.GetNodeProgress(DungeonId).nodeCombatLogInfo.tryCount < 2)
            CountClear(MetricName.CLEAR_A_DUNGEON_FIRST_TRY);
        CountClear(MetricName.CLEAR_A_DUNGEON_HP_LOSS, Count(damageTaken * 100));
        CountClear(MetricName.CLEAR_A_DUNGEON_TIMER, Count(Driver.BattleSeconds));
        // Both counts must be zero; a single heal or a single resurrection rules this metric out.
        if (DungeonDataManager is { HealCastingCount: < 1, ResurrectCastingCount: < 1 })
            CountClear(MetricName.CLEAR_A_DUNGEON_WITHOUT_HEALING_RESURRECT);
        // One empty weapon slot is enough, and two empty slots count as well.
        if (EquipmentUtils.GetMainWeapon(MainCharacterData) == null || EquipmentUtils.GetSubWeapon(MainCharacterData) == null)
            CountClear(MetricName.CLEAR_A_DUNGEON_WITH_1_WEAPON, style);
        CountPerfectMaps();
        // Group 3 with sub id 2 is sent as "3_2". Without an equipped pet nothing is sent.
        if (PetUtils.GetPetEquipped(MainCharacterData)?.petConfigId is { } pet)
            CountClear(MetricName.CLEAR_A_DUNGEON_EQUIP_AEON, new Cookie(CookieName.AeonId, $"{pet.groupId}_{pet.subId}"));
    }

    /// <summary>
    /// Puts dungeon, map and difficulty in front of the details, so callers pass only what is
    /// special to their metric.
    /// </summary>
    private void CountClear(MetricName metric, params Cookie[] details) =>
        AchievementLogic?.UpdateMetric(
            metric,
            1,
            [new(CookieName.DungeonId, $"{DungeonId.NodeId}"), new(CookieName.MapId, $"{DungeonId.MapId}"), DifficultyCookie, .. details]
        );

    private void CountPerfectMaps()
    {
        // Goes through the values of MapId and not just the map that was played, but only at this
        // battle's difficulty.
        foreach (var map in Enum.GetValues<MapId>().Select(map => (int)map).Where(HasAllStars))
            AchievementLogic?.UpdateMetric(MetricName.COMPLETE_A_MAP_3_STARS, 1, new(CookieName.MapId, $"{map}"), DifficultyCookie);
    }

    /// <summary>
    /// Nodes are numbered from 1 up to and including NUM_OF_NODE_IN_MAP. The first one that is not
    /// at ThreeStar ends the check for its map.
    /// </summary>
    private bool HasAllStars(int map) =>
        Enumerable
            .Range(1, WorldMapUtils.NUM_OF_NODE_IN_MAP)
            .All(node =>
                MainCharacterData.worldMapData.GetNodeProgress(new(map, node, DungeonId.Difficulty)).status == NodeStatus.ThreeStar
            );
}
