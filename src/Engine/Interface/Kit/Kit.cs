namespace Vitrail.Engine;

/// <summary>
/// The pieces that screens are put together from. A template names pieces, texts and places; colours, rims and text
/// sizes come from <see cref="Look"/>. Every call answers a dormant object; see <see cref="PlacementExtensions"/> for what can
/// follow. Pieces are drawn in the order in which they stand in the tree, so that a template needs no depths.
/// </summary>
/// <example>
/// <code>
/// [Template("UIPrefabs/Misc/RenamePopup")]
/// internal sealed class RenamePopupTemplate : ITemplate
/// {
///     public SceneObject Build(string path) => Kit.Popup("RenamePopup", 480, 260, "NEW NAME").With(new RenamePopup()).With(
///         Kit.TextInput("input_name", limit: 16).At(0, 10),
///         Kit.Button("btn_ok", "OK").At(0, -75));
/// }
/// </code>
/// </example>
public static partial class Kit
{
    /// <summary>The atlas of the common icons.</summary>
    public const string IconAtlas = "Icons";

    /// <summary>A mask still covers the screen while its window grows in.</summary>
    private const int MaskBeyond = 200;

    /// <summary>An invisible frame for others.</summary>
    public static SceneObject Group(string name, int width = 100, int height = 100) => new(name, Sized(new Widget(), width, height));

    public static SceneObject Text(
        string name,
        string text,
        TextLook look = TextLook.Body,
        int width = 240,
        int height = 0,
        Pivot pivot = Pivot.Center
    )
    {
        var label = Look.ApplyStyle(new Label(text) { Pivot = pivot }, look);
        var line = Numbers.Round(label.FontSize * TextLayout.LineHeight);
        label.SetSize(width, height > 0 ? height : line);
        label.Wraps = height > line * 1.5f;
        return new(name, label);
    }

    public static SceneObject Icon(string name, string icon, int size = 48, Color? accent = null) =>
        new(name, new Sprite(IconAtlas, icon, size) { Accent = accent });

    /// <summary>A golden frame with dark glass; nothing behind it can be pressed.</summary>
    public static SceneObject Frame(string name, int width, int height) =>
        new(name, new Shape(new FrameForm(Look.Glass), width, height), new PressArea());

    /// <summary>Dark glass without a frame, to set a part off.</summary>
    public static SceneObject Glass(string name, int width, int height) => new(name, new Shape(new GlassForm(Look.Plate), width, height));

    /// <summary>An eight-sided frame for a face or a sign.</summary>
    public static SceneObject Medal(string name, int size) =>
        new(name, new Shape(new FrameForm(Look.Plate, size * 0.29f, size * 0.06f), size, size));

    /// <summary>What a figure stands on; its feet belong in the middle.</summary>
    public static SceneObject Pedestal(string name, int width)
    {
        var height = width * 4 / 25;
        return new SceneObject(name, new Shape(new GlowForm(Look.Pale, height / 3f), width, height)).With(
            new SceneObject("stone", new Shape(new ButtonForm(Look.Of(Tone.Dark)), width, height))
        );
    }

    /// <summary>The bed of one line in a list.</summary>
    public static SceneObject Row(string name, int width, int height = Look.RowHeight) =>
        new(name, new Shape(new PlainForm(Look.Row), width, height));

    /// <summary>Darkens the whole screen and takes every press.</summary>
    public static SceneObject Mask(string name = "mask", float alpha = 0.72f) =>
        new SceneObject(
            name,
            new Shape(new PlainForm(Look.Night.WithAlpha(alpha), 0), Interface.MinWidth, Interface.MinHeight),
            new PressArea()
        ).FillScreen(MaskBeyond);

    /// <summary>
    /// A window over the screen: mask, golden frame, title "lb_title" and close button "btn_close". Children stand
    /// around its middle.
    /// </summary>
    public static SceneObject Popup(string name, int width, int height, string title = "", bool canClose = true)
    {
        var popup = new SceneObject(name, Sized(new Widget(), width, height), new Panel { GrowsIn = true }).With(
            Mask().FadeIn(),
            Frame("frame", width, height)
        );
        popup.With(Text("lb_title", title, TextLook.Title, width - 150).At(0, height / 2 - 38));
        return canClose ? popup.With(CloseButton().At(width / 2 - 34, height / 2 - 34)) : popup;
    }

    /// <summary>A full screen with its way back, "btn_back", and its title, "lb_title", in the upper left corner.</summary>
    public static SceneObject Screen(string name, string title, string back = "BACK") =>
        new SceneObject(name, new Widget(), new Panel())
            .Fill()
            .With(
                Backdrop(),
                Button("btn_back", back, Tone.Violet, 118, 44).Dock(Pivot.TopLeft, 20, 14),
                Text("lb_title", title, TextLook.Title, 300, pivot: Pivot.Left).Dock(Pivot.TopLeft, 168, 19)
            );

    /// <summary>The dark hall behind full screens. It takes presses, so that nothing below answers.</summary>
    public static SceneObject Backdrop(string name = "backdrop") =>
        new SceneObject(name, new Shape(new HallForm(), Interface.MinWidth, Interface.MinHeight), new PressArea()).FillScreen(2);

    /// <summary>A small window beside what it explains.</summary>
    public static SceneObject Bubble(string name, int width, int height) =>
        new(name, new Shape(new FrameForm(Look.GlassDeep, 12, 5.5f), width, height), new PressArea());

    /// <summary>The bed of a message over everything else; presses go through it.</summary>
    public static SceneObject Notice(string name, int width, int height) =>
        new(name, new Shape(new FrameForm(Look.GlassDeep, 14, 4), width, height));

    /// <summary>A number with its icon, as the upper edge of screens shows them: "sp_icon" and "lb_value".</summary>
    public static SceneObject Resource(string name, string icon, string value = "0", int width = 186, Color? accent = null) =>
        new SceneObject(name, new Shape(new PlateForm(Look.Plate), width, Look.BarHeight)).With(
            Icon("sp_icon", icon, 38, accent).At(-width / 2 + 8, 0),
            Text("lb_value", value, TextLook.Strong, width - 56).At(10, 0)
        );

    /// <summary>A line of a table of values: "lb_name", "lb_value" and "lb_growth".</summary>
    public static SceneObject Value(string name, string text, string value = "", string growth = "", int width = 260)
    {
        var half = width / 2;
        return Row(name, width, 28)
            .With(
                Text("lb_name", text, TextLook.Body, width * 5 / 10, pivot: Pivot.Left).At(10 - half, 0),
                Text("lb_value", value, TextLook.Value, width * 3 / 10, pivot: Pivot.Right).At(half - 54, 0),
                Text("lb_growth", growth, TextLook.Growth, 46, pivot: Pivot.Right).At(half - 6, 0)
            );
    }

    /// <summary>A light frame that breathes around a widget.</summary>
    internal static void PaintFocus(in Painter painter, Widget focused)
    {
        const float thickness = 3;
        var rect = focused.LocalRect.Inflated(3 + MathF.Sin((float)(Clock.RealTime % 1 * Math.Tau)) * 1.5f);
        var cut = MathF.Min(12, MathF.Min(rect.Width, rect.Height) * 0.3f);
        painter.Begin();
        Ring(painter, rect.Inflated(thickness * 2), cut + 4, thickness * 4, painter.Fade(Look.Focus.WithAlpha(0.25f)).Packed);
        Ring(painter, rect.Inflated(thickness), cut + 2, thickness, painter.Fade(Look.Focus).Packed);
    }

    /// <summary>A band along the inside of a rectangle without its corners.</summary>
    private static void Ring(in Painter painter, Rect rect, float cut, float thickness, uint color)
    {
        Span<Vector2> outer = stackalloc Vector2[8],
            inner = stackalloc Vector2[8];
        Form.Octagon(outer, rect.Width, rect.Height, cut);
        Form.Octagon(inner, rect.Width, rect.Height, cut - thickness * 0.4f, thickness);
        for (var i = 0; i < outer.Length; i++)
        {
            var next = (i + 1) % outer.Length;
            var (a, b) = (painter.ToCamera(outer[i] + rect.Center), painter.ToCamera(outer[next] + rect.Center));
            var (c, d) = (painter.ToCamera(inner[next] + rect.Center), painter.ToCamera(inner[i] + rect.Center));
            painter.List.Triangle(a, b, c, color);
            painter.List.Triangle(a, c, d, color);
        }
    }

    private static T Sized<T>(T widget, int width, int height)
        where T : Widget
    {
        widget.SetSize(width, height);
        return widget;
    }
}
