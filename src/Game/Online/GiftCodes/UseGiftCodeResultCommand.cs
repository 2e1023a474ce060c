/*
 * Applies the server's answer to a gift code. A failure is shown as a tooltip and reported, and
 * the hero is left as it was. On success the values that the server sends as new totals are set
 * first, then the rewards are handed on, and OnUseGiftCodeSuccessSignal lets the popup close.
 */
namespace Vitrail.Online;

public sealed class UseGiftCodeResultSignal : Signal<GiftCodeOperation.Result>;

/// <summary>A code has paid out.</summary>
public sealed class OnUseGiftCodeSuccessSignal : Signal;

public sealed class UseGiftCodeResultCommand : HeroCmd
{
    [Inject]
    private GiftCodeOperation.Result Result { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnUseGiftCodeSuccessSignal OnUseGiftCodeSuccessSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Execute()
    {
        if (Result.errorCode != GiftCodeOperation.ErrorCode.SUCCESS)
        {
            var text = LocalizationText.GetString($"{Result.errorCode}");
            ShowTooltipPopupSignal.Dispatch(new(text));
            Report(text);
            return;
        }
        foreach (var reward in Result.rewards)
            TakeNewValue(reward);
        // A subscription is left out because TakeNewValue has applied it already. If it was the
        // only reward, nothing remains to be shown, and the count check below keeps an empty list
        // from opening the reward popup.
        var shown = Result.rewards.Where(reward => reward.type != nameof(ItemType.Subscription));
        var rewards = RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, shown);
        AddRewardFromItemInfoSignal.Dispatch(new(rewards, () => { }, showPopup: rewards.Count > 0, AddReason.GiftCode));
        OnUseGiftCodeSuccessSignal.Dispatch();
        Report("Success");
    }

    /// <summary>
    /// The new value replaces the old one and is not added to it: a Blood Tower count of 1 with a
    /// newValue of 3 becomes 3. Types without a case change nothing here.
    /// </summary>
    private void TakeNewValue(RecurringEventRewardData reward)
    {
        switch (reward.type)
        {
            case nameof(ItemType.BossEntryKey):
                NewBossModeUtils.UpdateTicket(Hero, reward.newValue);
                break;
            case nameof(ItemType.BloodTowerTicket):
                Hero.newBloodTowerData.ticket = reward.newValue;
                // The lobby keeps a ticket count of its own, which would lag behind the hero's
                // without this call.
                LobbyAnnouncementsStaticData.UpdateChallengeMetaData(QuickPathName.BloodTower, reward.newValue);
                break;
            case nameof(ItemType.ArenaTag):
                NewArenaUtils.UpdateTicketInfo(reward.newValue);
                break;
            case nameof(ItemType.Subscription):
                Hero.TakeAdFreeTime(reward.newValue);
                break;
        }
    }

    private void Report(string result) =>
        Metrics.Coreloop.SendGiftCode_Response(Hero, StaticDataRunTime.GetCacheGiftcode(), result, $"{Result.errorCode}");
}
