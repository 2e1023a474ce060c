namespace Vitrail.Foundation;

/// <summary>For lists whose rows are made from a template as they are needed, and kept.</summary>
public static class RowPool
{
    /// <summary>Shows one row for each item, in order, and hides the rows that are left over.</summary>
    public static void Fill<TRow, TItem>(
        this List<TRow> rows,
        SceneObject parent,
        string template,
        IEnumerable<TItem> items,
        Action<TRow, TItem> show
    )
        where TRow : Component
    {
        var count = 0;
        foreach (var item in items)
        {
            rows.GrowTo(count + 1, parent, template);
            rows[count].Owner.Active = true;
            show(rows[count++], item);
        }
        foreach (var row in rows.Skip(count))
            row.Owner.Active = false;
    }

    public static void GrowTo<TRow>(this List<TRow> rows, int count, SceneObject parent, string template)
        where TRow : Component
    {
        while (rows.Count < count)
            rows.Add(TemplateUtils.InstantiateTemplate(parent, template)!.Get<TRow>()!);
    }
}
