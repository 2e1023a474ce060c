/*
 * Lets the caster cling to an enemy. AddEventFrame picks out one timed and one manual projectile
 * event; a hit by the timed one leads to TryGrab, which looks for a free slot on the victim,
 * starts a GrabLogic and triggers the manual event. The GrabLogic then holds the caster at the
 * slot's joint until time runs out, the joint's owner is no longer alive or it is interrupted. It
 * marks the slot as used for that time, so that other grabs can tell.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Latches on to a free slot of the victim that its first timed projectile hits, then fires its manual one.</summary>
public sealed class Character5004Skill1(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private BaseEvent? scanningEvent;
    private BaseEvent? damageEvent;
    private GrabLogic? grab;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent.action.ShowActionType() != ActionType.CastProjectile)
            return;
        // The ??= keeps the first event of each kind; later ones still run as the base class
        // handles them but play no part in the grab.
        if (skillEvent.trigger is TimelineTrigger)
            scanningEvent ??= skillEvent;
        else if (skillEvent.trigger is ManualTrigger)
            damageEvent ??= skillEvent;
    }

    public override void OnProjectileHitTargets(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        IReadOnlyList<float> weights,
        IReadOnlyList<Vector2> impactPositions
    )
    {
        base.OnProjectileHitTargets(projectile, hitTargets, weights, impactPositions);
        // The pattern is true when there is no grab yet or the last one has finished, so a running
        // grab is not doubled but a new one can follow it. Only the first target is tried.
        if (EventOf(projectile) == scanningEvent && grab is not { IsFinished: false })
            TryGrab(hitTargets[0].SceneObject);
    }

    private void TryGrab(SceneObject victim)
    {
        // A victim without slots, or with all of them taken, is left alone, and the manual
        // projectile is not fired either.
        if (victim.Get<ParasiteSlots>()?.FindAvailableSlot() is not { } slot)
            return;
        // A slot without a matching joint is a setup error and throws before the slot is marked as
        // used.
        var joint = victim.FindDeepChild(slot.name) ?? throw new InvalidOperationException($"{victim} has no joint \"{slot.name}\"");
        AddLoopable(grab = new(Context.Extras<Info>(), Movement, slot, joint.Transform));
        TriggerIfAny(damageEvent);
    }

    /// <summary>Seconds.</summary>
    public class Info
    {
        public float grabDuration = 1;

        /// <summary>Until the caster has reached the joint.</summary>
        public float posTransitionDuration = 0.1f;

        /// <summary>Until it is turned like the joint.</summary>
        public float orientationTransitionDuration = 0.5f;
    }

    /// <summary>
    /// Holds the caster at the joint. Update only counts the time; the moving and the checks for
    /// the end happen in LateUpdate.
    /// </summary>
    private sealed class GrabLogic : Loopable
    {
        private readonly Info info;
        private readonly MovementComponent movement;
        private readonly ParasiteSlots.Slot slot;
        private readonly Transform joint;
        private readonly Direction originalFacing;
        private readonly Quaternion originalOrientation;
        private readonly float initialRadius;
        private float elapsed;
        private float radiusReductionElapsed;
        private float orientationTransitionElapsed;

        public GrabLogic(Info info, MovementComponent movement, ParasiteSlots.Slot slot, Transform joint)
        {
            (this.info, this.movement, this.slot, this.joint) = (info, movement, slot, joint);
            (originalFacing, originalOrientation) = (movement.FacingDirection, movement.Orientation);
            // Measured once, as the distance that Hold then shrinks to 0.
            initialRadius = Vector2.Distance(joint.Position, movement.Position);
            slot.used = true;
        }

        public bool IsFinished { get; private set; }
        public bool EndsWithSkill => true;

        public void Update(float dt) => elapsed += dt;

        public void LateUpdate(float dt)
        {
            if (IsFinished)
                return;
            if (elapsed >= info.grabDuration || !joint.Owner.IsAlive)
                Interrupt();
            else
                Hold(dt);
        }

        /// <summary>
        /// The one place that ends a grab, for a timeout as well as for a call from outside. The
        /// early return matters: a second call could free a slot that another grab has taken since.
        /// </summary>
        public void Interrupt()
        {
            if (IsFinished)
                return;
            IsFinished = true;
            movement.SetOrientation(originalOrientation);
            movement.ForceFacingDirection(originalFacing);
            slot.used = false;
        }

        /// <summary>
        /// Places the caster on a shrinking circle around the joint's current position, so it
        /// follows a moving victim. With an initialRadius of 2, a progress of 0.25 puts it 1.5
        /// away, and a progress of 1 puts it on the joint.
        /// </summary>
        private void Hold(float dt)
        {
            // On the engine's clock, so that a slowed caster closes in as fast.
            radiusReductionElapsed += Clock.Delta;
            orientationTransitionElapsed += dt;
            Vector2 center = joint.Position;
            var radius = initialRadius * (1 - Numbers.Progress(radiusReductionElapsed, info.posTransitionDuration));
            movement.Position = center + (movement.Position - center).Normalized * radius;
            var turn = Numbers.Progress(orientationTransitionElapsed, info.orientationTransitionDuration);
            // Turns from the original orientation, not the current one, so the turn depends only
            // on progress and the joint's present rotation.
            movement.SetOrientation(Quaternion.Slerp(originalOrientation, joint.Rotation, turn));
        }
    }
}
