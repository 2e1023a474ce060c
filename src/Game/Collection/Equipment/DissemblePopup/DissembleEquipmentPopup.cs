/*
 * Moves pieces of one equipment category from a grid of candidates to a grid of chosen ones, shows
 * their summed return and dispatches the dismantling. A click in either grid travels as a signal
 * to DissembleEquipmentMediator, which calls the popup to toggle the piece; TrashSelectItemSignal
 * leads back to OnTrashEquipmentRefresh. The candidate side tells whether a piece is selected,
 * while the chosen side supplies the count, the yield and the pieces to dismantle, so both must
 * change together. OnCreated has to build both sides before a tab is selected, because selecting
 * one refills them.
 */
namespace Vitrail.Collection;

/// <summary>Dismantles several pieces of one category at once, and previews what they return.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>, BackTo<ReShowWorldMapPopupSignal>(From = typeof(WorldmapPopup))]
public sealed class DissembleEquipmentPopup : AbsPopup<ShowDissembleEquipmentParameter>
{
    private const int MAX_QUICK_SELECT_ITEM = RecycleSelectionDissembleInventoryView.MaxSelection;

    /// <summary>
    /// The order of the keys is the order in which the tabs are handed to the controller. Stat
    /// picks the essence and catalyst of the preview, so it must be Atk, Def or Hp, or the
    /// conversions in SumYield throw.
    /// </summary>
    private static readonly OrderedDictionary<EquipmentCategory, (CharacterEquipmentSubTabType SubTab, StatType Stat)> Tabs = new()
    {
        [EquipmentCategory.Weapon] = (CharacterEquipmentSubTabType.AllWeapon, StatType.Atk),
        [EquipmentCategory.Armor] = (CharacterEquipmentSubTabType.AllArmor, StatType.Def),
        [EquipmentCategory.Accessory] = (CharacterEquipmentSubTabType.AllAccessory, StatType.Hp),
        [EquipmentCategory.Wing] = (CharacterEquipmentSubTabType.AllWing, StatType.Atk),
    };

    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly InventoryTabView inventoryTabView;

    [Child]
    private readonly SceneObject tabContainer;

    [Child]
    private readonly RecycleSelectionInventoryView recycleInventory;

    [Child]
    private readonly TrashInventoryView trashInventory;

    [Child]
    private readonly List<ItemView> yield;

    [Child]
    private readonly Label lb_count;

    [Child]
    private readonly Button btnSell;

    [Child]
    private readonly Button btnClose;

    [Child]
    private readonly Button btnDeselect;

    [Child]
    private readonly Button btnQuickSelect;

    private InventoryEquipmentTabController tabController;
    private IDissembleInventoryView recycleSelectionDissemble;
    private IDissembleInventoryView trashDissemble;
    private EquipmentCategory mainTab = EquipmentCategory.Weapon;
    private AbsPopup source;
    private OneShotEffect successEffect;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private TrashSelectItemSignal TrashSelectItemSignal { get; set; }

    [Inject]
    private DissembleEquipmentSignal DissembleEquipmentSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public int TotalItemSelected => trashDissemble.AllEquipmentSelect.Count;

    protected override bool EnableBack => true;

    /// <summary>Returns to the screen that opened this one.</summary>
    public void Close()
    {
        Hide();
        source.ReShow();
    }

    /// <summary>Adds the piece to the selection or takes it out, from either list.</summary>
    public void RecycleSelectionSelectEquipment(EquipmentCollectData piece)
    {
        // Read before SelectEquipment changes the selection; the one answer decides both the limit
        // check and the new mark.
        var isSelected = recycleSelectionDissemble.AllEquipmentSelect.Contains(piece);
        // Only adding is limited, so a piece can still be taken out at the maximum.
        if (!isSelected && RefuseIfFull())
            return;
        recycleInventory.SetMark(piece, !isSelected);
        recycleSelectionDissemble.SelectEquipment(piece);
    }

    public void TrashSelectEquipment(EquipmentCollectData piece)
    {
        // A selected piece goes through the same toggle as a click on a candidate, which also
        // clears its mark there; any other piece is ignored.
        if (recycleSelectionDissemble.AllEquipmentSelect.Contains(piece))
            RecycleSelectionSelectEquipment(piece);
    }

    public void OnTrashEquipmentRefresh()
    {
        // Pairs by position: blood, essence, catalyst, as SumYield returns them. Zip stops at the
        // shorter side, so a fourth reward would need a fourth item view to be seen.
        foreach (var (view, total) in yield.Zip(SumYield()))
            view.ShowWithTooltip(total, Hero, ConfigManager);
        lb_count.Text = $"{TotalItemSelected}/{MAX_QUICK_SELECT_ITEM}";
        // With nothing selected both buttons are switched off, which keeps Sell from being clicked
        // with an empty list.
        btnSell.Owner.Active = btnDeselect.Owner.Active = TotalItemSelected > 0;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        trashDissemble = new TrashDissembleInventoryView(TrashSelectItemSignal, trashInventory);
        // Takes SelectEquipment of the chosen side as a callback, so trashDissemble has to exist
        // first.
        recycleSelectionDissemble = new RecycleSelectionDissembleInventoryView(
            trashDissemble.SelectEquipment,
            recycleInventory,
            Hero,
            ConfigManager
        );
        successEffect = trashInventory.Owner.Add(new OneShotEffect(OneShotEffect.UpgradeSuccessful));
        btnClose.Clicked += Close;
        btnSell.Clicked += Sell;
        btnDeselect.Clicked += Deselect;
        btnQuickSelect.Clicked += QuickSelect;
        tabController = new(tabContainer, [.. Tabs.Keys.Select(tab => new TabInitInfo<EquipmentCategory>(tab, OnSelectTab))]);
        inventoryTabView.Init(() => { }, RefuseRightTab);
        resourceBar.AddListenerWhenBack(() => BackPopup());
    }

    protected override void OnShowPopup(ShowDissembleEquipmentParameter parameter)
    {
        source = parameter.Source;
        resourceBar.EnableInventoryPopup();
        tabController.SelectTab(EquipmentCategory.Weapon);
        inventoryTabView.ForceInvokeLeft();
        Metrics.Recycle.SendEnter(Hero, ConfigManager);
    }

    private void OnSelectTab(EquipmentCategory tab)
    {
        mainTab = tab;
        UpdateInventory();
    }

    /// <summary>Also clears the selection.</summary>
    private void UpdateInventory()
    {
        recycleSelectionDissemble.UpdateInventory(Tabs[mainTab].SubTab, mainTab);
        trashDissemble.UpdateInventory(Tabs[mainTab].SubTab, mainTab);
        OnTrashEquipmentRefresh();
    }

    private void Deselect()
    {
        recycleSelectionDissemble.ClearAllSelect();
        trashDissemble.ClearAllSelect();
        OnTrashEquipmentRefresh();
    }

    private void QuickSelect()
    {
        // Stops only a selection that is already full; how many pieces get added is left to the
        // candidate side, whose MaxSelection is the same limit.
        if (!RefuseIfFull())
            recycleSelectionDissemble.QuickSelectEquipment();
    }

    private void Sell()
    {
        var pieces = trashDissemble.AllEquipmentSelect;
        // Decides only whether the effect plays; the signal is dispatched either way. The check
        // stands before the dispatch because dismantling can change the inventory it reads.
        if (pieces.TrueForAll(Hero.inventoryData.Contains))
            successEffect.Play();
        DissembleEquipmentSignal.Dispatch(pieces);
        // Comes last because it clears the selection that was just dispatched.
        UpdateInventory();
    }

    /// <summary>Blood, and the common essence and catalyst of the category.</summary>
    private AbsRewardLogic[] SumYield()
    {
        var returns = trashDissemble
            .AllEquipmentSelect.SelectMany(piece => EquipmentUtils.GetSellRewards(piece, Hero, ConfigManager))
            .ToList();
        var stat = Tabs[mainTab].Stat;
        var essence = new EquipmentEssenceId(stat.ToEquipmentEssenceType(), Rarity.Common);
        var catalyst = new EquipmentCatalystId(stat.ToEquipmentCatalystType(), Rarity.Common);
        return
        [
            Total(amount => new BloodRewardLogic(amount)),
            Total(amount => new EquipmentEssenceRewardLogic(essence, amount)),
            Total(amount => new EquipmentCatalystRewardLogic(catalyst, amount)),
        ];

        // create(0) serves as a pattern: IsSameInfo picks the returns that match it, and their
        // paid amounts are added up. Two matching returns of 3 and 2 with bonuses of 1 and 0 give
        // create(6); no match gives create(0), so the preview keeps its three entries.
        AbsRewardLogic Total(Func<int, AbsRewardLogic> create) => create(returns.Where(create(0).IsSameInfo).Sum(PaidAmount));

        int PaidAmount(AbsRewardLogic reward) =>
            reward.Quantity() + RewardUtils.GetEquipmentBonus(reward, AddReason.SellEquipment, Hero, ConfigManager);
    }

    private bool RefuseIfFull()
    {
        // With one place left a piece may still be added; at the maximum the player gets a tooltip
        // and the caller has to stop.
        if (TotalItemSelected < MAX_QUICK_SELECT_ITEM)
            return false;
        ShowTooltipPopupSignal.Dispatch(new(string.Format(LocalizationText.GetString("RECYCLE_NOTI_2"), MAX_QUICK_SELECT_ITEM)));
        return true;
    }

    private void RefuseRightTab()
    {
        ShowTooltipPopupSignal.Dispatch(new(LocalizationText.COMING_SOON));
        // The callback given to Init for the left tab is empty, so going back does not reload the
        // grids or clear the selection.
        inventoryTabView.ForceInvokeLeft();
    }
}

public sealed class DissembleEquipmentMediator : Mediator<DissembleEquipmentPopup>
{
    [Inject]
    private OnRecycleSelectionSelectItemSignal OnRecycleSelectionSelectItemSignal { get; set; }

    [Inject]
    private OnTrashSelectItemSignal OnTrashSelectItemSignal { get; set; }

    [Inject]
    private TrashSelectItemSignal TrashSelectItemSignal { get; set; }

    protected override void OnRegister()
    {
        Listen(OnRecycleSelectionSelectItemSignal, view.RecycleSelectionSelectEquipment);
        Listen(OnTrashSelectItemSignal, view.TrashSelectEquipment);
        // The payload is ignored because the refresh reads the whole selection again.
        Listen(TrashSelectItemSignal, _ => view.OnTrashEquipmentRefresh());
    }
}
