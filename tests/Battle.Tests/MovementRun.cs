using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>One creature on a map of boxes: flat ground from -50 to 50, and what a test adds.</summary>
public abstract class MovementRun : IDisposable
{
    protected const float Step = 1 / 60f;

    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("vitrail");
    private readonly PracticeWorld world;
    private readonly SceneObject blocks;

    protected MovementRun()
    {
        Game = GameRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = data.FullName,
                Seed = 1,
                LogToConsole = false,
                FirstScene = null,
            }
        );
        Game.Step();
        var (left, right, top, bottom) = (
            Box(-52, 5, 4, 30),
            Box(52, 5, 4, 30),
            new SceneObject("Top").With(Box(0, 20, 100, 2)),
            new SceneObject("Bottom").With(Box(0, -1, 100, 2))
        );
        blocks = new SceneObject(
            "Map",
            new MapColliderBoundariesConfig
            {
                left = left,
                right = right,
                top = top,
                bottom = bottom,
            }
        ).With(left, right, top, bottom);
        Scenes.Add(blocks);
        Map = blocks.Get<MapColliderBoundariesConfig>()!;
        world = new(Map);
        Creature = Add(0);
    }

    protected GameRun Game { get; }
    protected MapColliderBoundariesConfig Map { get; }
    protected MovementComponent Creature { get; }
    protected EntityWorld World => world.Entities;
    protected MovementSystem_ System => world.Movement;

    protected static SceneObject Box(
        float x,
        float y,
        float width,
        float height,
        float angle = 0,
        EntityLayerName layer = EntityLayerName.HardBlock
    )
    {
        var box = new SceneObject("Box", new BoxCollider { Size = new(width, height, 1) }) { Layer = layer.ToLayerIndex() };
        box.Transform.LocalPosition = new(x, y);
        box.Transform.LocalEuler = new(0, 0, angle);
        return box;
    }

    protected SceneObject Block(
        float x,
        float y,
        float width,
        float height,
        float angle = 0,
        EntityLayerName layer = EntityLayerName.HardBlock
    )
    {
        var box = Box(x, y, width, height, angle, layer);
        blocks.With(box);
        return box;
    }

    protected MovementComponent Add(float x, float y = 0)
    {
        var template = new SceneObject("Body", new ColliderConfigData()).With(new SceneObject("Renderer"));
        return world.Add(new(7, (int)x + 100), template, new(x, y), speed: 6);
    }

    /// <summary>Runs steps, with an optional callback before each.</summary>
    protected void Steps(int count, Action? before = null)
    {
        for (; count > 0; count--)
        {
            before?.Invoke();
            World.Update(Step);
        }
    }

    protected void Run(Direction direction)
    {
        Creature.MovingDirection = direction.ToNormalizedVector2();
        Creature.AddMovementRequest(RunRequest.FollowNewDirection(direction));
    }

    public void Dispose()
    {
        Game.Dispose();
        data.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }
}
