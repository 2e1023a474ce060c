namespace Vitrail.Bot;

/// <summary>What the bot decides on: the hero as he is now, and everything else as it was one reaction time ago.</summary>
internal sealed class Situation(Entity hero, Sight sight, float time)
{
    public const float LookAhead = 0.4f;

    private const string DoorLayer = "SoftBlock";
    private static readonly string[] WallLayers = ["HardBlock", DoorLayer, "Gate"];

    public Sight Sight { get; } = sight;

    /// <summary>Seconds since the bot began.</summary>
    public float Time { get; } = time;
    public Rect Body { get; } = Eyes.BodyOf(hero);
    public float X => Body.Center.X;
    public int Facing { get; } = Eyes.FacingOf(hero);
    public bool IsGrounded { get; } = hero.GetComponent<MovementComponent>()!.IsGrounded;

    /// <summary>How far from the hero's middle the weapon in his hand hits for certain.</summary>
    public float Reach =>
        hero.GetComponent<CustomizeVisualComponent>()!.GetWeaponStyleThatIsCurrentlyInUse() switch
        {
            2 => 2.8f,
            3 => 2.4f,
            _ => 1.9f,
        };

    /// <summary>Where something is by now if it has kept its course.</summary>
    public static Rect Extrapolate(Rect body, Vector2 velocity, float extraSeconds = 0) =>
        Rect.Around(body.Center + velocity * (BattleBot.ReactionSeconds + extraSeconds), body.Width, body.Height);

    public int SideOf(float x) => x < X ? -1 : 1;

    /// <summary>From the hero's middle to the near edge of a body.</summary>
    public float GapTo(Rect body) => MathF.Max(0, MathF.Abs(body.Center.X - X) - body.Width / 2);

    /// <summary>Whether a hazard that has to be broken blocks the way.</summary>
    public bool IsAtDoor(int side) =>
        Collisions.CastRay(Body.Center, new(side, 0), LookAhead + Body.Width / 2, Layers.Mask(DoorLayer), out _);

    /// <summary>How much of a distance the hero can go before a wall or gate.</summary>
    public float RoomTo(int side, float distance) =>
        Collisions.CastRay(Body.Center, new(side, 0), distance + Body.Width / 2, Layers.Mask(WallLayers), out var wall)
            ? MathF.Max(0, wall.Distance - Body.Width / 2)
            : distance;
}
