namespace Vitrail.Lobby;

/// <summary>A scrolling inventory. A screen derives one for each kind of thing, and hands it the filtered and sorted list.</summary>
public abstract class AbsInventoryView : View
{
    /// <summary>The left offset that corresponds to the scroll view's own padding.</summary>
    private const int DefaultLeftAnchor = 9;

    [Child]
    protected readonly ScrollView scrollView;

    private ShortcutFindItem shortcutFindItem;
    private int subTabType;
    private ShortcutFindItem.FindItemType shortcutType = ShortcutFindItem.FindItemType.INVENTORY;

    public SceneObject? FirstItem => wraptContent.RowViews.FirstOrDefault()?.ItemViews.FirstOrDefault(cell => cell.Owner.Active)?.Owner;

    protected IReadOnlyList<ICollectData> collectdata { get; private set; } = [];

    protected InventoryWrapContent wraptContent { get; private set; }

    protected abstract AbsRowLogic GetRowLogic { get; }

    /// <summary>Whether an empty inventory shows a hint.</summary>
    protected virtual bool IsShowShortCut => true;

    /// <summary>The grid's offset from the left edge of the scroll view; larger values indent it.</summary>
    protected virtual int LeftAnchorAbsolute => DefaultLeftAnchor;

    /// <summary>Its offset from the top edge, upwards; negative values leave room above the first row.</summary>
    protected virtual int TopAnchorAbsolute => 0;

    public void Show(
        IReadOnlyList<ICollectData> list,
        int subTabType = 0,
        ShortcutFindItem.FindItemType shortcutType = ShortcutFindItem.FindItemType.INVENTORY
    ) =>
        this.WaitUntilFinshRegister(() =>
        {
            Owner.Active = true;
            (collectdata, this.subTabType, this.shortcutType) = (list, subTabType, shortcutType);
            OnShowInventory(list);
            wraptContent.Setup(GetRowLogic, list);
            if (list.Count == 0 && IsShowShortCut)
                shortcutFindItem.Show(shortcutType, subTabType);
            else
                shortcutFindItem.Hide();
        });

    /// <summary>Shows the same list again, after its things have changed.</summary>
    public void ReShow() => this.WaitUntilFinshRegister(() => Show(collectdata, subTabType, shortcutType));

    public void MarkSelected(ICollectData? selected)
    {
        for (var row = 0; row < wraptContent.RowViews.Count; row++)
        {
            var cells = wraptContent.RowViews[row].ItemViews;
            for (var i = 0; i < cells.Count; i++)
                cells[i].Get<ItemCell>()!.IsSelected = selected != null && cells[i].collectData == selected;
        }
    }

    /// <summary>Shows a changed list without scrolling back to its start.</summary>
    public void Refresh(IReadOnlyList<ICollectData> list)
    {
        var position = scrollView.Position;
        Show(list, subTabType, shortcutType);
        scrollView.Position = position;
        scrollView.ClampToBounds();
    }

    protected virtual void OnShowInventory(IReadOnlyList<ICollectData> list) { }

    protected override void OnCreated()
    {
        base.OnCreated();
        scrollView.Indent = new(LeftAnchorAbsolute - DefaultLeftAnchor, -TopAnchorAbsolute);
        wraptContent = SceneObject.Create("WrapContent", scrollView.Content).Add<InventoryWrapContent>();
        shortcutFindItem = TemplateUtils.InstantiateTemplate(scrollView.Owner, AssetPaths.SHORTCUT_FIND_ITEM)!.Get<ShortcutFindItem>()!;
        shortcutFindItem.Hide();
    }
}
