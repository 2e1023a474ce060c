/*
 * Runs the sweep of one tower floor from a single button. The state is in the hero's tower data:
 * no sweep, a running one, or one that is over and waits to be claimed. Sweep picks the step from
 * that state: AskToStart leads through Raid to a booking at the server, while ClaimOrOfferVideo
 * either offers a video that shortens the wait or pays out through Claim. Each change of state
 * ends in Commit, which saves, redraws and raises Changed. OnFrame redraws whenever the second
 * changes, so the countdown and the move to the claimable state need no event.
 */
namespace Vitrail.Modes;

/// <summary>Starts the sweep of a cleared floor, counts it down, shortens it for a video and claims it.</summary>
public sealed class ButtonSweepView : View
{
    /// <summary>The preference that holds the UTC second until which no further video is offered.</summary>
    private const string LastSweepBTTime = "LastSweepBTTime";

    [Child]
    private readonly Label lbSweepTitle;

    [Child]
    private readonly Label lbTime;

    [Child]
    private readonly Label lbSweepCountdown;

    [Child]
    private readonly SceneObject obSweep;

    [Child]
    private readonly SceneObject obNotify;

    private int targetRaidFloor = 1;
    /// <summary>
    /// The server second of the last redraw, which keeps OnFrame from redrawing on each frame.
    /// </summary>
    private long shownTime;

    /// <summary>A sweep has begun or is over.</summary>
    public event Action? Changed;

    private static long Now => TimeUtils.CurrentServerTimeInSeconds();

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    private BloodTowerData Tower => Hero.newBloodTowerData;
    private string SeasonStart => NewBloodTowerUtils.GetDateTimeFormatSendMetric(Hero);
    private int Remain => NewBloodTowerUtils.RemainTimeSweep(Now, Hero);
    /// <summary>
    /// False both without a sweep and for one that is over but unclaimed; isSweeping tells these
    /// two apart.
    /// </summary>
    private bool IsRunning => Tower.isSweeping && Remain > 0;

    /// <summary>Seconds until the next video; 0 or less if there is no wait.</summary>
    private int Cooldown => IsRunning ? TimeUtils.SecondsUntil(Preferences.GetInt(LastSweepBTTime)) : 0;

    /// <summary>The stored count is that of the day of the last reply; the challenge selection is reached without a join.</summary>
    private int RaidsLeft => Tower.lastDayJoin == TimeUtils.GetDateTimeFormatToSendMetric(Now) ? Tower.numRaid : Tower.maxNumRaid;

    /// <summary>
    /// The floor must be cleared, no run may be waiting to be continued, and the season must not
    /// have ended. Raids left are checked later, in Raid.
    /// </summary>
    private bool CanStart =>
        NewBloodTowerUtils.IsClearFloor(targetRaidFloor, Hero, ConfigManager)
        && !NewBloodTowerUtils.HasArchivedRecordExist(Hero)
        && !NewBloodTowerUtils.CheckEndSeason(Now, Hero);

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Button(name, "BTN_INSTANT_CLEAR", Tone.Blue, width: 250, height: 64, label: "lbSweepTitle")
            .With(
                Kit.Row(
                        "obSweep",
                        Kit.Icon("sp_video", "video", 30),
                        Kit.Column(Kit.Text("lbTime", TextLook.Button), Kit.Text("lbSweepCountdown", TextLook.Small)).Gap(0)
                    )
                    .With(new VideoSign())
                    .Hidden(),
                Kit.RedDot("obNotify")
            )
            .With(new ButtonSweepView());

    public void SetTargetRaidFloor(int floor)
    {
        targetRaidFloor = floor;
        Refresh();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += Sweep;
    }

    protected override void OnActivated() => this.WaitUntilFinshRegister(() => ServerClock.Read(_ => { }));

    protected override void OnFrame()
    {
        // Refresh needs the injected services, so nothing is drawn until the view is registered.
        if (registeredWithContext && Now != shownTime)
            Refresh();
    }

    private static string Text(string key, params object[] arguments) => string.Format(LocalizationText.GetString(key), arguments);

    private void Refresh()
    {
        shownTime = Now;
        var isDone = Tower.isSweeping && !IsRunning;
        obSweep.Active = IsRunning;
        obNotify.Active = isDone;
        // While a sweep runs, the title gives way to the video sign and the countdown in obSweep.
        lbSweepTitle.Text = IsRunning ? "" : Text(isDone ? "CLAIM" : "BTN_INSTANT_CLEAR");
        lbTime.Text = TimeUtils.TimeToStringHmsFormat(Math.Max(0, Remain));
        lbSweepCountdown.Text = Cooldown > 0 ? TimeUtils.TimeToStringHms(Cooldown) : "";
        // Grey marks a press that leads to an explanation: Sweep answers it with a toast. During a
        // sweep that means the wait between videos, otherwise that no sweep can start.
        Get<Button>()!.IsGrey = Tower.isSweeping ? Cooldown > 0 : !CanStart;
    }

    private void Commit()
    {
        // Saving comes before the check, because a reply may arrive after the view is gone and its
        // result must still be kept.
        SaveAndLoadController.SaveFrame();
        if (!IsAlive)
            return;
        Refresh();
        Changed?.Invoke();
    }

    private void Sweep()
    {
        // A wait exists only while a sweep runs, so this case must precede the one for isSweeping,
        // which would otherwise hide it.
        if (Cooldown > 0)
            Toast(Text("RAID_DELAY_NOTIFY", TimeUtils.TimeToStringHms(Cooldown)));
        else if (Tower.isSweeping)
            ServerClock.Sync(_ => ClaimOrOfferVideo());
        else if (CanStart)
            AskToStart(targetRaidFloor);
        else
            Toast(Text(NewBloodTowerUtils.HasArchivedRecordExist(Hero) ? "BLOODTOWER_FINISH_RUN_FIRST" : "SWEEP_IS_LOCKED"));
    }

    /// <summary>
    /// The floor is passed along by value, so a later SetTargetRaidFloor cannot change what the
    /// player has agreed to.
    /// </summary>
    private void AskToStart(int floor)
    {
        var question = new ShowConfirmPopupParameter(
            Text("CONFIRM_SWEEP_FLOOR", NewBloodTowerUtils.SWEEP_TIME),
            Text("YES"),
            Text("NO"),
            () => Raid(floor),
            showTitle: true,
            lbTitle: $"{Text("BTN_INSTANT_CLEAR")} - {Text("FLOOR")} {floor}"
        );
        question.ForceSetPathPopup(AssetPaths.BlOODTOWER_CONFIRM_POPUP);
        question.SetObjects(NewBloodTowerUtils.ParseRewards(RewardsOf(floor), ConfigManager));
        question.SetLb1(Text("BLOODTOWER_AVAILABLE_RAID", RaidsLeft, Tower.maxNumRaid));
        ShowConfirmPopupSignal.Dispatch(question);
    }

    private void Raid(int floor)
    {
        // An order that is already paid may go on even with no raids left, so that it is not lost.
        if (RaidsLeft < 1 && !ServerOrder.IsPaid(NewBloodTowerAPI.RaidFunction))
        {
            Toast(Text("COME_BACK_FOR_MORE_REWARD"));
            return;
        }

        // The time comes first: once the server has booked the sweep, nothing may fail any more.
        ServerClock.Sync(_ =>
            NewBloodTowerAPI.Raid().Place(ServerRequest.Query, text => ServerRequest.Parse<BloodTowerBackEndData>(text), Begin)
        );

        void Begin(BloodTowerBackEndData reply)
        {
            (Tower.numRaid, Tower.lastDayJoin) = (reply.raidPerDay, reply.updatedTime);
            // The end is 7200 seconds from now; the server's reply supplies the count of raids and
            // its day, which RaidsLeft needs as a pair.
            NewBloodTowerUtils.SetTimeSweep(floor, Now + NewBloodTowerUtils.SWEEP_TIME_IN_SECONDS, Hero);
            Commit();
            Metrics.BloodTower.SendBloodTowerRaidFloor(Hero, ConfigManager, Tower.seasonId, floor, SeasonStart);
        }
    }

    /// <summary>
    /// The state is read again because the clock has been synchronised since the press: the sweep
    /// may have ended, or have been claimed already, in which case nothing happens.
    /// </summary>
    private void ClaimOrOfferVideo()
    {
        if (IsRunning)
            ShowConfirmPopupSignal.Dispatch(
                new(
                    Text(
                        Hero.CheckHasRemainTimeRemoveAdsPack() ? "SWEEP_SOONER" : "VIEW_ADS_TO_CLAIM",
                        NewBloodTowerUtils.DECREASE_SWEEP_TIME
                    ),
                    Text("YES"),
                    Text("NO"),
                    WatchVideo
                )
            );
        else if (Tower.isSweeping)
            Claim();
    }

    private void WatchVideo()
    {
        // Reported when the video is requested, so Remain is still the time before the cut.
        Metrics.BloodTower.SendBloodTowerRaidSkipAds(Hero, ConfigManager, Tower.seasonId, Tower.floorSweep, SeasonStart, Remain);
        WatchVideoSignal.Dispatch(new(AdRewardReason.RaidBloodTower, DecreaseSweepTime));
    }

    private void DecreaseSweepTime()
    {
        // An end that is 5000 seconds away moves to 1400 away, and the wait for the next video
        // begins. One that is 3000 away falls 600 into the past, so the sweep can be claimed and
        // no wait is stored.
        Tower.lastTimeSweep -= NewBloodTowerUtils.DECREASE_SWEEP_TIME_IN_SECONDS;
        if (IsRunning)
            Preferences.Set(LastSweepBTTime, TimeUtils.CurrentUtcTimeInSecond() + RemoteConfig.GetTimeCountdownRaidBloodTower());
        Commit();
    }

    private void Claim()
    {
        var infos = RewardsOf(Tower.floorSweep);
        // Cleared before the rewards go out, so a second call through ClaimOrOfferVideo finds
        // nothing to claim. floorSweep is left as it is, since the report below still needs it.
        Tower.isSweeping = false;
        // A wait left over from this sweep would otherwise hold back the videos of the next.
        Preferences.Delete(LastSweepBTTime);
        BloodTowerPassQuestFactory.Trigger(Hero, PassQuestType.RaidBloodTower, new BloodTowerPassRaidParameter());
        AddRewardFromItemInfoSignal.Dispatch(
            new(NewBloodTowerUtils.ParseRewards(infos, ConfigManager), () => { }, true, AddReason.BloodTowerSweep)
        );
        // Comes after the flag, the quest and the rewards, so that one save follows them all.
        Commit();
        Metrics.BloodTower.SendBloodTowerRewardRaid(
            Hero,
            ConfigManager,
            Tower.seasonId,
            Tower.floorSweep,
            SeasonStart,
            Amount(ItemType.Blood),
            Amount(ItemType.Nectar),
            Amount(ItemType.Oculus)
        );

        // Adds up the entries of one type: 2 times 50 and 1 times 30 give 130, and a type that is
        // missing gives 0.
        int Amount(ItemType type) => infos.Where(info => info.GetRewardType() == type).Sum(info => info.value * info.quantity);
    }

    private NewBloodTowerConfig.RewardInfo[] RewardsOf(int floor) =>
        ConfigManager.GetConfig<NewBloodTowerConfig>().GetSweepRewardFloor(floor);

    private void Toast(string text) => ShowTooltipPopupSignal.Dispatch(new(text));
}
