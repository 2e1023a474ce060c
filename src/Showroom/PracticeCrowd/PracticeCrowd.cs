/*
 * Fills the practice yard with creatures that share one lantern template and steers them at
 * random. OnCreated opens the yard, adds the creatures to a PracticeWorld on the yard's map and
 * starts a FixedStepRunner, whose Stepping event calls Wander for each of them. Wander only sets
 * directions and files movement requests; the world's movement system is handed to the runner
 * along with its entities.
 */
namespace Vitrail.Showroom;

/// <summary>A hundred creatures run and jump through the practice room, to measure their cost.</summary>
public sealed class PracticeCrowd : Component
{
    public const string SceneName = "MovementCrowd";

    private const int Count = 100;
    /// <summary>
    /// Chances per creature and step, not per second: among 100 creatures, 0.01 means one turn per
    /// step on average.
    /// </summary>
    private const float ChanceToTurn = 0.01f,
        ChanceToJump = 0.02f,
        ChanceToDash = 0.01f;

    /// <summary>
    /// Shared by spawning and wandering, so an added, removed or reordered draw changes what all
    /// later draws decide.
    /// </summary>
    private readonly RandomSource random = new(1);
    private readonly List<MovementComponent> crowd = [];

    public static IEnumerable<SceneObject> Build() => [new("Crowd", new PracticeCrowd())];

    protected override void OnCreated()
    {
        var yard = PracticeYard.Open();
        var world = new PracticeWorld(yard.Map);
        var lantern = Lantern();
        for (var i = 0; i < Count; i++)
            crowd.Add(world.Add(new(0, 1), lantern, new(random.Range(1, 60f), 5), random.Range(3, 7f)));
        // Follows the first creature, so the crowd must be filled before this.
        yard.Camera.Get<Camera2D>()!.AddTarget(crowd[0].Transform);
        Owner.Add(new FixedStepRunner(world.Entities, world.Movement)).Stepping += _ => crowd.ForEach(Wander);
    }

    private void Wander(MovementComponent movement)
    {
        if (random.NextDouble() < ChanceToTurn)
            movement.FacingDirection = movement.FacingDirection.Opposite();
        // Set after the possible turn, so that the run request already goes the new way.
        movement.MovingDirection = movement.FacingDirection.ToNormalizedVector2();
        movement.AddMovementRequest(RunRequest.FollowCurrentDirection());
        // An airborne creature fails the first test and draws no number for the jump. The dash
        // below has no such test and can happen in mid-air or together with a jump.
        if (movement.IsGrounded && random.NextDouble() < ChanceToJump)
            movement.AddMovementRequest(
                new StationaryJumpRequest(height: 3, timeToPeak: 0.4f, timeToGround: 0.35f, timeToFloat: 0.1f, preciseHeight: true)
            );
        if (random.NextDouble() < ChanceToDash)
            movement.AddMovementRequest(new DashRequest(dashDistance: 3, dashDuration: 0.25f, blendTime: 0, constantSpeed: false));
    }

    private static SceneObject Lantern()
    {
        Pane[] panes =
        [
            new()
            {
                // Coordinates in pairs, x before y: these ten numbers make five corners, with the
                // tip at (0, 1.6).
                Points = [-0.3f, 0.1f, -0.4f, 1, 0, 1.6f, 0.4f, 1, 0.3f, 0.1f],
                Color = "ffb95e",
                Lead = 0.04f,
                Glow = 0.15f,
            },
            new()
            {
                Points = [0.1f, 0.9f, 0.34f, 0.95f, 0.1f, 1.1f],
                Color = "2a1f45",
                IsFlat = true,
                Lead = 0,
            },
        ];
        var lantern = new SceneObject("Lantern", new ColliderConfigData());
        new SceneObject("Renderer", new PaneRenderer(new(panes, Palette.Empty))).SetParent(lantern);
        return lantern;
    }
}
