namespace Vitrail.Engine.Tests;

/// <summary>Hit testing for pointers and keys.</summary>
public sealed class PointingTests : TestRun
{
    private readonly List<string> received = [];
    private readonly SceneObject low,
        high;

    public PointingTests()
    {
        low = View("low", 8, 1);
        high = View("high", 9, 2);
    }

    private static SceneObject View(string name, int layer, int order)
    {
        var view = InterfaceView.Create(name, layer, order);
        Scenes.Add(view);
        return view;
    }

    private SceneObject Put(SceneObject parent, string name, float x = 0, float y = 0, int depth = 0, int width = 100, int height = 40)
    {
        var widget = new Widget { Depth = depth };
        widget.SetSize(width, height);
        var made = new SceneObject(name, widget, new PressArea(), new Button()) { Layer = parent.Layer }.At(x, y);
        made.Parent = parent;
        var area = made.Get<PressArea>()!;
        area.Clicked += clicked => received.Add($"{clicked.Name} clicked");
        area.Pressed += down => received.Add($"{made.Name} {(down ? "down" : "up")}");
        return made;
    }

    private SceneObject Panel(SceneObject parent, string name, int depth) =>
        new(name, new Panel { Depth = depth }) { Layer = parent.Layer, Parent = parent };

    /// <summary>Units around the middle of the screen.</summary>
    private void Point(float x, float y, bool down, PointerKind kind = PointerKind.Mouse)
    {
        Input.FeedPointer(0, kind, new(640 + x, 360 - y), down);
        Frames(1);
    }

    [Fact]
    public void The_topmost_is_pressed_camera_before_panel_before_widget()
    {
        var back = Panel(low, "back", 1);
        var front = Panel(low, "front", 2);
        Put(front, "plain", depth: 0);
        Put(back, "deep in a low panel", depth: 99);
        var raised = Put(front, "raised", depth: 1);
        Assert.Equal("raised", Interface.At(new(640, 360))?.Name);

        var mask = Put(high, "mask", width: 1280, height: 720);
        Assert.Equal("mask", Interface.At(new(640, 360))?.Name);

        high.GetInChildren<Camera>()!.Enabled = false;
        Assert.Equal("raised", Interface.At(new(640, 360))?.Name);
        raised.Get<PressArea>()!.Enabled = false;
        Assert.Equal("plain", Interface.At(new(640, 360))?.Name);
        front.Get<Panel>()!.Region = new(-10, 100, 10, 120);
        front.Get<Panel>()!.Clips = true;
        Assert.Equal("deep in a low panel", Interface.At(new(640, 360))?.Name);
        Assert.True(mask.IsAlive);

        // An object scaled to zero cannot be hit; highlights with zero depth can.
        mask.Transform.LocalScale = Vector3.Zero;
        high.GetInChildren<Camera>()!.Enabled = true;
        Assert.NotEqual("mask", Interface.At(new(640, 360))?.Name);
        mask.Transform.LocalScale = new(1.2f, 1.2f, 0);
        Assert.Equal("mask", Interface.At(new(640, 360))?.Name);
    }

    [Fact]
    public void Panels_of_one_depth_are_pressed_as_they_are_drawn()
    {
        var window = Panel(low, "window", 1);
        var list = new SceneObject("list", new Panel()) { Layer = low.Layer, Parent = window };
        Put(list, "row");
        Put(window, "frame");
        Assert.Equal("row", Interface.At(new(640, 360))?.Name);

        Put(Panel(low, "later", 1), "other window");
        list.Active = false;
        Assert.Equal("other window", Interface.At(new(640, 360))?.Name);
        window.Active = false;
        window.Active = true;
        Assert.Equal("frame", Interface.At(new(640, 360))?.Name);
    }

    [Fact]
    public void A_click_needs_press_and_release_on_one_control()
    {
        Put(low, "a");
        Put(low, "b", x: 200);
        Point(0, 0, true);
        Assert.Equal("a", Interface.CurrentTouch?.Pressed?.Name);
        Point(0, 0, false);
        Assert.Equal(["a down", "a up", "a clicked"], received);

        received.Clear();
        Point(0, 0, true);
        Point(200, 0, true);
        Assert.Equal("b", Interface.CurrentTouch?.Over?.Name);
        Point(200, 0, false);
        Assert.Equal(["a down", "a up"], received);
    }

    [Fact]
    public void Built_in_handlers_survive_replacing_the_listeners()
    {
        Interface.ClickSoundRequested += sounding => received.Add($"{sounding.Name} sounds");
        var toggle = Put(low, "switch").Add<Toggle>();
        toggle.Get<Button>()!.Pressed.Clear();
        toggle.Get<Button>()!.Clicked.Set(() => received.Add($"{toggle.Value}"));
        Point(0, 0, true);
        Point(0, 0, false);
        Assert.Equal(["switch sounds", "True"], received);
    }

    [Fact]
    public void A_key_presses_what_a_pointer_would()
    {
        var control = Put(low, "attack").Keys(Key.J);
        Input.Feed(Key.J, true);
        Frames(3);
        Assert.Equal(["attack down"], received);
        Input.Feed(Key.J, false);
        Frames(1);
        Assert.Equal(["attack down", "attack up", "attack clicked"], received);

        received.Clear();
        Input.Feed(Key.J, true);
        Frames(1);
        control.Transform.LocalPosition = new(0, 200);
        Input.Feed(Key.J, false);
        Frames(1);
        Assert.Equal(["attack down", "attack up", "attack clicked"], received);
        control.Transform.LocalPosition = Vector3.Zero;

        var highlight = Put(high, "highlight");
        Assert.Equal(highlight, Interface.Press(control));
        highlight.Active = false;

        // A control's key never presses what is behind the control.
        Put(low, "ground", depth: -1, width: 1280, height: 720);
        control.Get<PressArea>()!.Enabled = false;
        Assert.Null(Interface.Press(control));
        control.Get<PressArea>()!.Enabled = true;
        control.Active = false;
        Assert.Null(Interface.Press(control));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hold_repeats_and_replaces_the_click_only_if_it_did_something(bool acts)
    {
        var control = Put(low, "enhance");
        var times = new List<string>();
        var hold = HoldAndClickDetector.Get(control);
        hold.Clicked += () => times.Add("down");
        hold.Held = () =>
        {
            times.Add("held");
            return acts;
        };
        hold.ReleasedAfterHold += () => times.Add("released");
        Point(0, 0, true);
        Assert.Equal(["down"], times);
        Frames(10);
        Assert.Single(times);
        Frames(14);
        Point(0, 0, false);
        Frames(1);
        Assert.Equal(["down", "held", "held", "held", "released"], times);
        Assert.Equal(!acts, received.Contains("enhance clicked"));

        times.Clear();
        Point(0, 0, true);
        Point(0, 0, false);
        Frames(2);
        Assert.Equal(["down"], times);
        Assert.Contains("enhance clicked", received);
    }

    [Fact]
    public void Arrow_keys_reach_only_uncovered_controls()
    {
        Put(low, "left", x: -200);
        Put(low, "right", x: 200);
        Put(low, "below", y: -200);
        Tap(Key.Right);
        Assert.Equal("left", Focus.Current?.Owner.Name);
        Tap(Key.Right);
        Assert.Equal("right", Focus.Current?.Owner.Name);
        Tap(Key.Enter);
        Assert.Equal(["right down", "right up", "right clicked"], received);

        var mask = Put(high, "mask", width: 1280, height: 720);
        mask.Get<Button>()!.Destroy();
        var ok = Put(high, "ok", y: 100);
        Tap(Key.Enter);
        Assert.Equal("ok", Focus.Current?.Owner.Name);

        // The focus returns to the previous widget when the window closes.
        mask.Active = ok.Active = false;
        Tap(Key.Left);
        Assert.Equal("left", Focus.Current?.Owner.Name);

        void Tap(Key key)
        {
            Input.Feed(key, true);
            Frames(1);
            Input.Feed(key, false);
            Frames(1);
        }
    }

    [Fact]
    public void A_list_takes_drags_from_its_rows_and_comes_back_from_its_ends()
    {
        var list = Kit.List("list", Kit.Column("rows").Gap(0)).Size(300, 200);
        list.SetLayerOfAll(low.Layer);
        list.Parent = low;
        var rows = list.FindNearest("rows")!;
        for (var i = 0; i < 10; i++)
            Put(rows, $"row {i}", width: 280, height: 50);
        foreach (var row in rows.Children)
            row.Get<Widget>()!.IsFloating = false;
        Frames(2);
        var view = list.Get<ScrollView>()!;
        Assert.Equal(Vector2.Zero, view.Position);

        Point(0, 60, true);
        Point(0, 80, true);
        Point(0, 110, true);
        Assert.True(view.IsDragging);
        Assert.Equal(50, view.Position.Y, 1);
        Point(0, 110, false);
        Assert.DoesNotContain(received, each => each.EndsWith("clicked"));
        Frames(120);

        view.Position = new(0, 5000);
        view.ClampToBounds();
        Assert.Equal(10 * 50 + 2 * view.Padding - 200, view.Position.Y, 1);
        Assert.True(view.IsInView(rows.Children[9]));
        view.ScrollIntoView(rows.Children[0]);
        Assert.True(view.IsInView(rows.Children[0]));
        Assert.Equal("row 0", Interface.Press(rows.Children[0])?.Name);
    }
}
