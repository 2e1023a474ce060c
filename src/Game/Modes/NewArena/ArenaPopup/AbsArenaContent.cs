namespace Vitrail.Modes;

/// <summary>What one tab of the <see cref="ArenaPopup"/> shows.</summary>
public abstract class AbsArenaContent : View
{
    /// <summary>What the player most likely came for; null if that is to choose a tab.</summary>
    public virtual SceneObject? FirstChoice => null;

    protected ArenaPopup Popup { get; private set; }

    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    public void Init(ArenaPopup popup) => Popup = popup;

    public void Show()
    {
        Owner.Active = true;
        this.WaitUntilFinshRegister(OnShow);
    }

    public void Hide() => Owner.Active = false;

    /// <summary>Shows one row for each item, adding rows from a template as needed and hiding the rest.</summary>
    protected static void Fill<TRow, TItem>(SceneObject table, string template, IReadOnlyList<TItem> items, Action<TRow, TItem> show)
        where TRow : Component
    {
        while (table.Children.Count < items.Count)
            TemplateUtils.InstantiateTemplate(table, template)!.SetLayerOfAll(table.Layer);
        foreach (var (index, row) in table.Children.Index())
        {
            row.Active = index < items.Count;
            if (row.Active)
                show(row.Get<TRow>()!, items[index]);
        }
    }

    protected abstract void OnShow();
}
