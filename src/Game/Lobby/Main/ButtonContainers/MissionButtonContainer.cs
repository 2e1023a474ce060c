namespace Vitrail.Lobby;

/// <summary>The row of buttons to the achievements, daily gifts and standing offers.</summary>
public sealed class MissionButtonContainer : View
{
    [Child]
    private readonly Button btnAchievement;

    [Child]
    private readonly Button btnDailyLogin;

    [Child]
    private readonly Button btnUnlockChar;

    [Child]
    private readonly Button btnFreeDailyAds;

    [Child]
    private readonly Button btnSkipAds;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowAchievementPopupSignal ShowAchievementPopupSignal { get; set; }

    [Inject]
    private ShowDailyLoginPopupSignal ShowDailyLoginPopupSignal { get; set; }

    [Inject]
    private CharactersBundlePopupSignal CharactersBundlePopupSignal { get; set; }

    [Inject]
    private ShowAdsFreeRewardPopupSignal ShowAdsFreeRewardPopupSignal { get; set; }

    [Inject]
    private ShowRemoveAdsPopupSignal ShowRemoveAdsPopupSignal { get; set; }

    private bool IsDailyLoginOver =>
        DailyLoginUtils.HasClaimedAllReward(Hero, ConfigManager)
        && !DailyLoginUtils.IsCanGenerateNewDailyLogin(ConfigManager)
        && TimeUtils.CurrentTimeInSecond() is var now
        && now >= TimeUtils.Trust(Hero.dailyLoginData2.timeToClose, now);

    public void Show()
    {
        var hasAchievements = FeatureUtils.IsUnlockFeature(FeatureName.Achievement, Hero, ConfigManager);
        btnAchievement.Owner.Active = hasAchievements && RemoteConfig.GetDailyLoginRemoteConfig() && !IsDailyLoginOver;
        btnFreeDailyAds.Owner.Active = RemoteConfig.GetFreeDailyAdsCondition();
        RefreshBtnDailyLogin();
        RefreshBtnSkipAds();
        RefreshBtnUnlockChar();
    }

    public void RefreshBtnDailyLogin() => btnDailyLogin.Owner.Active = !DailyLoginUtils.HasReachEndOfDailyLogin(Hero, ConfigManager);

    public void RefreshBtnSkipAds() => btnSkipAds.Owner.Active = AdsInterstitialUtils.ShouldShowButtonRemoveAdsPack(Hero);

    public void RefreshBtnUnlockChar() => btnUnlockChar.Owner.Active = Utils.CheckBtnUnlockAllChar(UserData, ConfigManager);

    protected override void OnCreated()
    {
        base.OnCreated();
        btnAchievement.Clicked += ShowAchievements;
        btnUnlockChar.Clicked += ShowHeroBundle;
        btnDailyLogin.Clicked += () => ShowDailyLoginPopupSignal.Dispatch(new(() => { }));
        btnFreeDailyAds.Clicked += () => ShowAdsFreeRewardPopupSignal.Dispatch();
        btnSkipAds.Clicked += () => ShowRemoveAdsPopupSignal.Dispatch(new(() => { }));
    }

    private void ShowAchievements()
    {
        ShowAchievementPopupSignal.Dispatch();
        Metrics.System.SendViewQuest(Hero, ConfigManager);
    }

    private void ShowHeroBundle()
    {
        CharactersBundlePopupSignal.Dispatch(new(CharactersBundlePopupParameter.Source.MainScene));
        Metrics.ShopAndIap.SendAllCharacterView(Hero);
    }
}
