/*
 * Drives the screen after a won battle. OnShowPopup starts sound and effects, prepares the
 * containers and calls Present, where each container's completion callback starts the next: stars,
 * rewards, hero panel, then ShowNotices, which releases the buttons. Subclasses override Present
 * for another sequence. The ways out defined here pass through CheckPointEvent, which hides the
 * content during a story and then runs the leaving action. ShowButton sets nextNode, on which both
 * the next button and Next depend.
 */
namespace Vitrail.Battle;

/// <summary>Shows stars, rewards and experience one after another and offers the ways out. It grants nothing itself.</summary>
public class DungeonWinPopup : AbsBattlePopup
{
    /// <summary>
    /// Stored in the user's data, so changing the key would make the report go out again for users
    /// who already sent it.
    /// </summary>
    private const string HasSentFinishTutorial = "2023_11_30_has_sent_finish_tut";

    /// <summary>Up to this node tutorials lead the player on: there is no retry, and the buttons show from the start.</summary>
    private static readonly DungeonId LastGuidedNode = new(WorldMapUtils.MAP_START, 6, Difficulty.Normal);

    /// <summary>By node of the first map, from 1.</summary>
    private static readonly TutorialName[] Tutorials =
    [
        TutorialName.COMBAT_4_1_WIN,
        TutorialName.COMBAT_4_2_WIN,
        TutorialName.COMBAT_4_3_WIN,
        TutorialName.COMBAT_4_4_WIN,
        TutorialName.COMBAT_4_5_WIN,
        TutorialName.COMBAT_4_6_EXIT,
    ];

    [Child]
    public Button btn_exit;

    /// <summary>
    /// Nullable children are parts that some templates leave out; the tutorial's popup, for one,
    /// has btn_exit as its only button.
    /// </summary>
    [Child]
    public Button? btn_retry;

    [Child]
    public Button? btn_next;

    [Child]
    public Button? btnInventory;

    [Child]
    protected DungeonWinRewardContainer dungeonWinRewardContainer;

    /// <summary>
    /// Null in the tower room's popup, which shows room nodes instead of the hero panel.
    /// </summary>
    [Child]
    protected DungeonWinUserInfoContainer? userInfoContainer;

    /// <summary>
    /// Present in the boss trial and tower templates, whose stars have no conditions. The adventure
    /// templates carry starContainer instead.
    /// </summary>
    [Child]
    protected DungeonWinStarNoRuleContainer? starNoRuleContainer;

    [Child]
    protected readonly SceneObject container;

    [Child]
    private readonly SceneObject bottomContainer;

    [Child]
    private readonly Label lb_place;

    [Child]
    private readonly SceneObject fxContainer;

    [Child]
    private readonly SceneObject fxVictoryContainer;

    [Child]
    private readonly DungeonWinStarContainer? starContainer;

    [Child]
    private readonly DungeonFirstTimeAdsBonusContainer? dungeonFirstTimeAdsBonus;

    [Child]
    private readonly CostStaminaView? costStaminaRetryView;

    [Child]
    private readonly CostStaminaView? costStaminaNextView;

    [Child]
    private readonly Label? lblRecommendedCP;

    /// <summary>Null if no battle follows.</summary>
    private DungeonConfig.Node? nextNode;

    [Inject]
    private InjectionBinder InjectionBinder { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private PopupNotifyManager PopupNotifyManager { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private CheckShowStoryboardSignal CheckShowStoryboardSignal { get; set; }

    [Inject]
    private ConsumeStaminaKeySignal ConsumeStaminaKeySignal { get; set; }

    [Inject]
    private AddTutorialRequestSignal AddTutorialRequestSignal { get; set; }

    [Inject]
    private ShowAdsInterstitialSignal ShowAdsInterstitialSignal { get; set; }

    [Inject]
    private ShowSimpleMessagePopupSignal ShowSimpleMessagePopupSignal { get; set; }

    protected virtual string PlaceName =>
        DungeonId.MapId == 0 ? "" : $"{WorldMapUtils.GetMapNameLocalization(DungeonId)} {WorldMapUtils.GetShortName(DungeonId)}";

    /// <summary>The content is hidden while a story plays.</summary>
    protected override bool EnableBack => base.EnableBack && container.Active;

    public override void ExecuteBack() => Exit();

    /// <summary>Returns to where the battle was entered from.</summary>
    public virtual void Exit()
    {
        DLog.Log("Show Ads Interstitial #1");
        // The callback is empty, so leaving does not wait for the ad's outcome.
        ShowAdsInterstitialSignal.Dispatch(new((_, _) => { }, "Dungeon Win - Click Exit"));
        CheckPointEvent(Origin == EnterDungeonFrom.BloodTower ? () => LeaveToLobby(PopupKey.BloodTower) : LeaveToOrigin);
        SendMetricAdventureFinishMap("Lobby");
    }

    public virtual void Next()
    {
        // Without a following battle the button is hidden, and a call from elsewhere does nothing.
        if (nextNode is not { } next)
            return;
        var id = WorldMapUtils.ToDungeonId(next);
        // Checked before any stamina is consumed, so a refusal costs the player nothing.
        if (Utils.DoesThisDungeonRequireInternet(id, new(RemoteConfig.GetInternetRequireCondition())) && !Utils.HasConnection())
        {
            ShowSimpleMessagePopupSignal.Dispatch(new(LocalizationText.GetString("INTERNET_REQUIRE")));
            return;
        }
        // The same action is given for both callbacks, so whichever one the check runs, the player
        // goes on to pay.
        InventoryUtils.CheckInventoryIsFull(InjectionBinder, MainCharacterData, PayAndEnter, PayAndEnter);
        SendMetricAdventureFinishMap("Next");

        // Nesting fixes the order: payment first, then a story if one is due, then the next
        // battle.
        void PayAndEnter() => ConsumeStaminaKeySignal.Dispatch(new(next.costStamina, () => CheckPointEvent(Enter), id));

        void Enter()
        {
            // Keeps ShowNotices from opening a notice once the player is on the way out.
            IsLeaving = true;
            new NextDungeonLogic().Enter(MainCharacterData);
        }
    }

    public void Retry() => PayStamina(() => CheckPointEvent(RestartBattle));

    public void OpenInventory()
    {
        CheckPointEvent(() => LeaveToLobby(PopupKey.Inventory));
        SendMetricAdventureFinishMap("Inventory");
    }

    /// <summary>For tutorials: leaves to the lobby's main screen.</summary>
    public void TutForceExit() => CheckPointEvent(() => LeaveToLobby(PopupKey.MainScene));

    protected override void OnCreated()
    {
        // The delegates bind to virtual methods, so a subclass that overrides Exit or Next has its
        // own version run by these buttons.
        base.OnCreated();
        (Button? Button, Action Action)[] waysOut = [(btn_exit, Exit), (btn_retry, Retry), (btn_next, Next), (btnInventory, OpenInventory)];
        foreach (var (button, action) in waysOut)
        {
            if (button != null)
                OnClick(button, action);
        }
    }

    /// <summary>
    /// Sealed so that win popups share one start and differ in Present, by which time the reward
    /// and hero containers have been prepared.
    /// </summary>
    protected sealed override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        var result = (DungeonWinParameter)parameter;
        SoundManager.instance.PlayJingle(Sfx.DungeonWin, InitBgmCmd.GetBgm(DungeonId.MapId));
        EffectType.EffectVictory.PlayInPanel(fxContainer, depth: -1);
        EffectType.DungeonWinVictory.PlayInPanel(fxVictoryContainer, depth: -1);
        lb_place.Text = PlaceName;
        dungeonWinRewardContainer.Prepare(result);
        userInfoContainer?.Prepare(result);
        // Comes before Present, because HoldButtons may focus the main button there at once.
        Focus.WaitForMainControl(Owner);
        Present(result);
    }

    /// <summary>Runs the popup's sequence.</summary>
    protected virtual void Present(DungeonWinParameter parameter)
    {
        // Has to precede HoldButtons, which may focus the next button straight away and needs to
        // know whether it is active.
        ShowButton();
        HoldButtons();
        AddTutorialRequest();
        starContainer!.Show(parameter, () => dungeonWinRewardContainer.Show(ShowHero));

        void ShowHero()
        {
            dungeonFirstTimeAdsBonus?.Show(parameter, DungeonId);
            userInfoContainer!.Show(() => Tasks.Run(ShowNotices(), owner: this));
        }
    }

    /// <summary>Hides the buttons until <see cref="ReleaseButtons"/>, unless tutorials may still point at them.</summary>
    protected void HoldButtons()
    {
        // Before the last guided node counts as unlocked, the buttons stay visible and only the
        // focus is set.
        if (FeatureUtils.IsUnlockFeature(LastGuidedNode.StringValue, MainCharacterData))
            bottomContainer.Active = false;
        else
            FocusMainButton();
    }

    protected void ReleaseButtons()
    {
        // Buttons that are still active were never held back and already had their focus, so
        // focusing again could take it from a tutorial.
        if (bottomContainer.Active)
            return;
        bottomContainer.Active = true;
        FocusMainButton();
    }

    /// <summary>Waits for a video, a story or a reward's details, beneath which a notice would take the focus and the back key.</summary>
    private IEnumerator<Wait> ShowNotices()
    {
        // A popup without the ads bonus passes the second test, since the pattern also accepts
        // null.
        yield return Wait.Until(() => container.Active && dungeonFirstTimeAdsBonus is not { IsBusy: true });
        ReleaseButtons();
        // This popup and tutorials do not count as obstacles; any other popup on top is waited out
        // frame by frame.
        while (PopupManager.HasPopupShow && PopupManager.GetLastShowPopup() is not (DungeonWinPopup or TutorialPopup))
            yield return Wait.Frame;
        // The buttons were released before the loop, so the player may have left during the wait.
        if (!IsLeaving)
            PopupNotifyManager.Check(UIContext.DungeonWin, () => DLog.Log("On Close Level Up"));
    }

    /// <summary>
    /// A hidden or missing next button leaves the focus to btn_exit, which each template has.
    /// </summary>
    private void FocusMainButton() => Focus.Enter(btn_next is { Owner.Active: true } ? btn_next.Owner : btn_exit.Owner);

    private void ShowButton()
    {
        // A trial leads only back to where it was chosen.
        btnInventory?.Owner.Active = !GlobalData.IsTrial;
        // In a trial the id is null and equals no node, so nextNode becomes null and the next
        // button is hidden below.
        var nextId = GlobalData.IsTrial ? null : WorldMapUtils.GetNextDungeonCanUnlock(DungeonId, MainCharacterData, ConfigManager);
        nextNode = ConfigManager.GetConfig<DungeonConfig>().GetAllNodes().Find(node => WorldMapUtils.ToDungeonId(node).Equals(nextId));
        // The comparison is strict: the last guided node itself still has no retry.
        btn_retry?.Owner.Active = DungeonId.IsTrulyBiggerThan(LastGuidedNode);
        costStaminaRetryView?.SetupCost(CostStamina);
        btn_next?.Owner.Active = nextNode != null;
        if (nextNode == null)
            return;
        costStaminaNextView?.SetupCost(nextNode.costStamina);
        if (lblRecommendedCP != null)
            StatUtils.SetRecommendedCP(nextNode.recommendedCP, lblRecommendedCP, MainCharacterData, ConfigManager);
    }

    private void AddTutorialRequest()
    {
        // Node ids start at 1, so node 2 takes Tutorials[1], COMBAT_4_2_WIN. The map is compared
        // as well because the table covers a single map.
        if (DungeonId.MapId == LastGuidedNode.MapId && DungeonId.IsSmallerThan(LastGuidedNode))
            AddTutorialRequestSignal.Dispatch(Tutorials[DungeonId.NodeId - 1], new CircleTutorialShapePoint(this));
    }

    /// <summary>Plays the story that follows this battle, if one is due, then runs the action.</summary>
    private void CheckPointEvent(Action action)
    {
        CheckShowStoryboardSignal.Dispatch(new(DungeonId, StatusLoadStoryBoard.Exit, () => container.Active = false, Finish));

        void Finish()
        {
            // Restored before the action runs, since EnableBack and ShowNotices both read this
            // state.
            container.Active = true;
            action();
        }
    }

    /// <summary>Reports, once per user, how the first hero left the last guided node.</summary>
    private void SendMetricAdventureFinishMap(string step)
    {
        if (
            MainCharacterData.groupId != Character.Davoziv.ToInt()
            || !DungeonId.Equals(LastGuidedNode)
            || UserData.FindByKey(HasSentFinishTutorial, out _)
        )
            return;
        Metrics.PlayerProgress.SendTutorialAdventureFinishMap(step);
        // Set right after sending, so pressing a second way out in the same popup reports nothing
        // more.
        UserData.SetKeyValue(new(HasSentFinishTutorial, true));
    }
}
