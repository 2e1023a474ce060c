namespace Vitrail.Lobby;

/// <summary>A scrolling inventory. A screen derives one for each kind of thing, and hands it the filtered and sorted list.</summary>
public abstract class AbsInventoryView : View
{
    [Child]
    protected readonly ScrollView scrollView;

    private ShortcutFindItem shortcutFindItem;
    private ShortcutFindItem.FindItemType shortcutType = ShortcutFindItem.FindItemType.INVENTORY;

    protected IReadOnlyList<ICollectData> collectdata { get; private set; } = [];

    protected InventoryWrapContent wraptContent { get; private set; }

    protected abstract AbsRowLogic GetRowLogic { get; }

    /// <summary>An empty inventory says so.</summary>
    protected virtual bool IsShowShortCut => true;

    public void Show(
        IReadOnlyList<ICollectData> list,
        ShortcutFindItem.FindItemType shortcutType = ShortcutFindItem.FindItemType.INVENTORY
    ) =>
        this.WaitUntilFinshRegister(() =>
        {
            Owner.Active = true;
            (collectdata, this.shortcutType) = (list, shortcutType);
            OnShowInventory(list);
            wraptContent.Setup(GetRowLogic, list);
            if (list.Count == 0 && IsShowShortCut)
                shortcutFindItem.Show(shortcutType);
            else
                shortcutFindItem.Hide();
        });

    /// <summary>Shows the same list anew, after its things have changed.</summary>
    public void ReShow() => this.WaitUntilFinshRegister(() => Show(collectdata, shortcutType));

    protected virtual void OnShowInventory(IReadOnlyList<ICollectData> list) { }

    protected override void OnCreated()
    {
        base.OnCreated();
        wraptContent = SceneObject.Create("WrapContent", scrollView.Content).Add<InventoryWrapContent>();
        shortcutFindItem = TemplateUtils.InstantiateTemplate(scrollView.Owner, AssetPaths.SHORTCUT_FIND_ITEM)!.Get<ShortcutFindItem>()!;
        shortcutFindItem.Hide();
    }
}
