namespace Vitrail.Engine;

/// <summary>
/// The pieces that screens are built from; see the README of this folder's parent. Every call returns a dormant object
/// that <see cref="PlacementExtensions"/> can modify. Every text argument is a text key, or "" for a text that the view
/// sets. Pieces are drawn in the order of the tree, so a template needs no depths.
/// </summary>
public static partial class Kit
{
    /// <summary>The atlas of the common icons.</summary>
    public const string IconAtlas = "Icons";

    /// <summary>A mask still covers the screen while its window grows in.</summary>
    private const int MaskBeyond = 200;

    /// <summary>As large as its text. It wraps where the room ends, and takes none while it is empty.</summary>
    public static SceneObject Text(string name, string text, TextLook look = TextLook.Body) =>
        new(name, Look.ApplyStyle(new Label { TextKey = text, Fit = TextFit.FreeSize }, look));

    /// <summary>A text that the view sets.</summary>
    public static SceneObject Text(string name, TextLook look = TextLook.Body) => Text(name, "", look);

    /// <summary>For artwork: a text that shrinks into a box of a fixed size, one line high unless a height is given.</summary>
    public static SceneObject Text(string name, string text, TextLook look, int width, int height = 0, Pivot pivot = Pivot.Center)
    {
        var label = Look.ApplyStyle(new Label { TextKey = text, Pivot = pivot }, look);
        var line = Numbers.Round(label.FontSize * TextLayout.LineHeight);
        label.SetSize(width, height > 0 ? height : line);
        label.Wraps = height > line * 1.5f;
        return new(name, label);
    }

    public static SceneObject Icon(string name, string icon, int size = 48, Color? accent = null) =>
        new(name, new Sprite(IconAtlas, icon, size) { Accent = accent });

    /// <summary>The mark on something new, at the upper right corner of its parent. Usually the view shows it.</summary>
    public static SceneObject RedDot(string name = "icon_notify", bool isShown = false) =>
        new SceneObject(name, new Shape(new MarkForm(Look.Alert), 18, 16)) { Active = isShown }.Dock(Pivot.TopRight, -4, -4);

    /// <summary>Darkens the whole screen and takes every press.</summary>
    public static SceneObject Mask(string name = "mask", float alpha = 0.72f) =>
        new SceneObject(
            name,
            new Shape(new PlainForm(Look.Night.WithAlpha(alpha), 0), Interface.MinWidth, Interface.MinHeight),
            new PressArea()
        ).FillScreen(MaskBeyond);

    /// <summary>A window that fits its column of children, with a mask, the title "lb_title" and the button "btn_close".</summary>
    public static SceneObject Popup(string name, string title, params IEnumerable<SceneObject> children)
    {
        const int roomForClose = 40;
        var header = Row("header", Text("lb_title", title, TextLook.Title)).Padding(roomForClose, 0);
        header.Get<Flow>()!.MinHeight = 34;
        return Window(name, [header, .. children, CloseButton().Dock(Pivot.TopRight, 12, 12)]);
    }

    /// <summary>A <see cref="Popup"/> without a close button, for windows that need an answer.</summary>
    public static SceneObject Dialog(string name, string title, params IEnumerable<SceneObject> children) =>
        Window(name, [Text("lb_title", title, TextLook.Title), .. children]).Padding(34, 30);

    private static SceneObject Window(string name, IEnumerable<SceneObject> children)
    {
        var flow = new ColumnFlow
        {
            Gap = 20,
            Padding = new(34, 22, 34, 30),
            MinWidth = 460,
            FitsScreen = true,
        };
        return Container(name, null, flow, [Mask().FadeIn(), Frame("frame").Fill(), .. children]).With(new Panel { GrowsIn = true });
    }
}
