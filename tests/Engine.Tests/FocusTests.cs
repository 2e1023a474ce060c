/*
 * Checks where the focus frame goes when a player uses keys, pad or mouse. Tests build a screen,
 * feed input through Tap, Walk or Click, and read the name of the focused control. Those helpers
 * step frames themselves, whereas changes made directly to the scene need Frames before the focus
 * is read. Focus.Set places the frame outright, while Enter and Return name the control a screen
 * starts or resumes at. Names matter, since they are what the tests compare.
 */
namespace Vitrail.Engine.Tests;

public sealed class FocusTests : ScreenTest
{
    /// <summary>
    /// Null while no control has the frame, as after mouse movement.
    /// </summary>
    private static string? Focused => Focus.Current?.Owner.Name;

    private static ScrollView List => Find("list").Get<ScrollView>()!;

    [Fact]
    public void The_pad_walks_through_a_list_before_it_leaves_it()
    {
        var rows = Kit.Column(Enumerable.Range(0, 12).Select(i => Kit.Button($"row {i}", "Row")));
        Show(Kit.Column(Kit.List("list", rows).Size(300, 150), Kit.Button("ok", "OK")));
        // Twelve rows and the button make 13 steps. The extra one must bring up no new name, and
        // Distinct drops the repeat at the end.
        Assert.Equal([.. Enumerable.Range(0, 12).Select(i => $"row {i}"), "ok"], Walk(Key.PadDown, 14).Distinct());
        Assert.Equal(["row 11"], Walk(Key.PadUp, 1));
    }

    [Fact]
    public void Down_leads_to_the_next_row_wherever_its_button_stands()
    {
        // The growing text pushes each button to the far right, away from the tab's column.
        // "below" stands nearly under the tab and would win if being in line counted for more than
        // being the next row.
        var rows = Enumerable.Range(0, 3).Select(i => Kit.Strip($"strip {i}", Kit.Text("name", "").Grow(), Kit.Button($"row {i}", "Row")));
        var list = Kit.Column([Kit.Row(Kit.Button("tab", "Tab"), Kit.Spacer()), .. rows]).Width(900).At(0, 0);
        Show(Box("screen").With(list, Kit.Button("below", "A").At(-400, -300)));
        Focus.Set(Find("tab"));
        Assert.Equal(["row 0", "row 1", "row 2"], Walk(Key.Down, 3));
    }

    [Fact]
    public void Sideways_leads_into_the_next_column_rather_than_up_to_a_header()
    {
        var column = Kit.Column(Box("text", 200, 300), Kit.Button("content", "B")).Width(300).At(450, -50);
        Show(Box("screen").With(Kit.Button("tab", "A").At(-500, 100), Kit.Button("header", "C").At(300, 250), column));
        Focus.Set(Find("tab"));
        // The header is nearer in x, but it stands above the tab's line; the button at the foot of
        // the column is the one wanted.
        Assert.Equal(["content"], Walk(Key.Right, 1));
    }

    [Fact]
    public void Sideways_keeps_its_height_although_a_row_below_is_nearer()
    {
        var tabs = Kit.Column(Kit.Button("upper", "A"), Kit.Button("lower", "B")).At(-500, 0);
        var details = Kit.Column(Box("text", 200, 200), Kit.Button("skill", "C")).At(450, 50);
        var actions = Kit.Row(Kit.Button("play", "D"), Kit.Button("buy", "E")).At(0, -150);
        Show(Box("screen").With(tabs, details, actions));
        Focus.Set(Find("lower"));
        Assert.Equal(["skill"], Walk(Key.Right, 1));
        Focus.Set(Find("play"));
        // Nothing further right continues the row, so the second step stays on "buy" instead of
        // jumping up to "skill".
        Assert.Equal(["buy", "buy"], Walk(Key.Right, 2));
        Assert.Empty(GamepadCheck.FindFaults());
    }

    [Fact]
    public void Sideways_keeps_to_the_line_although_the_next_column_has_a_nearer_control_below()
    {
        // The later free cells are 80 wide in columns of 110, so they begin 15 further in than the
        // premium cells under them. Going by the nearest edge would lead from "free 0" down to
        // "premium 1".
        var levels = Enumerable
            .Range(0, 3)
            .Select(i => Kit.Column(Box($"free {i}", i == 0 ? 110 : 80, 130), Box($"premium {i}", 110, 200)).Stretch(false).Width(110));
        Show(Kit.Row(levels));
        // A click handler is what makes these plain boxes reachable. The space in the name picks
        // the cells and leaves out the rows and columns around them.
        foreach (var cell in Scenes.FindAll<Widget>().Where(widget => widget.Owner.Name.Contains(' ')))
            cell.Owner.OnClick(() => { });
        Focus.Set(Find("free 0"));
        Assert.Equal(["free 1", "free 2"], Walk(Key.Right, 2));
        Focus.Set(Find("premium 1"));
        Assert.Equal(["free 1"], Walk(Key.Up, 1));
    }

    [Fact]
    public void Every_part_of_a_header_is_reached_from_below()
    {
        var left = Kit.Row(Kit.Button("back", "A"), Kit.Spacer()).Grow();
        var header = Kit.Row(left, Kit.Row(Kit.Button("shop", "B")), Kit.Row(Kit.Button("mail", "C")));
        // Nothing lies below the right end.
        (int X, int Y)[] places = [(-398, 113), (0, 113), (-398, -119), (0, -119), (398, -119)];
        var cards = places.Select((place, i) => Kit.Button($"card {i}", "D").Size(384, 218).At(place.X, place.Y));
        Show(Box("screen").With(header.Size(1240, 44).At(0, 322)).With(cards));
        // With no card under "mail" at the right end, going straight up does not lead to it, yet
        // the check demands a way to each control.
        Assert.Empty(GamepadCheck.FindFaults());

        // Takes the card under "back" out of reach; moving along the header must not depend on
        // what lies below.
        Find("card 0").Get<PressArea>()!.Enabled = false;
        Focus.Set(Find("shop"));
        Assert.Equal(["back"], Walk(Key.Left, 1));
        Assert.Equal(["shop", "mail"], Walk(Key.Right, 2));
    }

    [Fact]
    public void A_list_without_controls_is_scrolled_to_its_end()
    {
        Show(Kit.Column(Kit.List("list", Kit.Column(Box("text", 200, 600))).Size(300, 150), Kit.Button("ok", "OK")));
        // The list itself takes the frame, since it holds nothing to focus, and releases it once
        // it is scrolled to its end.
        Assert.Equal(["list", "ok"], Walk(Key.Down, 9).Distinct());
        // The furthest scroll position is the height of the content with its padding, less the
        // visible 150.
        Assert.Equal(600 + 2 * List.Padding - 150, List.Position.Y, 0.1f);
    }

    [Fact]
    public void A_held_direction_reaches_the_end_of_a_recycled_list()
    {
        Show(Kit.List("list").Size(300, 180));
        var rows = SceneObject.Create("rows", List.Content).Add(new NamedRows { ItemSize = 60 });
        // Makes as many row views as the list asks for; they are reused for the 30 items, so their
        // number stays independent of the item count.
        for (var i = 0; i < rows.NeededRows; i++)
            Show(Kit.Button("row", "Row")).Parent = rows.Owner;
        rows.Fill(30);

        // The tap puts the frame into the list; the key is then held down without release, so the
        // rest of the way relies on repetition.
        Tap(Key.Down);
        Input.Feed(Key.Down, true);
        Frames(300);
        // Views change their names as they are reused, so this is the item shown and not the view
        // created last.
        Assert.Equal("item 29", Focused);
    }

    [Fact]
    public void Anything_that_takes_clicks_is_reached_however_far_aside_it_lies()
    {
        Show(
            Box("screen")
                .With(
                    Kit.Button("first", "A").At(-500, 300),
                    Box("far").At(500, 200),
                    Kit.Switch("switch").At(-500, 200),
                    Kit.Mask("outside").Depth(-1)
                )
        );
        var clicks = 0;
        Find("far").OnClick(() => clicks++);
        Find("outside").OnClick(() => { });

        // Tab follows the order in the tree, as "far" comes before "switch" at the same height,
        // and then starts over. The mask takes clicks as well but is left out.
        Assert.Equal(["first", "far", "switch", "first"], Walk(Key.Tab, 4));
        Tap(Key.PadRight);
        Tap(Key.PadSouth);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void The_frame_leaves_a_covered_control_and_returns_to_it()
    {
        var window = Box("window").With(Kit.Mask(), Kit.Button("ok", "OK").At(0, 200)).Hidden();
        Show(Box("screen").With(Kit.Button("first", "A").At(-300, 0), Kit.Button("main", "B").At(300, 0), window));
        Focus.Set(Find("main"));
        // Opening the window moves the frame to its button; closing it must bring back "main", not
        // merely some control that is free again.
        foreach (var (isOpen, expected) in (ReadOnlySpan<(bool, string)>)[(true, "ok"), (false, "main")])
        {
            Find("screen").Children[^1].Active = isOpen;
            Frames(2);
            Assert.Equal(expected, Focused);
        }
    }

    [Fact]
    public void A_screen_that_is_returned_to_has_the_frame_where_the_player_left_it()
    {
        var left = Kit.Row(Kit.Button("first", "A"), Kit.Button("main", "B")).With(new Panel());
        Show(Box("screens").With(left, Kit.Row(Kit.Button("back", "C")).With(new Panel()).Hidden()));
        var (screen, other) = (Find("screens").Children[0], Find("screens").Children[1]);
        Focus.Return(Find("main"));
        // The first press only brings up the frame at the named control, and the second one moves
        // it.
        Assert.Equal(["main", "first"], Walk(Key.Left, 2));

        (screen.Active, other.Active) = (false, true);
        Focus.Enter(Find("back"));
        Frames(2);
        Assert.Equal("back", Focused);

        (screen.Active, other.Active) = (true, false);
        Focus.Return(Find("main"));
        Frames(2);
        // The place the player left wins over the control passed to Return.
        Assert.Equal("first", Focused);

        // The mouse leads away and back.
        Click("main");
        // Returning twice must not overwrite the remembered place with "main".
        for (var i = 0; i < 2; i++)
            Focus.Return(Find("main"));
        Tap(Key.Enter);
        Assert.Equal("first", Focused);
    }

    [Fact]
    public void A_screen_without_a_frame_is_returned_to_at_its_main_control_whatever_tab_was_clicked()
    {
        Show(Kit.Column(Kit.TabBar("tabs", Kit.Tab("first", "A"), Kit.Tab("second", "B")), Kit.Button("main", "C")).With(new Panel()));
        Focus.Return(Find("main"));
        Click("second");
        Focus.Return(Find("main"));
        Tap(Key.Enter);
        // The click on a tab does not count as a place the player left, so the named control is
        // used.
        Assert.Equal("main", Focused);
    }

    [Fact]
    public void The_confirm_key_presses_nothing_while_an_open_window_has_no_main_control()
    {
        var window = Box("window").With(Kit.Mask(), Kit.Button("close", "X")).Hidden();
        Show(Box("screen").With(Kit.Button("main", "A").At(-300, 0), window));
        List<string> presses = [];
        foreach (var name in (string[])["main", "close"])
            Scenes.Find(name)!.OnClick(() => presses.Add(name));
        Focus.Set(Find("main"));
        foreach (var isOpen in (bool[])[true, false])
        {
            Find("screen").Children[^1].Active = isOpen;
            // Announces that the window will name its control later. Until then Enter must reach
            // neither "close" nor the covered "main".
            if (isOpen)
                Focus.WaitForMainControl(Find("window"));
            Frames(2);
            Tap(Key.Enter);
            // The list is not cleared between the passes, so ["main"] at the end also proves that
            // the first pass added nothing.
            Assert.Equal(isOpen ? [] : ["main"], presses);
        }
    }

    [Fact]
    public void A_window_without_a_main_control_that_comes_up_over_a_waiting_one_takes_the_confirm_key()
    {
        var message = Box("message").With(Kit.Mask(), Kit.Button("ok", "OK")).With(new Panel { Depth = 1 }).Hidden();
        Show(Box("screen").With(Box("window").With(Kit.Mask(), Kit.Button("close", "X").At(300, 0)).With(new Panel()), message));
        List<string> presses = [];
        foreach (var name in (string[])["close", "ok"])
            Scenes.Find(name)!.OnClick(() => presses.Add(name));
        Focus.WaitForMainControl(Find("window"));
        Find("screen").Children[^1].Active = true;
        Tap(Key.Enter);
        // Two presses, because the check asks which control is pressed first and not which tap
        // does it.
        Tap(Key.Enter);
        Assert.Equal("ok", presses.FirstOrDefault());

        presses.Clear();
        Find("message").Active = false;
        // The window below is still waiting, so the confirm key has to be idle again once the
        // message is gone.
        Tap(Key.Enter);
        Assert.Empty(presses);
    }

    [Fact]
    public void Enter_closes_the_window_in_front_although_the_screen_below_has_named_a_control_since()
    {
        var window = Box("window").With(Kit.Mask(), Kit.Button("ok", "OK")).With(new Panel { Depth = 1 });
        Show(Box("screen").With(Box("list").With(Kit.Button("claim", "A")).With(new Panel()), window));
        var clicks = 0;
        Find("ok").OnClick(() => clicks++);
        Focus.Enter(Find("ok"));
        // The later call comes from the panel behind; depth must outweigh the order of the calls.
        Focus.Enter(Find("claim"));
        Tap(Key.Enter);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void The_mouse_hides_the_frame_and_Enter_still_presses_the_main_control()
    {
        Show(Kit.Row(Kit.Button("first", "A"), Kit.Button("main", "B")));
        var clicks = 0;
        Find("main").OnClick(() => clicks++);
        Focus.Set(Find("main"));
        Input.FeedPointer(0, PointerKind.Mouse, new(10, 10), false);
        // A second place makes it a movement of the mouse rather than its mere presence.
        Input.FeedPointer(0, PointerKind.Mouse, new(20, 10), false);
        // Lets frames pass with a key that does not bring the frame back.
        Tap(Key.Escape);
        Assert.Null(Focused);

        Tap(Key.Enter);
        Assert.Equal((1, "main"), (clicks, Focused));
    }

    /// <summary>
    /// Clicking "second" moves the confirm key there. "leading on" names "claim" in its handler,
    /// which outranks the click. "vanishing" removes the bar, so "claim" is what remains. Clicking
    /// "claim" switches a tab by code, which is no click on that tab, so "first" stays in charge.
    /// </summary>
    [Theory]
    [InlineData("second", "second")]
    [InlineData("leading on", "claim")]
    [InlineData("vanishing", "claim")]
    [InlineData("claim", "first")]
    public void The_confirm_key_follows_a_click_only_to_a_tab(string clicked, string confirmed)
    {
        var tabs = Kit.TabBar("tabs", ((string[])["first", "second", "leading on", "vanishing"]).Select(name => Kit.Tab(name, "A")));
        Show(Kit.Column(tabs, Kit.Button("claim", "B")));
        Find("leading on").Get<Toggle>()!.Changed += () => Focus.Enter(Find("claim"));
        Find("vanishing").Get<Toggle>()!.Changed += Find("tabs").Destroy;
        Find("claim").OnClick(() => Find("second").Get<Toggle>()!.Value = true);
        Focus.Enter(Find("first"));

        Click(clicked);
        Assert.Null(Focused);

        Tap(Key.Enter);
        Assert.Equal(confirmed, Focused);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_neighbour_of_a_vanished_control_takes_the_frame(bool isDestroyed)
    {
        var sheet = Kit.List("list", Kit.Column(Kit.Button("first", "A"), Kit.Button("near", "B"), Kit.Button("claim", "C")))
            .Size(300, 300);
        Show(Kit.Row(Kit.Button("opener", "D"), sheet));
        Focus.Set(Find("opener"));
        // The opener had the frame before, which makes it a rival: the frame must go to the
        // neighbour in the list and not back to where it came from.
        Focus.Enter(Find("claim"));
        Frames(2);
        if (isDestroyed)
            Find("claim").Destroy();
        else
            Find("claim").Active = false;
        Frames(3);
        Assert.Equal("near", Focused);
    }

    [Fact]
    public void South_presses_the_focused_control_although_a_covered_one_is_bound_to_it()
    {
        Show(Box("screen").With(Kit.Button("jump", "A").Keys(Key.PadSouth).At(400, -200), Kit.Mask(), Kit.Button("resume", "B")));
        var clicks = 0;
        Find("resume").OnClick(() => clicks++);
        Focus.Set(Find("resume"));
        Tap(Key.PadSouth);
        // Exactly one press: the binding of the covered button must neither swallow the key nor
        // add a second click.
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_direction_moves_the_focus_and_presses_nothing_over_a_covered_control_that_is_bound_to_it()
    {
        var mask = Kit.Mask();
        Show(
            Box("screen")
                .With(
                    Kit.Button("jump", "A").Keys(Key.Up).At(400, -200),
                    mask,
                    Kit.Column(Kit.Button("first", "B"), Kit.Button("second", "C"))
                )
        );
        var presses = 0;
        // Counts presses that would land on the mask because it lies over the bound button.
        mask.OnClick(() => presses++);
        Focus.Set(Find("second"));
        Tap(Key.Up);
        Assert.Equal(("first", 0), (Focused, presses));
    }

    [Fact]
    public void The_pad_leaves_a_text_field()
    {
        Show(Kit.Column(Kit.TextInput("name"), Kit.Button("ok", "OK")));
        Focus.Set(Find("name"));
        Tap(Key.PadSouth);
        Assert.True(Interface.IsTyping);
        // Only the last step is checked, which leaves the first one free to end the typing.
        Assert.Equal("ok", Walk(Key.PadDown, 2)[^1]);
    }

    /// <summary>
    /// Gives the focused name after each tap, without the one before the first. The taps run while
    /// the list is being built, so a walk is finished when the call returns.
    /// </summary>
    private List<string?> Walk(Key key, int steps) =>
        [
            .. Enumerable
                .Range(0, steps)
                .Select(_ =>
                {
                    Tap(key);
                    return Focused;
                }),
        ];

    /// <summary>With the mouse.</summary>
    private void Click(string control)
    {
        var place = RectOf(control).Center;
        foreach (var isDown in (bool[])[false, true, false])
        {
            // Turns a place measured from the middle with y upwards into one measured from the top
            // left with y downwards: (0, 0) becomes (640, 360). The pointer arrives, presses and
            // releases, each in a frame of its own.
            Input.FeedPointer(0, PointerKind.Mouse, new(640 + place.X, 360 - place.Y), isDown);
            Frames(1);
        }
    }

    /// <summary>
    /// Press and release each get a frame, so two taps in a row count as two presses and not as one
    /// held key.
    /// </summary>
    private void Tap(Key key)
    {
        Input.Feed(key, true);
        Frames(1);
        Input.Feed(key, false);
        Frames(1);
    }

    /// <summary>
    /// Names each view after the item it shows, so that Focused tells the item's index although
    /// views are shared.
    /// </summary>
    private sealed class NamedRows : RecycledList
    {
        protected override void ShowItem(SceneObject row, int index) => row.Name = $"item {index}";
    }
}
