using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Tables;

/// <summary>
/// Something that flies. It points along its way and ends at walls, at gates and, unless it flies level, on the ground. It rises and falls with the
/// ground below it, so that a slope changes neither where it ends nor whom it hits.
/// </summary>
/// <param name="Effect">What it looks like.</param>
/// <param name="Speed">Units a second; 0 for something that stands.</param>
public sealed record Shot(string Effect, double Speed)
{
    private const string Walls = "left right top gate";

    /// <summary>Where it starts, from the caster's feet.</summary>
    public double X { get; init; } = 0.6;
    public double Y { get; init; } = 1;
    public double Radius { get; init; } = 0.3;

    /// <summary>Degrees above the horizontal.</summary>
    public double Angle { get; init; }
    public double Gravity { get; init; }
    public int Frames { get; init; } = 45;

    /// <summary>It ends at its last victim; null to fly through all.</summary>
    public int? MaxVictims { get; init; } = 1;

    /// <summary>Shown where it ends.</summary>
    public string? EndEffect { get; init; }

    /// <summary>Raised where it ends; see <see cref="When.Event"/>.</summary>
    public int EndEvent { get; init; } = -1;

    private bool IsLevel => Speed != 0 && Gravity == 0 && Angle % 180 == 0;

    public RangerProjectile ToProjectile()
    {
        List<CastProjectileAction.Lifetime> ends = [new DurationLifetime { lifetimeInSeconds = Units.Seconds(Frames) }];
        if (IsLevel) ends.Add(new ObstacleContactLifetime { filter = Walls });
        else if (Speed != 0) ends.Add(new ObstacleContactLifetime());
        if (MaxVictims is { } count) ends.Add(new HitCountLifetime { hitCount = count });
        foreach (var end in ends)
        {
            end.eventIdAtEndOfLifetime = EndEvent;
            end.destroyVfx.templatePath = EndEffect == null ? "" : AssetPaths.Effect(EndEffect);
        }
        return new()
        {
            templatePath = AssetPaths.Effect(Effect),
            lifetimes = ends,
            hitBox = new CircleShape { relativePositionOfCenter = Units.Point(X, Y), radius = (float)Radius },
            trajectoryConfig = Speed == 0
                ? new StationaryTrajectoryConfig()
                : new ArrowTrajectoryConfig
                {
                    initialSpeed = (float)Speed, gravity = (float)Gravity, followsGround = true, direction = new AngleDirectionRepresentation { angle = (float)Angle },
                },
        };
    }
}
