/*
 * Show stores whether the hero can be revived, and OnShowPopup then sets the screen up through
 * OfferRevival or OfferRetry. That one flag also decides whether leaving asks for confirmation and
 * when ProcessLose records the loss: at once when a retry is offered, or in Exit when a revival is
 * given up. Payments, videos and the revival itself go out as signals, and their callbacks carry
 * the flow on.
 */
namespace Vitrail.Battle;

/// <summary>
/// Ends a lost battle. While the hero can be revived, it offers that, free or for a price, and the battle counts as lost only if the player
/// leaves. Otherwise it has counted, and there is a retry, the exit and ways to grow stronger.
/// </summary>
public sealed partial class DungeonLosePopup : AbsBattlePopup
{
    /// <summary>
    /// Charged in ResourcesType.Soul when no revival potion is equipped.
    /// </summary>
    public const int SOUL_PRICE = 50;
    private const int POTION_PRICE = 1;

    /// <summary>The back key pauses a battle, so a press as the hero falls was not meant for this popup.</summary>
    private const double SecondsWithoutBack = 1;

    /// <summary>
    /// AddTutorialRequest looks a node up by the text of its DungeonId, so the keys must match that
    /// text exactly. Nodes without an entry get no tutorial.
    /// </summary>
    private static readonly Dictionary<string, TutorialName> TutorialByNode = new()
    {
        ["4_1_Normal"] = TutorialName.COMBAT_4_1_LOSE,
        ["4_2_Normal"] = TutorialName.COMBAT_4_2_LOSE,
        ["4_3_Normal"] = TutorialName.COMBAT_4_3_LOSE,
        ["4_4_Normal"] = TutorialName.COMBAT_4_4_LOSE,
        ["4_5_Normal"] = TutorialName.COMBAT_4_5_LOSE,
        ["4_6_Normal"] = TutorialName.COMBAT_4_6_LOSE,
        ["4_20_Normal"] = TutorialName.COMBAT_4_20_LOSE,
    };

    [Child]
    private readonly LoseTitle title;

    [Child]
    private readonly Label lb_time;

    [Child]
    private readonly Button btnClose;

    [Child]
    private readonly Button btn_resurrect;

    [Child]
    private readonly Button btn_resurrectCost;

    [Child]
    private readonly Button btn_resurrectAds;

    [Child]
    private readonly Label lb_resurrectPrice;

    [Child]
    private readonly Sprite sp_resurrectPrice;

    [Child]
    private readonly SceneObject lb_sparesCharge;

    [Child]
    private readonly CostStaminaView costStaminaRetryView;

    [Child]
    private readonly SceneObject costTicketView;

    [Child]
    private readonly SceneObject costBloodTowerTicketView;

    /// <summary>
    /// The first is set by Show and holds until the next Show; the second is cleared at each
    /// opening.
    /// </summary>
    private bool canResurrect,
        isRetryFree;
    private double shownAt;

    [Child]
    public readonly Button btn_retry;

    [Child]
    public readonly Button btn_exit;

    [Child]
    public readonly DungeonLoseTipContainer LoseTipContainer;

    [Inject]
    private DungeonDataTemplate DungeonDataTemplate { get; set; }

    [Inject]
    private DungeonDataManager DungeonDataManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private AdsCounter AdCounter { get; set; }

    [Inject]
    private ResurrectSignal ResurrectSignal { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    [Inject]
    private AddTutorialRequestSignal AddTutorialRequestSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    /// <summary>
    /// Counts in real time from the opening: for a popup shown at 20.0, the back key works from
    /// 21.0 on, unless the battle is already being left.
    /// </summary>
    protected override bool EnableBack => base.EnableBack && Clock.RealTime - shownAt >= SecondsWithoutBack;

    /// <summary>Null if the hero carries none.</summary>
    private PotionConfigId? ResurrectPotion =>
        MainCharacterData.potionData.GetPotionEquipped(PotionType.Resurrect) is { Count: > 0 } potion ? potion.Id : null;

    public void Show(bool resurrectable)
    {
        // Must be set before ShowPopup, because OnShowPopup reads it to choose the screen.
        canResurrect = resurrectable;
        ShowPopup(new EmptyShowPopupParameter());
    }

    public override void ExecuteBack() => AskToExit();

    protected override void OnCreated()
    {
        base.OnCreated();
        Owner.IgnoreAutoPlaySound();
        // The inherited OnClick drops presses while IsLeaving is true, so the handlers below need
        // no such check of their own.
        OnClick(btn_retry, Retry);
        OnClick(btn_exit, Exit);
        OnClick(btnClose, AskToExit);
        OnClick(btn_resurrect, Resurrect);
        OnClick(btn_resurrectCost, ResurrectByResources);
        OnClick(btn_resurrectAds, ViewAds);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        (shownAt, isRetryFree) = (Clock.RealTime, false);
        DungeonDataTemplate.EnableViewAds = !canResurrect;
        SoundManager.instance.PlayJingle(Sfx.DungeonLose);
        title.Play();
        lb_time.Text = TimeUtils.TimeToString(Driver.BattleSeconds);
        // The free revival and the pair of retry and exit exclude each other. The paid revival is
        // also left out in a trial.
        btn_resurrect.Owner.Active = canResurrect;
        btn_resurrectCost.Owner.Active = canResurrect && !GlobalData.IsTrial;
        btn_retry.Owner.Active = btn_exit.Owner.Active = !canResurrect;
        if (canResurrect)
            OfferRevival();
        else
            OfferRetry();
    }

    private void OfferRevival()
    {
        // The price shown must be the one that ResurrectByResources charges, which makes the same
        // choice again at the press: 1 potion if one is carried, otherwise 50 Soul.
        var hasPotion = ResurrectPotion != null;
        sp_resurrectPrice.SpriteName = hasPotion ? "potion" : "sapphire";
        lb_resurrectPrice.Text = $"{(hasPotion ? POTION_PRICE : SOUL_PRICE)}";
        // A second payment would buy nothing that the free revival does not give.
        btn_resurrectCost.SetUsable(DungeonDataTemplate.CanSpareCharge);
        // Reads the active state that OnShowPopup gave the paid button, so it must run after that.
        // The hint thus shows only beside a paid revival that is visible and can spare the charge.
        lb_sparesCharge.Active = btn_resurrectCost.Owner.Active && DungeonDataTemplate.CanSpareCharge;
        LoseTipContainer.Hide();
        Focus.Enter(btn_resurrect.Owner);
    }

    private void OfferRetry()
    {
        // May still be visible from an earlier opening that offered a revival.
        lb_sparesCharge.Active = false;
        // The stamina tag hides itself at a cost of 0, as outside the adventure; the two ticket
        // tags follow the mode.
        ShowCostStamina(costStaminaRetryView);
        costTicketView.Active = DungeonId.IsBossMode();
        costBloodTowerTicketView.Active = DungeonId.IsBloodTowerMode();
        // Tips lead to the lobby, which a trial or a developers' selector does not return to.
        if (Origin is EnterDungeonFrom.WorldMap or EnterDungeonFrom.BloodTower or EnterDungeonFrom.BossMode)
            LoseTipContainer.Show(OnClickTip);
        else
            LoseTipContainer.Hide();
        Focus.Enter(btn_retry.Owner);
        // With no revival on offer the battle is lost for good, so it is recorded now, whether the
        // player retries or leaves.
        ProcessLose();
        AddTutorialRequest();
    }

    /// <summary>
    /// The popup stays open until the signal runs the callback, which hides it and turns the camera
    /// and the pause button back on.
    /// </summary>
    private void Resurrect() =>
        ResurrectSignal.Dispatch(() =>
        {
            Hide();
            CameraUtils.SetCameraEnabled(CameraGroup.UI_1, true);
            // Does nothing when there is no battle view.
            BattleUIView.Instance?.btn_pause.Active = true;
        });

    private void ResurrectByResources() =>
        CheckAndConsumeResourcesSignal.Dispatch(
            ResurrectPotion is { } potion
                ? new(potion, POTION_PRICE, ConsumeReason.Ressurection, ResurrectSparingCharge)
                : new(ResourcesType.Soul, SOUL_PRICE, ConsumeReason.Ressurection, ResurrectSparingCharge)
        );

    private void ResurrectSparingCharge()
    {
        // Set before the revival is dispatched, so that the flag is in place when the callback
        // brings the hero back. The free revival and the video go straight to Resurrect and leave
        // it as it is.
        DungeonDataTemplate.IsChargeSpared = DungeonDataTemplate.CanSpareCharge;
        Resurrect();
    }

    private void ViewAds() => WatchVideoSignal.Dispatch(new(AdRewardReason.Resurrect, OnVideoWatched));

    private void OnVideoWatched()
    {
        Resurrect();
        DLog.Log("Watch ads and get resurrect!");
        AdCounter.OnWatchAds(AdRewardReason.Resurrect);
    }

    /// <summary>Leaving gives up a revival that the player may still want.</summary>
    private void AskToExit()
    {
        if (canResurrect)
            ShowConfirmPopupSignal.Dispatch(
                new(
                    LocalizationText.GetString("LEAVE_WITHOUT_REVIVAL"),
                    LocalizationText.GetString("BACK"),
                    LocalizationText.GetString("EXIT"),
                    onClickRight: null,
                    onClickLeft: Exit
                )
            );
        else
            Exit();
    }

    private void Exit()
    {
        // Without a revival on offer, OfferRetry has already recorded the loss, and a second call
        // would count it twice.
        if (canResurrect)
            ProcessLose();
        // The && binds before the ||: a player who came from the tower goes back to its popup in
        // any case, and one who came another way does so only when giving up a revival in tower
        // mode. After a plain loss entered from BloodTowerSelection, LeaveToOrigin returns to that
        // selector.
        if (Origin == EnterDungeonFrom.BloodTower || canResurrect && DungeonId.IsBloodTowerMode())
            LeaveToLobby(PopupKey.BloodTower);
        else
            LeaveToOrigin();
    }

    private void OnClickTip(ClickTipType tip)
    {
        // The tips call this directly and not through OnClick, so it needs its own guard against a
        // second press.
        if (IsLeaving)
            return;
        // Arcana has no arm of its own and reaches ShopCard through the default.
        LeaveToLobby(
            tip switch
            {
                ClickTipType.Inventory => PopupKey.Inventory,
                ClickTipType.Achievement => PopupKey.Achievement,
                ClickTipType.Aeon => PopupKey.PetInventory,
                ClickTipType.Challenge => PopupKey.ChallengeMode,
                _ => PopupKey.ShopCard,
            }
        );
    }

    private void ProcessLose()
    {
        // A trial leaves no counts, no save and no metrics.
        if (GlobalData.IsTrial)
            return;
        WorldMapUtils.AddLoseCount(DungeonId, MainCharacterData);
        WorldMapUtils.AddPlayTime(DungeonId, Driver.BattleSeconds, MainCharacterData);
        // Saves before the log is looked up, so the counts are kept even if the node has no combat
        // log and the metrics are skipped.
        SaveAndLoadController.Save();
        if (WorldMapUtils.GetNodeProgress(MainCharacterData, DungeonId)?.nodeCombatLogInfo is not { } log)
            return;
        // Without a live hero the number of revivals is reported as 0.
        var revivals = Driver.LiveHero?.GetComponent<CachingComponent>()!.NumResurrected ?? 0;
        if (DungeonId.IsBloodTowerMode())
        {
            var season = NewBloodTowerUtils.GetDateTimeFormatSendMetric(MainCharacterData);
            Metrics.BloodTower.SendBloodTowerLoseRoom(
                MainCharacterData,
                ConfigManager,
                log.loseCount,
                log.tryCount,
                Room.FloorId,
                Room.RoomId,
                revivals,
                season
            );
            return;
        }
        // Tower losses have returned above, so neither this flag nor the adventure metric applies
        // to them.
        StaticDataRunTime.SetShouldAutoShowFirstPurchase(true);
        Metrics.Adventure.SendLoseNode(
            MainCharacterData,
            ConfigManager,
            DungeonId,
            log.loseCount,
            log.tryCount,
            Driver.BattleSeconds,
            bloodDrop: 0,
            revivals,
            DungeonDataManager.SwapCastingCount,
            CostStamina
        );
    }

    private void AddTutorialRequest()
    {
        if (TutorialByNode.TryGetValue($"{DungeonId}", out var tutorial))
            AddTutorialRequestSignal.Dispatch(tutorial, new CircleTutorialShapePoint(this));
    }
}
