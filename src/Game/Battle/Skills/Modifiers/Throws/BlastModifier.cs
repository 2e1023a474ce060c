/*
 * Runs a blast as a chain of states on top of the steps in ThrowModifier. TakeOff starts the
 * flight, then UpdateState walks from Peaking to LieToIdle and ends the lifetime. Enter sets the
 * state and clears its timer, so stateElapsed counts from the start of the current state. Timers
 * drive the changes except the landing, which waits for Carrier.IsOnGround.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Hurls the target a long way; it rolls on where it lands.</summary>
public sealed class BlastModifier(BlastInfo info, ModifierContext context)
    : ThrowModifier<BlastModifierConfig>(info, context, AnimationName.Knockdown.Of(info.AnimationProfile), NominalDuration(info.Config))
{
    private readonly BlastInfo info = info;
    private State state;
    private float stateElapsed;

    public enum State
    {
        Peaking = 0,
        Grounding = 1,
        Rolling = 2,
        Lying = 3,
        LieToIdle = 4,
    }

    public override string Name => $"{Type}({ShowAttachType()}/{state})";

    protected override bool CanHitWall => Config.enableWallHit && state == State.Peaking;

    public State ShowState() => state;

    protected override Request TakeOff()
    {
        Carrier.PlayAnimation(Clips.UPPER);
        return Carrier.Blast(
            Config.height,
            Config.timeToPeak,
            Config.timeToGround,
            Config.flightDistance,
            Config.flightMinSpeed,
            Config.rollDistance,
            Config.rollDuration
        );
    }

    protected override void UpdateState(float dt)
    {
        stateElapsed += dt;
        // The checks follow the order of the states, so one call can fall through several. Time
        // left over is dropped: with timeToPeak 0.3 and steps of 0.2, Grounding starts at 0.4 with
        // its timer at 0.
        if (state == State.Peaking && stateElapsed >= Config.timeToPeak)
        {
            Enter(State.Grounding);
            PlayFall();
        }
        if (state == State.Grounding && Carrier.IsOnGround)
        {
            Enter(State.Rolling);
            Land();
        }
        if (state == State.Rolling && stateElapsed >= Config.rollDuration)
            Enter(State.Lying);
        // LieDuration is read again on each update, so a change of the stat moves the end of
        // lying.
        if (state == State.Lying && stateElapsed >= LieDuration)
        {
            Enter(State.LieToIdle);
            PlayGetUp();
        }
        if (state == State.LieToIdle && stateElapsed >= info.LieToIdleDuration)
            Lifetime.End();
    }

    /// <summary>
    /// An estimate only: it leaves out extra lying time and getting up, and the real fall lasts
    /// until the ground is reached.
    /// </summary>
    private static float NominalDuration(BlastModifierConfig config) =>
        config.timeToPeak + config.timeToGround + config.rollDuration + config.timeToLie;

    private void Enter(State next) => (state, stateElapsed) = (next, 0);
}
