namespace Vitrail.Engine;

/// <summary>Fits the content of a <see cref="ScrollView"/> across the view, and leaves it any length along the scroll axis.</summary>
public sealed class ListFlow : Flow
{
    /// <summary>The length that a list asks for when nothing else decides.</summary>
    public int DefaultLength { get; set; } = 320;

    /// <summary>Whether a vertical list with little content asks for less than the default length.</summary>
    public bool ShrinksToContent { get; set; }

    private ScrollView Scroll => Get<ScrollView>()!;

    private protected override SceneObject Container => Scroll.Content;

    private int Margins => 2 * Scroll.Padding;

    private protected override WidthRange MeasureContentWidths()
    {
        if (Scroll.Axis != ScrollAxis.Vertical || Items.Count == 0)
            return new(0, DefaultLength);
        var widths = BoxOf(Items[0]).MeasureWidths();
        return new(widths.Min + Margins, widths.Natural + Margins);
    }

    private protected override int MeasureContentHeight(int width)
    {
        if (ShrinksToContent && Items.Count > 0)
            return Math.Min(DefaultLength, BoxOf(Items[0]).MeasureHeight(width - Margins) + Margins);
        if (Scroll.Axis != ScrollAxis.Horizontal || Items.Count == 0)
            return DefaultLength;
        var content = BoxOf(Items[0]);
        return content.MeasureHeight(content.MeasureWidths().Natural) + Margins;
    }

    private protected override bool ArrangeContent(Rect area, Vector2 align)
    {
        var scroll = Scroll;
        scroll.FollowViewSize();
        if (Items.Count == 0)
            return true;
        var (item, content) = (Items[0], BoxOf(Items[0]));
        var before = (item.Width, item.Height, IsArranged: item.IsArranged);
        var width = scroll.Axis == ScrollAxis.Vertical ? (int)area.Width - Margins : content.MeasureWidths().Natural;
        var height = scroll.Axis == ScrollAxis.Horizontal ? (int)area.Height - Margins : content.MeasureHeight(width);
        Place(item, scroll.Padding, -scroll.Padding, width, height, 0.5f);
        if (before.IsArranged && (width < before.Width || height < before.Height) && !scroll.IsMoving)
            scroll.ClampToBounds();
        return true;
    }
}
