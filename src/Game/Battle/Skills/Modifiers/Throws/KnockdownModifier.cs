/*
 * Runs a knockdown, launcher or trip as a chain of states on top of the steps in ThrowModifier.
 * The type of the info picks the clips, and only a launcher changes the speed of the first clip or
 * the jump distance. TakeOff requests the jump, then UpdateState walks from Peaking to LieToIdle
 * and ends the lifetime. The jump and the states run side by side from the same config times, so
 * both must be changed together.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Throws the target in a jump. Runs knockdowns, launchers and trips, which differ in rank and clips.</summary>
public sealed class KnockdownModifier(KnockdownInfo info, ModifierContext context)
    : ThrowModifier<KnockdownModifierConfig>(info, context, ClipsOf(info), NominalDuration(info.Config))
{
    /// <summary>
    /// Null for plain knockdowns and trips, which then use speed 1 and no added distance.
    /// </summary>
    private readonly LauncherInfo? launcher = info as LauncherInfo;
    private State state;
    private float stateElapsed;

    public enum State
    {
        Peaking = 0,
        Floating = 1,
        Grounding = 2,
        Lying = 3,
        LieToIdle = 4,
    }

    public override string Name => $"{Type}({ShowAttachType()}/{state})";

    protected override bool CanHitWall => Config.enableWallHit && state == State.Peaking;

    public State ShowState() => state;

    protected override Request TakeOff()
    {
        Carrier.PlayAnimation(Clips.UPPER, launcher?.SpeedForUpperAnimation ?? 1, stopIfBeingPlayed: true);
        // The gap to the caster lengthens the jump: a caster at X 2, a target at X 5 and a
        // distance of 4 give 7. Only the size of the gap counts, not its side.
        var offset = launcher is { IsCaculateDistanceFromCaster: true } ? MathF.Abs(Carrier.Position.X - Caster.Position.X) : 0;
        return Carrier.JumpOverDistance(
            Config.height,
            Config.timeToPeak,
            Config.distance + offset,
            Config.timeToGround,
            Config.floatingDuration,
            stopHorizontalMovementWhenMeet: true,
            preciseHeight: false,
            followFacingDirection: false
        );
    }

    protected override void UpdateState(float dt)
    {
        stateElapsed += dt;
        if (state == State.Peaking && stateElapsed >= Config.timeToPeak)
            Enter(State.Floating);
        // A floatingDuration of 0 passes straight on to Grounding in the same call, since Enter
        // has just cleared the timer.
        if (state == State.Floating && stateElapsed >= Config.floatingDuration)
        {
            Enter(State.Grounding);
            PlayFall();
        }
        // Waits for real ground contact instead of timeToGround, so a target that falls below its
        // starting height does not lie down in the air.
        if (state == State.Grounding && Carrier.IsOnGround)
        {
            Enter(State.Lying);
            Land();
        }
        if (state == State.Lying && stateElapsed >= LieDuration)
        {
            Enter(State.LieToIdle);
            PlayGetUp();
        }
        if (state == State.LieToIdle && stateElapsed >= Config.lieToIdleDuration)
            Lifetime.End();
    }

    private static AnimationName.ThrowAnimations ClipsOf(KnockdownInfo info) =>
        info switch
        {
            LauncherInfo => AnimationName.Knockdown.High,
            TripInfo => AnimationName.Trip,
            _ => AnimationName.Knockdown.Medium,
        };

    private static float NominalDuration(KnockdownModifierConfig config) =>
        config.timeToPeak + config.floatingDuration + config.timeToGround + config.timeToLie + config.lieToIdleDuration;

    private void Enter(State next) => (state, stateElapsed) = (next, 0);
}
