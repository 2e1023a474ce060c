/*
 * Keeps the battle screen's stage, clock and pause handling up to date. OnCreated subscribes to
 * the button and to application events, OnStarted reads the stage and the timer from the driver,
 * OnFrame refreshes the clock, and OnDestroyed removes the application handlers. The pause button
 * opens the popup directly, the back key goes through CheckDeviceBack, and a paused or unfocused
 * application goes through PauseUnattended first.
 */
namespace Vitrail.Battle;

/// <summary>The battle screen: where the hero is, the time, the pause button, and the controls below them.</summary>
public sealed class BattleUIView : View
{
    private static readonly RunState<BattleUIView?> Current = new(() => null);
    private static readonly DungeonId HeroTrial = new(0, 3, Difficulty.Normal);

    /// <summary>While it is hidden, the back key does not pause either.</summary>
    [Child]
    public readonly SceneObject btn_pause;

    [Child]
    public readonly ArenaFatalityView fatalityView;

    [Child]
    private readonly Label lb_playTime;

    [Child]
    private readonly Label lb_stage;

    [Child]
    private readonly Label lb_stageName;

    [Child]
    private readonly SceneObject skillResourceContainer;

    [Child]
    private readonly SceneObject mainInfoView;

    [Child]
    private readonly SceneObject TopRightContainer;

    /// <summary>The arena has none.</summary>
    [Child("starRules")]
    private readonly SceneObject? stars;

    private ApplicationHandler application;
    private DungeonTimerSystem? dungeonTimerSystem;
    /// <summary>
    /// Starts at -1 so that the first frame already writes the time for 0 seconds.
    /// </summary>
    private int shownSeconds = -1;

    /// <summary>The screen of the running battle.</summary>
    public static BattleUIView? Instance => Current.Value.IfAlive();

    [Inject]
    private DungeonLogicBehaviour DungeonLogicBehaviour { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    public void Init() => TemplateUtils.InstantiateTemplate(Owner, AssetPaths.USER_BUTTON_INPUT_LAYOUT);

    /// <summary>Hides the hero's panel, the star rules, the clock and the pause button.</summary>
    public void HideForTutorial()
    {
        mainInfoView.Active = TopRightContainer.Active = false;
        stars?.Active = false;
    }

    public void UpdateStage(int stage, int stageCount) => lb_stage.Text = $"{LocalizationText.GetString("STAGE")}: {stage}/{stageCount}";

    /// <summary>
    /// Each call adds another bar to the container, so it should run once per hero;
    /// BattleUIMediator ensures this by remembering the hero it has handed over.
    /// </summary>
    public void OnAttachEntityToControl(Entity hero) =>
        TemplateUtils
            .InstantiateTemplate(skillResourceContainer, AssetPaths.DUNGEON_AETHER_RESOURCE_BAR)!
            .Get<AetherResourcesBar>()!
            .OnAttachEntity(hero);

    public void ShowDungeonPausePopup()
    {
        // The tower and the duel have popups of their own; the other modes, boss fights included,
        // share the plain one.
        var path = DungeonId.GetDungeonMode() switch
        {
            DungeonMode.BloodTowerMode => AssetPaths.BLOODTOWER_PAUSE_POPUP,
            DungeonMode.PvpMode => AssetPaths.ARENA_SURRENDER_CONFIRM_POPUP,
            _ => AssetPaths.PAUSE_POPUP,
        };
        ShowPopupUtils.Show<AbsPopup>(path, CameraGroup.UI_2);
    }

    /// <summary>Also closes a pause that began in this frame, in which the battle still took its step.</summary>
    public void DisablePause()
    {
        // With the button hidden, CheckDeviceBack refuses too, so losing the focus no longer opens
        // a popup either.
        btn_pause.Active = false;
        PopupManager.GetPopupShow<PausePopup>()?.Hide();
    }

    /// <summary>While a popup is open, the back key is that popup's.</summary>
    public void CheckDeviceBack()
    {
        // ActiveInScene also counts hidden parents, which matters because HideForTutorial hides
        // the containers and not the button itself. The popup check also keeps a second pause
        // popup from opening when the application reports both a pause and a lost focus.
        if (btn_pause.ActiveInScene && !PopupManager.HasPopupShow && !SceneLoader.IsLoading)
            ShowDungeonPausePopup();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_pause.Get<Button>()!.Clicked += ShowDungeonPausePopup;
        // The instance is kept in a field so that OnDestroyed unsubscribes from the very object
        // that was subscribed to here.
        application = ApplicationHandler.instance;
        application.ListenOnBack(CheckDeviceBack);
        application.ListenOnPause(PauseUnattended);
        Application.FocusLost += PauseUnattended;
        // OnDestroyed does not reset this value; Instance filters out a destroyed screen with
        // IfAlive.
        Current.Value = this;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        DungeonLogicBehaviour.ListenOnChangeStage(UpdateStage);
        // The listener above hears only of later changes, so the first stage is written by hand.
        UpdateStage(1, DungeonLogicBehaviour.GetStageCount());
        lb_stage.Owner.Active = !DungeonId.IsPvpMode();
        lb_stageName.Text = StageName();
        dungeonTimerSystem = DungeonLogicBehaviour.GetSystem<DungeonTimerSystem>();
    }

    protected override void OnFrame()
    {
        // Counts as 0 until OnStarted has fetched the timer. The cast cuts off the fraction, so
        // 59.9 still shows as 59 seconds, and the text is rebuilt only when the whole second
        // changes.
        var seconds = (int)(dungeonTimerSystem?.GetTimeElapsed() ?? 0);
        if (seconds != shownSeconds)
            lb_playTime.Text = TimeUtils.TimeToString(shownSeconds = seconds);
    }

    protected override void OnDestroyed()
    {
        application.UnListenOnBack(CheckDeviceBack);
        application.UnListenOnPause(PauseUnattended);
        // The event is static and outlives the screen; without this line it would keep calling a
        // destroyed view.
        Application.FocusLost -= PauseUnattended;
        base.OnDestroyed();
    }

    /// <summary>A duel cannot be paused, so its popup would only ask whether to surrender.</summary>
    private void PauseUnattended()
    {
        if (!DungeonId.IsPvpMode())
            CheckDeviceBack();
    }

    /// <summary>
    /// The trial's id is tested first, or it would get the name of whatever mode it counts as. In
    /// the last case, map 4 and node 1 give the name of map 4 followed by ".1".
    /// </summary>
    private string StageName() =>
        DungeonId.GetDungeonMode() switch
        {
            _ when DungeonId.Equals(HeroTrial) => LocalizationText.GetString("MAP_TRY"),
            DungeonMode.BloodTowerMode => NewBloodTowerUtils.GetMapName(DungeonId),
            DungeonMode.BossMode => WorldMapUtils.GetBossModeMapLevelName(MainCharacterData),
            DungeonMode.PvpMode => "",
            _ => $"{WorldMapUtils.GetMapName(DungeonId.MapId)}.{DungeonId.NodeId}",
        };
}
