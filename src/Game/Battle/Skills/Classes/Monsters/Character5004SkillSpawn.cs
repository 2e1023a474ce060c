/*
 * Throws the spawned monster along a ballistic arc. The constructor draws an angle, moves the
 * caster to its start, turns it and adds a JumpTrajectory, which then displaces the caster on each
 * update until it lands or is interrupted.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A spawn in which the monster leaps out in a random arc.</summary>
public sealed class Character5004SkillSpawn : DefaultSkill
{
    public Character5004SkillSpawn(Dependencies dependencies)
        : base(dependencies)
    {
        var info = dependencies.Extras<Info>();
        var velocity = Vector2.Right.Rotated(new AnglePool(info.launchAngle).ObtainAngle()) * info.initialSpeed;
        Caster.DisplaceBy(info.relativePos);
        // A straight vertical leap, with an X of 0, faces right.
        Movement.FacingDirection = velocity.X < 0 ? Direction.Left : Direction.Right;
        AddLoopable(new JumpTrajectory(Caster, velocity, new(0, -info.gravity)));
    }

    public class Info
    {
        /// <summary>Where the leap starts; not mirrored.</summary>
        public Vector2 relativePos;
        public Character5006Skill1.LaunchAngle launchAngle = new();
        public float initialSpeed = 10;
        public float gravity = 10;
    }

    private sealed class JumpTrajectory(Character character, Vector2 velocity, Vector2 gravity) : Loopable
    {
        private bool hasMoved;
        private bool isInterrupted;

        /// <summary>
        /// The ground counts only after a step of real time, since a caster that starts on the
        /// ground would otherwise finish at once.
        /// </summary>
        public bool IsFinished => isInterrupted || hasMoved && character.IsOnGround;

        public void Update(float dt)
        {
            hasMoved |= dt > 0;
            // Adds half the gravity term for the step: 10 upwards under a gravity of 10 rises 0.95
            // in 0.1 seconds, and the speed drops to 9.
            character.DisplaceBy(velocity * dt + gravity * (dt * dt / 2));
            velocity += gravity * dt;
        }

        public void LateUpdate(float dt) { }

        public void Interrupt() => isInterrupted = true;
    }
}
