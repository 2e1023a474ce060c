/*
 * Checks the behaviours by attaching them to pieces of interface, letting time pass and reading
 * back the text, scale, position or picture that results. Put places a piece under the interface
 * camera, Point feeds a touch, and Step runs the frames in which the behaviours do their work.
 * Callbacks write to the received list, so tests can check both their order and their number. Most
 * changes show only after a Step, which is why one usually stands between an action and its check.
 */
namespace Vitrail.Game.Tests;

/// <summary>The small behaviours that screens attach to their widgets.</summary>
public sealed class WidgetBehaviourTests : PopupRun
{
    /// <summary>
    /// The test framework creates a new instance for each test, so the log starts empty.
    /// </summary>
    private readonly List<string> received = [];

    /// <summary>
    /// Gives the piece the layer of the interface camera and hangs it below that camera, then
    /// returns it so that calls can be chained.
    /// </summary>
    private static SceneObject Put(SceneObject piece)
    {
        piece.SetLayerOfAll(CameraUtils.GetCamera(CameraGroup.UI_1).Layer);
        piece.Parent = CameraUtils.GetCamera(CameraGroup.UI_1);
        return piece;
    }

    /// <summary>
    /// The x value is an offset from 640, the middle of a 1280 by 720 window. One frame is run per
    /// call, so successive calls form a gesture.
    /// </summary>
    private void Point(float x, bool down)
    {
        Input.FeedPointer(0, PointerKind.Touch, new(640 + x, 360), down);
        Step(1 / 60.0);
    }

    [Fact]
    public void A_countdown_goes_on_while_it_is_hidden_and_finishes_once()
    {
        var piece = Put(Kit.Countdown("reset", "ARENA_TIME_LEFT"));
        var (label, calendar) = (piece.GetInChildren<Label>()!, (TourClock)EngineRun.Settings.TimeProvider);
        piece.Get<Countdown>()!.Start(25 * 60 * 60, () => received.Add("finished"));
        Assert.Equal("New in 1d 1h", label.Text);

        // The clock moves while the piece is hidden, so the remaining time must come from the
        // calendar and not from counted frames: 25 - 24.5 hours leave 30 minutes. Below a day the
        // text changes from days and hours to h:m:s.
        piece.Active = false;
        calendar.Advance(TimeSpan.FromHours(24.5));
        piece.Active = true;
        Step(0.1);
        Assert.Equal(("New in 00:30:00", 0), (label.Text, received.Count));

        // This goes half an hour past the end; the text stops at zero and the callback comes.
        calendar.Advance(TimeSpan.FromHours(1));
        Step(0.1);
        Assert.Equal(("New in 00:00:00", 1), (label.Text, received.Count));
    }

    /// <summary>
    /// Progress above the goal is shown as the goal, 9 of 5 as 5/5. Press returns null for a button
    /// that cannot be pressed, which is expected both before the goal and after claiming.
    /// </summary>
    [Theory]
    [InlineData(3, false, "3/5", false)]
    [InlineData(9, false, "5/5", true)]
    [InlineData(9, true, "5/5", false)]
    public void A_progress_row_can_be_claimed_once_its_goal_is_reached(int current, bool isClaimed, string shown, bool canClaim)
    {
        var row = Put(Kit.ProgressRow("quest")).Get<ProgressRow>()!;
        row.Show("Quest", current, 5, isClaimed);
        Step(0.1);
        Assert.Equal(shown, row.Owner.FindNearest("lb_progress")!.Get<Label>()!.Text);
        Assert.Equal(canClaim, Interface.Press(row.Claim.Owner) != null);
    }

    [Fact]
    public void A_held_control_tracks_a_finger_sliding_off_and_back()
    {
        // The controls are 80 wide and 100 apart, so they do not overlap, and the touches at -50
        // and 50 fall on one each.
        foreach (var (name, x) in new[] { ("left", -50f), ("right", 50f) })
            DetectInputPress.Get(Put(Kit.IconButton(name, "arrow", size: 80).At(x, 0))).onPress = (control, isHeld) =>
                received.Add($"{control.Name} {isHeld}");
        Point(-50, true);
        // Staying on the same control must not report a second press; the expected list has a
        // single "left True" here.
        Point(-50, true);
        Point(50, true);
        Point(-50, true);
        Point(50, true);
        // Gives the held control time to grow to its full scale of 1.2.
        Step(0.3);
        Assert.Equal(1.2f, Scenes.FindAll<DetectInputPress>().Single(each => each.Owner.Name == "right").Transform.LocalScale.X, 3);
        Point(50, false);
        // When the finger slides across, the control it leaves is reported before the one it
        // enters.
        Assert.Equal(
            ["left True", "left False", "right True", "right False", "left True", "left False", "right True", "right False"],
            received
        );
    }

    [Fact]
    public void A_tab_that_is_refused_on_press_stays_off_on_release()
    {
        var tabs = Put(Kit.InventoryTabs("tabs", "PET", "EQUIPMENT").Width(400).At(0, 0)).Get<InventoryTabView>()!;
        // The second callback refuses the right tab by switching back to the left one.
        tabs.Init(() => { }, tabs.ForceInvokeLeft);
        Step(0.1);
        // The touch is on the right tab, held for six frames and lifted for two. Without the
        // lifted frames the test would miss a release that switches the right tab on again.
        for (var frame = 0; frame < 8; frame++)
            Point(100, frame < 6);
        Assert.Equal(["buttonLeft"], tabs.Owner.GetAllInChildren<Toggle>().Where(tab => tab.Value).Select(tab => tab.Owner.Name));
    }

    [Fact]
    public void A_button_is_disabled_briefly_after_a_click()
    {
        var button = Put(Kit.Button("buy", "BUY").With(new ButtonWithDelayInterval()));
        button.Get<Button>()!.Clicked += () => received.Add("bought");
        Interface.Press(button);
        // The button still refuses at 0.9 seconds and works again at 1.1, so the delay ends
        // between the two. The refused press adds nothing to the count.
        Step(0.9);
        Assert.Null(Interface.Press(button));
        Step(0.2);
        Interface.Press(button);
        Assert.Equal(2, received.Count);
    }

    private sealed class Dot : AbsIconNotify
    {
        public static bool HasNews;

        protected override bool IsNotify() => HasNews;
    }

    [Fact]
    public void A_red_dot_updates_within_a_second()
    {
        // HasNews is static and outlives a test instance, so it is set before the dot is created.
        Dot.HasNews = false;
        var dot = Put(Kit.Group("mail").With(new Dot()).With(Kit.Icon("icon_notify", "mail"))).Children[0];
        Assert.False(dot.Active);
        Dot.HasNews = true;
        // Slightly more than a second, to leave room for the frame in which the dot checks again.
        Step(1.02);
        Assert.True(dot.Active);
    }

    [Fact]
    public void A_bar_fills_over_full_rounds()
    {
        var bar = Put(Kit.Group("experience").With(new BaseProgressBar()).With(Kit.Bar("progress", 200), Kit.Text("lbProgress", "")))
            .Get<BaseProgressBar>()!;
        var highest = 0f;
        // Runs from 0.5 up to full, reports a round, starts again and stops at 0.25, where it
        // reports done. The last callback records the highest value seen, which proves that the
        // bar really reached 1 before it restarted.
        bar.StartProcess(
            0.5f,
            0.25f,
            1,
            () => received.Add("done"),
            () => received.Add("round"),
            () => highest = MathF.Max(highest, bar.ProgressBar.Value)
        );
        Step(2);
        Assert.Equal(["round", "done"], received);
        Assert.Equal((1, 0.25f), (highest, bar.ProgressBar.Value));

        // 0.37 of 100 is 37, cut down to a multiple of 10: the label shows 30, where rounding to
        // the nearest would show 40.
        bar.SetValueLabel(0.37f, 100, 10);
        Assert.Equal("30/100", bar.Owner.FindChild("lbProgress")!.Get<Label>()!.Text);
    }

    [Fact]
    public void The_middle_of_a_carousel_is_the_largest()
    {
        var items = Kit.Row("items").Gap(6).With(new CenterOnChild()).With(new UICenterScale());
        for (var i = 0; i < 5; i++)
            items.With(Kit.Group($"{i}"));
        Put(Kit.List("list", items, ScrollAxis.Horizontal).Size(300, 120));
        // Looked up again in the scene so that the checks read the row that the list is showing.
        items = Scenes.FindFirst<UICenterScale>()!.Owner;
        items.Get<CenterOnChild>()!.CenterOn(items.Children[0]);
        Step(0.1);
        // The row counts as a ring: with the first item centred, the last is as near as the
        // second, so both have 1.125 and depth 90.
        Assert.Equal([1.25f, 1.125f, 1, 1, 1.125f], items.Children.Select(item => item.Transform.LocalScale.X));
        Assert.Equal([100, 90, 80, 80, 90], items.Children.Select(item => item.Get<Widget>()!.Depth));
    }

    /// <summary>
    /// The ratios are 16:9, 4:3 and 21:9; the last is wider than 20:9 and takes the 20:9 value.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 169)]
    [InlineData(1000, 750, 43)]
    [InlineData(1680, 720, 209)]
    public void A_value_follows_the_shape_of_the_window(int width, int height, int expected)
    {
        var fitted = Put(
            new SceneObject(
                "fitted",
                new CustomPositionWithScreenSize
                {
                    screen16_9 = new(169, 0),
                    screen4_3 = new(43, 0),
                    screen20_9 = new(209, 0),
                }
            )
        );
        Screen.SetSize(width, height);
        Step(1 / 60.0);
        Assert.Equal(expected, fitted.Transform.LocalPosition.X);
    }

    /// <summary>
    /// The picture is twice as wide as high. In the first two windows the height decides its size,
    /// while the third is wider than 2:1 and the width decides.
    /// </summary>
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1000, 750)]
    [InlineData(1680, 720)]
    public void A_background_covers_every_window_in_its_own_shape(int width, int height)
    {
        var picture = new TextureWidget
        {
            Picture = new() { Width = 200, Height = 100 },
        };
        Put(new SceneObject("background", picture, new BackGroundAutoResize()));
        Screen.SetSize(width, height);
        Step(1 / 60.0);
        Assert.True(picture.Width >= Interface.Width && picture.Height >= Interface.Height);
        Assert.Equal(2, (float)picture.Width / picture.Height, 2);
    }

    [Fact]
    public void Texts_keep_their_size_and_side_below_something_that_is_scaled()
    {
        var parent = Put(new SceneObject("parent"));
        parent.Transform.LocalScale = Vector3.One * 2;
        var text = Kit.Text("stat", "12")
            .With(new FontSize { textType = TextType.MainStat })
            .With(new TextAnchorCustom { anchor = TextAlignment.Right });
        text.Parent = parent;
        var label = text.Get<Label>()!;
        Step(0.1);
        // Set by hand to show that the anchor puts its own side back in a later frame.
        label.Alignment = TextAlignment.Left;
        Step(0.1);
        // The overall scale is 1 although the parent is scaled by 2, so the text must shrink
        // itself to half.
        Assert.Equal((47, 1f, TextAlignment.Right), (label.FontSize, text.Transform.Scale.X, label.Alignment));
    }

    [Fact]
    public void A_billboard_rotates_with_its_direction()
    {
        var eye = SceneObject.Create("eye").Transform;
        var gate = Put(
            new SceneObject("gate", new RotateToFaceCamera { face = RotateToFaceCamera.Dir.Back, cameraTransform = eye })
        ).Transform;
        // The eye is moved to three sides of the gate, always 5 above it; only the turn about the
        // vertical axis is checked.
        foreach (var (x, z, turn) in new[] { (0f, -10f, 0f), (-10, 0, 90), (0, 10, 180) })
        {
            eye.Position = gate.Position + new Vector3(x, 5, z);
            Step(1 / 60.0);
            Assert.Equal(0, Angles.Difference(turn, gate.Euler.Y), 3);
        }
    }

    [Fact]
    public void A_locked_axis_stays_while_its_parent_turns()
    {
        var parent = Put(new SceneObject("parent"));
        var child = SceneObject.Create("child", parent);
        child.Add(new LockRotation { lockZ = true });
        parent.Transform.LocalEuler = new(0, 0, 30);
        Step(1 / 60.0);
        // The angle checked is the overall one, so the child has to turn back by the 30 degrees of
        // its parent.
        Assert.Equal(0, Angles.Difference(0, child.Transform.Euler.Z), 3);
    }

    [Fact]
    public void Texts_flags_and_faces_follow_what_they_stand_for()
    {
        var label = Put(Kit.Text("price", "12").With(new FontColor())).Get<Label>()!;
        label.Get<FontColor>()!.SetColor(TextColorType.StatWeaker);
        Assert.Equal(HUDTextType.TextStatWeaker.HudTextInfo()!.color, label.Color);
        // A number cast to the enum leaves the label in the colour set before.
        label.Get<FontColor>()!.SetColor((TextColorType)11);
        Assert.Equal(HUDTextType.TextStatWeaker.HudTextInfo()!.color, label.Color);

        var sprite = new Sprite();
        // The flag name comes from the country code in lower case. An unknown code, an entry with
        // only a code and null all give the global flag. HasPicture also checks that a picture of
        // that name exists.
        foreach (
            var (country, flag) in new (CountryInfo?, string)[]
            {
                (new("Vietnam", "VN", ""), "flag-vn"),
                (new("Atlantis", "XX", ""), "flag-global"),
                (new() { CountryCode = "VN" }, "flag-global"),
                (null, "flag-global"),
            }
        )
        {
            CountryUtilities.GetCountryFlag(country, sprite);
            Assert.Equal((flag, true), (sprite.SpriteName, sprite.HasPicture));
        }
        Utils.SetAvatarCharacter(sprite, 5);
        Assert.Equal(("avatar_5", true), (sprite.SpriteName, sprite.HasPicture));
        UserDataUtils.UpdateAvatar(sprite, 2);
        Assert.Equal(("unlock_durud", true), (sprite.SpriteName, sprite.HasPicture));
    }
}
