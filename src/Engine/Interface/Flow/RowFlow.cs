/*
 * Shares a width among children side by side. MeasureItems sums what rigid and growing children
 * ask for, and Distribute turns those sums into one entry in widths per item. Measuring the height
 * and arranging both call Distribute first, because widths holds only the latest result, which may
 * have been for another width.
 */
namespace Vitrail.Engine;

/// <summary>Children side by side. Where the room is short, texts and whatever holds them give way.</summary>
public sealed class RowFlow : Flow
{
    /// <summary>The width of each item, from the last call of <see cref="Distribute"/>.</summary>
    private readonly List<int> widths = [];

    private int Gaps => Gap * Math.Max(0, Items.Count - 1);

    private protected override WidthRange MeasureContentWidths()
    {
        var totals = MeasureItems();
        return new(
            Gaps + totals.RigidMin + totals.GrowingMin,
            Gaps + totals.RigidNatural + (int)MathF.Ceiling(totals.Weights * totals.PerWeight)
        );
    }

    private protected override int MeasureContentHeight(int width)
    {
        Distribute(width);
        var height = 0;
        for (var i = 0; i < Items.Count; i++)
            height = Math.Max(height, BoxOf(Items[i]).MeasureHeight(widths[i]));
        return height;
    }

    private protected override bool ArrangeContent(Rect area, Vector2 align)
    {
        var (spare, room) = (Distribute((int)area.Width), (int)area.Height);
        var left = area.Left + spare * align.X;
        var fits = spare >= 0;
        for (var i = 0; i < Items.Count; i++)
        {
            var item = Items[i];
            var height = HeightIn(item, widths[i], room);
            // A growing item passes 0 on, so content without its own alignment keeps left in it.
            Place(item, left, area.Top - (room - height) * (1 - align.Y), widths[i], height, item.Grow > 0 ? 0 : align.X);
            left += widths[i] + Gap;
            fits &= height <= room;
        }
        return fits;
    }

    /// <summary>Fills <see cref="widths"/>. Returns the units left over, negative if the items don't fit.</summary>
    private int Distribute(int width)
    {
        var (totals, room) = (MeasureItems(), width - Gaps);
        var missing = totals.RigidNatural + totals.GrowingMin - room;
        // Natural widths of 100 and 200, minimums of 100 each and a room of 250 miss 50 of 100, so
        // squeeze is 0.5 and the widths become 100 and 150. Max avoids a division by zero when
        // nothing can shrink.
        var squeeze = Math.Clamp(missing / MathF.Max(1, totals.RigidNatural - totals.RigidMin), 0, 1);
        widths.Clear();
        foreach (var item in Items)
        {
            var range = BoxOf(item).MeasureWidths();
            // The 0 for a growing item keeps the indices in step with Items until its share is
            // known.
            widths.Add(item.Grow > 0 ? 0 : Math.Max(range.Min, (int)(range.Natural - (range.Natural - range.Min) * squeeze)));
            room -= widths[^1];
        }
        // Fixed before the loop, since room keeps falling while each share is taken from the same
        // total.
        var shared = Math.Max(0, room);
        for (var i = 0; i < Items.Count; i++)
        {
            if (Items[i].Grow <= 0)
                continue;
            // Rounds down: 100 among three equal weights gives 33 each, and the 1 left over is
            // returned.
            widths[i] = (int)(shared * Items[i].Grow / totals.Weights);
            room -= widths[i];
        }
        return room;
    }

    private Totals MeasureItems()
    {
        var totals = new Totals();
        foreach (var item in Items)
        {
            var (min, natural) = BoxOf(item).MeasureWidths();
            if (item.Grow <= 0)
            {
                totals.RigidMin += min;
                totals.RigidNatural += natural;
                continue;
            }
            totals.GrowingMin += min;
            totals.Weights += item.Grow;
            // The neediest item sets the rate, so that at the natural width each growing share
            // covers what its item asks for.
            totals.PerWeight = MathF.Max(totals.PerWeight, natural / item.Grow);
        }
        return totals;
    }

    private record struct Totals(int RigidMin, int RigidNatural, int GrowingMin, float Weights, float PerWeight);
}
