/*
 * Checks how rows, columns, grids and popups built with Kit place their children. Each test shows
 * a small tree, changes it, and compares rectangles measured from the middle of the screen with y
 * upwards. Changes to what is active are laid out by the next frame, so Frames(1) stands between
 * such a change and its check. The expected numbers follow from a plain Box being 100 by 40.
 */
namespace Vitrail.Engine.Tests;

public sealed class FlowTests : ScreenTest
{
    private const string LongText = "The light runs out into the streets, hardens there, and gets up again before the morning comes.";

    [Fact]
    public void A_column_fits_its_children_and_closes_up_around_hidden_ones()
    {
        Show(Kit.Column("column", Box("a"), Box("b", 200), Kit.Text("empty"), Box("c"), Box("art").At(500, 0)).Gap(10).Padding(5));
        // Three boxes of 40, two gaps of 10 and twice 5 of padding make 150; the widest box and
        // the padding make 210. The empty text takes neither room nor a gap, and the box placed
        // with At stays outside the flow.
        Assert.Equal(new Rect(-105, -75, 105, 75), RectOf("column"));
        Assert.Equal(new Rect(-50, 30, 50, 70), RectOf("a"));
        Assert.Equal(500, RectOf("art").Center.X);

        Find("b").Active = false;
        Frames(1);
        Assert.Equal(new Rect(-55, -50, 55, 50), RectOf("column"));

        Find("c").Destroy();
        // Lays out at once, without waiting for a frame.
        Find("column").Get<Flow>()!.Reposition();
        Assert.Equal(new Rect(-50, -20, 50, 20), RectOf("a"));
    }

    [Fact]
    public void What_grows_shares_the_rest_and_what_stretches_returns_to_its_own_size()
    {
        Show(Kit.Row(Box("fixed", 100, 80), Box("one", 10).Grow(), Box("two", 10).Grow(2).Stretch()).Gap(0).Width(400).Align(Pivot.Top));
        // The 300 left beside "fixed" are shared 1 to 2 whatever the own width of 10, giving 100
        // and 200.
        Assert.Equal(new Rect(-100, 0, 0, 40), RectOf("one"));
        Assert.Equal(new Rect(0, -40, 200, 40), RectOf("two"));

        Find("fixed").Active = false;
        Frames(1);
        // The stretched height of 80 must not have replaced the box's own 40.
        Assert.Equal(40, RectOf("two").Height);
    }

    [Fact]
    public void A_text_wraps_beside_its_neighbours_and_has_its_size_in_the_next_line()
    {
        Show(Kit.Row("row", Box("icon", 40, 10), Kit.Text("text", "Short").Grow(), Kit.Button("go", "Go")).Width(400));
        var label = Find("text").Get<Label>()!;
        label.Text = LongText;

        // No frame passes after the text is set: reading the label must already give the wrapped
        // result.
        Assert.True(label.Lines > 2);
        Assert.Equal(label.FontSize, label.ShownFontSize);
        Assert.Equal(label.Height, RectOf("row").Height);
        // The row starts at -200, and the icon's 40 and a gap of 12 lead to -148.
        Assert.Equal((-148, 8), (RectOf("text").Left, RectOf("text").Right));
    }

    [Fact]
    public void Buttons_widen_with_their_text_until_the_room_ends()
    {
        Show(
            Kit.Column(
                Kit.Row(Kit.Button("free", "Alle Belohnungen abholen")),
                Kit.Row(Box("box"), Kit.Button("tight", "Alle Belohnungen abholen")).Width(300)
            )
        );
        Assert.True(RectOf("free").Width > 250);
        // What the box and one gap leave of the 300.
        Assert.Equal(300 - 100 - Look.Gap, RectOf("tight").Width, 1.5f);
        Assert.Empty(ScreenCheck.FindFaults());
    }

    /// <summary>
    /// Four cells in three columns put the last one alone in the second line: under the first
    /// column at -100, or in the middle when aligned.
    /// </summary>
    [Theory]
    [InlineData(null, -100)]
    [InlineData(Pivot.Center, 0)]
    public void The_last_line_of_a_grid_keeps_its_columns_unless_it_is_aligned(Pivot? align, float lastX)
    {
        var grid = Kit.Grid("grid", 3, Enumerable.Range(0, 4).Select(i => Box($"cell {i}"))).Gap(0);
        Show(align is { } side ? grid.Align(side) : grid);
        Assert.Equal(new Vector2(lastX, -20), RectOf("cell 3").Center);
    }

    [Fact]
    public void A_popup_stays_on_the_screen_and_its_list_follows_the_window()
    {
        var rows = Kit.Column("rows", Enumerable.Range(0, 40).Select(i => Kit.Strip($"row {i}", Kit.Text("text", "Row"))));
        Show(Kit.Popup("popup", "Title", Box("picture", 600, 400), Kit.List("list", rows)));
        Assert.Equal(720 - 2 * Look.Gap, RectOf("popup").Height);
        Assert.Equal(RectOf("popup"), RectOf("frame"));
        var before = RectOf("list").Height;

        Screen.SetSize(1024, 768);
        Frames(1);
        Assert.True(RectOf("list").Height > before);
        // Setting both bottoms to 0 leaves left, right and top to compare, as the row is lower
        // than the list.
        Assert.Equal(RectOf("list").Inflated(-6) with { Bottom = 0 }, RectOf("row 0") with { Bottom = 0 });

        // Rows that go while the list shows its end leave no empty view behind.
        Find("list").Get<ScrollView>()!.ScrollIntoView(Find("row 39"));
        foreach (var row in Find("rows").Children.Skip(2))
            row.Active = false;
        Frames(1);
        Assert.Equal(RectOf("list").Top - 6, RectOf("row 0").Top);
    }

    [Fact]
    public void A_docked_row_keeps_its_place_as_it_grows_and_makes_no_garbage_at_rest()
    {
        Show(Kit.Row("row", Box("a"), Box("b").Hidden()).Gap(0).Dock(Pivot.Top, 0, 10));
        Find("b").Active = true;
        Frames(1);
        // The top edge stays 10 below the screen's edge at 360 while the row grows to 200.
        Assert.Equal(new Rect(-100, 310, 100, 350), RectOf("row"));

        // Confirms that nothing is left to lay out, so the next line measures a pass at rest.
        Assert.False(Flow.UpdateAll());
        Assert.Equal(0, Allocations.Of(() => Flow.UpdateAll()));
    }

    [Fact]
    public void A_text_key_follows_the_language_until_the_view_sets_a_text()
    {
        var translation = "Buy";
        TextKeys.UseTranslations(key => key == "BUY" ? translation : null);
        var column = Show(Kit.Column(Kit.Text("kept", "BUY"), Kit.Text("set", "BUY")));
        Find("set").Get<Label>()!.Text = "12";
        translation = "Kaufen";
        // Switching off and on makes the labels look up their keys again; "12" survives because
        // setting a text gives up the key.
        column.Active = false;
        column.Active = true;
        Assert.Equal(["Kaufen", "12"], column.GetAllInChildren<Label>().Select(label => label.Text));
    }

    [Fact]
    public void Tab_bars_do_not_switch_each_other_off()
    {
        var bars = Show(Kit.Column(Kit.TabBar("upper", Kit.Tab("a", "A"), Kit.Tab("b", "B")), Kit.SideTabs("side", Kit.SideTab("c", "C"))));
        Interface.Press(Find("b"));
        // Pressing b turns off a, its neighbour in the bar, but not c in the other one.
        Assert.Equal([false, true, true], bars.GetAllInChildren<Toggle>().Select(toggle => toggle.Value));
    }
}
