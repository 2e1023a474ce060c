namespace Vitrail.Lobby;

/// <summary>The choice between the tower, the boss trial, the arena and the adventure.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>]
public sealed class ChallengeModePopup : AbsPopup<EmptyShowPopupParameter>
{
    public const string HasSetName = "Has_set_character_name";

    /// <summary>The challenge that the player chose last. A battle in between closes the screen for good.</summary>
    private static readonly RunState<FeatureName> Chosen = new(() => FeatureName.BossMode);

    [Child]
    private readonly Button btn_back;

    [Child]
    private readonly Button btnAdventure;

    [Child]
    private readonly ChallengeModeCard btnBloodTower;

    [Child]
    private readonly ButtonSweepInChallengeView sweepView;

    [Child]
    private readonly ChallengeModeCard btnBossMode;

    [Child]
    private readonly ChallengeModeCard btnArena;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private InjectionBinder InjectionBinder { get; set; }

    [Inject]
    private ShowArenaPopupSignal ShowArenaPopupSignal { get; set; }

    [Inject]
    private ShowNewBossModeTrialPopupSignal ShowNewBossModeTrialPopupSignal { get; set; }

    [Inject]
    private ShowNewBloodTowerPopupSignal ShowNewBloodTowerPopupSignal { get; set; }

    [Inject]
    private ShowSelectBuffBloodTowerSignal ShowSelectBuffBloodTowerSignal { get; set; }

    [Inject]
    private ShowWorldMapPopupSignal ShowWorldMapPopupSignal { get; set; }

    [Inject]
    private ShowChangeDisplayNamePopupSignal ShowChangeDisplayNamePopupSignal { get; set; }

    [Inject]
    private ChangeDisplayNameSignal ChangeDisplayNameSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override bool EnableBack => true;

    protected override bool CheckInternet => true;

    public void UpdateModeStatus()
    {
        var tickets = LobbyAnnouncementsStaticData.challengeMetaData;
        btnArena.ShowTickets(tickets?.arena.currentTicket, LobbyAnnouncementsStaticData.maxArenaTicket);
        btnBloodTower.ShowTickets(tickets?.bloodTower.currentTicket, LobbyAnnouncementsStaticData.maxBloodTowerTicket);
        btnBossMode.ShowTickets(tickets?.bossMode.currentTicket, LobbyAnnouncementsStaticData.maxBossModeTicket);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_back.Clicked += () => BackPopup();
        btnBloodTower.Button.Clicked += () =>
        {
            Chosen.Value = FeatureName.BloodTower;
            ShowBloodTower();
        };
        btnBossMode.Button.Clicked += () => EnterIfUnlocked(FeatureName.BossMode, ShowBossMode);
        btnArena.Button.Clicked += () => EnterIfUnlocked(FeatureName.Arena, ShowPvp);
        btnAdventure.IsSilent = true;
        btnAdventure.Clicked += ShowAdventure;
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        btnBloodTower.ShowLock(FeatureName.BloodTower, Hero, ConfigManager);
        btnBossMode.ShowLock(FeatureName.BossMode, Hero, ConfigManager);
        btnArena.ShowLock(FeatureName.Arena, Hero, ConfigManager);
        sweepView.Owner.Active = FeatureUtils.IsUnlockFeature(FeatureName.BloodTower, Hero, ConfigManager);
        if (sweepView.Owner.Active)
            sweepView.OnShowChallengeModePopup();
        UpdateModeStatus();
        Focus.Enter(FirstChoice());
    }

    /// <summary>
    /// The challenge that was chosen last, or the first with tickets. The adventure has a button of its own in the lobby.
    /// </summary>
    private SceneObject FirstChoice()
    {
        // Null until the server has answered.
        var tickets = LobbyAnnouncementsStaticData.challengeMetaData;
        (FeatureName Feature, ChallengeModeCard Card, long? Tickets)[] challenges =
        [
            (FeatureName.BossMode, btnBossMode, tickets?.bossMode.currentTicket ?? Hero.newBossModeData.ticket),
            (FeatureName.BloodTower, btnBloodTower, tickets?.bloodTower.currentTicket ?? Hero.newBloodTowerData.ticket),
            (FeatureName.Arena, btnArena, tickets?.arena.currentTicket ?? NewArenaUtils.TicketsOf(Hero)),
        ];
        return challenges
                .Where(each => each.Tickets != 0 && FeatureUtils.IsUnlockFeature(each.Feature, Hero, ConfigManager))
                .OrderByDescending(each => each.Feature == Chosen.Value)
                .FirstOrDefault()
                .Card?.Owner
            ?? btnAdventure.Owner;
    }

    private void EnterIfUnlocked(FeatureName feature, Action enter)
    {
        Chosen.Value = feature;
        FeatureUtils.CheckAndShowErrorUnlock(feature, Hero, ConfigManager, ShowTooltipPopupSignal, enter);
    }

    private void ShowBloodTower() =>
        NewBloodTowerUtils.CheckAndJoinBloodTower(
            Hero,
            ConfigManager,
            ShowTooltipPopupSignal,
            ShowSelectBuffBloodTowerSignal,
            ShowNewBloodTowerPopupSignal,
            ShowConfirmPopupSignal,
            TriggerReason.LOBBY
        );

    private void ShowBossMode()
    {
        ShowNewBossModeTrialPopupSignal.Dispatch(new() { EnterTrigger = BOSSMODE_ENTER_TRIGGER.LOBBY });
        UserData.tutorialData.SetClickBossMode();
        TutorialManager?.SetCompleteTutorial(TutorialName.COMBAT_4_6_EXIT);
        Metrics.Coreloop.SendTapBossMode(Hero);
    }

    private void ShowPvp()
    {
        if (Hero.FindByKey(HasSetName, out _))
            ShowArenaPopupSignal.Dispatch();
        else
            ShowChangeDisplayNamePopupSignal.Dispatch(new(allowHide: true, EnterArenaAs));
    }

    private void EnterArenaAs(string name)
    {
        ChangeDisplayNameSignal.Dispatch(name);
        Hero.SetKeyValue(new(HasSetName, true));
        ShowArenaPopupSignal.Dispatch();
    }

    private void ShowAdventure()
    {
        SoundManager.instance.PlaySfx(Sfx.ClickAdventure);
        ShowWorldMapPopupSignal.Dispatch(new(ShowWorldMapType.CurrentNode, showInfo: false, InjectionBinder));
    }
}
