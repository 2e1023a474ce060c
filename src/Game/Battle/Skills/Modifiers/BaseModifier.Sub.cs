/*
 * Runs a modifier as a sub modifier beside a stronger one. OnAttachAsSub takes the carrier's
 * modifier of highest rank, FindActions looks up the rule for that pair and the main one's state,
 * and Perform carries out the actions, which may also refuse the modifier or turn it into the main
 * one. Update then calls CheckSubAction before its delay check and UpdateLyingExtension after it;
 * both set isSubActionOver, which IsFinish reads for a sub modifier.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

// Crowd control that meets a stronger state does what the interaction rules say, and ends with the first action to end.
public abstract partial class BaseModifier
{
    private Request? subRequest;
    private BodyVibration? subVibration;
    /// <summary>
    /// Null unless a rule extends the lying time, which is also what IsExtendingLying tests.
    /// </summary>
    private float? lyingExtensionLeft;
    private bool isSubActionOver;

    protected bool IsExtendingLying => lyingExtensionLeft != null;

    /// <summary>Seconds that a lying carrier stays down when a rule asks for it.</summary>
    protected virtual float LyingExtension => throw new NotSupportedException($"A {Type} modifier cannot extend the lying duration");

    public bool OnAttachAsSub(Character target)
    {
        Carrier = target;
        attachType = ModifierAttachType.Sub;

        // A state may have no modifier behind it: death, or control that was cleared in this frame.
        if (target.GetListModifiers().Count == 0)
            return false;
        var isAttached = false;
        try
        {
            var main = target.FindModifierOfHighestRank();
            foreach (var action in FindActions(main))
                isAttached = Perform(action, main);
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }

        // The host drops a refused modifier without detaching it.
        if (!isAttached)
            Exit();
        return isAttached;
    }

    private List<ActionDetails> FindActions(Modifier main)
    {
        // A main modifier that reports no state of its own is judged by whether the carrier stands
        // on the ground.
        if (!main.TryQueryingState(out var state))
            state = Carrier.IsOnGround ? MainModifierState.Ground : MainModifierState.Air;
        // A pair without a rule gives an empty list, so no action runs and the modifier is
        // refused.
        return Context.Factory.Interactions.Find(main.Type, Type)?.FindActions(state) ?? [];
    }

    private bool Perform(ActionDetails action, Modifier main)
    {
        switch (action)
        {
            case DoNothingActionDetails:
                return false;
            case OverrideMainModifierActionDetails:
                Carrier.RemoveModifier(main);
                // Sets attachType back to Main, so IsFinish follows the lifetimes from here on and
                // not isSubActionOver.
                OnAttachAsMain(Carrier);
                return true;
            case PlayAnimationActionDetails clip:
                TargetAnimation.PlayAnimation(clip.name, stopIfBeingPlayed: true);
                TargetAnimation.JumpToFrame(clip.startFrame);
                // The clip needs no further care, so the modifier counts as attached but is
                // already finished. No undo is registered, and the clip is not stopped on exit.
                isSubActionOver = true;
                return true;
            case VibrateActionDetails shake:
                subVibration = new(
                    Carrier.SceneObject,
                    shake.xAmplitude,
                    shake.duration,
                    shake.frequency,
                    shake.shouldDecay,
                    shake.decayConstant
                );
                // Ends the shaking even if the modifier leaves before the vibration has completed.
                UndoOnExit(subVibration.Stop);
                return true;
            case JumpActionDetails jump:
                subRequest = Carrier.JumpOverDistance(
                    jump.height,
                    jump.timeToPeak,
                    jump.distance,
                    jump.timeToGround,
                    jump.timeToFloat,
                    stopHorizontalMovementWhenMeet: false,
                    preciseHeight: false,
                    followFacingDirection: false
                );
                return true;
            case DashActionDetails dash:
                subRequest = Carrier.Dash(dash.distance, dash.duration, blendTime: 0, dash.constantSpeed);
                return true;
            case IncreaseLyingDurationDetails:
                // Throws for a kind that does not override LyingExtension; OnAttachAsSub logs the
                // exception. Otherwise the countdown starts here, and the stat change below is
                // reverted on exit.
                lyingExtensionLeft = LyingExtension;
                ChangeStats(FindTargetStats(StatsType.ExtraLyingDuration), LyingExtension);
                return true;
            default:
                throw new InvalidOperationException($"Missing logic to handle SubModifier of ActionType {action.actionType}");
        }
    }

    /// <summary>
    /// A missing request or vibration compares as not completed, and the flag stays set once
    /// raised.
    /// </summary>
    private void CheckSubAction() => isSubActionOver |= subRequest?.IsCompleted() == true || subVibration?.IsCompleted == true;

    private void UpdateLyingExtension(float dt)
    {
        // Without an extension the value stays null and the comparison is false, so this can run
        // for every modifier. An extension of 0.5 with steps of 0.2 goes to 0.3, 0.1 and -0.1,
        // ending on the third.
        lyingExtensionLeft -= dt;
        isSubActionOver |= lyingExtensionLeft <= 0;
    }
}
