namespace Vitrail.Engine;

/// <summary>The ends of a list, by the numbers that data and callers use.</summary>
public enum ListEnd { Left, Right, Top, Bottom, None }

/// <summary>
/// A long list shown with a few rows: a row that leaves the view at one end comes back at the other. Lies below the
/// content of a scroll view; its children are the rows. Derived lists say what a row shows next.
/// </summary>
public class RecycledList : Component
{
    private ScrollView? scroll;

    /// <summary>Units from one row to the next.</summary>
    public int ItemSize { get; set; } = 100;

    public bool IsHorizontal { get; set; }

    /// <summary>Rows that are switched off take no part.</summary>
    public bool HideInactive { get; set; }

    /// <summary>The end at which the list last stopped.</summary>
    public ListEnd LockedEnd { get; set; } = ListEnd.None;

    /// <summary>The rows in the order in which they were laid out; a row keeps its number when it moves.</summary>
    public IReadOnlyList<SceneObject> Rows => rows;

    public ScrollView? Scroll => scroll is { IsAlive: true } ? scroll : scroll = Owner.GetInParents<ScrollView>();

    /// <summary>Rows that the view has room for.</summary>
    public int VisibleRows => Scroll is { } view ? (int)MathF.Ceiling((IsHorizontal ? view.View.Width : view.View.Height) / (float)ItemSize) : 0;

    private readonly List<SceneObject> rows = [];

    /// <summary>Whether a row may go to an end and show what comes next there.</summary>
    protected virtual bool CheckUpdateItem(int index, ListEnd pivot) => true;

    /// <summary>A row has moved to an end, or was laid out (no end).</summary>
    protected virtual void UpdateItem(SceneObject item, int index, ListEnd pivot) { }

    /// <summary>Takes the children as rows, sorted by their places, and lays them out from the start.</summary>
    public void ResetRows()
    {
        rows.Clear();
        rows.AddRange(Owner.Children.Where(child => child.Active || !HideInactive));
        rows.Sort((a, b) => IsHorizontal ? Along(a).CompareTo(Along(b)) : Along(b).CompareTo(Along(a)));
        for (var i = 0; i < rows.Count; i++) Put(rows[i], IsHorizontal ? i * ItemSize : -i * ItemSize);
    }

    /// <summary>Sends rows that have left the view to the other end, as long as that end has more to show.</summary>
    public void Wrap()
    {
        if (Scroll is not { } view || rows.Count == 0) return;
        var center = Transform.ToLocal(view.View.WorldCenter);
        var middle = IsHorizontal ? center.X : center.Y;
        var reach = ItemSize * rows.Count / 2f;
        for (var hasMoved = true; hasMoved;)
        {
            hasMoved = false;
            for (var i = 0; i < rows.Count; i++)
            {
                var distance = Along(rows[i]) - middle;
                if (MathF.Abs(distance) <= reach) continue;
                var end = (IsHorizontal, distance > 0) switch
                {
                    (false, true) => ListEnd.Bottom,
                    (false, false) => ListEnd.Top,
                    (true, true) => ListEnd.Left,
                    _ => ListEnd.Right,
                };
                if (!CheckUpdateItem(i, end)) continue;
                Put(rows[i], Along(rows[i]) - MathF.Sign(distance) * reach * 2);
                UpdateItem(rows[i], i, end);
                hasMoved = true;
            }
        }
    }

    protected internal override void OnActivated()
    {
        if (Scroll is { } view) view.Moved += Wrap;
    }

    protected internal override void OnDeactivated()
    {
        if (Scroll is { } view) view.Moved -= Wrap;
    }

    private float Along(SceneObject row) => IsHorizontal ? row.Transform.LocalPosition.X : row.Transform.LocalPosition.Y;

    private void Put(SceneObject row, float along)
    {
        var place = row.Transform.LocalPosition;
        row.Transform.LocalPosition = IsHorizontal ? new(along, place.Y, place.Z) : new(place.X, along, place.Z);
    }
}
