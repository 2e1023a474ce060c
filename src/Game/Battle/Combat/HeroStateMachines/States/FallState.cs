/*
 * Starts the fall and queues its looping clip if the character is airborne, and otherwise goes
 * straight back.
 */
namespace Vitrail.Battle;

/// <summary>Brings a character down that a skill has left in the air.</summary>
public sealed class FallState(StateContext context, JumpSkills jumps) : AirState(context, StateName.FALL, jumps)
{
    public override void Enter(bool isGoingBack, string previousState)
    {
        base.Enter(isGoingBack, previousState);
        // Read once, before steering, so that a fall is either started or left at once, never
        // both.
        var isInTheAir = Movement.IsInTheAir();
        if (isInTheAir)
        {
            Animation.QueueAnimation(AnimationName.FALL_LOOP);
            StartFalling();
        }
        SteerByRunInput();
        if (!isInTheAir)
            Context.Machine.GoBackToPreviousState();
    }

    public override void Exit()
    {
        Animation.Unqueue(AnimationName.FALL_LOOP);
        base.Exit();
    }
}
