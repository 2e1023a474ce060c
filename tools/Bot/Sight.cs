namespace Vitrail.Bot;

/// <summary>What the screen showed in one frame, apart from the hero. Velocities are units a second.</summary>
internal sealed record Sight(List<SeenCreature> Creatures, List<SeenShot> Shots, List<SeenWarning> Warnings, float HeroHealth)
{
    public static readonly Sight Empty = new([], [], [], 1);
}

internal enum CreatureKind
{
    Foe,
    Hazard,
    PickUp,
}

/// <param name="Facing">1 for right, -1 for left.</param>
/// <param name="Health">The fill of its health bar.</param>
/// <param name="IsBoss">Its health bar is at the top of the screen.</param>
internal sealed record SeenCreature(long Id, CreatureKind Kind, Rect Body, Vector2 Velocity, int Facing, float Health, bool IsBoss);

/// <summary>A visible hostile projectile; also one that stands, such as a pool of fire.</summary>
internal sealed record SeenShot(Rect Body, Vector2 Velocity);

/// <param name="IsGroundMark">False for the glint on an attacker.</param>
internal sealed record SeenWarning(Vector2 Position, bool IsGroundMark);
