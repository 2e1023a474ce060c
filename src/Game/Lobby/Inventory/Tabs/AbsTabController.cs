namespace Vitrail.Lobby;

/// <summary>How a bar lays out its tabs.</summary>
/// <param name="ItemSize">Units from one tab to the next.</param>
/// <param name="AttachPanel">The bar gets a panel of its own.</param>
/// <param name="TexType">Given to every <see cref="FontSize"/> in the tabs.</param>
public sealed record TabBarLayout(
    TabType TabType,
    int ItemSize,
    Arrangement Arrangement = Arrangement.Horizontal,
    Pivot Pivot = Pivot.Center,
    bool AttachPanel = false,
    TextType TexType = TextType.Default
);

/// <summary>
/// A bar of tabs, one of which is chosen. A screen names its tabs by an enumeration and derives the tab's view; the bar is positioned at
/// its container.
/// </summary>
public abstract class AbsTabController<T, TView>
    where T : struct, Enum
    where TView : AbsTabView<T>, new()
{
    private readonly List<TView> tabViews = [];
    private readonly IReadOnlyList<TabInitInfo<T>> tabInitInfos;
    private readonly Grid grid;

    protected AbsTabController(SceneObject tabContainer, IReadOnlyList<TabInitInfo<T>> tabInitInfos, TabBarLayout layout)
    {
        this.tabInitInfos = tabInitInfos;
        var bar = SceneObject.Create("TabGrid", tabContainer);
        grid = bar.Add(
            new Grid
            {
                CellWidth = layout.ItemSize,
                CellHeight = layout.ItemSize,
                Arrangement = layout.Arrangement,
                Pivot = layout.Pivot,
            }
        );
        if (layout.AttachPanel)
            bar.Add(new Panel { Depth = tabContainer.GetInParents<Panel>()?.Depth ?? 0 });
        foreach (var info in tabInitInfos)
        {
            var tab =
                TemplateUtils.InstantiateTemplate(bar, layout.TabType.GetPath())
                ?? throw new ArgumentException($"There is no tab {layout.TabType}");
            tab.Name = $"tab_{info.Type}";
            var view = tab.Add<TView>();
            view.Init(info.Type, OnSelect);
            view.Lock(info.IsLock);
            foreach (var text in tab.GetAllInChildren<FontSize>(includeInactive: true))
                text.textType = layout.TexType;
            tabViews.Add(view);
        }
        grid.Reposition();
    }

    public IReadOnlyList<TView> TabViews => tabViews;

    /// <summary>The chosen tab. Setting it counts from the next <see cref="Show"/> on.</summary>
    public T curSelect { get; set; }

    /// <summary>Runs before what any tab does when it is chosen.</summary>
    public Action? onSelectTabSecondAction { get; set; }

    /// <summary>Shows the tabs that there are and chooses the last chosen one again. Without a validator they stay as they were.</summary>
    public void Show(ITabValidator<T>? validator = null)
    {
        if (validator != null)
        {
            foreach (var tab in tabViews)
                tab.Owner.Active = validator.IsValid(tab.tabType);
            grid.Reposition();
        }
        SelectTab(curSelect);
        foreach (var tab in tabViews)
            tab.OnShow();
        OnShow();
    }

    public void SelectTab(T type)
    {
        foreach (var tab in tabViews)
            tab.OnChangeTab(type);
    }

    public void SetUiGrid(Arrangement arrangement)
    {
        grid.Arrangement = arrangement;
        grid.Reposition();
    }

    public void SetUiGrid(Pivot pivot)
    {
        grid.Pivot = pivot;
        grid.Reposition();
    }

    public void SetUiGrid(int width, int height)
    {
        (grid.CellWidth, grid.CellHeight) = (width, height);
        grid.Reposition();
    }

    protected virtual void OnShow() { }

    private void OnSelect(T type)
    {
        curSelect = type;
        foreach (var info in tabInitInfos)
        {
            if (!info.Type.Equals(type))
                continue;
            onSelectTabSecondAction?.Invoke();
            info.OnClick(type);
        }
    }
}
