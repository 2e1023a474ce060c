/*
 * Fills an inventory with generated stacks and shows it in a long list with tabs and a rarity
 * filter. GalleryStorage keeps the last chosen tab and filter; a change to either runs ShowChosen,
 * which queries the inventory with both and passes the result to Show. GalleryMaterialRows
 * supplies the cell component, and GalleryMaterialCell draws one stack. The store is filled before
 * the filter and the tabs are set up, so their first callback finds data.
 */
namespace Vitrail.Showroom;

/// <summary>
/// A store of two hundred stacks, with tabs, a filter and a long list, as the game's inventories use them. It needs the
/// game's context: come here from the title.
/// </summary>
internal sealed class StoragePage : IGalleryPage
{
    public string Name => "A long inventory";

    public SceneObject Build() =>
        Kit.Column(
            "storage",
            Kit.Backdrop(),
            Kit.Frame(
                    "frame",
                    Kit.Group("tabs", height: Look.TabHeight),
                    Kit.List("scrollView").Size(496, 470),
                    Kit.Row("footer", Kit.Text("lb_count", TextLook.Strong).Grow())
                )
                .With(new GalleryStorage())
        );
}

internal sealed class GalleryStorage : AbsInventoryView
{
    /// <summary>
    /// Both the number of fragment stacks made and the right-hand figure of the count; essences
    /// come on top of it.
    /// </summary>
    private const int MaxStacks = 200;

    [Child]
    private readonly SceneObject tabs;

    [Child]
    private readonly Label lb_count;

    [Child]
    private readonly SceneObject footer;

    private readonly InventoryData inventory = new();
    private StorageInventorySubTabType tab;
    private EquipmentRarityFilter filter;

    protected override AbsRowLogic GetRowLogic { get; } = new GalleryMaterialRows();

    protected override void OnCreated()
    {
        base.OnCreated();
        FillStore();
        var filterView = TemplateUtils.InstantiateTemplate(footer, AssetPaths.INVENTORY_FILTER_VIEW)!.Get<InventoryFilterView>()!;
        filterView.ListenOnChange(chosen =>
        {
            filter = chosen;
            ShowChosen();
        });
        // Choosing a tab ends in Show, so the tabs come up only once registration is over.
        this.WaitUntilFinshRegister(() =>
            new StorageInventorySubTabController(
                tabs,
                [
                    new(StorageInventorySubTabType.Fragment, Choose),
                    new(StorageInventorySubTabType.Essence, Choose),
                    new(StorageInventorySubTabType.All, Choose, IsLock: true),
                ]
            ).Show()
        );
    }

    protected override void OnShowInventory(IReadOnlyList<ICollectData> list) => lb_count.Text = $"{list.Count} / {MaxStacks}";

    private void Choose(StorageInventorySubTabType chosen)
    {
        tab = chosen;
        ShowChosen();
    }

    /// <summary>
    /// Anything but Essence shows fragments, All included.
    /// </summary>
    private void ShowChosen() =>
        Show(
            tab == StorageInventorySubTabType.Essence
                ? inventory.GetCollectDatas(CollectType.EquipmentEssence, new EssenceComparer(), new GetEssenceByRarityRule(filter))
                : inventory.GetCollectDatas(CollectType.EquipmentFragment, new FragmentComparer(), new GetFragmentByRarityRule(filter))
        );

    private void FillStore()
    {
        var random = new RandomSource(7);
        // Counts through the ids like digits, type fastest, then rarity, then the third part, so
        // that no two stacks share an id. For i = 100: type 100 % 6 = 4, rarity 16 % 6 + 1 = 5,
        // third part 100 / 36 + 1 = 3. The last, 199, gives 1, 4 and 6.
        for (var i = 0; i < MaxStacks; i++)
            inventory
                .GetEquipmentFragmentCollectData(new((EquipmentType)(i % 6), (Rarity)(i / 6 % 6 + 1), i / 36 + 1))
                .Add(random.Range(1, 60), AddReason.CharacterInit);
        foreach (var rarity in Enum.GetValues<Rarity>())
        foreach (var type in Enum.GetValues<EquipmentEssenceType>())
            inventory.GetEquipmentEssenceCollectData(new(type, rarity)).Add(random.Range(1, 60), AddReason.CharacterInit);
    }
}

internal sealed class GalleryMaterialRows : AbsRowLogic
{
    public override AbsInventoryItemView AttachComponent(SceneObject cell) => cell.Add<GalleryMaterialCell>();
}

/// <summary>Shows the piece that a fragment belongs to.</summary>
internal sealed class GalleryMaterialCell : AbsInventoryItemView
{
    /// <summary>
    /// Indexed by the equipment type's number, so the order must follow the enum from 0 to 5.
    /// </summary>
    private static readonly string[] Icons = ["sword", "helmet", "armour", "trousers", "amulet", "ring"];

    [Child]
    private readonly SceneObject sp_fragment;

    protected override void OnShow(ICollectData data)
    {
        // Set for both kinds, so a cell that showed a fragment loses the mark when it is given an
        // essence.
        sp_fragment.Active = data is EquipmentFragmentCollectData;
        if (data is EquipmentFragmentCollectData fragment)
            cell.Show(Icons[(int)fragment.fragmentId.equipmentType], (int)fragment.fragmentId.rarity, $"{fragment.Quantity}");
        if (data is EquipmentEssenceCollectData essence)
            cell.Show("essence", (int)essence.essenceId.rarity, $"{essence.Quantity}");
    }
}
