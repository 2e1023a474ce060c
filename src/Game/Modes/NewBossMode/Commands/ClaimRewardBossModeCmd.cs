/*
 * Pays out the two reward lists of a won trial, the first-time list before the completion list,
 * through the shared item reward signal.
 */
namespace Vitrail.Modes;

public sealed class ClaimRewardBossModeSignal : Signal<RewardBossModeParameter>;

/// <summary>Afterwards the lists hold what was granted.</summary>
public sealed record RewardBossModeParameter(List<AbsRewardLogic> FirstTime, List<AbsRewardLogic> Complete);

/// <summary>Grants the rewards of a won trial.</summary>
public sealed class ClaimRewardBossModeCmd : Command
{
    [Inject]
    private RewardBossModeParameter Parameter { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public override void Execute()
    {
        // Pay works on the sender's own list, so whoever kept the parameter sees what it changes
        // there.
        AddRewardFromItemInfoSignal.Pay(Parameter.FirstTime, AddReason.ClearDungeonFirstTime);
        AddRewardFromItemInfoSignal.Pay(Parameter.Complete, AddReason.ClearDungeonFirstTime);
    }
}
