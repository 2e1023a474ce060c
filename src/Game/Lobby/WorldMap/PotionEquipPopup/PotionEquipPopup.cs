/*
 * Lists the owned potions of one type and lets the player equip or remove the selected one.
 * OnShowPopup fills owned, ShowOwned pairs it with the item views by position, and Select records
 * the chosen id. Change then sends that id or its type in a signal and closes the popup; the
 * equipment itself is not altered here.
 */
namespace Vitrail.Lobby;

/// <summary>Chooses which of the owned potions of a type is taken into battle.</summary>
public sealed class PotionEquipPopup : AbsPopup<ShowPotionEquipPopupParameter>
{
    /// <summary>
    /// A pool that only grows. After a showing with five potions, one with three reuses views 0 to
    /// 2 and hides the rest.
    /// </summary>
    private readonly List<ItemView> itemViews = [];

    [Child]
    private readonly PressArea mask;

    [Child("btn_close")]
    private readonly Button btnClose;

    [Child("lb_title")]
    private readonly Label lbTitlePopup;

    [Child]
    private readonly SceneObject wgNotifyNotExistAnyItem;

    [Child]
    private readonly SceneObject choice;

    [Child]
    private readonly SceneObject itemGird;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Label lbTitle;

    [Child]
    private readonly Label lbDesc;

    [Child]
    private readonly Button btnChange;

    [Child]
    private readonly Label lb_change;

    private List<PotionConfigId> owned = [];
    /// <summary>
    /// Written by Select and read by Change. A showing without potions leaves the old value, but
    /// then the block with the change button is hidden.
    /// </summary>
    private PotionConfigId potionConfigId;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private EquipPotionSignal EquipPotionSignal { get; set; }

    [Inject]
    private RemovePotionSignal RemovePotionSignal { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnClose);
        mask.Clicked.Add((SceneObject clicked) => Hide(clicked));
        btnChange.Clicked += Change;
    }

    protected override void OnShowPopup(ShowPotionEquipPopupParameter parameter)
    {
        lbTitlePopup.Text = LocalizationText.GetString($"TAB_{parameter.PotionType}".ToUpperInvariant());
        var potions = ConfigManager.GetConfig<PotionConfig>().GetAllSkills(parameter.PotionType, Hero.groupId);
        // Keeps the order of the config and drops the potions of which the hero has none left.
        owned = [.. potions.Select(potion => potion.Id).Where(id => Hero.potionData.GetPotion(id) > 0)];
        choice.Active = owned.Count > 0;
        wgNotifyNotExistAnyItem.Active = !choice.Active;
        // The steps below use entry 0 of both lists, so they need at least one owned potion.
        if (!choice.Active)
            return;

        ShowOwned();
        Select(0);
        Focus.Enter(itemViews[0].Owner);
    }

    private void ShowOwned()
    {
        // AddItemView appends to the list, so the count moves on with each turn: with two views
        // and four potions, it adds indexes 2 and 3.
        while (itemViews.Count < owned.Count)
            AddItemView(itemViews.Count);
        // Zip stops at the end of the shorter list and would leave surplus views showing potions
        // of an earlier type, so all are hidden first.
        itemViews.ForEach(view => view.Hide());
        foreach (var (view, id) in itemViews.Zip(owned))
        {
            view.Show(new PotionRewardLogic(id, Hero.potionData.GetPotion(id)), Hero.CharacterId(), ConfigManager);
            view.ShowWidgetEquip(IsEquipped(id));
        }
    }

    /// <summary>
    /// The click handler keeps the index and not a potion id, because the view serves other potions
    /// in later showings; Select looks the id up in owned at the click.
    /// </summary>
    private void AddItemView(int index)
    {
        var view = TemplateUtils.InstantiateTemplate(itemGird, AssetPaths.ITEM_VIEW)!.Get<ItemView>()!;
        view.Owner.Name = $"potion_{index}";
        view.EnableCollider();
        view.Get<Button>()!.Clicked += () => Select(index);
        itemViews.Add(view);
    }

    private void Select(int index)
    {
        // The index of the previous choice is not stored, so the mark is taken off all views.
        itemViews.ForEach(view => view.ShowWidgetSelect(false));
        itemViews[index].SetUnselect();
        potionConfigId = owned[index];
        // The quantity of 1 is not displayed, as hideQuantity is set; the owned amount is given to
        // the views in the grid.
        var potion = new PotionRewardLogic(potionConfigId, 1);
        itemView.Show(potion, Hero.CharacterId(), ConfigManager, hideQuantity: true);
        lbTitle.Text = potion.NameText(Hero.CharacterId(), ConfigManager);
        lbDesc.Text = potion.Desc(Hero.CharacterId(), ConfigManager);
        lb_change.Text = LocalizationText.GetString(IsEquipped(potionConfigId) ? "BTN_UNEQUIP" : "BTN_EQUIP");
    }

    private bool IsEquipped(PotionConfigId id) => Hero.potionData.GetAllPotionEquipped().Contains(id);

    /// <summary>
    /// The equipment is asked again at the click. Removal goes by potion type, while equipping
    /// needs the exact id.
    /// </summary>
    private void Change()
    {
        if (IsEquipped(potionConfigId))
            RemovePotionSignal.Dispatch(potionConfigId.potionType);
        else
            EquipPotionSignal.Dispatch(potionConfigId);
        Hide();
    }
}
