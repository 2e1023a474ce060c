/*
 * Shows the adventure chapter by chapter and leads the player to the next battle. OnShowPopup
 * takes the target node from the parameter, and ShowNode draws its chapter and decides where the
 * focus goes. The arrows and the difficulty change also go through UpdateData, which sets Region
 * and refreshes the parts that depend on it. The focus is set after that, because it may land on a
 * node or an arrow that UpdateData has just changed.
 */
namespace Vitrail.Lobby;

/// <summary>The adventure screen: one chapter at a time, with its nodes and star chests.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>]
public sealed class WorldmapPopup : AbsPopup<ShowWorldmapShowPopupParameter>
{
    /// <summary>
    /// One unlocked feature of these is enough to open the challenge popup.
    /// </summary>
    private static readonly FeatureName[] Challenges = [FeatureName.BloodTower, FeatureName.BossMode, FeatureName.Arena];

    [Child("resourceBar")]
    public UserResourcesView userResourcesView;

    [Child]
    public WorldmapRegionView RegionView;

    [Child]
    private readonly CommonButtonContainer wg_commonButton;

    [Child]
    private readonly StarProgressRewardView progressRewardView;

    [Child]
    private readonly DifficultySelectionView wg_difficulty;

    [Child]
    private readonly Button btn_left;

    [Child]
    private readonly Button btn_right;

    [Child]
    private readonly Label label_Previous;

    [Child]
    private readonly Label label_Next;

    [Child]
    private readonly Button btnChallenge;

    [Child]
    private readonly Label maskChallenge;

    /// <summary>The chapter that is shown.</summary>
    public Region Region { get; private set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private PopupNotifyManager PopupNotifyManager { get; set; }

    [Inject]
    private ShowNodeInfoPopupSignal ShowNodeInfoPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowChallengeModePopupSignal ShowChallengeModePopupSignal { get; set; }

    [Inject]
    private AddTutorialQueueSignal AddTutorialQueueSignal { get; set; }

    [Inject]
    private AddTutorialRequestSignal AddTutorialRequestSignal { get; set; }

    [Inject]
    private OnClickButtonDifficultyInAdventureModeSignal OnClickButtonDifficultySignal { get; set; }

    [Inject]
    private OnSelectDifficultyInAdventureModeSignal OnSelectDifficultySignal { get; set; }

    protected override bool EnableBack => true;

    private bool HasChallenge => Array.Exists(Challenges, feature => FeatureUtils.IsUnlockFeature(feature, Hero, ConfigManager));

    /// <summary>
    /// The challenge with the lowest dungeon requirement, so the lock text names the nearest goal.
    /// </summary>
    private FeatureName FirstChallenge => FeatureUtils.GetFeatureMinDungeonRequire(Challenges, ConfigManager);

    /// <summary>
    /// Redraws the nodes, difficulty, chests and arrows for one region. It leaves the focus alone,
    /// so callers that need it elsewhere move it afterwards.
    /// </summary>
    public void UpdateData(Region region)
    {
        Region = region;
        RegionView.Show(region);
        // The second argument is the highest difficulty with an open adventure node; a hero
        // without one gets Normal.
        wg_difficulty.Init(region.Difficulty, Hero.worldMapData.GetHighestNodePlayable()?.dungeonId.Difficulty ?? Difficulty.Normal);
        progressRewardView.Show(region);
        // The path ends at map 4, chapter 1 and at map 7, chapter 2; the arrow that would lead
        // beyond is hidden.
        btn_left.Owner.Active = WorldMapUtils.CanMovePreviousRegion(region.MapId, region.Chapter);
        btn_right.Owner.Active = WorldMapUtils.CanMoveNextRegion(region.MapId, region.Chapter);
        // Filled even when the arrow is hidden, so Previous and Next must return a region with
        // nodes at both ends of the path too: Last and First throw on an empty sequence.
        label_Previous.Text = WorldMapUtils.GetShortName(region.Previous.Nodes.Last());
        label_Next.Text = WorldMapUtils.GetShortName(region.Next.Nodes.First());
    }

    /// <summary>Leads to its last open node, and not on to the next difficulty, which the player has not chosen.</summary>
    public void ChangeDifficulty(Difficulty difficulty)
    {
        // A difficulty without open nodes starts at node 1 of map 4.
        var id = Hero.worldMapData.GetHighestPlayableNode(difficulty)?.dungeonId ?? new(WorldMapUtils.MAP_START, 1, difficulty);
        UpdateData(Region.Of(id));
        RegionView.FocusNode(id);
    }

    public void MoveLeft()
    {
        SoundManager.instance.PlaySfx(Sfx.ClickWorldMapArrow);
        UpdateData(Region.Previous);
    }

    public void MoveRight()
    {
        SoundManager.instance.PlaySfx(Sfx.ClickWorldMapArrow);
        // At the end of the released maps the arrow stays visible, but the click only shows a
        // tooltip and the region stays as it is.
        if (Region.Nodes.Last().IsBiggerThan(ConfigManager.GetConfig<GameConfigConstant>().constant.HighestMapPlayable))
        {
            ShowTooltipPopupSignal.Dispatch(new("COMING SOON"));
            return;
        }
        // Read before UpdateData, which replaces Region. After the move it tells whether the
        // battle that follows the old chapter is the new one: from 4-10, that is 4-11.
        var last = Region.Nodes.Last();
        UpdateData(Region.Next);
        // Otherwise the confirm key would press the arrow again, and pass the battle to which it has led.
        if (WorldMapUtils.GetNewNodeAfter(last, Hero, ConfigManager) is { } next)
            RegionView.FocusNode(next);
        else if (!btn_right.Owner.Active)
            Focus.Enter(btn_left.Owner);
    }

    /// <summary>
    /// With every challenge locked, a click explains what the nearest one requires instead of
    /// opening the popup.
    /// </summary>
    public void ShowChallenge()
    {
        if (HasChallenge)
        {
            ShowChallengeModePopupSignal.Dispatch();
            return;
        }

        DLog.Log($"featureWithMinDungeonRequired {FirstChallenge}");
        FeatureUtils.CheckAndShowErrorUnlock(FirstChallenge, Hero, ConfigManager, ShowTooltipPopupSignal, () => { });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        userResourcesView.AddListenerWhenBack(() => BackPopup());
        userResourcesView.EnableForWorldMapPopup();
        wg_difficulty.ListenOnShowDifficulty(() => OnClickButtonDifficultySignal.Dispatch());
        wg_difficulty.ListenOnSelectDifficulty(difficulty => OnSelectDifficultySignal.Dispatch(difficulty));
        // MoveLeft and MoveRight play the arrow sound themselves, so the buttons' own click sound
        // is turned off.
        btn_left.IsSilent = btn_right.IsSilent = true;
        btn_left.Clicked += MoveLeft;
        btn_right.Clicked += MoveRight;
        btnChallenge.Clicked += ShowChallenge;
    }

    protected override void OnShowPopup(ShowWorldmapShowPopupParameter parameter)
    {
        var target = parameter.GetNodeTarget();
        ShowNode(target);
        // Opens the target itself, even when ShowNode has put the focus on the battle after it.
        if (parameter.showInfo)
            ShowNodeInfoPopupSignal.Dispatch(new(target));
        wg_commonButton.WorldMapShow();
        PopupNotifyManager.Check(UIContext.WorldMap, () => { });
        StaticDataRunTime.SetLocation(LocationSendMetric.adventure);
        RequestExitTutorial();
        // One condition drives both: with no challenge unlocked, the button is grey and the label
        // with the requirement shows.
        btnChallenge.IsGrey = maskChallenge.Owner.Active = !HasChallenge;
        maskChallenge.Text = FeatureUtils.GetStringUnlock(FirstChallenge, ConfigManager);
    }

    /// <summary>
    /// Shows the chapter of the given node but focuses the battle that is new after it. If 4-9 has
    /// just opened 4-10, that node gets the focus; if 4-10 has opened 4-11, which lies in the next
    /// chapter, the right arrow does. When nothing new follows, the focus stays on the given node.
    /// </summary>
    private void ShowNode(DungeonId id)
    {
        UpdateData(Region.Of(id));
        if (WorldMapUtils.GetNewNodeAfter(id, Hero, ConfigManager) is not { } next)
            RegionView.FocusNode(id);
        else if (next.Difficulty != id.Difficulty)
            wg_difficulty.TakeFocus();
        else if (Region.Nodes.Contains(next))
            RegionView.FocusNode(next);
        else
            Focus.Enter(btn_right.Owner);
    }

    private void RequestExitTutorial()
    {
        if (!TutorialUtils.IsForceBackInWorldMap)
            return;

        // Cleared before the request, so that opening the map again does not ask for the tutorial
        // a second time.
        TutorialUtils.IsForceBackInWorldMap = false;
        AddTutorialQueueSignal.Dispatch(TutorialName.WORLDMAP_EXIT, _ => { });
        AddTutorialRequestSignal.Dispatch(TutorialName.WORLDMAP_EXIT, new CircleTutorialShapePoint(this));
    }
}
