/*
 * Shows one gift of the calendar and claims it singly or doubled. OnShowPopup picks the gift by
 * its index and keeps the server time that came with it. Both buttons end in TryClaim, the second
 * only after a video was watched to its end; it checks that the claim is still allowed, stamps its
 * time and leaves the granting to ClaimRewardCmd.
 */
namespace Vitrail.Events;

/// <summary>Hands over today's gift, or twice as much after a video.</summary>
public sealed class DailyLoginClaimRewardView : AbsPopup<DailyLoginRewardParameter>
{
    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly Label lb_value;

    [Child]
    private readonly Button btn_Claim;

    [Child]
    private readonly Button btn_Claimx2;

    private DailyLoginGift gift;
    /// <summary>
    /// The server's time from the popup's parameter. It serves for both the check and the stamp,
    /// and doesn't advance while the popup is open or a video plays.
    /// </summary>
    private int serverTime;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private AdsCounter AdCounter { get; set; }

    [Inject]
    private ClaimRewardSignal ClaimRewardSignal { get; set; }

    [Inject]
    private ShowAdsRewardSignal ShowAdsRewardSignal { get; set; }

    [Inject]
    private ShowDailyLoginRewardItemSignal ShowDailyLoginRewardItemSignal { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_Claim.Clicked += Claim;
        btn_Claimx2.Clicked += WatchVideo;
        // Reads the gift at the press, so the handler attached once shows whichever gift the popup
        // was last opened with.
        itemView.Get<PressArea>()!.Clicked += () => ShowDailyLoginRewardItemSignal.Dispatch(new(itemView.Owner, gift));
    }

    protected override void OnShowPopup(DailyLoginRewardParameter parameter)
    {
        (gift, serverTime) = (DailyLoginUtils.Gifts(ConfigManager)[parameter.day], parameter.timespan);
        // Computed for display only, at the single amount; ClaimRewardCmd works out the reward
        // again, with times 2 for a doubled claim.
        var reward = DailyLoginUtils.RewardOf(gift, Hero, UserData, ConfigManager);
        itemView.Show(reward, Hero.CharacterId(), ConfigManager, hideQuantity: true);
        itemView.EnableCollider();
        lb_title.Text = reward.NameText(Hero.CharacterId(), ConfigManager);
        lb_value.Text = DailyLoginUtils.Caption(reward, Hero, ConfigManager);
        // Only gifts configured with EnableAds offer the doubled claim.
        btn_Claimx2.Owner.Active = gift.EnableAds;
        Focus.Enter(btn_Claim.Owner);
    }

    private void Claim()
    {
        // Reported only if the claim passed the check.
        if (TryClaim(isDoubled: false))
            Metrics.System.SendDailyLogin(Hero, ConfigManager, gift.Day);
    }

    private void WatchVideo()
    {
        Metrics.IAA.SendIAARequest(Hero, ConfigManager, AdRewardReason.DailyReward);
        ShowAdsRewardSignal.Dispatch(new((isWatched, _) => OnVideoEnded(isWatched)));
    }

    private void OnVideoEnded(bool isWatched)
    {
        // A video that wasn't watched claims nothing and leaves the popup as it is, so the player
        // can still take the single gift.
        if (!isWatched)
            return;
        if (TryClaim(isDoubled: true))
        {
            Metrics.IAA.SendIAAResponse(Hero, ConfigManager, AdRewardReason.DailyReward);
            AdCounter.OnWatchAds(AdRewardReason.DailyReward);
        }
        Metrics.System.SendDoubleDailyLogin(Hero, ConfigManager, gift.Day);
    }

    /// <summary>
    /// Closes the popup in either case. True means that the claim was dispatched; ClaimRewardCmd
    /// still ignores it unless the gift's day is the one after the highest claimed.
    /// </summary>
    private bool TryClaim(bool isDoubled)
    {
        Hide();
        if (!DailyLoginUtils.CanClaim(Hero, ConfigManager, serverTime))
            return false;
        // Before the claim, whose save has to include it.
        Hero.dailyLoginData2.SetLastTimeClaim(serverTime);
        ClaimRewardSignal.Dispatch(gift.Day, isDoubled);
        return true;
    }
}
