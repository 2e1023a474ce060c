namespace Vitrail.Foundation;

/// <summary>Anything that a <see cref="SimpleWrapContent"/> lists.</summary>
public interface WrapContentData;

/// <summary>Which rows a list makes for itself.</summary>
/// <param name="path">Of the row's template.</param>
public sealed record WraptContentInstantiateChild(string path, int count);

/// <summary>A long list of records in a scroll view, shown by a few rows.</summary>
public sealed class SimpleWrapContent : RecycledList
{
    private IReadOnlyList<WrapContentData> data = [];
    private bool instantiate;

    public IReadOnlyList<WrapContentData> GetData() => data;

    /// <summary>Shows a list from its start. Rows are created once, or come from the template.</summary>
    public void Setup(IReadOnlyList<WrapContentData> data, WraptContentInstantiateChild? rows = null)
    {
        if (!instantiate && rows != null)
            MakeRows(rows);
        this.data = data;
        Fill(data.Count);
    }

    protected override void ShowItem(SceneObject row, int index) => row.Get<SimpleWraptContentRowView>()!.Show(data[index], index);

    private void MakeRows(WraptContentInstantiateChild rows)
    {
        instantiate = true;
        if (Templates.Find(rows.path) is not { } template)
        {
            Log.Error($"wrap content child path not found: {rows.path}");
            return;
        }
        // Fewer rows than the view has room for would leave holes.
        for (var i = 0; i < Math.Max(rows.count, NeededRows); i++)
            TemplateUtils.InstantiateTemplate(Owner, template).Name = $"{i}";
    }
}

/// <summary>One recycled row; the list assigns it different records.</summary>
public abstract class SimpleWraptContentRowView : View
{
    protected int index { get; private set; }
    protected WrapContentData data { get; private set; } = null!;

    public void Show(WrapContentData data, int index)
    {
        (this.data, this.index) = (data, index);
        OnShow(data, index);
    }

    protected abstract void OnShow(WrapContentData data, int index);
}
