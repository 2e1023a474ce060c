namespace Vitrail.Engine;

/// <summary>
/// A long list shown with a few rows: a row that leaves the view at one end is reused at the other. It goes below a scroll view's content;
/// its children are the rows, each centred on its position.
/// </summary>
public abstract class RecycledList : Component
{
    private const int None = -1;

    private readonly List<SceneObject> rows = [];
    private int[] shown = [];
    private ScrollView? scroll;

    /// <summary>Units from one row to the next.</summary>
    public int ItemSize { get; set; } = 100;

    public bool IsHorizontal { get; set; }

    /// <summary>Items in the whole list.</summary>
    public int Count { get; private set; }

    public ScrollView? Scroll => scroll is { IsAlive: true } ? scroll : scroll = Owner.GetInParents<ScrollView>();

    /// <summary>Rows that cover the view however far it is scrolled.</summary>
    public int NeededRows =>
        Scroll is { } view ? (int)MathF.Ceiling((IsHorizontal ? view.View.Width : view.View.Height) / (ItemSize * Size)) + 1 : 0;

    /// <summary>
    /// Takes the children as rows and shows the given number of items from the first on. Rows without an item are switched off.
    /// </summary>
    public void Fill(int count)
    {
        Count = count;
        rows.Clear();
        rows.AddRange(Layout.ChildrenOf(Owner, hideInactive: false));
        shown = new int[rows.Count];
        Array.Fill(shown, None);
        foreach (var row in rows)
            row.Active = false;
        // Size the list for all items, so that the scroll view has the right bounds.
        var whole = Owner.GetOrAdd<Widget>();
        (whole.Pivot, whole.IsFloating) = (Pivot.TopLeft, true);
        whole.SetSize(IsHorizontal ? count * ItemSize : 0, IsHorizontal ? 0 : count * ItemSize);
        ShowRows();
        Scroll?.ResetPosition();
    }

    protected abstract void ShowItem(SceneObject row, int index);

    protected internal override void OnActivated()
    {
        if (Scroll is not { } view)
            return;
        view.Moved += ShowRows;
        // It may have been moved while this list was off.
        ShowRows();
    }

    protected internal override void OnDeactivated()
    {
        if (Scroll is { } view)
            view.Moved -= ShowRows;
    }

    private float Size => IsHorizontal ? Transform.LocalScale.X : Transform.LocalScale.Y;

    /// <summary>Each item maps to a fixed row, so that only rows that come into view are rebound.</summary>
    private void ShowRows()
    {
        if (rows.Count == 0)
            return;
        var first = FirstItem();
        for (var index = first; index < first + rows.Count; index++)
        {
            var row = index % rows.Count;
            if (shown[row] == index)
                continue;
            shown[row] = index;
            rows[row].Active = index < Count;
            if (index >= Count)
                continue;
            Place(rows[row], (index + 0.5f) * ItemSize);
            ShowItem(rows[row], index);
        }
    }

    private int FirstItem()
    {
        if (Scroll is not { } view)
            return 0;
        var window = view.View.LocalRect;
        var corner = Transform.ToLocal(view.Transform.ToWorld(new(window.Left, window.Top)));
        var start = (IsHorizontal ? corner.X : -corner.Y) / ItemSize;
        var spare = Math.Max(0, rows.Count - NeededRows) / 2;
        return Math.Clamp((int)MathF.Floor(start) - spare, 0, Math.Max(0, Count - rows.Count));
    }

    private void Place(SceneObject row, float along)
    {
        var place = row.Transform.LocalPosition;
        row.Transform.LocalPosition = IsHorizontal ? new(along, place.Y, place.Z) : new(place.X, -along, place.Z);
    }
}
