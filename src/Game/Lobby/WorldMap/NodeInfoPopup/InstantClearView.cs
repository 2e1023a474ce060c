/*
 * Runs the instant clear button of a node, from its label to the reward popup. Show stores the
 * node and its cost, and Refresh redraws the counters and greys the button. A press goes through
 * InstantClear, the inventory check and WatchVideo, and Clear runs as the callback of the video.
 * The cooldown lives in a preference, and cooldownSeconds holds the value last read from it, on
 * which FindObstacle relies.
 */
namespace Vitrail.Lobby;

/// <summary>Clears a three-star node without a battle, for its stamina and a video. All nodes and heroes share one cooldown.</summary>
public sealed class InstantClearView : View
{
    /// <summary>The preference that holds the UTC second at which the cooldown ends.</summary>
    private const string LastRaidTime = "LastRaidTime";

    private const AdRewardReason Placement = AdRewardReason.InstantClearMap;
    /// <summary>
    /// Lies below zero because a cooldown with 0 seconds left still blocks; it is over one second
    /// later.
    /// </summary>
    private const int NoCooldown = -1;

    [Child]
    private readonly Button btn_instantClear;

    [Child]
    private readonly Label lb_instantClearCount;

    [Child]
    private readonly Label lb_instantClearCountdown;

    [Child]
    private readonly CostStaminaView raidCostStaminaView;

    private NodeProgress progress;
    private int costStamina;
    /// <summary>
    /// Doubles as the value on display, so that OnFrame can tell when the text is out of date.
    /// </summary>
    private int cooldownSeconds = NoCooldown;

    [Inject]
    private InjectionBinder InjectionBinder { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private AdsCounter AdsCounter { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowBuyStaminaKeyPopupSignal ShowBuyStaminaKeyPopupSignal { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    [Inject]
    private ConsumeStaminaKeySignal ConsumeStaminaKeySignal { get; set; }

    [Inject]
    private ShowInstantClearDungeonPopupSignal ShowInstantClearDungeonPopupSignal { get; set; }

    public void Show(NodeProgress progress, int costStamina)
    {
        (this.progress, this.costStamina) = (progress, costStamina);
        raidCostStaminaView.SetupCost(costStamina);
        Refresh();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_instantClear.Clicked += InstantClear;
    }

    /// <summary>
    /// Redraws when the second changes, not on each frame. After the cooldown has ended the first
    /// test fails, and the preference is no longer read here.
    /// </summary>
    protected override void OnFrame()
    {
        if (cooldownSeconds != NoCooldown && cooldownSeconds != ReadCooldown())
            Refresh();
    }

    private static int ReadCooldown() => Math.Max(NoCooldown, TimeUtils.SecondsUntil(Preferences.GetInt(LastRaidTime)));

    /// <summary>
    /// The cooldown has to be read first, since the countdown text and FindObstacle both use the
    /// field.
    /// </summary>
    private void Refresh()
    {
        cooldownSeconds = ReadCooldown();
        if (cooldownSeconds == NoCooldown)
            Preferences.Delete(LastRaidTime);

        var max = AdsCounter.GetMaxAdPerDay(Placement);
        // Shows what is left of the day's videos: 1 watched of 3 gives (2/3). The floor keeps a
        // count above the maximum from showing as negative.
        lb_instantClearCount.Text = $"({Math.Max(0, max - AdsCounter.GetCurrentAdCount(Placement))}/{max})";
        lb_instantClearCountdown.Text = cooldownSeconds == NoCooldown ? "" : TimeUtils.TimeToStringHms(cooldownSeconds);
        btn_instantClear.IsGrey = FindObstacle() != null;
    }

    /// <summary>Why the node can't be cleared now; null if it can.</summary>
    private string? FindObstacle()
    {
        // The order decides which reason the player reads when several apply: cooldown, then
        // videos, then stars.
        if (cooldownSeconds != NoCooldown)
            return string.Format(LocalizationText.GetString("RAID_DELAY_NOTIFY"), TimeUtils.TimeToStringHms(cooldownSeconds));
        if (!AdsCounter.IsAdsAvailable(Placement))
            return LocalizationText.GetString("COME_BACK_FOR_MORE_REWARD");
        return progress.status == NodeStatus.ThreeStar ? null : LocalizationText.GetString("REQUIREMENTS_CLEAR_3STAR_FOR_INSTANT");
    }

    private void InstantClear()
    {
        // Brings the cooldown up to date before it is judged, as the last frame's value may be a
        // second old.
        Refresh();
        if (FindObstacle() is { } obstacle)
            ShowTooltipPopupSignal.Dispatch(new(obstacle));
        else
            InventoryUtils.CheckInventoryIsFull(InjectionBinder, Hero, WatchVideo, WatchVideo);
    }

    private void WatchVideo()
    {
        // Missing stamina is tested here and not in FindObstacle, so it doesn't grey the button;
        // the press offers a purchase instead. Stamina equal to the cost is enough.
        if (Hero.StaminaKeyData.CurrentKeyNow() < costStamina)
        {
            ShowBuyStaminaKeyPopupSignal.Dispatch();
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("NOT_ENOUGH_STAMINA")));
            return;
        }

        // Copies the fields because the callback may run after Show has switched to another node;
        // the clear then still belongs to the node that was pressed.
        var (node, cost) = (progress, costStamina);
        WatchVideoSignal.Dispatch(new(Placement, () => Clear(node, cost)));
    }

    private void Clear(NodeProgress node, int cost)
    {
        AdsCounter.OnWatchAds(Placement);
        ConsumeStaminaKeySignal.Dispatch(new(cost, Pay, node.dungeonId));
        Preferences.Set(LastRaidTime, TimeUtils.CurrentUtcTimeInSecond() + RemoteConfig.GetTimeCountdownInstantClearMap());
        // Comes after the video count and the cooldown are stored, so that the button shows both
        // at once.
        Refresh();

        void Pay()
        {
            ShowInstantClearDungeonPopupSignal.Dispatch(node);
            Hero.staminaAhead = 0;
        }
    }
}
