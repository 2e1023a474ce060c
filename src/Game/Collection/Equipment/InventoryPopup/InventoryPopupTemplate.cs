/*
 * Builds the node trees of the inventory popup and of its material cell. The popup has three
 * columns: the worn pieces around the figure, the owned pieces under their tabs, and the hero
 * sheet with materials and actions. Node names are the link to the views, since fields marked as
 * children, such as lb_attack or btnMerge, bear the same names; renaming one side alone breaks the
 * link. Parts marked hidden here are the ones that the views switch on later.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.INVENTORY_POPUP)]
[Template(AssetPaths.INVENTORY_MATERIAL)]
internal sealed class InventoryPopupTemplate : ITemplate
{
    internal const int SheetWidth = 318;
    /// <summary>
    /// GridWidth is shared by the equipment and costume views, so the column keeps its width when
    /// the tab changes.
    /// </summary>
    private const int SlotSize = 78,
        MaterialSize = 48,
        GridWidth = 486;

    /// <summary>Interface units for one unit of the figure.</summary>
    private const int FigureScale = 165;

    /// <summary>
    /// The class serves two asset paths, and any path other than the material cell gets the whole
    /// popup.
    /// </summary>
    public SceneObject Build(string path) => path == AssetPaths.INVENTORY_MATERIAL ? Kit.Item("material", MaterialSize) : Popup();

    /// <summary>
    /// The stat detail is added beside the row of columns, not inside one. It stays closed until
    /// btnDetail is clicked, as OnShowPopup hides it.
    /// </summary>
    private static SceneObject Popup() =>
        Kit.Page("InventoryPopup", Kit.ResourceBar("EQUIPMENT"), Kit.Row(Worn(), Owned(), Sheet()))
            .With(CharacterStatDetailTemplate.Make("characterStatDetail"))
            .With(new InventoryPopup());

    /// <summary>
    /// Equipment slots form the outer columns, and the two costume columns stand next to the
    /// figure. The costume columns start hidden, and the popup tells this view of each tab change
    /// through ShowTab.
    /// </summary>
    private static SceneObject Worn() =>
        Kit.Column(
                "characterEquipmentView",
                Kit.Row(
                        Slots(
                            "leftSlots",
                            Slot(EquipmentType.Weapon),
                            Slot(EquipmentType.Helmet),
                            Slot(EquipmentType.ChestArmor),
                            Slot(EquipmentType.Pant)
                        ),
                        Slots("clothesSlots", Slot(CostumeType.Head), Slot(CostumeType.Body)).Hidden(),
                        Stage(),
                        Slots("skinSlots", Slot(CostumeType.Weapon1), Slot(CostumeType.Weapon2), Slot(CostumeType.Weapon3)).Hidden(),
                        Slots(
                            "rightSlots",
                            Kit.Equipment("subEquipmentView", SlotSize, hasSkills: true),
                            Slot(EquipmentType.Amulet),
                            Slot(EquipmentType.Ring),
                            Slot(EquipmentType.Wing),
                            Kit.Equipment("petEquipmentView", SlotSize),
                            Kit.IconButton("petButtonSlot", "paw", Tone.Blue)
                        )
                    )
                    .Gap(0),
                Kit.Text("lbCp", TextLook.Title).Size(360, 40).With(new PowerLabel())
            )
            .With(new CharacterEquipmentView());

    /// <summary>The slots lie over a wide cape or weapon.</summary>
    private static SceneObject Slots(string name, params SceneObject[] slots) => Kit.Column(name, slots).Gap(14).Align(Pivot.Top).Depth(2);

    /// <summary>
    /// Of these slots only the weapon shows its skills on the slot itself; those of the other six
    /// types are listed on the hero sheet. The name comes from the enum, as in slot_Helmet.
    /// </summary>
    private static SceneObject Slot(EquipmentType type) =>
        Kit.Equipment($"slot_{type}", SlotSize, hasSkills: type == EquipmentType.Weapon)
            .With(new InventoryEquipmentViewNotify { equipmentType = type });

    /// <summary>
    /// The argument's enum type picks this overload, so CostumeType.Head gives costume_Head with a
    /// costume view in place of the equipment one.
    /// </summary>
    private static SceneObject Slot(CostumeType type) =>
        Kit.Equipment($"costume_{type}", SlotSize).With(new CostumeSlotView { costumeType = type });

    /// <summary>
    /// The figure is placed at -230 and the pedestal at -235, so its origin is 5 units above the
    /// pedestal's. Move both together. The swap button has the same depth as the slots, which keeps
    /// it over a wide figure.
    /// </summary>
    private static SceneObject Stage() =>
        Kit.Group("stage", 224, 530)
            .With(
                Kit.Pedestal("pedestal", 250).At(0, -235),
                new SceneObject("heroFigure", new HeroFigureView()).At(6, -230).Scaled(FigureScale),
                Kit.IconButton("buttonSwapWeapon", "refresh", Tone.Blue).With(new ButtonSwapWeapon()).Dock(Pivot.Top, 0, 16).Depth(2)
            );

    /// <summary>
    /// The grid starts visible and the set list hidden, and InventoryEquipmentView swaps them by
    /// category. The empty "tab" group only reserves the height of the tabs, which are made when
    /// the tab controller is.
    /// </summary>
    private static SceneObject Owned() =>
        Kit.Frame(
                "owned",
                Kit.Column(
                        "inventoryEquipmentView",
                        Kit.Group("tab", GridWidth, EquipmentTabTemplate.Height),
                        Kit.Column("equipmentInventoryView", Kit.List("scrollView").Stretch()).Grow().With(new EquipmentInventoryView()),
                        Kit.List("setView", Kit.Column("table").Gap(8)).With(new InventorySetEquipmentView()).Hidden()
                    )
                    .Gap(8)
                    .Width(GridWidth)
                    .Grow()
                    .With(new InventoryEquipmentView()),
                InventoryCostumeTemplate.Make("inventoryCostumeView", GridWidth).Hidden(),
                Kit.InventoryTabs("inventoryTabView", "EQUIPMENT", "COSTUME", Kit.Capacity(new EquipmentCapacityView()))
            )
            .Padding(16)
            .Gap(6);

    /// <summary>
    /// The skill grid takes its cell count from HeroSheetView, so 12 cells in 6 columns make two
    /// rows. A row needs 6 × 42 plus 5 gaps of 4, which is 272 of the 318 units of SheetWidth,
    /// leaving 46 for the frame. Larger cells or more columns must fit in that. The spacer takes up
    /// the free height and keeps the actions at the bottom, even when the materials are hidden.
    /// </summary>
    private static SceneObject Sheet() =>
        Kit.Frame(
                "sheet",
                Kit.Column(
                        "heroSheet",
                        Identity(),
                        Kit.Column(
                                Stat("lb_attack", "sword", "STAT_Atk"),
                                Stat("lb_def", "shield", "STAT_Def"),
                                Stat("lb_hp", "heart", "STAT_Hp")
                            )
                            .Gap(4),
                        Kit.Text("lb_skills", "SKILLS", TextLook.Heading).Align(Pivot.Left),
                        Kit.Grid(
                                "passiveSkills",
                                6,
                                Enumerable
                                    .Range(0, HeroSheetView.SkillCount)
                                    .Select(i => Kit.Skill($"passive_{i}", 42).With(new OneShotEffect(OneShotEffect.Sparkle)))
                            )
                            .Gap(4)
                    )
                    .Gap(10)
                    .With(new HeroSheetView()),
                Materials(),
                Kit.Spacer(),
                Kit.Column(
                        "actions",
                        ActionButton(Kit.Button("btnAutoEquip", "BTN_AUTO_EQUIP"), new InventoryAutoEquipNotify()),
                        ActionButton(Kit.Button("btnMerge", "MERGE_CONFIRMATION_TITLE", Tone.Blue, height: 46), new InventoryMergeNotify()),
                        Kit.Row(
                                ActionButton(Kit.Button("btnRecycle", "DISSEMBLE", Tone.Violet, height: 46), new InventoryRecycleNotify())
                                    .Grow(),
                                Kit.Button("btnSellAll", "SELL", Tone.Red, height: 46).Grow()
                            )
                            .Gap(10)
                            .Stretch()
                    )
                    .Gap(10)
                    .With(new InventoryActionsView())
            )
            .Width(SheetWidth);

    /// <summary>
    /// The "table" row is where InventoryMaterialsView puts its cells. It scrolls sideways, so many
    /// stacks do not make the sheet taller.
    /// </summary>
    private static SceneObject Materials() =>
        Kit.List("materials", Kit.Row("table").Gap(6), ScrollAxis.Horizontal).With(new InventoryMaterialsView());

    /// <summary>
    /// Adds a red dot at the corner together with the notifier for that button. The sell button is
    /// built without this helper and so has no dot.
    /// </summary>
    private static SceneObject ActionButton(SceneObject button, AbsIconNotify notify) =>
        button.Stretch().With(Kit.RedDot().Dock(Pivot.TopRight, 15, -4)).With(notify);

    /// <summary>
    /// The detail button sits inside the hero sheet, but InventoryPopup holds the field for it and
    /// handles its click. Keep its name when moving it.
    /// </summary>
    private static SceneObject Identity() =>
        Kit.Row(
            AvatarContainer.Build("heroAvatar", 76).With(new AvatarCircleContainer()),
            Kit.Column(
                    Kit.Text("lb_name", TextLook.Heading),
                    Kit.Text("lb_level", TextLook.Strong),
                    Kit.Row(Kit.Icon("sp_time", "clock", 18), Kit.Text("lb_playTime", TextLook.Small)).Gap(4)
                )
                .Gap(2)
                .Grow(),
            Kit.IconButton("btnDetail", "info", size: 40)
        );

    /// <summary>
    /// The label argument names the value text, which HeroSheetView fills, while name is the text
    /// key of the caption. The icon and caption have the same node names in each strip, so only the
    /// value can be told apart by name.
    /// </summary>
    private static SceneObject Stat(string label, string icon, string name) =>
        Kit.Strip("stat", Kit.Icon("sp_stat", icon, 24), Kit.Text("lb_stat", name).Grow(), Kit.Text(label, TextLook.Value)).Gap(8);
}
