namespace Vitrail.Engine;

/// <summary>Puts its children in their places when it is told to.</summary>
public interface ILayout
{
    void Reposition();

    /// <summary>The children that get a place.</summary>
    internal static SceneObject[] Placed(SceneObject owner, bool hideInactive) =>
        [.. owner.Children.Where(child => !child.IsLeaving && (child.Active || !hideInactive))];
}

public enum Arrangement { Horizontal, Vertical }

/// <summary>Puts its children into cells of one size.</summary>
public sealed class Grid : Component, ILayout
{
    public int CellWidth { get; set; } = 100;
    public int CellHeight { get; set; } = 100;

    /// <summary>Rows first, or columns first.</summary>
    public Arrangement Arrangement { get; set; }

    /// <summary>Cells in a row (or column) before the next one begins; 0 for no end.</summary>
    public int PerLine { get; set; }

    /// <summary>The corner, side or middle of the whole that stands at the object's place.</summary>
    public Pivot Pivot { get; set; }

    /// <summary>Children that are switched off leave no gap.</summary>
    public bool HideInactive { get; set; } = true;

    public Listeners<Grid> Repositioned { get; set; } = new();

    /// <summary>Lays out anew; the next line finds the children in their places.</summary>
    public void Reposition()
    {
        var placed = ILayout.Placed(Owner, HideInactive);
        var perLine = PerLine > 0 ? PerLine : Math.Max(1, placed.Length);
        var (along, lines) = (Math.Min(perLine, placed.Length) - 1, (placed.Length - 1) / perLine);
        var (columns, rows) = Arrangement == Arrangement.Horizontal ? (along, lines) : (lines, along);
        var share = Pivot.Share();
        var shift = new Vector2(columns * CellWidth * share.X, -rows * CellHeight * (1 - share.Y));
        for (var i = 0; i < placed.Length; i++)
        {
            var (column, row) = Arrangement == Arrangement.Horizontal ? (i % perLine, i / perLine) : (i / perLine, i % perLine);
            var z = placed[i].Transform.LocalPosition.Z;
            placed[i].Transform.LocalPosition = new(column * CellWidth - shift.X, -row * CellHeight - shift.Y, z);
        }
        Repositioned.Raise(this);
    }

    /// <summary>Lays out in the next frame, when everybody has filled their children.</summary>
    public void RepositionLater() => MainThread.Enqueue(() => { if (IsAlive) Reposition(); });

    protected internal override void OnStarted() => Reposition();
}
