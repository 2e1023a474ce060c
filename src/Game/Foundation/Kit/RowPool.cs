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
            if (count == rows.Count)
                rows.Add(TemplateUtils.InstantiateTemplate(parent, template)!.Get<TRow>()!);
            rows[count].Owner.Active = true;
            show(rows[count++], item);
        }
        foreach (var row in rows.Skip(count))
            row.Owner.Active = false;
    }
}
