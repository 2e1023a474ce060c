namespace Vitrail.Lobby;

/// <summary>The lobby's main screen, over the hero's background.</summary>
[FullScreen]
public sealed class MainScenePopup : AbsPopup<EmptyShowPopupParameter>
{
    private const int EffectDepth = 3;

    private static readonly FeatureName[] Challenges = [FeatureName.BloodTower, FeatureName.BossMode, FeatureName.Arena];

    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly CommonButtonContainer commonButtonContainer;

    [Child]
    private readonly MissionButtonContainer missionButtonContainer;

    [Child]
    private readonly PackContainer packContainer;

    [Child]
    private readonly OfferPackContainer offerPackContainer;

    [Child]
    private readonly EventContainer eventContainer;

    [Child]
    public readonly Button btnAdventure;

    [Child]
    private readonly Button btnChallenge;

    [Child]
    private readonly Button btnShopVendor;

    [Child]
    private readonly SceneObject maskChallenge;

    [Child]
    private readonly SceneObject lb_challenge;

    [Child]
    private readonly Label lb_unlock;

    [Child]
    private readonly Label lb_currentNode;

    private SceneObject? adventureEffect,
        challengeEffect;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private PopupNotifyManager PopupNotifyManager { get; set; }

    [Inject]
    private InjectionBinder InjectionBinder { get; set; }

    [Inject]
    private ShowWorldMapPopupSignal ShowWorldMapPopupSignal { get; set; }

    [Inject]
    private ShowShopVendorPopupSignal ShowShopVendorPopupSignal { get; set; }

    [Inject]
    private ShowChallengeModePopupSignal ShowChallengeModePopupSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private SetActiveCharacterModelSignal SetActiveCharacterModelSignal { get; set; }

    [Inject]
    private AddTutorialRequestSignal AddTutorialRequestSignal { get; set; }

    [Inject]
    private CheckLobbyAnnouncementSignal CheckLobbyAnnouncementSignal { get; set; }

    [Inject]
    private ShowSettledRewardsSignal ShowSettledRewardsSignal { get; set; }

    protected override bool EnableBack => true;

    /// <summary>The last node played, to which the adventure button leads.</summary>
    private ShowWorldmapShowPopupParameter CurrentNode => new(ShowWorldMapType.CurrentNode, showInfo: false, InjectionBinder);

    private FeatureName FirstChallenge => FeatureUtils.GetFeatureMinDungeonRequire(Challenges, ConfigManager);

    /// <summary>Nothing lies behind the lobby, so going back asks whether to quit.</summary>
    public override void ExecuteBack() => ShowConfirmPopupSignal.Dispatch(ShowConfirmPopupParameter.Quit());

    public void RefreshBtnDailyLogin() => missionButtonContainer.RefreshBtnDailyLogin();

    public void RefreshBtnUnlockChar() => missionButtonContainer.RefreshBtnUnlockChar();

    public void RefreshTablePackContainer() => packContainer.RefreshTable();

    public void RefreshIconOfferStatus()
    {
        packContainer.CheckUnlockFirstBundle(Hero, ConfigManager);
        offerPackContainer.CheckUnlockOfferPack(Hero, ConfigManager);
    }

    /// <summary>The counts and dots of the new day, and what the old one has paid.</summary>
    public override void OnNewDay()
    {
        missionButtonContainer.Show();
        eventContainer.Show();
        CheckLobbyAnnouncementSignal.Dispatch();
        foreach (var dot in Owner.GetAllInChildren<AbsOnShowIconNotify>())
            dot.CheckIconNotify();
        if (IsTopmost)
            ShowSettledRewardsSignal.Dispatch(new());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        adventureEffect = EffectType.ButtonAdventure.Instantiate(btnAdventure.Owner, EffectDepth, updateRenderqueue: true);
        challengeEffect = EffectType.ButtonChallenges.Instantiate(btnChallenge.Owner, EffectDepth, updateRenderqueue: true);
        btnAdventure.IsSilent = true;
        btnAdventure.Clicked += ShowWorldMap;
        btnChallenge.Clicked += ShowChallenge;
        btnShopVendor.Clicked += () => ShowShopVendorPopupSignal.Dispatch();
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        SetActiveCharacterModelSignal.Dispatch(true);
        resourceBar.EnableMainScenePopup();
        commonButtonContainer.Show();
        missionButtonContainer.Show();
        eventContainer.Show();
        RefreshIconOfferStatus();
        CheckUnlockChallenge();
        ShowCurrentNode();
        Focus.Return(btnAdventure.Owner);
        PopupNotifyManager.Check(UIContext.Main, () => { });
        AddTutorialRequests();
    }

    /// <summary>Names the node to which the world map leads. Only the player chooses the next difficulty.</summary>
    private void ShowCurrentNode()
    {
        adventureEffect?.PlayFx();
        var played = CurrentNode.GetNodeTarget();
        var next = WorldMapUtils.GetNewNodeAfter(played, Hero, ConfigManager);
        var id = next?.Difficulty == played.Difficulty ? next : played;
        var node = id.Difficulty == Difficulty.Normal ? $"{id.MapId}-{id.NodeId}" : CharacterProgressView.NodeText(id);
        lb_currentNode.Text = $"{LocalizationText.GetString($"MAP_{id.MapId}_NAME")} {node}";
    }

    private void CheckUnlockChallenge()
    {
        var isOpen = Challenges.Any(feature => FeatureUtils.IsUnlockFeature(feature, Hero, ConfigManager));
        (maskChallenge.Active, lb_challenge.Active) = (!isOpen, isOpen);
        challengeEffect?.Active = isOpen;
        lb_unlock.Text = FeatureUtils.GetStringUnlock(FirstChallenge, ConfigManager);
    }

    private void ShowWorldMap()
    {
        SoundManager.instance.PlaySfx(Sfx.ClickAdventure);
        ShowWorldMapPopupSignal.Dispatch(CurrentNode);
    }

    private void ShowChallenge()
    {
        if (maskChallenge.Active)
            FeatureUtils.CheckAndShowErrorUnlock(FirstChallenge, Hero, ConfigManager, ShowTooltipPopupSignal, () => { });
        else
            ShowChallengeModePopupSignal.Dispatch();
    }

    private void AddTutorialRequests()
    {
        var tutorials = InjectionBinder.GetInstance<UserData>().tutorialData;
        if (
            !tutorials.HasCompletedTutorial(TutorialName.INVENTORY_MERGE_NEW)
            || !tutorials.HasCompletedTutorial(TutorialName.INVENTORY_UPGRADE_NEW)
        )
            ShowPopupUtils.GetPopup<TutorialPopup>(AssetPaths.TUTORIAL_POPUP, CameraGroup.UI_5, mask => mask.Hide());
        Request(TutorialName.EQUIP_ITEM, commonButtonContainer);
        Request(TutorialName.PLAY_ADVENTURE_HIGHEST_NODE, this);
        Request(TutorialName.AEON_EQUIP_ITEM, commonButtonContainer);
        Request(TutorialName.ARCANA_TUTORIAL, commonButtonContainer);
        Request(TutorialName.FORCE_ENTER_INVENTORY, commonButtonContainer);

        void Request(TutorialName name, View target) => AddTutorialRequestSignal.Dispatch(name, new RhombusTutorialShapePoint(target));
    }
}
