namespace Vitrail.Online;

public sealed class ClaimAllMailRewardSignal : Signal<ClaimAllMailBoxParameter>;

/// <param name="Success">Grants the rewards. It may run after the time-out.</param>
public sealed record ClaimAllMailBoxParameter(Action<ClaimAllMailBoxResponseData> Success);

public sealed class ClaimAllMailRewardCmd : HeroCmd
{
    [Inject]
    private ClaimAllMailBoxParameter Parameter { get; set; }

    public override void Execute() => ServerRequest.Claim.Send(MailBoxAPI.ClaimAllMailBoxReward(Hero), Parameter.Success);
}
