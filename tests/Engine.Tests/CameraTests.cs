/*
 * Checks how a 2D camera follows weighted targets and how bounds, cinematics and shakes act on it.
 * The constructor puts a Camera of size 4 and a Camera2D on one object, and the tests add further
 * components to that object. Tests usually run one frame after adding a target, which places the
 * camera without smoothing, and then many frames to let later movement settle. Expected positions
 * are worked out by hand from the targets, margins and view size.
 */
namespace Vitrail.Engine.Tests;

public sealed class CameraTests : TestRun
{
    private readonly SceneObject eye;
    private readonly Camera2D camera;
    private readonly SceneObject hero = SceneObject.Create("Hero");

    public CameraTests()
    {
        eye = SceneObject.Create("Camera");
        eye.Add(new Camera { LayerMask = 1, Size = 4 });
        camera = eye.Add<Camera2D>();
    }

    private float X => eye.Transform.Position.X;

    [Fact]
    public void Targets_count_by_their_influence()
    {
        hero.Transform.Position = new(10, 2);
        var foe = SceneObject.Create("Foe");
        foe.Transform.Position = new(20, 2);
        var target = camera.AddTarget(hero.Transform);
        Frames(1);
        Assert.Equal(10, X, 0.001f);

        camera.AddTarget(foe.Transform, seconds: 0.5f);
        target.InfluenceX = 3;
        Frames(300);
        // The influences weigh the mean: (3 * 10 + 1 * 20) / 4 = 12.5.
        Assert.Equal(12.5f, X, 0.01f);
        camera.RemoveTarget(foe.Transform);
        // Removing a target that is already gone must change nothing.
        camera.RemoveTarget(foe.Transform);
        target.Offset = new(1, 0);
        Frames(300);
        Assert.Equal(11, X, 0.01f);
        hero.DestroyNow();
        Frames(5);
        // Without a target the camera stays at 11, the hero's 10 plus the offset of 1, and the
        // destroyed hero drops out of the list.
        Assert.Equal(11, X, 0.01f);
        Assert.Empty(camera.Targets);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    [InlineData(0)]
    public void The_lag_is_the_same_at_any_frame_rate(int rate)
    {
        camera.AddTarget(hero.Transform);
        Frames(1);
        var time = 0.0;
        var lags = new List<float>();
        for (var i = 0; time < 3; i++)
        {
            // Rate 0 selects uneven frames, one of 0.03 seconds followed by two of 0.008, to show
            // that the smoothing does not depend on a steady step.
            var seconds =
                rate > 0 ? 1.0 / rate
                : i % 3 == 0 ? 0.03
                : 0.008;
            time += seconds;
            hero.Transform.Position = new((float)time * 6, 0);
            Frames(1, seconds);
            // The first two seconds are left out, because the lag is still building up from zero.
            if (time > 2)
                lags.Add(hero.Transform.Position.X - X);
        }
        // At a constant 6 units per second the camera trails by speed times smoothing time,
        // whatever the frame length.
        Assert.All(lags, lag => Assert.Equal(6 * camera.SmoothnessX, lag, 0.005f));
    }

    [Fact]
    public void Bounds_hold_the_edges_of_the_view()
    {
        var bounds = eye.Add(new CameraBounds { Left = 0, Right = 30 });
        var half = eye.Get<Camera>()!.HalfExtent.X;
        camera.AddTarget(hero.Transform);
        Frames(1);
        Assert.Equal(half, X, 0.001f);
        hero.Transform.Position = new(100, 0);
        Frames(300);
        Assert.Equal(30 - half, X, 0.001f);
        bounds.Right = 40;
        Frames(300);
        Assert.Equal(40 - half, X, 0.01f);
        bounds.Left = 38;
        Frames(1);
        // From 38 to 40 there is less room than the view needs, so the camera takes the middle,
        // 39, instead of favouring one edge.
        Assert.Equal(39, X, 0.001f);
    }

    [Fact]
    public void A_narrow_window_gains_height_above_instead_of_losing_width()
    {
        (camera.MinAspect, camera.Offset) = (2, new(0, 1));
        camera.AddTarget(hero.Transform);
        // At 800 x 400 the view is 16 wide and 8 high. At 800 x 800 the minimum aspect of 2 keeps
        // the width of 16, so the height becomes 16; the bottom stays at -3 and the top rises from
        // 5 to 13.
        foreach (var (width, height, expected) in new[] { (800, 400, new Rect(-8, -3, 8, 5)), (800, 800, new Rect(-8, -3, 8, 13)) })
        {
            Screen.SetSize(width, height);
            Frames(1);
            Assert.Equal(expected, eye.Get<Camera>()!.ViewArea);
        }
    }

    [Fact]
    public void The_view_grows_when_its_targets_part_and_keeps_them_at_their_height()
    {
        Screen.SetSize(800, 400);
        (camera.TargetMargin, camera.Offset) = (2, new(0, 2));
        var foe = SceneObject.Create("Foe");
        camera.AddTarget(hero.Transform);
        camera.AddTarget(foe.Transform);
        Frames(1);
        // Targets in one place need no extra room, so the size set in the constructor holds.
        Assert.Equal(4, eye.Get<Camera>()!.Size);

        foe.Transform.Position = new(28, 0);
        Frames(300);
        var view = eye.Get<Camera>()!.ViewArea;
        Assert.Equal(-2, view.Left, 0.01f);
        Assert.Equal(30, view.Right, 0.01f);
        // At size 4 and offset 2 the targets stand 2 above the bottom of a view 8 high, a quarter.
        // The view is now 32 wide and 16 high, and they must still stand at a quarter.
        Assert.Equal(0.25f, -view.Bottom / view.Height, 0.001f);
    }

    [Fact]
    public void A_cinematic_raises_its_stage_events_and_returns()
    {
        camera.AddTarget(hero.Transform);
        Frames(1);
        var place = SceneObject.Create("zoomTarget");
        place.Active = false;
        place.Transform.Position = new(20, 3);
        var reported = new List<string>();
        var cinematics = eye.Add(new CameraCinematics { ReturnDuration = 0.5f, Finished = () => reported.Add("finished") });
        var target = cinematics.AddTarget(place.Transform, 0.5f, 1, zoom: 2);
        target.Reached = () => reported.Add($"reached {X:0}");
        target.Left = () => reported.Add("left");
        cinematics.Play();
        // The way takes 0.5 seconds, about 30 frames, so frame 32 falls early in the one-second
        // stay: reached, but not yet left.
        Frames(32);
        Assert.Equal((2f, 1), (eye.Get<Camera>()!.Size, reported.Count));
        Assert.Equal(20, X, 0.001f);

        // A target that comes late is shown next.
        var next = SceneObject.Create("next");
        next.Transform.Position = new(-9, 0);
        cinematics.AddTarget(next.Transform, 0.2f, 0.2f).Reached = () => reported.Add("next");
        Frames(60);
        Assert.True(cinematics.IsPlaying);
        Frames(60);
        // The first entry, from reaching the first place, is skipped. The return counts as part of
        // the cinematic, so "finished" comes last.
        Assert.Equal(["left", "next", "finished"], reported.Skip(1));
        Assert.Equal((0f, 4f, false), (X, eye.Get<Camera>()!.Size, cinematics.IsPlaying));
    }

    [Fact]
    public void A_shake_ends_where_it_began()
    {
        camera.AddTarget(hero.Transform);
        Frames(1);
        var shake = eye.Add(
            new CameraShake
            {
                Strength = new(0.5f, 0.2f),
                Duration = 0.4f,
                Vibrato = 20,
                Randomness = 0.3f,
                Rotation = new(0, 0, 4),
            }
        );
        shake.Shake();
        var farthest = 0f;
        for (var i = 0; i < 20; i++)
        {
            Frames(1);
            farthest = MathF.Max(farthest, MathF.Abs(X));
            Assert.InRange(MathF.Abs(eye.Transform.Position.Y), 0, 0.2f);
        }
        // The lower limit proves that the camera moved at all; the upper one is the horizontal
        // strength.
        Assert.InRange(farthest, 0.1f, 0.5f);
        Frames(10);
        // Thirty frames make 0.5 seconds, past the duration of 0.4, and the comparison is exact:
        // no remainder of position or rotation may stay behind.
        Assert.Equal((0f, 0f), (X, eye.Transform.LocalEuler.Z));
    }
}
