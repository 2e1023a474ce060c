namespace Vitrail.Bot;

/// <summary>What the screen showed in one frame, apart from the hero. Velocities are units a second.</summary>
internal sealed record Sight(List<SeenCreature> Creatures, List<SeenShot> Shots, List<SeenWarning> Warnings, float HeroHealth)
{
    public static readonly Sight Empty = new([], [], [], 1);

    /// <summary>What is left for one who doesn't watch out.</summary>
    public Sight WithoutDangers =>
        this with
        {
            Creatures = Creatures.ConvertAll(creature => creature with { IsStriking = false }),
            Shots = [],
            Warnings = [],
        };
}

internal enum CreatureKind
{
    Foe,
    Hazard,
    PickUp,
}

/// <param name="Facing">1 for right, -1 for left.</param>
/// <param name="Health">The fill of its health bar.</param>
/// <param name="IsBoss">Its health bar is at the top of the screen, as that of the opponent in a duel.</param>
/// <param name="IsStriking">The opponent of a duel is in the middle of an attack. He gives no other warning.</param>
internal sealed record SeenCreature(
    long Id,
    CreatureKind Kind,
    Rect Body,
    Vector2 Velocity,
    int Facing,
    float Health,
    bool IsBoss,
    bool IsStriking
);

/// <summary>A visible hostile projectile; also one that stands, such as a pool of fire.</summary>
internal sealed record SeenShot(Rect Body, Vector2 Velocity);

/// <param name="IsGroundMark">False for the glint on an attacker.</param>
internal sealed record SeenWarning(Vector2 Position, bool IsGroundMark);
