namespace Vitrail.Online;

public sealed class ClaimMailRewardSignal : Signal<ClaimMailBoxParameter>;

/// <param name="Success">Runs when the mail is claimed, before its rewards are shown.</param>
public sealed record ClaimMailBoxParameter(string id, Action<ClaimMailBoxResponseData> Success);

public sealed class ClaimMailRewardCmd : Command
{
    [Inject]
    private ClaimMailBoxParameter Parameter { get; set; }

    public override void Execute() => MailBoxAPI.ClaimMailBoxReward(Parameter.id).Place(Parameter.Success);
}
