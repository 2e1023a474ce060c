using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>Circles its target in the air, and hovers between two flights so that it can be hit.</summary>
public sealed record Flyer : Archetype
{
    private const string HoverKey = "hover";

    public Flyer(params Attack[] attacks) : base(attacks) => Heights = new(-8, 2);

    /// <summary>Units a second while it circles.</summary>
    public float Speed { get; init; } = 3.5f;

    /// <summary>World heights.</summary>
    public FloatRange Altitude { get; init; } = new(2, 3.5f);

    /// <summary>How far from the target it circles.</summary>
    public float Radius { get; init; } = 5.5f;

    public FloatRange HoverSeconds { get; init; } = new(0.7f, 1.6f);

    /// <summary>It never stops over the target, nearer than an attack begins. If a wall has stopped it there, it flies away from the wall.</summary>
    protected override IEnumerable<AINode> Moves()
    {
        var tooNear = Attacks.Max(attack => attack.MinRange);
        var leaveWall = new FlyBackward { moveBackwardTarget = false, distanceX = Between(new(tooNear + 1, 2 * tooNear + 1)), distanceY = 0 };
        var closeIn = new FlyToTarget { useCurrentPosition = true, offsetY = 0 };
        var circle = new FlyAroundTarget
        {
            speed = Speed,
            radius = Radius,
            minY = Altitude.Min,
            maxY = Altitude.Max,
            pointPerX = 2,
            pointPerY = 2,
            targetRadius = 2,
            minDistanceMove = 2,
            ignoreXAroundTarget = tooNear,
        };
        return
        [
            TurnAround(),
            All(Not(TargetWithin(Radius + 2)), Interruptible(closeIn)),
            All(
                IsReady(HoverKey), TargetWithin(tooNear), new NearWallCondition { offset = Radius, side = Side.All }, new ChangeFaceToWallFarthest(),
                Interruptible(leaveWall).With(Cooldown(HoverKey, HoverSeconds))
            ),
            All(IsReady(HoverKey), Interruptible(circle).With(Cooldown(HoverKey, HoverSeconds))),
        ];
    }
}
