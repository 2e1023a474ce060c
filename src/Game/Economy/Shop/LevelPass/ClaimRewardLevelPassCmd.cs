/*
 * Claims one reward of the level pass. Execute checks that it is available, marks it as claimed in
 * the hero's data, dispatches the grant and finally runs the caller's Action.
 */
namespace Vitrail.Economy;

public sealed class ClaimRewardLevelPassSignal : Signal<RewardLevelPassParameter>;

/// <param name="Action">Runs when the reward has been granted.</param>
public sealed record RewardLevelPassParameter(int Level, bool IsNormalPass, AbsRewardLogic RewardLogic, Action Action);

public sealed class ClaimRewardLevelPassCmd : Command
{
    [Inject]
    private RewardLevelPassParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public override void Execute()
    {
        // The status is worked out afresh from the hero's data, so a repeated request for a
        // claimed reward ends here, without grant or callback.
        if (LevelPassUtils.StatusOf(Parameter.Level, Parameter.IsNormalPass, Hero) != PassShopItemView.Status.Available)
            return;
        // Marked before Action runs, so that a view repainting itself there already reads Claimed.
        if (Parameter.IsNormalPass)
            Hero.levelPass.ClaimNormal(Parameter.Level);
        else
            Hero.levelPass.ClaimPremium(Parameter.Level);
        AddRewardFromItemInfoSignal.Dispatch(new(Parameter.RewardLogic, () => { }, showPopup: true, AddReason.LevelPass));
        Parameter.Action();
    }
}
