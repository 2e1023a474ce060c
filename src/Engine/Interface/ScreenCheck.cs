namespace Vitrail.Engine;

/// <summary>Finds what no player should see on the current screen. It needs no window; every picture of a tour runs it.</summary>
public static class ScreenCheck
{
    /// <summary>A text that had to shrink below this font size is not legible.</summary>
    public const int MinFontSize = 11;

    /// <summary>Units by which rounding may move an edge.</summary>
    private const float Tolerance = 2;

    /// <summary>The part of the smaller control that two may share: the boxes of slanted stones touch at their corners.</summary>
    private const float MaxOverlap = 0.03f;

    /// <summary>One line for each fault: the path of the object, and what is wrong with it.</summary>
    public static IReadOnlyList<string> FindFaults()
    {
        var visible = Scenes.FindAll<Widget>().Where(IsVisible).ToArray();
        var controls = visible.Where(IsControl).ToArray();
        return
        [
            .. from widget in visible
            let fault = FindFault(widget) ?? (widget is Label || controls.Contains(widget) ? FindClipping(widget) : null)
            where fault != null
            select $"{widget.Owner}: {fault}",
            .. FindOverlaps([.. controls.Where(control => !IsBehindMask(control))]),
            .. FindTextOverlaps([.. visible.OfType<Label>()]),
        ];
    }

    private static string? FindFault(Widget widget) =>
        widget switch
        {
            Label label => FindTextFault(label),
            Sprite { HasPicture: false, SpriteName: not "" } sprite =>
                $"there is no picture \"{sprite.SpriteName}\" in {sprite.Atlas?.Name ?? "any atlas"}",
            TextureWidget { Picture: null } => "it has no picture",
            _ when widget.Get<Flow>() is { Overflows: true } => $"its content does not fit into {widget.Width} x {widget.Height}",
            _ => null,
        };

    private static string? FindTextFault(Label label)
    {
        var text = ((ITextSource)label).ShownText;
        // Labels without markup show what a player typed.
        if (label.HasMarkup && TextKeys.FindKeyIn(text) is { } key)
            return $"the text key {key} is shown in place of its text";
        if (label.IsCutOff)
            return $"\"{text}\" does not fit into {label.Width} x {label.Height}";
        return label.ShownFontSize < MathF.Min(MinFontSize, label.FontSize * 0.9f)
            ? $"\"{text}\" has shrunk to size {label.ShownFontSize:0.#} in {label.Width} x {label.Height}"
            : null;
    }

    /// <summary>A list may cut off its content along its axis; nothing else may leave its panel or the screen.</summary>
    private static string? FindClipping(Widget widget)
    {
        if (widget.Owner.GetInParents<IFollowsWorld>() != null)
            return null;
        var rect = widget is Label label ? label.TextRectIn(null) : widget.RectIn(null);
        var list = widget.Owner.Parent?.GetInParents<ScrollView>();
        if (list == null && !IsInside(rect, ScreenOf(widget)))
            return "it reaches outside the screen";
        if (widget.Owner.Parent?.GetInParents<Panel>()?.VisibleRect(System.Numerics.Matrix3x2.Identity) is not { } clip)
            return null;
        for (; list != null; list = list.Owner.Parent?.GetInParents<ScrollView>())
        {
            if (list.Axis != ScrollAxis.Horizontal)
                clip = clip with { Bottom = rect.Bottom, Top = rect.Top };
            if (list.Axis != ScrollAxis.Vertical)
                clip = clip with { Left = rect.Left, Right = rect.Right };
        }
        return IsInside(rect, clip) ? null : "it is cut off by the panel around it";
    }

    private static IEnumerable<string> FindOverlaps(Widget[] controls) =>
        from panel in controls.GroupBy(control => control.Owner.Parent?.GetInParents<Panel>())
        from first in panel.Index()
        from second in panel.Skip(first.Index + 1)
        where !second.Owner.IsWithin(first.Item.Owner) && Overlap(first.Item.RectIn(null), second.RectIn(null))
        select $"{first.Item.Owner}: it overlaps {second.Owner}";

    private static IEnumerable<string> FindTextOverlaps(IEnumerable<Label> labels) =>
        from panel in labels
            .Where(IsAtRest)
            .GroupBy(label => label.Owner.Parent?.GetInParents<Panel>(), label => (Label: label, Ink: InkOf(label)))
        from first in panel.Index()
        from second in panel.Skip(first.Index + 1)
        // A light that pulses over a text repeats it.
        where
            first.Item.Label.Text != second.Label.Text
            && first.Item.Ink.Intersect(second.Ink) is { Width: > Tolerance, Height: > Tolerance }
        select $"{first.Item.Label.Owner}: its text overlaps that of {second.Label.Owner}";

    private static bool IsAtRest(Label label) =>
        label.Owner.GetInParents<IFollowsWorld>() == null && label.Owner.GetInParents<Tween>() is not { IsPlaying: true };

    /// <summary>The text without the room above and below its letters.</summary>
    private static Rect InkOf(Label label)
    {
        const float shareOfRoom = 0.2f;
        var rect = label.TextRectIn(null);
        var room = rect.Height / label.Lines * shareOfRoom;
        return rect with { Bottom = rect.Bottom + room, Top = rect.Top - room };
    }

    private static bool Overlap(Rect first, Rect second) =>
        first.Intersect(second) is { Width: > Tolerance, Height: > Tolerance } shared
        && shared.Width * shared.Height > MaxOverlap * MathF.Min(first.Width * first.Height, second.Width * second.Height);

    private static bool IsVisible(Widget widget) =>
        widget is { IsActive: true, IsCollapsed: false } and not Label { Text: "" }
        && Drawing.CameraOf(widget.Owner.Layer) != null
        && PanelView.Of(widget.Owner, withOwnWidget: true).Alpha > 0;

    private static bool IsControl(Widget widget) =>
        (FocusSearch.IsControl(widget.Owner) || widget.Get<ScrollView>() != null) && !FocusSearch.CoversScreen(widget.Owner);

    private static bool IsBehindMask(Widget control) =>
        HitTest.AtControl(control.Owner)?.Area.Get<Widget>() is { } hit && !IsControl(hit) && !hit.Owner.IsWithin(control.Owner);

    private static bool IsInside(Rect inner, Rect outer) => outer.Inflated(Tolerance).Including(inner) == outer.Inflated(Tolerance);

    private static Rect ScreenOf(Widget widget)
    {
        var camera = Drawing.CameraOf(widget.Owner.Layer)!;
        return Rect.Around(camera.Transform.Position, 2 * camera.Size * Screen.Aspect, 2 * camera.Size);
    }
}
