namespace Vitrail.Engine;

/// <summary>Puts its children into rows and columns that are as large as what they hold. New texts of free size move the others.</summary>
public sealed class Table : Layout
{
    /// <summary>0 for a single row.</summary>
    public int Columns { get; set; }

    /// <summary>Units between columns and between rows.</summary>
    public Vector2 Gap { get; set; } = new(4, 4);

    /// <summary>Where a child is in its cell.</summary>
    public Pivot CellPivot { get; set; } = Pivot.Left;

    /// <summary>What all cells cover, after the last layout.</summary>
    public Vector2 Size { get; private set; }

    protected override void Place(SceneObject[] children)
    {
        var columns = Columns > 0 ? Columns : Math.Max(1, children.Length);
        var widths = new float[columns];
        var heights = new float[(children.Length + columns - 1) / columns];
        var bounds = new Rect[children.Length];
        for (var i = 0; i < children.Length; i++)
        {
            bounds[i] = Rects.Bounds(children[i], Transform, includeInactive: !HideInactive);
            widths[i % columns] = MathF.Max(widths[i % columns], bounds[i].Width);
            heights[i / columns] = MathF.Max(heights[i / columns], bounds[i].Height);
        }
        var usedColumns = Math.Min(columns, children.Length);
        Size = new(widths.Sum() + Gap.X * Math.Max(0, usedColumns - 1), heights.Sum() + Gap.Y * Math.Max(0, heights.Length - 1));

        var (share, cellShare) = (Pivot.ToFraction(), CellPivot.ToFraction());
        var top = Size.Y * (1 - share.Y);
        for (var row = 0; row < heights.Length; row++)
        {
            var left = -Size.X * share.X;
            for (var column = 0; column < columns && row * columns + column < children.Length; column++)
            {
                var i = row * columns + column;
                var wanted = new Vector2(
                    left + (widths[column] - bounds[i].Width) * cellShare.X,
                    top - heights[row] + (heights[row] - bounds[i].Height) * cellShare.Y
                );
                children[i].Transform.LocalPosition += new Vector3(wanted.X - bounds[i].Left, wanted.Y - bounds[i].Bottom);
                left += widths[column] + Gap.X;
            }
            top -= heights[row] + Gap.Y;
        }
    }

    protected internal override void OnStarted()
    {
        foreach (var child in Owner.Children)
            if (child.Get<Label>() is { Fit: TextFit.FreeSize or TextFit.FreeHeight } label)
                label.TextChanged += Reposition;
        base.OnStarted();
    }
}
