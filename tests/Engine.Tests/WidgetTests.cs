/*
 * Checks the geometry, controls, tweens, lists and drawing order of widgets by reading their
 * values directly. The tests build their objects below one interface view, mostly with Put or Kit,
 * on the view's layer 8. Positions are relative to the middle of the view, with y pointing up.
 * Anchors and layouts take effect within the call that updates them, whereas tweens, the camera
 * and changes that spread to other objects need Frames first.
 */
namespace Vitrail.Engine.Tests;

/// <summary>Sizes, places and values of widgets, readable in the next line and without a window.</summary>
public sealed class WidgetTests : TestRun
{
    /// <summary>
    /// Field initializers run before the base constructor, so the view is made before TestRun
    /// starts the engine. It joins the scenes only in the constructor body, after that start.
    /// </summary>
    private readonly SceneObject view = InterfaceView.Create("view", 8, 1);

    public WidgetTests() => Scenes.Add(view);

    private Widget Put(string name, int width, int height, SceneObject? parent = null)
    {
        var widget = new Widget();
        widget.SetSize(width, height);
        var made = new SceneObject(name, widget) { Layer = 8 };
        made.Parent = parent ?? view;
        return widget;
    }

    [Fact]
    public void Edges_follow_their_anchors_within_the_call()
    {
        var target = Put("target", 200, 100);
        target.Transform.LocalPosition = new(300, 50);
        var tip = Put("tip", 80, 30);
        tip.Pivot = Pivot.BottomLeft;
        tip.Anchors.Left.Set(target.Owner, 0.5f, 10);
        tip.Anchors.Bottom.Set(target.Owner, 1);
        tip.UpdateAnchors();
        // The target spans 200 to 400 across and 0 to 100 upwards. Its middle plus 10 gives the
        // left edge 310, its top gives the bottom edge 100, and the tip keeps its size of 80 by
        // 30.
        Assert.Equal(new Rect(310, 100, 390, 130), tip.RectIn(view.Transform));

        var inside = Put("inside", 1, 1, target.Owner);
        // Without a target the edges follow the parent: 200 - 10 - 20 = 170 wide and 100 - 5 - 15
        // = 80 high.
        inside.Anchors.Fill(null, 10, 20, 5, 15);
        inside.UpdateAnchors();
        Assert.Equal((170, 80), (inside.Width, inside.Height));

        // From here a frame has to update the anchors. The inside shrinks to 100 - 30 = 70, while
        // the tip stays because the middle of the target has not moved.
        target.SetSize(100, 100);
        Frames(1);
        Assert.Equal(70, inside.Width);
        Assert.Equal(310, tip.RectIn(view.Transform).Left);

        // Crossed edges give a size of zero, at the side of the pivot.
        tip.Anchors.Right.Set(target.Owner, 0);
        // The right edge now asks for 250, the target's left side, which lies before the tip's
        // left edge at 310.
        tip.UpdateAnchors();
        Assert.Equal((0, 310f), (tip.Width, tip.Transform.LocalPosition.X));
    }

    /// <summary>
    /// The interface covers at least 1280 by 720 and grows in one direction to match the window's
    /// shape. A window of 1000 by 750 is scaled to a width of 1280, which makes it 750 * 1.28 = 960
    /// high.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 1280, 720)]
    [InlineData(1920, 1080, 1280, 720)]
    [InlineData(1000, 750, 1280, 960)]
    [InlineData(1680, 720, 1680, 720)]
    public void The_screen_is_never_smaller_than_its_pieces(int windowWidth, int windowHeight, int width, int height)
    {
        Screen.SetSize(windowWidth, windowHeight);
        var corner = new SceneObject("corner") { Layer = 8 }.Dock(Pivot.BottomRight, 10, 20);
        corner.Parent = view;
        Assert.Equal((width, height), (Interface.Width, Interface.Height));
        // The origin is the middle of the screen, so at 1280 by 960 the corner ends at 640 - 10 =
        // 630 and 20 - 480 = -460.
        Assert.Equal(
            new Vector2(width / 2f - 10, 20 - height / 2f),
            new(corner.Get<Widget>()!.RectIn(null).Right, corner.Get<Widget>()!.RectIn(null).Bottom)
        );
        Frames(1);
        // The camera's size is half the visible height, and it takes up the new screen size with
        // the next frame.
        Assert.Equal(height / 2f, view.GetInChildren<Camera>()!.Size);
    }

    [Fact]
    public void A_locked_shape_follows_one_side()
    {
        var widget = Put("icon", 64, 32);
        // The ratio is taken from the size at this moment, 64 to 32, so the width stays twice the
        // height.
        widget.Aspect = Aspect.ByHeight;
        widget.Height = 20;
        Assert.Equal(40, widget.Width);
        widget.Aspect = Aspect.ByWidth;
        widget.Width = 100;
        Assert.Equal(50, widget.Height);
    }

    [Fact]
    public void Layouts_skip_what_is_hidden_and_keep_their_pivot()
    {
        var grid = Put("grid", 10, 10)
            .Owner.Add(
                new Grid
                {
                    PerLine = 2,
                    CellWidth = 50,
                    CellHeight = 30,
                    Pivot = Pivot.Top,
                }
            );
        var table = Put("table", 0, 0)
            .Owner.Add(
                new Table
                {
                    Columns = 2,
                    Gap = new(10, 5),
                    Pivot = Pivot.Center,
                }
            );
        int[] widths = [20, 60, 40, 30];
        for (var i = 0; i < 4; i++)
        {
            Put($"cell {i}", 10, 10, grid.Owner);
            Put($"piece {i}", widths[i], 20, table.Owner);
        }
        // The hidden cell gives up its place, so children 0, 2 and 3 fill the first three. Two
        // cells of 50 around the top pivot stand at -25 and 25, and the next line lies 30 lower.
        grid.Owner.Children[1].Active = false;
        grid.Reposition();
        Assert.Equal(
            [new(-25, 0), new(25, 0), new(-25, -30)],
            new[] { 0, 2, 3 }.Select(i => grid.Owner.Children[i].Transform.LocalPosition)
        );

        table.Reposition();
        // Columns are as wide as their widest piece: 40 and 60 with a gap of 10 make 110, and two
        // rows of 20 with a gap of 5 make 45. The second column starts at -55 + 40 + 10 = -5.
        Assert.Equal(new Vector2(110, 45), table.Size);
        Assert.Equal([-55f, -5, -55, -5], table.Owner.Children.Select(child => child.Get<Widget>()!.RectIn(table.Transform).Left));

        // An object pending destruction frees its space immediately.
        table.Owner.Children[1].Destroy();
        table.Reposition();
        // The pieces 20, 40 and 30 move up, so the columns become 30 and 40, and with the gap 80.
        Assert.Equal(new Vector2(80, 45), table.Size);
    }

    [Fact]
    public void Values_set_by_code_raise_one_event()
    {
        var received = new List<float>();
        var slider = Put("slider", 100, 20).Owner.Add(new Slider { Steps = 5 });
        slider.Changed += received.Add;
        slider.Value = 0.3f;
        slider.Value = 0.3f;
        slider.Value = float.NaN;
        // Five steps allow 0, 0.25, 0.5, 0.75 and 1, so 0.3 becomes 0.25. Setting it again changes
        // nothing and raises nothing, and NaN becomes 0.
        Assert.Equal([0.25f, 0], received);
    }

    [Fact]
    public void One_toggle_of_a_group_is_on_unless_it_refuses()
    {
        var toggles = Enumerable.Range(0, 3).Select(i => Put($"toggle {i}", 10, 10).Owner.Add(new Toggle { Group = 7 })).ToArray();
        // Refuses to be switched on. The refusal has to come before the group changes, or toggle 1
        // would already be off.
        toggles[2].Validate = on => !on;
        toggles[0].Value = true;
        toggles[1].Value = true;
        toggles[2].Value = true;
        Assert.Equal([false, true, false], toggles.Select(toggle => toggle.Value));
        // A click on the chosen toggle leaves it on, while code may switch it off and leave the
        // group without a choice.
        toggles[1].Get<PressArea>()!.Click();
        Assert.True(toggles[1].Value);
        toggles[1].Value = false;
        Assert.Null(Toggle.Chosen(7));

        // Screens choose before they show themselves.
        toggles[1].Value = true;
        view.Active = false;
        // The group has to switch toggle 1 off even though the whole view is inactive, otherwise
        // two would be on once it shows.
        toggles[0].Value = true;
        view.Active = true;
        Assert.Equal([true, false, false], toggles.Select(toggle => toggle.Value));
    }

    [Fact]
    public void An_open_list_reaches_beyond_the_list_around_its_control()
    {
        var control = Kit.DropDown("sorting", 100, "Name", "Level", "Power");
        var around = Kit.List("around", Kit.Column("rows").With(control)).Size(200, 60);
        around.SetLayerOfAll(8);
        around.Parent = view;
        Frames(1);
        control.Get<DropDown>()!.Open();
        Frames(1);
        // The last label inside an object named "entry" belongs to "Power", the last choice. Its
        // parent is the entry to be clicked.
        var last = Scenes.FindAll<Label>().Last(label => label.Owner.Parent!.Name == "entry").Owner.Parent!;
        // Looks up what lies under the entry's pixel instead of clicking the entry itself. This
        // fails if the surrounding list, only 60 high, clips the open one or covers it.
        Interface.At(Drawing.CameraOf(8)!.ToPixels(last.Transform.Position))!.Get<PressArea>()!.Click();
        Assert.Equal("Power", control.Get<DropDown>()!.Value);
    }

    [Fact]
    public void Tweens_run_while_the_game_is_paused()
    {
        var widget = Put("fading", 10, 10);
        var finished = 0;
        Clock.Scale = 0;
        var tween = TweenAlpha.Begin(widget.Owner, 0.5f, 0);
        tween.Finished += () => finished++;
        // 15 frames are 0.25 seconds, half of the duration. The 16 that follow go one frame past
        // the end.
        Frames(15);
        Assert.InRange(widget.Alpha, 0.3f, 0.7f);
        Frames(16);
        Assert.Equal((0f, 1), (widget.Alpha, finished));

        tween.PlayBackward();
        Frames(31);
        Assert.Equal((1f, 2, false), (widget.Alpha, finished, tween.IsForward));

        // A duration of zero sets the value without waiting for a frame, and the earlier handler
        // is not called again.
        TweenAlpha.Begin(widget.Owner, 0, 0.25f);
        Assert.Equal((0.25f, 2), (widget.Alpha, finished));
    }

    [Fact]
    public void A_player_finishes_with_its_last_tween()
    {
        var widget = Put("popup", 10, 10);
        widget.Owner.Add(new TweenScale { Duration = 0.1f, From = Vector3.Zero });
        widget.Owner.Add(
            new TweenAlpha
            {
                Duration = 0.1f,
                Delay = 0.2f,
                From = 0,
            }
        );
        // Belongs to another group than the one played, so its nine seconds do not hold up the
        // end.
        widget.Owner.Add(new TweenRotation { Duration = 9, Group = 1 });
        // Hidden tweens are not waited for, and disabled ones are enabled.
        Put("hidden", 10, 10, widget.Owner).Owner.Add(new TweenAlpha()).Owner.Active = false;
        widget.Get<TweenAlpha>()!.Enabled = false;
        var finished = 0;
        var player = widget.Owner.Add(new TweenPlayer());
        player.Finished += () => finished++;
        player.Play();
        // The alpha tween ends last, after 0.2 + 0.1 seconds or 18 frames. At 17 the player must
        // still be running, and by 20 it has finished once.
        Frames(17);
        Assert.Equal(0, finished);
        Frames(3);
        Assert.Equal((1, 1f), (finished, widget.Alpha));
    }

    [Fact]
    public void A_scroll_position_set_before_the_first_frame_is_kept()
    {
        var rows = Kit.Column("rows");
        for (var i = 0; i < 30; i++)
            rows.With(Kit.Strip($"row {i}").Size(200, 40));
        var owner = Kit.List("list", rows).Size(200, 200).Hidden();
        owner.Parent = view;
        owner.Active = true;
        var scroll = owner.Get<ScrollView>()!;
        // Set before a frame has laid out the rows. Their 30 * 40 = 1200 units in a view of 200
        // leave enough room for 300, so a clamp against a content not yet measured would show up
        // here.
        scroll.Position = new(0, 300);
        Frames(2);
        Assert.Equal(300, scroll.Position.Y, 0.01f);
    }

    private sealed class Numbers : RecycledList
    {
        /// <summary>
        /// The item each row showed last. Rows that are switched off keep their old entry, so
        /// readers have to look at active rows only.
        /// </summary>
        public readonly Dictionary<SceneObject, int> Shown = [];

        protected override void ShowItem(SceneObject row, int index) => Shown[row] = index;
    }

    [Fact]
    public void A_few_rows_show_a_long_list_at_every_place()
    {
        var owner = Kit.List("list").Size(200, 300);
        owner.Parent = view;
        var scroll = owner.Get<ScrollView>()!;
        var list = SceneObject.Create("rows", scroll.Content).Add(new Numbers { ItemSize = 50 });
        // The list reuses the rows it finds below its owner, so they have to exist before Fill. A
        // view of 300 holds six items of 50, and a seventh covers the partly visible ones at both
        // ends.
        for (var i = 0; i < list.NeededRows; i++)
            Put($"row {i}", 200, 50, list.Owner);

        list.Fill(200);
        Assert.Equal(7, list.Owner.Children.Count);
        // Small and large steps in both directions; the item in the middle of the view identifies the position.
        foreach (var place in new[] { 0, 30, 31, 5000, 4980, 70, 9712, 9000, 6 })
        {
            scroll.Position = new(0, place);
            // Probes six heights from the bottom to the top of the view. The top is at 150, so 150
            // - y is the depth below it. At place 5000 and y 125, padding aside, 5025 / 50 gives
            // item 100.
            for (var y = -125; y <= 125; y += 50)
                Assert.Equal((place + 150 - scroll.Padding - y) / 50, At(y));
        }
        scroll.MoveBy(new(0, 99999));
        scroll.ClampToBounds();
        Assert.Equal(199, At(-140));

        owner.Active = false;
        // Resets while the list is inactive, so the rows have to be right again once it is
        // switched on.
        scroll.ResetPosition();
        owner.Active = true;
        Assert.Equal(0, At(130));

        list.Fill(3);
        Assert.Equal([0, 1, 2], list.Owner.Children.Where(row => row.Active).Select(row => list.Shown[row]));
        Assert.Equal(0, At(130));

        // Finds the item drawn at a height of the view. Single throws on a gap or an overlap
        // between rows, and counting only the upper edge as inside gives a shared edge to one row.
        int At(int y) =>
            list.Shown[
                list.Owner.Children.Single(row =>
                    row.Active && row.Get<Widget>()!.RectIn(view.Transform) is var rect && y > rect.Bottom && y <= rect.Top
                )
            ];
    }

    [Fact]
    public void A_picture_of_a_control_does_nothing()
    {
        var button = Kit.Button("btn_buy", "BUY").Dock(Pivot.Top);
        button.Parent = view;
        var picture = Interface.PictureOf(button);
        picture.Parent = view;
        Assert.Equal("BUY", picture.GetInChildren<Label>()!.Text);
        Assert.Equal(button.Transform.Position, picture.Transform.Position);
        Assert.Empty(picture.GetAllInChildren<PressArea>());
    }

    [Fact]
    public void Copies_of_a_template_share_no_mutable_state()
    {
        var template = Kit.Popup("popup", "TITLE")
            .With(new SceneObject("tip", new Widget()).With(Kit.Text("lb", "text")), Kit.List("list").Size(300, 100));
        var tip = template.FindNearest("tip")!;
        // Points to the template's own close button. In a copy this has to lead to the button of
        // that copy.
        tip.Get<Widget>()!.Anchors.Left.Set(template.FindNearest("btn_close"), 0, 5);
        template.Get<Panel>()!.Depth = 30;
        template.SetLayerOfAll(8);
        var (first, second) = (Templates.Instantiate(template, view), Templates.Instantiate(template, view));

        var closed = new List<SceneObject>();
        first.FindNearest("btn_close")!.Get<Button>()!.Clicked += closed.Add;
        second.FindNearest("btn_close")!.Get<Button>()!.Clicked.Raise(second);
        Assert.Empty(closed);

        // Moves the close button of the first copy only, so its tip has to follow by 50 while the
        // second stays.
        first.FindNearest("btn_close")!.Get<Widget>()!.Anchors.Right.Absolute -= 50;
        Frames(1);
        Assert.Equal(-50, first.FindNearest("tip")!.Transform.Position.X - second.FindNearest("tip")!.Transform.Position.X);

        // A list stays just above its window at any depth.
        first.Get<Panel>()!.Depth = 70;
        Assert.Equal((70, 30), (first.FindNearest("list")!.Get<Panel>()!.Depth, second.FindNearest("list")!.Get<Panel>()!.Depth));
    }

    private sealed class Spot : Renderer
    {
        /// <summary>
        /// Opaque white, so the alpha in the drawn vertices comes from the panels and widgets
        /// around the figure alone.
        /// </summary>
        protected internal override void Draw(DrawList list, Camera camera) =>
            list.Triangle(new(0, 0), new(0, 10), new(10, 0), uint.MaxValue);
    }

    [Fact]
    public void A_figure_fades_and_ends_with_the_panels_around_it()
    {
        var owner = Kit.List("list").Size(200, 300);
        owner.Parent = view;
        var row = Put("row", 100, 50, owner.Get<ScrollView>()!.Content);
        row.Alpha = 0.5f;
        var figure = SceneObject.Create("figure", row.Owner);
        figure.Add(new Spot());
        InPanel.Attach(figure);
        owner.Get<Panel>()!.Alpha = 0.5f;

        var frame = Drawing.Build();
        var drawn = Assert.Single(frame.Batches);
        Assert.Equal(new Rect(-100, -150, 100, 150), drawn.State.Clip);
        // The alpha sits in the top byte: 0.5 of the row times 0.5 of the panel is a quarter of
        // 255, about 64.
        Assert.InRange(frame.Vertices[drawn.Start].Color >> 24, 62u, 64u);
        owner.Get<Panel>()!.Alpha = 0;
        Assert.Empty(Drawing.Build().Batches);
    }

    [Fact]
    public void A_figure_stays_among_the_widgets_of_its_panel()
    {
        var panel = new SceneObject("panel", new Panel { Depth = 5 }) { Parent = view }.Get<Panel>()!;
        var figure = new SceneObject("figure").With(new SceneObject("body", new Spot()), new SceneObject("spark", new Spot()));
        figure.Parent = panel.Owner;
        InPanel.Attach(figure, depth: 3);
        var (body, spark) = (figure.Children[0].Get<Spot>()!, figure.Children[1].Get<Spot>()!);
        // Attached at depth 3, the figure lies between widgets of depth 2 and 4, and its parts
        // keep the order of the children.
        Assert.True(panel.Order(depth: 2) < body.SortOrder && body.SortOrder < spark.SortOrder && spark.SortOrder < panel.Order(depth: 4));
        panel.Depth = 50;
        Frames(1);
        Assert.InRange(body.SortOrder, panel.Order(depth: 2), panel.Order(depth: 4));
    }

    /// <summary>Puts a list into its window before the window itself can be seen.</summary>
    private sealed class Filling : Component
    {
        /// <summary>
        /// Runs while the window is being set up, so the list's panel arrives before the window has
        /// been drawn or ordered.
        /// </summary>
        protected internal override void OnCreated() => Colored("list", Color.White).Parent = Owner;
    }

    private static SceneObject Colored(string name, Color color) =>
        new(name, new Panel(), new Shape(new PlainForm(color, 0), 40, 40)) { Layer = 8 };

    [Fact]
    public void Content_added_to_a_window_is_drawn_above_it()
    {
        Colored("window", Color.Parse("ff0000")).With(new Filling()).Parent = view;
        // Vertices come in drawing order and Distinct keeps the first of each colour, so red
        // before white means the list is on top.
        Assert.Equal(
            [Color.Parse("ff0000").Packed, Color.White.Packed],
            Drawing.Build().Vertices.ToArray().Select(corner => corner.Color).Distinct()
        );
    }
}
