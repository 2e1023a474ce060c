using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>A pet that flies. It stays low, so that its blows and level shots reach a foe on the ground.</summary>
public sealed record FlyingPet : Pet
{
    private const string HoverKey = "hover";

    /// <summary>Longer than any flight, which ends when the target is near.</summary>
    private const float Stretch = 30;

    /// <summary>World heights.</summary>
    private static readonly FloatRange Altitude = new(0.2f, 0.8f);

    private static readonly FloatRange HoverSeconds = new(1, 2);

    public FlyingPet(params Attack[] attacks) : base(attacks) { }

    protected override Action Travel() => new FlyToTarget { useCurrentPosition = true, offsetY = 0, offsetXWithTargetHead = Stretch };

    protected override IEnumerable<AINode> Moves()
    {
        var circle = new FlyAroundTarget
        {
            speed = 3,
            radius = StopDistance.Max,
            targetRadius = StopDistance.Min,
            minY = Altitude.Min,
            maxY = Altitude.Max,
            minDistanceMove = 0.5f,
            maxDistanceMove = 3,
        };
        return [.. base.Moves(), All(IsReady(HoverKey), Interruptible(circle).With(Cooldown(HoverKey, HoverSeconds)))];
    }
}
