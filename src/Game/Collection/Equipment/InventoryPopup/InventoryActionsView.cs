/*
 * Handles the buttons that act on the whole inventory, by dispatching signals rather than changing
 * data itself. Selling and merging go through a confirmation: the sale picks pieces in a popup and
 * then asks, while the merge first asks for its results, shows them, and dispatches again to carry
 * them out. Auto-equip and dismantle hand over to their own popups at once.
 */
namespace Vitrail.Collection;

/// <summary>The actions on the whole inventory: auto-equip, merge, dismantle and sell all.</summary>
public sealed class InventoryActionsView : View
{
    private const string MergeEffectPath = "Effect/Effect_UI/Prefab/Upgrade_Evolve/UpgradeSuccessful";

    /// <summary>
    /// InventoryPopup returns the focus to this button each time it is shown.
    /// </summary>
    [Child]
    public readonly Button btnAutoEquip;

    [Child]
    public readonly Button btnMerge;

    [Child]
    private readonly Button btnRecycle;

    [Child]
    private readonly Button btnSellAll;

    /// <summary>
    /// Made at the first merge and replayed after that.
    /// </summary>
    private SceneObject? mergeVfx;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    [Inject]
    private MergeEquipmentSignal MergeEquipmentSignal { get; set; }

    [Inject]
    private SellAllEquipmentSignal SellAllEquipmentSignal { get; set; }

    [Inject]
    private ShowAutoEquipEquipmentPopupSignal ShowAutoEquipEquipmentPopupSignal { get; set; }

    [Inject]
    private ShowSelectAllEquipmentPopupSignal ShowSelectAllEquipmentPopupSignal { get; set; }

    [Inject]
    private ShowDissembleEquipmentPopupSignal ShowDissembleEquipmentPopupSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public void AutoEquip() =>
        ShowAutoEquipEquipmentPopupSignal.Dispatch(AbsAutoEquipEquipmentToCharacterParameter.OfStrongest(Hero, ConfigManager));

    public void Merge()
    {
        // The same list goes out as UsedUp and into the callback, so whatever the signal's handler
        // adds before it calls back reaches the confirmation popup.
        List<EquipmentCollectData> usedUp = [];
        // ForceInvoke is false here to get results for the question. Only PerformMerge sends true.
        MergeEquipmentSignal.Dispatch(new(results => ConfirmMerge(results, usedUp), ForceInvoke: false) { UsedUp = usedUp });
    }

    private void ShowPopupSellAll() => ShowSelectAllEquipmentPopupSignal.Dispatch(new(ConfirmSellAll));

    public void ConfirmSellAll(List<EquipmentCollectData> pieces)
    {
        // Nothing was picked, so there is nothing to ask. This also keeps the Max in QuestionOf
        // from running on an empty list.
        if (pieces.Count == 0)
            return;
        // A single piece gets a question of its own. Two or more share one with their count, total
        // income and highest rarity.
        var question = pieces is [var piece] ? EquipmentUtils.GetSellQuestion(piece, Hero, ConfigManager) : QuestionOf(pieces);
        // The sale is dispatched only from the confirm callback, so cancelling leaves the pieces
        // alone.
        ShowConfirmPopupSignal.Dispatch(
            new(question, LocalizationText.GetString("SELL"), LocalizationText.CANCEL, () => SellAllEquipmentSignal.Dispatch(pieces))
            {
                StartsOnLeft = true,
            }
        );
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnAutoEquip.Clicked += AutoEquip;
        btnMerge.Clicked += Merge;
        btnRecycle.Clicked += Dismantle;
        btnSellAll.Clicked += ShowPopupSellAll;
    }

    private string QuestionOf(List<EquipmentCollectData> pieces)
    {
        // Incomes are summed before formatting: three pieces at 100, 200 and 50 are offered as 3
        // pieces for 350.
        var total = pieces.Sum(piece => EquipmentUtils.GetSellIncome(piece, Hero, ConfigManager));
        var rarity = pieces.Max(piece => piece.equipmentConfigId.rarity);
        return string.Format(
            LocalizationText.GetString("DO_YOU_WANT_SELL_LIST_EQUIPMENT"),
            pieces.Count,
            total.ToNumberQuantityFormat(),
            Markup.Colored(EquipmentUtils.ShowLbRarity(rarity), rarity.ToColor())
        );
    }

    private void ConfirmMerge(List<AbsRewardLogic> results, List<EquipmentCollectData> usedUp)
    {
        // No results means there is nothing to confirm, so a tooltip replaces the popup.
        if (results.Count == 0)
        {
            ShowTooltipPopupSignal.Dispatch(new(EquipmentUtils.NothingToMerge));
            return;
        }

        var question = new ShowConfirmPopupParameter(
            LocalizationText.GetString("MERGE_CONFIRMATION_CONTENT"),
            LocalizationText.GetString("BTN_CONFIRM"),
            LocalizationText.CANCEL,
            PerformMerge,
            showTitle: true,
            lbTitle: LocalizationText.GetString("MERGE_CONFIRMATION_TITLE")
        );
        // The popup path and the objects to display must be set before the dispatch, as they
        // travel with the parameter.
        question.ForceSetPathPopup(AssetPaths.MERGE_CONFIRM_POPUP);
        question.SetObjects(results, usedUp);
        ShowConfirmPopupSignal.Dispatch(question);
    }

    private void PerformMerge()
    {
        // The results were shown in the confirmation already, so this callback does nothing with
        // them.
        MergeEquipmentSignal.Dispatch(new(_ => { }, ForceInvoke: true));
        SoundManager.instance.PlaySfx(Sfx.CraftingEquipmentSuccess);
        (mergeVfx ??= WidgetEffects.Create(btnMerge.Owner, MergeEffectPath)).PlayFx();
    }

    private void Dismantle()
    {
        // The dismantle popup takes the shown inventory as its argument, so without one the click
        // does nothing.
        if (PopupManager.GetPopupShow<InventoryPopup>() is { } inventory)
            ShowDissembleEquipmentPopupSignal.Dispatch(new(inventory));
    }
}
