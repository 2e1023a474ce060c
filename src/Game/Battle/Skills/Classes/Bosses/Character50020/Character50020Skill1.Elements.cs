/*
 * Holds the timed stages of the skill, each a Loopable with its own clock. Teleport blinks the
 * caster around the target and, on its last blink, has the skill plan the rest. FlyUpward then
 * lifts the caster, Aim lowers its front toward the target, and Rush carries it along the
 * direction that Aim last found. The stages do not start one another directly; the skill's
 * schedule does that.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

public sealed partial class Character50020Skill1
{
    private sealed class Teleport(Character50020Skill1 skill, Grid2 grid, Character target, int count) : Loopable
    {
        private readonly Info info = skill.info;
        private readonly Character caster = skill.Caster;
        private int countSoFar;
        private float elapsed;
        private bool isEndTriggered;

        /// <summary>
        /// The last blink must also have raised its end event.
        /// </summary>
        public bool IsFinished => countSoFar >= count && isEndTriggered;

        public void Blink()
        {
            Vector2 from = caster.Position;
            // The count goes up before the move, so the first blink, which the skill calls itself,
            // is number 1 and also gives the grid the starting place.
            var destination = ++countSoFar == 1 ? grid.ObtainFirstTime(target.Position, from) : grid.Obtain(target.Position);
            isEndTriggered = false;
            skill.TriggerEventWithIdAt(info.beginEventId, from);
            caster.DisplaceBy(destination - from);
            if (info.duration == 0)
                EndBlink();
            // The trail ends at the position read back after the move. Without the template there
            // is no trail.
            if (skill.FindManualTemplate("lightningVfx") is { } trail)
                skill.AddLoopable(
                    new TeleportChaining(
                        trail,
                        from,
                        caster.Position,
                        new(info.lightningDuration, info.ligntningExpandDuration, info.ligntningColapseDuration)
                    )
                );
            if (countSoFar == count)
                skill.PlanRush(target);
        }

        public void Update(float dt)
        {
            elapsed += dt;
            // Checked before the next blink, so that when both are due in one update the end event
            // is still raised at the place being left.
            if (elapsed >= info.duration && !isEndTriggered)
                EndBlink();
            if (elapsed < info.interval || countSoFar >= count)
                return;
            // Keeps the remainder, so late updates do not stretch the rhythm: 0.52 s with an
            // interval of 0.5 s leaves 0.02 s.
            elapsed -= info.interval;
            Blink();
        }

        public void LateUpdate(float dt) { }

        public void Interrupt() { }

        private void EndBlink()
        {
            isEndTriggered = true;
            skill.TriggerEventWithIdAt(info.endEventId, caster.Position);
        }
    }

    private sealed class FlyUpward(Info info, MovementComponent movement) : Loopable
    {
        private float elapsed;
        private float traveled;

        public bool IsFinished => elapsed >= info.flyUpwardDuration;

        public void Update(float dt)
        {
            elapsed += dt;
            var progress = Numbers.Progress(elapsed, info.flyUpwardDuration);
            // Rises fast and slows to a stop: with a distance of 4, half the time gives 4 * 0.5 *
            // 1.5 = 3. Only the difference from the height already traveled is moved.
            var height = info.flyUpwardDistance * progress * (2 - progress);
            movement.Move(new(0, height - traveled));
            traveled = height;
        }

        public void LateUpdate(float dt) { }

        public void Interrupt() { }
    }

    /// <summary>
    /// Lowers the caster's front from upward to the target's head. A target that gets behind it is met by a dive straight down.
    /// </summary>
    private sealed class Aim : Loopable
    {
        private readonly Character50020Skill1 skill;
        private readonly Character target;
        private readonly Vector2 aimOffset;
        private readonly Direction facingAtStart;
        private float elapsed;

        public Aim(Character50020Skill1 skill, Character target)
        {
            (this.skill, this.target) = (skill, target);
            aimOffset = target.SceneObject.Get<ColliderConfigData>()?.head?.offset ?? Vector2.Zero;
            skill.Movement.FaceTowardPoint(Head);
            facingAtStart = skill.Movement.FacingDirection;
            // Gives DirectionTowardTarget a value at once, so a rush in the same frame can already
            // read it.
            Update(0);
        }

        public Vector2 DirectionTowardTarget { get; private set; }
        public bool IsFinished => elapsed >= skill.info.aimDuration;

        private Vector2 Head => (Vector2)target.Position + aimOffset;

        public void Update(float dt)
        {
            elapsed += dt;
            var direction = (Head - skill.Movement.Position).Normalized;
            // Judged by the facing at the start, since the caster does not turn again while
            // aiming.
            var isBehind = facingAtStart == Direction.Left ? direction.X >= 0 : direction.X < 0;
            DirectionTowardTarget = isBehind ? Vector2.Down : direction;
            // Mirroring measures the angle as if the caster faced right. Straight down is -90, so
            // halfway through the aim the pitch is 0.
            var pitch = Vector2.SignedAngle(Vector2.Right, DirectionTowardTarget.MirroredBy(facingAtStart));
            skill.Pitch(float.Lerp(Upward, pitch, Numbers.Progress(elapsed, skill.info.aimDuration)));
        }

        public void LateUpdate(float dt) { }

        public void Interrupt() { }
    }

    /// <summary>
    /// Keeps one velocity and has no end of its own; it lasts until Interrupt is called.
    /// </summary>
    private sealed class Rush(Character caster, Vector2 velocity) : Loopable
    {
        public bool IsFinished { get; private set; }

        public void Update(float dt) => caster.DisplaceBy(velocity * dt);

        public void LateUpdate(float dt) { }

        public void Interrupt() => IsFinished = true;
    }
}
