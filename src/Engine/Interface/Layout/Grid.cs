namespace Vitrail.Engine;

public enum Arrangement
{
    Horizontal,
    Vertical,
}

/// <summary>Puts its children into cells of one size.</summary>
public sealed class Grid : Layout
{
    public int CellWidth { get; set; } = 100;
    public int CellHeight { get; set; } = 100;

    /// <summary>Rows first, or columns first.</summary>
    public Arrangement Arrangement { get; set; }

    /// <summary>Cells in a row (or column) before the next one begins; 0 for no end.</summary>
    public int PerLine { get; set; }

    protected override void Place(SceneObject[] children)
    {
        var perLine = PerLine > 0 ? PerLine : Math.Max(1, children.Length);
        var (along, lines) = (Math.Min(perLine, children.Length) - 1, (children.Length - 1) / perLine);
        var (columns, rows) = Arrangement == Arrangement.Horizontal ? (along, lines) : (lines, along);
        var share = Pivot.ToFraction();
        var shift = new Vector2(columns * CellWidth * share.X, -rows * CellHeight * (1 - share.Y));
        for (var i = 0; i < children.Length; i++)
        {
            var (column, row) = Arrangement == Arrangement.Horizontal ? (i % perLine, i / perLine) : (i / perLine, i % perLine);
            var z = children[i].Transform.LocalPosition.Z;
            children[i].Transform.LocalPosition = new(column * CellWidth - shift.X, -row * CellHeight - shift.Y, z);
        }
    }
}
