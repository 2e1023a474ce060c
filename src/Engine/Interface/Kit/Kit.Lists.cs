namespace Vitrail.Engine;

public static partial class Kit
{
    /// <summary>A window of a size on rows or cells that the player scrolls.</summary>
    public static SceneObject List(string name, int width, int height, SceneObject? rows = null, ScrollAxis axis = ScrollAxis.Vertical)
    {
        var view = new ScrollView { Axis = axis };
        var list = new SceneObject(name, Sized(new Widget(), width, height), new Panel { Clips = true }, new PressArea(), view);
        if (rows != null)
            view.Content.With(rows);
        return list.With(new SceneObject("mark", Sized(new ScrollIndicator { Depth = 100 }, width, height)));
    }

    /// <summary>Pieces of any size one below the other.</summary>
    public static SceneObject Column(string name, int gap = 6) => new(name, new Table { Columns = 1, Gap = new(0, gap) });

    /// <summary>Pieces of any size side by side.</summary>
    public static SceneObject Line(string name, int gap = 6, Pivot pivot = Pivot.Center) =>
        new(name, new Table { Gap = new(gap, 0), Pivot = pivot });

    /// <summary>Pieces of one size in rows.</summary>
    public static SceneObject Cells(string name, int perLine, int width = Look.CellSize + 11, int height = Look.CellSize + 11) =>
        new(
            name,
            new Grid
            {
                PerLine = perLine,
                CellWidth = width,
                CellHeight = height,
            }
        );

    /// <summary>
    /// A thing that is owned or offered: icon "sp_icon", "lb_level", stars, "wg_select" around it when it is chosen
    /// and "sp_notify" when it is new. See <see cref="ItemCell"/>.
    /// </summary>
    public static SceneObject Cell(string name, int size = Look.CellSize)
    {
        var unit = size / 86f;
        return new SceneObject(
            name,
            new Shape(new CellForm(Look.Rarity(1)), size, size),
            new PressArea(),
            new Button(),
            new ItemCell()
        ).With(
            new SceneObject("wg_select", new Shape(new GlowForm(Look.Focus), size, size)).Hidden(),
            new SceneObject("frame", new Shape(new CellForm(Look.Rarity(1)), size, size)),
            new SceneObject(
                "sp_icon",
                Sized(new Sprite { Atlas = Atlas.Find(IconAtlas) }, Numbers.Round(64 * unit), Numbers.Round(64 * unit))
            ).At(0, 4 * unit),
            new SceneObject("stars", new Grid { CellWidth = 10, CellHeight = 10 }).At(13 - size / 2f, 12 - size / 2f),
            Text("lb_level", "", TextLook.Value, size / 2, pivot: Pivot.Right).At(size / 2f - 8, 14 - size / 2f),
            Icon("wg_lock", "lock", size / 3).Hidden(),
            new SceneObject("sp_notify", new Shape(new MarkForm(Look.Rarity(6)), 18, 16)).At(size / 2f - 3, size / 2f - 2).Hidden()
        );
    }
}
