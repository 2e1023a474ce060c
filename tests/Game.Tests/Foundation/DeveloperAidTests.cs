/*
 * Tests the outlines drawn for developers and several parts that can be attached to scene objects:
 * the creator of typed objects, the scrolling backdrop, and the parts that walk, turn and draw
 * lines. Most tests place objects, step the run and compare positions or colours afterwards; the
 * first one advances the drawer by hand instead. Calls to GizmosDrawer.Instance return the same
 * drawer, which holds the requests.
 */
using Vitrail.Foundation.Gizmos;
using Vitrail.Foundation.ObjectSystem;
using Vitrail.Foundation.SceneParts;
using Shape = Vitrail.Foundation.Gizmos.Shape;

namespace Vitrail.Game.Tests;

public sealed class DeveloperAidTests : ContentRun
{
    private static readonly (Color Green, Color Red, Color Blue) Paint = (new(0, 1, 0), new(1, 0, 0), new(0, 0, 1));

    /// <summary>
    /// Reading the property is enough to have the run there, even for a test that does not step it.
    /// </summary>
    public DeveloperAidTests() => _ = Run;

    [Fact]
    public void Outlines_change_colour_and_go_when_their_time_is_up()
    {
        var drawer = GizmosDrawer.Instance;
        Assert.Same(drawer, GizmosDrawer.Instance);
        // Green holds up to and including second 1, red after that until 3. With half seconds the
        // colours are read at 0.5, 1, 1.5 and 2, which gives two of each.
        var cube = new CubeShape(Vector3.Zero, Vector3.One) { ColorOverTime = [new(Paint.Green, 1), new(Paint.Red, 3)] };
        drawer.AddRequest(null);
        // Lives for 2 seconds, so it is still listed before the fourth update and gone after it.
        // The null request before it must leave no entry.
        drawer.AddRequest(new(cube, 2));
        var seen = new List<Color>();
        for (var i = 0; i < 4; i++)
        {
            Assert.Single(drawer.Requests);
            drawer.Update_(0.5f);
            seen.Add(cube.Color);
        }
        Assert.Empty(drawer.Requests);
        Assert.Equal([Paint.Green, Paint.Green, Paint.Red, Paint.Red], seen);
        cube.OverrideColor(Paint.Blue);
        // Even without time passing, Elapse would set a colour from the list; the override has to
        // win over it.
        cube.Elapse(0);
        Assert.Equal(Paint.Blue, cube.Color);
    }

    [Fact]
    public void Outlines_are_drawn_only_when_switched_on()
    {
        SceneObject.Create("camera").Add(new Camera { LayerMask = Layers.All });
        const int lineTriangles = 4;
        Shape[] shapes =
        [
            new LineShape(Vector3.Zero, Paint.Red, 3, Vector3.Up),
            new GridShape(Paint.Red, Vector3.Zero, Vector2.One, 2, 3),
            new ConeShape(1, 3, 4, 2, Vector2.Zero, Paint.Red),
        ];
        foreach (var shape in shapes)
            GizmosDrawer.Instance.AddRequest(new(shape, 9));
        Assert.Equal(0, Drawing.Build().Vertices.Length);
        GizmosDrawer.IsShown = true;
        // One line, a grid of 2 by 3 cells with 3 + 4 = 7 lines, and 24 lines for the cone make 32
        // lines or 128 triangles of three vertices each.
        Assert.Equal((1 + 7 + 2 * 12) * lineTriangles, Drawing.Build().Vertices.Length / 3);
        Assert.Equal(3, GizmosDrawer.Instance.Bounds.Top);
    }

    [Fact]
    public void The_creator_instantiates_known_types()
    {
        Templates.RegisterAll(typeof(TheCreator).Assembly);
        var received = new List<object>();
        TheCreator.Instance().OnCreationEvent += received.Add;
        var hero = TheCreator.Instance().CreateFromType<HeroObject>();
        // Creation takes some frames. The limit of 100 keeps the test from hanging if it never
        // ends.
        for (var i = 0; i < 100 && hero.IsPending; i++)
            Run.Step();
        Assert.Equal([hero.Value], received);
        Assert.Same(hero.Value, hero.Value.go.Get<SceneViewButton>()!.heroObject);
        Assert.Throws<ArgumentException>(() => TheCreator.Instance().CreateFromType<Vitrail.Foundation.ObjectSystem.Object>());
        // The object is gone after the next step, so one is taken before looking.
        TheCreator.Instance().Destroy(hero.Value);
        Run.Step();
        Assert.False(hero.Value.go.IsAlive);
    }

    [Fact]
    public void A_backdrop_lags_behind_the_camera_and_never_ends()
    {
        var camera = SceneObject.Create("camera").Add(new Camera { LayerMask = Layers.All, Size = 5 });
        var backdrop = SceneObject
            .Create("backdrop")
            .Add(
                new CameraFollower
                {
                    rate = 0.5f,
                    infiniteScrolling = true,
                    tileTemplate = new("hill"),
                }
            );
        Run.Step();
        Assert.Equal(["hill1", "hill2", "hill3"], backdrop.Owner.Children.Select(tile => tile.Name));

        camera.Transform.Position += new Vector3(10, 7);
        backdrop.offset = new(1, 0);
        Run.Step();
        // Half of the camera's 10 plus the offset of 1 makes 6. The 7 upwards is not followed.
        Assert.Equal(new Vector3(6, 0), backdrop.Transform.Position);

        // The backdrop itself now stands still, so its three tiles have to change places to fill
        // the view, 180 units to the right and back again.
        backdrop.rate = 0;
        for (var way = 0; way < 40; way++)
        {
            camera.Transform.Position += new Vector3(way < 20 ? 9 : -9, 0);
            Run.Step();
            var (view, half) = (camera.ViewArea, backdrop.tileWidth / 2);
            var tiles = backdrop.Owner.Children.Select(tile => tile.Transform.Position.X).Order().ToArray();
            // The outer edges of the first and the last tile must reach beyond both sides of the
            // view.
            Assert.True(tiles[0] - half <= view.Left && tiles[^1] + half >= view.Right, $"The view at {view.Center.X} is not covered");
        }
    }

    [Fact]
    public void Parts_move_what_they_are_tied_to()
    {
        var walker = SceneObject
            .Create("walker")
            .Add(
                new Move
                {
                    points = [new(0, 0), new(10, 0)],
                    orients = [default, new(0, 0, 90)],
                    accuracy = 0.01f,
                }
            );
        var turner = SceneObject.Create("turner").Add(new Turnaround { speed = 90 });
        var line = new LineRenderer { PointCount = 2 };
        SceneObject.Create("line").Add(line);
        // The line has two points for three attached objects, its own owner among them; point 0
        // follows the first, the walker.
        line.Owner.Add(new Line { lineRenderer = line, attachedObjects = [walker.Owner, turner.Owner, line.Owner] });
        Run.Step();
        Assert.Equal(0.1f, walker.Transform.Position.X, 0.001f);
        Assert.Equal(walker.Transform.Position, line.GetPoint(0));
        // Together with the step above these are 60 steps or one second, in which a speed of 90
        // turns by 90 degrees.
        for (var i = 0; i < 59; i++)
            Run.Step();
        Assert.Equal(90, turner.Transform.Euler.Y, 0.1f);
    }
}
