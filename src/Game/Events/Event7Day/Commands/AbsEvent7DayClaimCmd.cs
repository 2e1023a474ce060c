namespace Vitrail.Events;

/// <summary>Pays what the server has booked.</summary>
public abstract class AbsEvent7DayClaimCmd : HeroCmd
{
    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    protected void Claim(Task<string> call, Action pay) =>
        ServerRequest.Claim.Send(
            call,
            reply =>
            {
                if (Event7DayAPI.IsRefusal(reply))
                    ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("7_DAY_EVENT_REFUSED")));
                else
                    pay();
            }
        );

    /// <param name="finish">Runs after the last reward popup.</param>
    protected void Grant(List<int> rewardIds, Action finish) =>
        AddRewardFromItemInfoSignal.Dispatch(
            new(Event7DayUtils.Rewards(rewardIds, ConfigManager), finish, showPopup: true, AddReason.Event7Day)
        );
}
