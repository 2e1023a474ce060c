namespace Vitrail.Online;

public sealed class ClaimAllMailRewardSignal : Signal<ClaimAllMailBoxParameter>;

/// <param name="Success">Runs when the mails are claimed, before their rewards are shown.</param>
public sealed record ClaimAllMailBoxParameter(Action<ClaimAllMailBoxResponseData> Success);

public sealed class ClaimAllMailRewardCmd : Command
{
    [Inject]
    private ClaimAllMailBoxParameter Parameter { get; set; }

    public override void Execute() => MailBoxAPI.ClaimAllMailBoxReward().Place(Parameter.Success);
}
