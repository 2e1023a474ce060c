namespace Vitrail.Engine;

public static partial class Kit
{
    /// <summary>Children one below the other.</summary>
    public static SceneObject Column(params IEnumerable<SceneObject> children) => Column("column", children);

    public static SceneObject Column(string name, params IEnumerable<SceneObject> children) =>
        Container(name, null, new ColumnFlow(), children);

    /// <summary>Children side by side.</summary>
    public static SceneObject Row(params IEnumerable<SceneObject> children) => Row("row", children);

    public static SceneObject Row(string name, params IEnumerable<SceneObject> children) => Container(name, null, new RowFlow(), children);

    /// <summary>Children in lines of so many equal cells.</summary>
    public static SceneObject Grid(string name, int columns, params IEnumerable<SceneObject> children) =>
        Container(name, null, new GridFlow(columns), children);

    /// <summary>Takes the room that is left, and so pushes its neighbours apart.</summary>
    public static SceneObject Spacer() => Group("spacer", 0, 0).Grow();

    /// <summary>An invisible box for artwork. It lays nothing out: children lie on its middle, or where <c>At</c> puts them.</summary>
    public static SceneObject Group(string name, int width = 100, int height = 100) => new SceneObject(name).Size(width, height);

    /// <summary>A column in a golden frame; nothing behind it can be pressed.</summary>
    public static SceneObject Frame(string name, params IEnumerable<SceneObject> children) =>
        Container(name, new FrameForm(Look.Glass), new ColumnFlow(), children).Padding(Look.Margin).With(new PressArea());

    /// <summary>A column on dark glass: a card.</summary>
    public static SceneObject Glass(string name, params IEnumerable<SceneObject> children) =>
        Container(name, new GlassForm(Look.Plate), new ColumnFlow(), children).Padding(Look.Gap);

    /// <summary>A row on a dark bed: one line of a list.</summary>
    public static SceneObject Strip(string name, params IEnumerable<SceneObject> children) =>
        Container(name, new PlainForm(Look.Row), new RowFlow { MinHeight = Look.RowHeight }, children).Padding(Look.Gap, 4);

    /// <summary>A column in a small window beside what it explains.</summary>
    public static SceneObject Bubble(string name, params IEnumerable<SceneObject> children) =>
        Container(name, new FrameForm(Look.GlassDeep, 12, 5.5f), new ColumnFlow(), children).Padding(16, 14).With(new PressArea());

    /// <summary>A column for a message over everything else; presses go through it.</summary>
    public static SceneObject Notice(string name, params IEnumerable<SceneObject> children) =>
        Container(name, new FrameForm(Look.GlassDeep, 14, 4), new ColumnFlow(), children).Padding(30, 15);

    /// <summary>Scrolls one column, row or grid. A vertical list takes the room that is left, unless it is given a size.</summary>
    public static SceneObject List(string name, SceneObject? content = null, ScrollAxis axis = ScrollAxis.Vertical)
    {
        var view = new ScrollView { Axis = axis };
        var list = Container(name, null, new ListFlow(), []).With(new Panel { Clips = true }).With(new PressArea()).With(view);
        view.Content.With(content == null ? [] : [content]);
        return list.Grow(axis == ScrollAxis.Vertical ? 1 : 0).With(new SceneObject("mark", new ScrollIndicator { Depth = 100 }).Fill());
    }

    /// <summary>For new pieces: a box that fits its children, drawn in a form or invisible.</summary>
    public static SceneObject Container(string name, Form? form, Flow flow, IEnumerable<SceneObject> children) =>
        new SceneObject(name, form == null ? new Widget() : new Shape { Form = form }, flow).Size(0, 0).With(children);
}
