/*
 * Settles a won adventure battle: experience, blood, drops, first-clear reward, node progress,
 * records and metrics. Execute grants first, because the grants write to the battle record from
 * which the result is built. The result then sets the node's stars, and the progress is saved
 * before any effect starts. At the end control passes to the win effect, or straight to the lobby
 * if a tutorial is due there. The node and its progress are looked up once and shared by the steps
 * through fields.
 */
namespace Vitrail.Battle;

public sealed class OnAdventureWinSignal : Signal;

/// <summary>Grants and saves everything that a won adventure battle earns, all in one frame, then starts the win effect.</summary>
public sealed class OnAdventureWinCmd : Command
{
    private const float SecondsBeforeLobby = 4;
    private const int LastAttributedLevel = 20;

    /// <summary>
    /// Keys are map ids and values are node ids. Node 13 on map 4 is a boss, while node 10 counts
    /// as one only on map 7.
    /// </summary>
    private static readonly Dictionary<int, int[]> BossNodesByMap = new()
    {
        [4] = [6, 13, 20],
        [5] = [7, 13, 20],
        [6] = [6, 14, 20],
        [7] = [10, 20],
    };

    /// <summary>
    /// Both are set at the start of Execute, so the private steps must not run before that.
    /// </summary>
    private DungeonConfig.Node node;
    private NodeProgress progress;

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private DungeonDataManager Record { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private SuggestFirstLoginTriggerLogic SuggestFirstLoginTriggerLogic { get; set; }

    [Inject]
    private AskForFeedbackTriggerLogic AskForFeedbackTriggerLogic { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private PlayDungeonWinEffectSignal PlayDungeonWinEffectSignal { get; set; }

    [Inject]
    private LoadMainSceneSignal LoadMainSceneSignal { get; set; }

    private bool IsMapBoss => BossNodesByMap.TryGetValue(DungeonId.MapId, out var nodes) && nodes.Contains(DungeonId.NodeId);

    public override void Execute()
    {
        // The flag lives in the battle record and is raised before any grant, so a second win
        // signal for the same record pays nothing.
        if (Record.IsRewarded)
            return;
        Record.IsRewarded = true;
        DLog.Log("win");
        node = ConfigManager.GetConfig<DungeonConfig>().FindNode(DungeonId);
        progress = Hero.worldMapData.GetNodeProgress(DungeonId);
        // Read before UnlockNextNode updates the node's progress, since Report needs the state
        // from before this win.
        var isFirstWin = progress.status == NodeStatus.Unlocked;

        AddExp();
        AddBlood();
        AddEquipments();
        AddFirstTimeReward();
        // Must follow the grants, which fill in the record's levels, blood and first-clear
        // rewards.
        var result = Record.GetAdventureWinParameter(Hero, ConfigManager);
        UnlockNextNode(result);
        AddLog();
        NotifyPrompts();
        SaveAndLoadController.SaveFrame();

        Driver.GetSystem<DungeonEffectGoNextStageSystem>().Win();
        Report(result, isFirstWin);
        SendEventMarketing();
        // A tutorial waiting in the lobby replaces the win effect, and with it the win popup.
        if (IsTutorialDueInLobby())
            LoadMainScene();
        else
            PlayDungeonWinEffectSignal.Dispatch(result);
    }

    /// <summary>
    /// The level is taken before the grant and read again after it, and the pair gives the
    /// experience bar its range. If the hero can gain no experience, neither level is recorded
    /// here.
    /// </summary>
    private void AddExp()
    {
        var before = Hero.level;
        if (!ExpUtilities.CanGainExp(ConfigManager, Hero))
            return;
        Grant(new ExpRewardLogic(ClearEarnings.GetExp(Hero, node, ConfigManager)));
        Record.SetLevelBefore(before);
        Record.SetLevelAfter(Hero.level);
    }

    private void AddBlood()
    {
        // Recorded before the grant, because Report sends the same amount.
        Record.CollectedBlood = ClearEarnings.GetBlood(Hero, node, ConfigManager);
        Grant(new BloodRewardLogic(Record.CollectedBlood));
    }

    private void Grant(AbsRewardLogic reward) =>
        AddRewardFromItemInfoSignal.Dispatch(new(reward, () => { }, false, AddReason.AdventureWin));

    /// <summary>Drops bypass the reward command, so that equipment does not raise them.</summary>
    private void AddEquipments()
    {
        foreach (var drop in Record.GetRewardObtained())
            drop.AddRewardToInventory(Hero, AddReason.AdventureWin, InjectionBinder);
    }

    /// <summary>
    /// Does nothing if the reward was already received or the node has none.
    /// </summary>
    private void AddFirstTimeReward()
    {
        if (
            progress.wasReceivedFirstTimeReward
            || ConfigManager.GetConfig<DungeonFirstTimeRewardConfig>().GetFirstTimeReward(DungeonId) is not { } info
        )
            return;
        var grant = new AddRewardParameter(
            [.. info.ItemInfo(ConfigManager).OfType<AbsRewardLogic>()],
            () => { },
            false,
            AddReason.ClearDungeonFirstTime
        );
        // The listener puts the rewards into the battle record as they are generated, so that the
        // result can show them.
        AddRewardFromItemInfoSignal.Dispatch(grant.ListenRewardAfterGenerate(Record.AddRewardObtained));
        progress.ReceiveFirstTimeReward();
        Metrics.PlayerProgress.QueueFirstTimeReward(Hero, DungeonId);
    }

    /// <summary>
    /// The star count comes from the finished result. A node that this win unlocks is remembered on
    /// the hero; if there is none, the earlier value stays.
    /// </summary>
    private void UnlockNextNode(DungeonWinParameter result)
    {
        if (WorldMapUtils.UpdateNodeProgress(Hero, ConfigManager, DungeonId, result.star) is { } unlocked)
            Hero.newDungeonUnlocked = unlocked;
        WorldMapUtils.UpdateNodeStarRulesStatus(Hero, DungeonId, result.StarRules, result.star);
    }

    private void AddLog()
    {
        WorldMapUtils.AddPlayTime(DungeonId, Record.BattleTime, Hero);
        WorldMapUtils.UpdateBestRunInfo(DungeonId, Record.BattleTime, Record.GetDamageTakenRaw(), Record.ComboCount, Hero);
    }

    private void NotifyPrompts()
    {
        // Starts after each win, while the feedback prompt is told only of the bosses listed
        // above.
        SuggestFirstLoginTriggerLogic.Start(UserData);
        if (IsMapBoss)
            AskForFeedbackTriggerLogic.SetWinBoss();
    }

    private void Report(DungeonWinParameter result, bool isFirstWin)
    {
        // The hero may be missing by now, in which case health and resurrections are reported as
        // 0.
        var (log, entity) = (progress.nodeCombatLogInfo, Driver.LiveHero);
        if (isFirstWin)
        {
            // The first-win events are only queued here, and go out together with the general win
            // event at the end of the method.
            Metrics.PlayerProgress.QueueWinNodeFirstTime(Hero, ConfigManager, DungeonId, result.battleTime, log.tryCount);
            if (PetUtils.GetPetEquipped(Hero) is { } pet)
                Metrics.PlayerProgress.QueueHighestPetLevel(Hero, pet, DungeonId);
        }
        DLog.Log($"Swap count = {Record.SwapCastingCount}");
        Metrics.Adventure.QueueWinNode(
            Hero,
            ConfigManager,
            DungeonId,
            log.loseCount,
            log.tryCount,
            result.battleTime,
            remainHp: entity?.GetComponent<HealthComponent>()?.Health ?? 0,
            Record.CollectedBlood,
            resurrect: entity?.GetComponent<CachingComponent>()?.NumResurrected ?? 0,
            result.star,
            Record.SwapCastingCount,
            node.costStamina
        );
        Metrics.SendQueuedMetrics();
    }

    /// <summary>Each of the first levels is reported once per installation.</summary>
    private void SendEventMarketing()
    {
        var level = MetricsUtils.ConvertNodeValueToLevel(DungeonId);
        DLog.Log($"Event Marketing - check level = {level}");
        var key = $"complete_level_{level}";
        // Levels 0 to 20 pass, so 21 sends nothing. The key holds the level number, and the stored
        // flag stops a repeat when the node is won again.
        if (level is < 0 or > LastAttributedLevel || PlayerPrefsX.GetBool(key, false))
            return;
        Metrics.System.SendAppsflyerCompleteLevel(level);
        PlayerPrefsX.SetBool(key, true);
    }

    /// <summary>
    /// The arena tutorial has one more condition: it is not due when its popup count is exactly 1.
    /// </summary>
    private bool IsTutorialDueInLobby() =>
        IsDue(TutorialName.BLOODTOWER_TUTORIAL)
        || (UserData.tutorialData.arenaLoginTuTPopupCount != 1 && IsDue(TutorialName.ARENA_LOGIN_TUTORIAL));

    /// <summary>
    /// A tutorial is due when it is enabled, not completed, and unlocked by the highest playable
    /// node on normal difficulty. That node is looked up after UnlockNextNode has run, so this win
    /// can be what makes it due.
    /// </summary>
    private bool IsDue(TutorialName name) =>
        ScriptableObjectData.TutorialConfig.IsEnable(name)
        && !UserData.tutorialData.HasCompletedTutorial(name)
        && ScriptableObjectData.TutorialConfig.IsUnlockNode(name, Hero.worldMapData.GetHighestPlayableNode(Difficulty.Normal)?.dungeonId);

    private void LoadMainScene()
    {
        // The hero goes idle before the state machine system is switched off, so that it does not
        // stay in its last fighting state during the wait.
        Driver.LiveHero?.GetComponent<HeroStateMachineComponent>()?.HeroStateMachine?.ChangeToIdleState();
        Driver.GetSystem<HeroStateMachineSystem>().IsEnabled = false;
        Tasks.WaitThenInvoke(SecondsBeforeLobby, LoadMainSceneSignal.Dispatch, owner: Driver);
    }
}
