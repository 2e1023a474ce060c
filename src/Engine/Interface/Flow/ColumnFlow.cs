/*
 * Stacks children downwards, measuring each one's height for the width it will get. MeasureItems
 * separates rigid children, which keep their measured height, from growing ones, which divide what
 * is left by weight. Measuring and arranging both call it and read Items, which Flow refills
 * before a layout.
 */
namespace Vitrail.Engine;

/// <summary>Children one below the other.</summary>
public sealed class ColumnFlow : Flow
{
    private int Gaps => Gap * Math.Max(0, Items.Count - 1);

    private protected override WidthRange MeasureContentWidths() => MeasureWidest();

    private protected override int MeasureContentHeight(int width)
    {
        var (rigid, weights, perWeight) = MeasureItems(width);
        // Heights of 30 at Grow 1 and 40 at Grow 2 give perWeight 30, so 90 units: shares of 30
        // and 60 cover both.
        return Gaps + rigid + (int)MathF.Ceiling(weights * perWeight);
    }

    private protected override bool ArrangeContent(Rect area, Vector2 align)
    {
        var room = (int)area.Width;
        var (rigid, weights, _) = MeasureItems(room);
        var spare = (int)area.Height - Gaps - rigid;
        // Growing children take up the spare height, so only a rigid stack is aligned; align.Y of
        // 1 is the top.
        var top = area.Top - (weights > 0 ? 0 : spare * (1 - align.Y));
        var fits = spare >= 0;
        foreach (var item in Items)
        {
            var width = WidthIn(item, room);
            var height = item.Grow > 0 ? (int)(Math.Max(0, spare) * item.Grow / weights) : BoxOf(item).MeasureHeight(width);
            Place(item, area.Left + (room - width) * align.X, top, width, height, align.X);
            top -= height + Gap;
            fits &= width <= room;
        }
        return fits;
    }

    /// <summary>The height of all children that don't grow, and what those that do ask for.</summary>
    private (int Rigid, float Weights, float PerWeight) MeasureItems(int room)
    {
        var (rigid, weights, perWeight) = (0, 0f, 0f);
        foreach (var item in Items)
        {
            var height = BoxOf(item).MeasureHeight(WidthIn(item, room));
            if (item.Grow > 0)
                (weights, perWeight) = (weights + item.Grow, MathF.Max(perWeight, height / item.Grow));
            else
                rigid += height;
        }
        return (rigid, weights, perWeight);
    }
}
