namespace Vitrail.Events;

/// <summary>Pays what the server has booked. The reply may come in another scene, so signals are taken from the latest context.</summary>
public abstract class AbsEvent7DayClaimCmd : HeroCmd
{
    protected static T Latest<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    /// <param name="pay">Runs once the claiming hero is in play.</param>
    protected void Claim(Task<string> call, Action pay) =>
        ServerRequest.Claim.Send(
            call,
            reply =>
            {
                if (Event7DayAPI.IsRefusal(reply))
                    Latest<ShowTooltipPopupSignal>().Dispatch(new(LocalizationText.GetString("7_DAY_EVENT_REFUSED")));
                else
                    ClaimDelivery.Deliver(Hero, pay);
            }
        );

    /// <param name="finish">Runs after the last reward popup.</param>
    protected void Grant(List<int> rewardIds, Action finish) =>
        Latest<AddRewardFromItemInfoSignal>()
            .Dispatch(new(Event7DayUtils.Rewards(rewardIds, Hero, ConfigManager), finish, showPopup: true, AddReason.Event7Day));
}
