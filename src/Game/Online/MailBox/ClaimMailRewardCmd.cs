namespace Vitrail.Online;

public sealed class ClaimMailRewardSignal : Signal<ClaimMailBoxParameter>;

/// <param name="Success">Grants the rewards. It may run after the time-out.</param>
public sealed record ClaimMailBoxParameter(string id, Action<ClaimMailBoxResponseData> Success);

public sealed class ClaimMailRewardCmd : HeroCmd
{
    [Inject]
    private ClaimMailBoxParameter Parameter { get; set; }

    public override void Execute() => ServerRequest.Claim.Send(MailBoxAPI.ClaimMailBoxReward(Hero, Parameter.id), Parameter.Success);
}
