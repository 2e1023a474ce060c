namespace Vitrail.Modes;

/// <summary>The arena's home screen. It joins again when the day turns, and closes when the season ends.</summary>
[FullScreen, BackTo<ShowChallengeModePopupSignal>]
public sealed class ArenaPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly MyRankView myRankView;

    [Child]
    private readonly Countdown seasonEnd;

    /// <summary>In the order of <see cref="ArenaTab"/>, as are the contents.</summary>
    [Child("tbTab")]
    private readonly List<Toggle> tabs;

    [Child("tbContent")]
    private readonly List<AbsArenaContent> contents;

    private ArenaTab selected;

    /// <summary>Null once the join for the next day was sent.</summary>
    private DateTime? rejoinAt;

    [Inject]
    private ShowArenaPopupSignal ShowArenaPopupSignal { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SetActiveCharacterModelSignal SetActiveCharacterModelSignal { get; set; }

    protected override bool EnableBack => true;

    protected override bool CheckInternet => true;

    /// <summary>Redraws what lies outside the tabs' contents.</summary>
    public void UpdateStatus()
    {
        myRankView.UpdateRankView();
        var quests = ConfigManager.GetConfig<NewArenaConfig>().TotalQuest();
        tabs[(int)ArenaTab.Quest].Owner.FindChild("icon_notify")!.Active = quests.Exists(quest => NewArenaUtils.CanClaimQuest(quest, Hero));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.EnableForArena();
        resourceBar.AddListenerWhenBack(() => BackPopup());
        foreach (var (index, tab) in tabs.Index())
            tab.Get<Button>()!.Clicked += () => SelectTab((ArenaTab)index);
        contents.ForEach(content => content.Init(this));
        // The quest panel is complete, but not among the players' tabs.
        tabs[(int)ArenaTab.Quest].Owner.Active = DeveloperMode.IsOn;
    }

    /// <summary>A join that only refreshes the open arena keeps its tab.</summary>
    protected override void OnBeforeShowPopup(EmptyShowPopupParameter parameter) => selected = Owner.Active ? selected : ArenaTab.Battle;

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        seasonEnd.Start(NewArenaUtils.SeasonSecondsLeft, () => BackPopup());
        rejoinAt = TimeUtils.CurrentServerTime().AddSeconds(Math.Max(1, NewArenaUtils.DaySecondsLeft));
        SetActiveCharacterModelSignal.Dispatch(false);
        SelectTab(selected);
        var content = contents[(int)selected];
        content.WaitUntilFinshRegister(() => Focus.Enter(content.FirstChoice ?? tabs[(int)selected].Owner));
    }

    protected override void OnFrame()
    {
        if (rejoinAt is not { } time || TimeUtils.CurrentServerTime() < time)
            return;
        rejoinAt = null;
        // At the end of the season the countdown closes the arena instead.
        if (seasonEnd.SecondsLeft > 0)
            ShowArenaPopupSignal.Dispatch();
    }

    private void SelectTab(ArenaTab tab)
    {
        selected = tab;
        tabs[(int)tab].Value = true;
        contents.ForEach(content => content.Hide());
        contents[(int)tab].Show();
        UpdateStatus();
    }
}
