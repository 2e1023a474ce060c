using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A beam that grows out of a joint, strikes where it meets the map, and shrinks back.</summary>
public sealed class Character50020Skill2(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private LightningBeam? beam;
    private int strikeCount;
    private float sinceStrike;

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        TriggerIfAny(FindManualEvent<CastProjectileAction>("lightningScan"));
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (beam != null || Elapsed < Seconds(info.activeFrame) / Context.Asset.scaleTime)
            return;
        if (FindManualTemplate("lightningVfx") is { } template)
            AddLoopable(beam = new(info, template, Caster.SceneObject, Environment.MapColliders));
    }

    protected override void OnLateUpdate(float dt)
    {
        base.OnLateUpdate(dt);
        if (beam is not { IsGroundOrWallReached: true } || strikeCount >= info.count)
            return;
        if (strikeCount > 0)
        {
            sinceStrike += dt;
            if (sinceStrike < info.interval)
                return;
            sinceStrike -= info.interval;
        }
        Strike(beam.HitPosition, beam.HitObstacle);
    }

    private void Strike(Vector2 position, LightningBeam.Obstacle obstacle)
    {
        strikeCount++;
        TriggerEventWithIdAt(info.eventId, position);
        if (obstacle != LightningBeam.Obstacle.Undefined)
            TriggerAt(FindManualEvent<BaseAction>(obstacle == LightningBeam.Obstacle.Ground ? "groundContact" : "wallContact"), position);
    }

    /// <summary>Speeds are units a second, the duration and the interval seconds.</summary>
    public class Info
    {
        public int activeFrame;
        public float expandSpeed = 10;
        public float colapseSpeed = 10;

        /// <summary>From the beam's start until it shrinks, provided that it has met something.</summary>
        public float duration;

        /// <summary>Where the beam starts.</summary>
        public string joint = "Weapon";

        /// <summary>The joint along whose axis it points.</summary>
        public string jointRotation = "JointBonus";
        public string jointRotationAxis = nameof(Axis.Up);

        /// <summary>Used with <see cref="Axis.Custom"/>.</summary>
        public Vector3 axis = Vector3.Up;

        /// <summary>The map's walls that stop the beam.</summary>
        public string wall = "left, right";

        /// <summary>Raised by each strike.</summary>
        public int eventId;
        public int count;
        public float interval;

        public enum Axis
        {
            Up = 0,
            Right = 1,
            Forward = 2,
            Custom = 3,
        }

        public Axis ShowAxisOfRotationJoint() => Enum.Parse<Axis>(jointRotationAxis);
    }
}
