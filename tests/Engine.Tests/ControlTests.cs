/*
 * Drives controls by feeding raw key and stick input and checking what press areas on an interface
 * view receive. The constructor defines the controls and adds the view to the scene; tests then
 * place square widgets on it whose handlers log each press and drag. Input that was fed takes
 * effect in the next frame, so the key helper clears the log, feeds one event, runs a frame and
 * hands back the log.
 */
namespace Vitrail.Engine.Tests;

public sealed class ControlTests : TestRun
{
    private const int Layer = 8;

    private readonly List<string> received = [];
    private readonly SceneObject view = InterfaceView.Create("view", Layer, 1);

    public ControlTests()
    {
        Define();
        Scenes.Add(view);
    }

    /// <summary>
    /// Called again by the rebinding test, because a new run needs its controls defined anew.
    /// "dash" and "back" share a pad key on purpose, for the test of a key with two meanings.
    /// </summary>
    private static void Define()
    {
        Controls.Define("left", Key.A, Key.PadLeft);
        Controls.Define("right", Key.D, Key.PadRight);
        Controls.Define("up", Key.W, Key.PadUp);
        Controls.Define("down", Key.S, Key.PadDown);
        Controls.Define("dash", Key.L, Key.PadEast);
        Controls.Define("back", Key.Escape, Key.PadEast);
    }

    /// <summary>
    /// Makes a square widget of the given size with a logging press area. The depth decides which
    /// of two overlapping widgets gets the press, the higher one winning.
    /// </summary>
    private SceneObject Put(string name, int size, int depth, params Component[] parts)
    {
        var widget = new Widget { Depth = depth };
        widget.SetSize(size, size);
        var made = new SceneObject(name, [widget, new PressArea(), .. parts]) { Layer = Layer, Parent = view };
        var area = made.Get<PressArea>()!;
        area.Pressed += down => received.Add($"{name} {(down ? "down" : "up")}");
        area.Dragged += _ => received.Add($"{name} at {Interface.CurrentTouch!.Position}");
        return made;
    }

    /// <summary>
    /// Returns the shared list itself, not a copy, so a later call changes what an earlier one
    /// returned.
    /// </summary>
    private List<string> Press(Key key, bool isDown)
    {
        received.Clear();
        Input.Feed(key, isDown);
        Frames(1);
        return received;
    }

    [Fact]
    public void Labels_say_what_is_printed_on_the_players_keys()
    {
        // Only one key is remapped. The others fall back to their usual names, as "D" and "Esc"
        // show.
        KeyLabels.UseLayout(new Dictionary<string, string> { ["A"] = "Q" });
        Assert.Equal(("Q", "D", "Esc"), (Controls.LabelOf("left"), Controls.LabelOf("right"), Controls.LabelOf("back")));

        Controls.Define("jump", Key.W, Key.PadSouth);
        // After input from the pad, labels name pad keys: "A" here stands for the south button,
        // not the letter key.
        Press(Key.PadUp, true);
        Assert.Equal("A", Controls.LabelOf("jump"));
    }

    [Fact]
    public void Rebinding_keys_leaves_no_control_unbound()
    {
        // The key already belongs to "left", so the two controls swap: "dash" takes A and "left"
        // receives L, listed after its pad key.
        Controls.Bind("dash", Key.A);
        Assert.Equal([Key.A, Key.PadEast], Controls.KeysOf("dash"));
        Assert.Equal([Key.PadLeft, Key.L], Controls.KeysOf("left"));
        Assert.Equal("A", Controls.LabelOf("dash"));
        Press(Key.PadUp, true);
        Assert.Equal("B", Controls.LabelOf("dash"));

        // The next run uses the same data folder, so the changed binding must come back from disk
        // and win over the defaults that are defined again.
        Run.Dispose();
        using var next = EngineRun.Start(
            new()
            {
                ContentFolder = ContentFolder,
                DataFolder = DataFolder,
                LogToConsole = false,
            }
        );
        Define();
        Assert.Equal("A", Controls.LabelOf("dash"));
        Controls.RestoreDefaults();
        Assert.Equal(("L", "A"), (Controls.LabelOf("dash"), Controls.LabelOf("left")));
    }

    [Fact]
    public void Direction_keys_drag_what_a_finger_would()
    {
        var stick = Put(
            "stick",
            200,
            0,
            new KeyStick
            {
                Left = "left",
                Right = "right",
                Up = "up",
                Down = "down",
                Reach = 90,
            }
        );
        Frames(1);
        // The touch starts at the centre, (640, 360), and is dragged by the reach: 640 + 90 = 730.
        Assert.Equal(["stick down", "stick at (730, 360)"], Press(Key.D, true));
        // Two held directions keep the same reach along the diagonal: 90 × 0.7071 = 63.64, giving
        // 640 + 63.64 and 360 − 63.64. Y grows downwards.
        Assert.Equal(["stick at (703.64, 296.36)"], Press(Key.W, true));
        Press(Key.W, false);
        // D is still held, so the direction pressed last wins: 640 − 90 = 550.
        Assert.Equal(["stick at (550, 360)"], Press(Key.A, true));
        Press(Key.A, false);
        Press(Key.D, false);
        Assert.Equal(["stick up"], received);

        // An analogue stick scales the reach: 640 − 0.5 × 90 = 595. The log is cleared by hand
        // since the key helper is not used.
        Input.FeedStick(new(-0.5f, 0));
        received.Clear();
        Frames(1);
        Assert.Equal(["stick down", "stick at (595, 360)"], received);
        Input.FeedStick(default);
        Frames(1);

        // Larger and higher than the stick, so it takes the press. Once it is gone, the key that
        // is still held must take hold of the stick without a new press.
        var mask = Put("mask", 400, 1);
        Assert.Equal(["mask down"], Press(Key.A, true).Take(1));
        mask.DestroyNow();
        Frames(1);
        Assert.Contains("stick at (550, 360)", received);
        Press(Key.A, false);
        stick.Active = false;
        Assert.Empty(Press(Key.A, true));
    }

    [Fact]
    public void No_press_is_lost_in_a_slow_frame()
    {
        Put("dash", 50, 0, new KeyBinding("dash"));
        Press(Key.L, true);

        // Fed without a frame in between, so release and press arrive together and both must be
        // reported, in order.
        Input.Feed(Key.L, false);
        Assert.Equal(["dash up", "dash down"], Press(Key.L, true));
        Input.Feed(Key.L, false);
        Input.Feed(Key.L, true);
        Assert.Equal(["dash up", "dash down", "dash up"], Press(Key.L, false));
    }

    [Fact]
    public void A_key_with_two_meanings_goes_to_the_control_that_consumes_it()
    {
        var isBack = false;
        // The watcher looks once per frame and accumulates with an or, so a result that is true
        // for a single frame is not lost.
        Tasks.Run(Watch());
        Put("dash", 50, 0, new KeyBinding("dash"));
        Assert.Equal(["dash down"], Press(Key.PadEast, true));
        Assert.False(isBack);
        Assert.Equal(["dash up"], Press(Key.PadEast, false));

        // A popup that covers the control does not handle presses.
        var popup = Put("popup", 400, 1);
        // This also drops the logging handler added by the helper. With no handler left, the press
        // is not consumed, so "back" sees it even though the popup covers "dash".
        popup.Get<PressArea>()!.Pressed.Clear();
        Press(Key.PadEast, true);
        Assert.True(isBack);

        IEnumerator<Wait> Watch()
        {
            while (true)
            {
                isBack |= Controls.WasPressedAlone("back");
                yield return Wait.Frame;
            }
        }
    }
}
