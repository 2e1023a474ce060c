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

        public bool IsFinished => countSoFar >= count && isEndTriggered;

        public void Blink()
        {
            Vector2 from = caster.Position;
            var destination = ++countSoFar == 1 ? grid.ObtainFirstTime(target.Position, from) : grid.Obtain(target.Position);
            isEndTriggered = false;
            skill.TriggerEventWithIdAt(info.beginEventId, from);
            caster.DisplaceBy(destination - from);
            if (info.duration == 0)
                EndBlink();
            if (skill.FindManualTemplate("lightningVfx") is { } trail)
                skill.AddLoopable(new Lightning(info, SimplePoolVfx.Instance.InstantiateObject(trail), from, caster.Position));
            if (countSoFar == count)
                skill.PlanRush(target);
        }

        public void Update(float dt)
        {
            elapsed += dt;
            if (elapsed >= info.duration && !isEndTriggered)
                EndBlink();
            if (elapsed < info.interval || countSoFar >= count)
                return;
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

    /// <summary>The trail of one blink: its head runs ahead, and its tail catches up at the end.</summary>
    private sealed class Lightning : Loopable
    {
        private readonly Info info;
        private readonly SceneObject effect;
        private readonly Vector2 from;
        private readonly Vector2 to;
        private float elapsed;

        public Lightning(Info info, SceneObject effect, Vector2 from, Vector2 to)
        {
            (this.info, this.effect, this.from, this.to) = (info, effect, from, to);
            Place("LightningStart", 0);
            Place("LightningEnd", Numbers.Progress(0, info.ligntningExpandDuration));
        }

        public bool IsFinished { get; private set; }
        public bool EndsWithSkill => true;

        public void Update(float dt)
        {
            elapsed += dt;
            Place("LightningEnd", Numbers.Progress(elapsed, info.ligntningExpandDuration));
            var collapseElapsed = elapsed - (info.lightningDuration - info.ligntningColapseDuration);
            if (collapseElapsed >= 0)
                Place("LightningStart", Numbers.Progress(collapseElapsed, info.ligntningColapseDuration));
            if (elapsed >= info.lightningDuration)
                Interrupt();
        }

        public void LateUpdate(float dt) { }

        public void Interrupt()
        {
            if (!IsFinished)
                SimplePoolVfx.Instance.ReturnPool(effect);
            IsFinished = true;
        }

        private void Place(string end, float share) => effect.FindDeepChild(end)?.Transform.Position = Vector2.Lerp(from, to, share);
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
            var height = info.flyUpwardDistance * progress * (2 - progress);
            movement.Move(new(0, height - traveled));
            traveled = height;
        }

        public void LateUpdate(float dt) { }

        public void Interrupt() { }
    }

    /// <summary>Lowers the caster's front from upward to the target's head. A target that gets behind it is met by a dive straight down.</summary>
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
            Update(0);
        }

        public Vector2 DirectionTowardTarget { get; private set; }
        public bool IsFinished => elapsed >= skill.info.aimDuration;

        private Vector2 Head => (Vector2)target.Position + aimOffset;

        public void Update(float dt)
        {
            elapsed += dt;
            var direction = (Head - skill.Movement.Position).Normalized;
            var isBehind = facingAtStart == Direction.Left ? direction.X >= 0 : direction.X < 0;
            DirectionTowardTarget = isBehind ? Vector2.Down : direction;
            var pitch = Vector2.SignedAngle(Vector2.Right, DirectionTowardTarget.MirroredBy(facingAtStart));
            skill.Pitch(float.Lerp(Upward, pitch, Numbers.Progress(elapsed, skill.info.aimDuration)));
        }

        public void LateUpdate(float dt) { }

        public void Interrupt() { }
    }

    private sealed class Rush(Character caster, Vector2 velocity) : Loopable
    {
        public bool IsFinished { get; private set; }

        public void Update(float dt) => caster.DisplaceBy(velocity * dt);

        public void LateUpdate(float dt) { }

        public void Interrupt() => IsFinished = true;
    }
}
