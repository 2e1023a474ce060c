namespace Vitrail.Game.Tests;

public sealed class InventoryListTests : PopupRun
{
    private readonly MainCharacterData hero = new();

    private sealed class Rows : AbsRowLogic
    {
        public override AbsInventoryItemView AttachComponent(SceneObject cell) => cell.Add<Cell>();
    }

    private sealed class Cell : AbsInventoryItemView
    {
        protected override void OnShow(ICollectData data) => Owner.Name = $"{data.CollectId}";

        protected override IEnumerable<IOverlay> Overlay() =>
            [new Mark(this, "locked", 3), new Mark(this, "new", 1), new Mark(this, "never", 9)];
    }

    private sealed class Mark(Cell cell, string text, int priority) : IOverlay
    {
        public bool IsEnable => text != "never";
        public int Priority => priority;

        public void OnEnable() => cell.Owner.Tag += text;

        public void OnDisable() => cell.Owner.Tag = "";
    }

    private sealed class Store : AbsInventoryView
    {
        protected override AbsRowLogic GetRowLogic { get; } = new Rows();

        public ScrollView Scroll => scrollView;
        public string Seen =>
            string.Join(" ", from cell in Owner.GetAllInChildren<Cell>() let id = cell.collectData!.CollectId orderby id select id);

        public string? NameAt(int row, int column) => wraptContent.GetItemInRow(row, column)?.Name;

        public bool ShowsEmptyNotice => Owner.GetInChildren<ShortcutFindItem>() != null;
    }

    private static Store Open()
    {
        var screen = Kit.Group("screen").With(new Store()).With(Kit.List("scrollView").Size(500, 194));
        screen.Parent = CameraUtils.GetCamera(CameraGroup.UI_1);
        return screen.Get<Store>()!;
    }

    private static List<ICollectData> Things(int count) =>
        [.. from id in Enumerable.Range(1, count) select new EquipmentCollectData(new(), id)];

    [Fact]
    public void Every_item_of_a_long_inventory_is_at_its_position()
    {
        var store = Open();
        store.Show(Things(200));
        Assert.Equal("1 2 3 4 5 6 7 8 9 10 11 12 13 14 15", store.Seen);
        Assert.Equal("locked", store.Owner.GetInChildren<Cell>()!.Owner.Tag);

        // Each row is right within the call, down to the end and back.
        for (var row = 0; row < 38; row++)
            Check(row);
        for (var row = 37; row >= 0; row--)
            Check(row);

        store.Show(Things(7));
        Assert.Equal(("1 2 3 4 5 6 7", null), (store.Seen, store.NameAt(1, 2)));
        store.Show([]);
        Assert.Equal(("", true), (store.Seen, store.ShowsEmptyNotice));

        void Check(int row)
        {
            store.Scroll.Position = new(0, row * 97);
            for (var column = 0; column < 5; column++)
                Assert.Equal($"{row * 5 + column + 1}", store.NameAt(row, column));
        }
    }

    [Fact]
    public void A_full_inventory_asks_for_room_first()
    {
        var asked = new List<Action<bool>>();
        var room = new ShowBuySlotInventorySignal();
        room.AddListener((_, answer) => asked.Add(answer));
        Binder.BindValue(room);
        var received = new List<string>();
        void Enter() =>
            InventoryUtils.CheckInventoryIsFull(
                Binder,
                hero,
                () => received.Add("on"),
                () => received.Add("bought"),
                bought => received.Add($"failed {bought}")
            );

        hero.inventoryData.AddSlot(SlotInventoryType.Equipment, 1, AddReason.CharacterInit);
        Enter();
        hero.inventoryData.AddEquipment(new());
        Enter();
        asked[0](false);
        Assert.True(Popups.IsShowPopup<TooltipPopup>() || Scenes.FindFirst<TooltipPopup>() != null);
        hero.inventoryData.AddSlot(SlotInventoryType.Equipment, 5, AddReason.BuySlotInventory);
        asked[0](true);
        Assert.Equal(["on", "failed False", "bought"], received);

        InventoryUtils.CheckInventoryIsFull(
            Binder,
            new(),
            () => received.Add("on"),
            showPopupBuy: false,
            onFailed: () => received.Add("full")
        );
        Assert.Equal(("full", 1), (received[^1], asked.Count));

        InventoryUtils.SaveLogBuySlot(SlotInventoryType.Pet, hero);
        InventoryUtils.SaveLogBuySlot(SlotInventoryType.Pet, hero);
        Assert.Equal(
            (2, 0),
            (InventoryUtils.GetCountBuy(SlotInventoryType.Pet, hero), InventoryUtils.GetCountBuy(SlotInventoryType.Equipment, hero))
        );
    }

    [Fact]
    public void Materials_are_listed_from_the_rarest_on()
    {
        var inventory = hero.inventoryData;
        (EquipmentType Type, Rarity Rarity, int Count)[] stacks =
        [
            (EquipmentType.Helmet, Rarity.Common, 1),
            (EquipmentType.Weapon, Rarity.Rare, 1),
            (EquipmentType.Ring, Rarity.Rare, 2),
            (EquipmentType.Pant, Rarity.Ultimate, 0),
        ];
        foreach (var (type, rarity, count) in stacks)
            inventory.GetEquipmentFragmentCollectData(new(type, rarity)).Add(count, AddReason.Dissemble);

        Assert.Equal("Ring Weapon Helmet", Listed(EquipmentRarityFilter.All));
        Assert.Equal("Ring Weapon", Listed(EquipmentRarityFilter.Rare));
        Assert.Equal("", Listed(EquipmentRarityFilter.Ultimate));

        string Listed(EquipmentRarityFilter filter) =>
            string.Join(
                " ",
                from EquipmentFragmentCollectData stack in inventory.GetCollectDatas(
                    CollectType.EquipmentFragment,
                    new FragmentComparer(),
                    new GetFragmentByRarityRule(filter)
                )
                select stack.fragmentId.equipmentType
            );
    }
}
