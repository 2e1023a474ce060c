/*
 * Hands each of two chained balls from its swinging weapon to the figure's copy and back, with one
 * Handover per side that keeps its own times and phase. OnLateUpdate glides the ball to the copy
 * and swaps the weapon out; OnUpdate later creates a new weapon and hides the copy. The phases
 * only move forward, so a Handover serves one pass. OnFinish restores the weapons even if the
 * attack ended halfway.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>An attack for which each swinging ball glides onto the figure's copy, and swings again afterwards.</summary>
public sealed class Character60021BaseSkill : DefaultSkill
{
    private readonly Handover[] sides;

    public Character60021BaseSkill(Dependencies dependencies)
        : base(dependencies)
    {
        var info = dependencies.Extras<Info>();
        var attachment = PhysicsSpikedChainAttachment.Of(Caster);
        sides =
        [
            new(attachment.Left, Scaled(info.bLerpStart), Scaled(info.bLerpDuration), Scaled(info.bChainRecoveryEndAt)),
            new(attachment.Right, Scaled(info.fLerpStart), Scaled(info.fLerpDuration), Scaled(info.fChainRecoveryEndAt)),
        ];

        // A larger time scale brings the moments forward: 15 frames at scale 1.5 become 10, a
        // third of a second at 30 frames per second.
        float Scaled(int frames) => FrameAndSecondsConverter._30Fps.FloatFramesToSeconds(frames / dependencies.Asset.scaleTime);
    }

    private enum Phase
    {
        PreStartup,
        WaitForRecoveryEnd,
        PostRecovery,
    }

    public override void OnFinish(Character caster)
    {
        base.OnFinish(caster);
        // Restore creates a weapon where none is left, which must not happen for a body that is
        // already switched off.
        if (!caster.SceneObject.ActiveInScene)
            return;
        foreach (var side in sides)
            side.Chain.Restore(caster.FacingDirection);
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        foreach (var side in sides)
            side.Recover(Elapsed, dt, Caster.FacingDirection);
    }

    protected override void OnLateUpdate(float dt)
    {
        base.OnLateUpdate(dt);
        foreach (var side in sides)
            side.Glide(Elapsed, dt);
    }

    /// <summary>Frames, shortened by the skill's time scale. "b" is the back (left) weapon, "f" the front (right) one.</summary>
    public class Info
    {
        public int bLerpStart;
        public int bLerpDuration = 15;

        /// <summary>When the weapon swings again, but not before its glide has ended.</summary>
        public int bChainRecoveryEndAt;
        public int fLerpStart;
        public int fLerpDuration = 15;
        public int fChainRecoveryEndAt;
    }

    private sealed class Handover(SpikedChain chain, float startAt, float duration, float recoverAt)
    {
        /// <summary>Both weapons are shown for this long, so that there is no frame without one.</summary>
        private const float OverlapSeconds = 0.03f;

        private Phase phase;
        private Vector2? startPosition;
        private float glideElapsed;
        private float postRecoveryElapsed;

        public SpikedChain Chain => chain;

        public void Glide(float elapsed, float dt)
        {
            if (phase != Phase.PreStartup || elapsed < startAt)
                return;
            glideElapsed += dt;
            // The start is noted once, on the first gliding frame. Reading it anew would make the
            // share apply to a ball that has already moved.
            chain.PullToRig(startPosition ??= chain.BallPosition, Numbers.Progress(glideElapsed, duration));
            if (glideElapsed < duration)
                return;
            chain.SwapToRig();
            phase = Phase.WaitForRecoveryEnd;
        }

        public void Recover(float elapsed, float dt, Direction facing)
        {
            // This test stands before the swap below, so the overlap is counted from the next
            // update. With updates of 1/60 second, the copy disappears on the second one.
            if (phase == Phase.PostRecovery && (postRecoveryElapsed += dt) >= OverlapSeconds)
                chain.HideRig();
            if (phase != Phase.WaitForRecoveryEnd || elapsed < recoverAt)
                return;
            chain.InstantiateWeapon(facing);
            phase = Phase.PostRecovery;
        }
    }
}
