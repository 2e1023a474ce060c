/*
 * Lays children out in lines of equal cells, whose width comes from the widest child and the room
 * available. Measuring heights and arranging both go through CellWidth, so that a child is placed
 * at the width it was measured for. Items are read by index, line by line, and Columns must be at
 * least 1.
 */
namespace Vitrail.Engine;

/// <summary>
/// Children in cells of one width, line by line. Without an alignment the columns stand still however many children
/// there are; with one, each line is aligned by itself. Children that grow share the whole width.
/// </summary>
public sealed class GridFlow(int columns) : Flow
{
    public int Columns { get; set; } = columns;

    /// <summary>
    /// Rounds up: 7 items in 3 columns give (7 + 2) / 3 = 3 lines.
    /// </summary>
    private int Lines => (Items.Count + Columns - 1) / Columns;

    private int UsedColumns => Align == null ? Columns : Math.Min(Columns, Items.Count);

    private protected override WidthRange MeasureContentWidths()
    {
        var cell = MeasureWidest();
        return new(LineWidth(UsedColumns, cell.Min), LineWidth(UsedColumns, cell.Natural));
    }

    private protected override int MeasureContentHeight(int width)
    {
        var (cell, height) = (CellWidth(width), Gap * Math.Max(0, Lines - 1));
        for (var line = 0; line < Lines; line++)
            height += LineHeight(line, cell);
        return height;
    }

    private protected override bool ArrangeContent(Rect area, Vector2 align)
    {
        var cell = CellWidth((int)area.Width);
        var spare = area.Height - MeasureContentHeight((int)area.Width);
        var top = area.Top - spare * (1 - align.Y);
        for (var line = 0; line < Lines; line++)
        {
            var (count, lineHeight) = (Math.Min(Columns, Items.Count - line * Columns), LineHeight(line, cell));
            // Without an alignment a short last line is placed as if it were full, so its items
            // stay under the columns above.
            var left = area.Left + (area.Width - LineWidth(Align == null ? Columns : count, cell)) * align.X;
            for (var column = 0; column < count; column++, left += cell + Gap)
            {
                var item = Items[line * Columns + column];
                var width = WidthInCell(item, cell);
                var height = HeightIn(item, width, lineHeight);
                Place(item, left + (cell - width) / 2f, top - (lineHeight - height) / 2f, width, height, 0.5f);
            }
            top -= lineHeight + Gap;
        }
        return spare >= 0 && LineWidth(UsedColumns, cell) <= area.Width;
    }

    private static int WidthInCell(Widget item, int cell) => item.Grow > 0 ? cell : WidthIn(item, cell);

    /// <summary>
    /// No cells would give -Gap, which Max turns into 0.
    /// </summary>
    private int LineWidth(int count, int cell) => Math.Max(0, count * (cell + Gap) - Gap);

    private int CellWidth(int width)
    {
        // The extra Gap pairs one with each column: width 320, gap 10 and 3 columns give 330 / 3 -
        // 10 = 100.
        var (cell, room) = (MeasureWidest(), (width + Gap) / Math.Max(1, UsedColumns) - Gap);
        // The minimum wins over the room, so a line can end up wider than the area; ArrangeContent
        // then returns false.
        return Math.Clamp(room, cell.Min, Items.Exists(static item => item.Grow > 0) ? int.MaxValue : cell.Natural);
    }

    private int LineHeight(int line, int cell)
    {
        var height = 0;
        for (var i = line * Columns; i < Math.Min(Items.Count, (line + 1) * Columns); i++)
            height = Math.Max(height, BoxOf(Items[i]).MeasureHeight(WidthInCell(Items[i], cell)));
        return height;
    }
}
