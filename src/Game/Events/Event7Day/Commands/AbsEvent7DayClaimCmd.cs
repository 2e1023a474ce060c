/*
 * Shared last step of the claims: turns reward ids into goods, adds them to the caller's order and
 * places it, with RequireConsent throwing on a refusal.
 */
namespace Vitrail.Events;

/// <summary>Claims what the first week has promised.</summary>
public abstract class AbsEvent7DayClaimCmd : HeroCmd
{
    protected void Claim(ServerOrder order, List<int> rewardIds, Action onBooked)
    {
        var goods = ConfigManager.GetConfig<Event7DayConfig>().GetAllRewards(rewardIds).Select(Event7DayUtils.ToRewardData);
        (order with { goods = [.. goods], reason = AddReason.Event7Day }).Place(onBooked, Event7DayAPI.RequireConsent);
    }
}
