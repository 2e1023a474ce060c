/*
 * Shows the hero's power, figure, equipment, costumes and pet, and turns clicks on the slots into
 * signals. OnCreated collects the equipment slots by type once, and the update methods then fill
 * them from Hero. Show refreshes the whole, while ShowTab switches between the two sets of slots
 * and remembers the choice for later updates. The sub-weapon slot is kept outside the dictionary,
 * so it needs separate handling wherever the slots are walked through.
 */
namespace Vitrail.Collection;

/// <summary>The hero with the worn pieces around the figure.</summary>
public sealed class CharacterEquipmentView : View
{
    private const float PowerCountSeconds = 0.4f;

    [Child]
    private readonly EquipmentView subEquipmentView;

    [Child]
    private readonly EquipmentView petEquipmentView;

    [Child]
    private readonly Button petButtonSlot;

    [Child]
    private readonly ButtonSwapWeapon buttonSwapWeapon;

    [Child]
    private readonly HeroFigureView heroFigure;

    [Child]
    private readonly Label lbCp;

    [Child]
    private readonly SceneObject leftSlots;

    [Child]
    private readonly SceneObject rightSlots;

    [Child]
    private readonly SceneObject clothesSlots;

    [Child]
    private readonly SceneObject skinSlots;

    private InventoryTab inventoryTab;
    private Dictionary<EquipmentType, EquipmentView> equipmentViews;
    /// <summary>
    /// The power that the label shows at the moment, even halfway through a count; 0 means that the
    /// next count has no starting point.
    /// </summary>
    private int shownPower;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowEquipmentComparePopupSignal ShowEquipmentComparePopupSignal { get; set; }

    [Inject]
    private ClickEquipmentSlotSignal ClickEquipmentSlotSignal { get; set; }

    [Inject]
    private ShowPetPopupSignal ShowPetPopupSignal { get; set; }

    [Inject]
    private ShowPetInfoPopupSignal ShowPetInfoPopupSignal { get; set; }

    public void Show()
    {
        ShowPower();
        UpdateEquipment();
        UpdateCostume();
        ShowPet();
        heroFigure.Show();
    }

    /// <summary>Chooses whether the slots show equipment or costumes.</summary>
    public void ShowTab(InventoryTab tab)
    {
        inventoryTab = tab;
        // The active states are set before the updates below, since UpdateCostume looks for its
        // slots without asking for inactive ones.
        leftSlots.Active = rightSlots.Active = tab == InventoryTab.Equipment;
        clothesSlots.Active = skinSlots.Active = tab == InventoryTab.Costume;
        UpdateEquipment();
        UpdateCostume();
    }

    public void UpdateEquipment()
    {
        foreach (var (type, slot) in equipmentViews)
        {
            ShowSlot(slot, type, EquipmentUtils.GetEquippedEquipment(Hero, type));
            slot.Get<InventoryEquipmentViewNotify>()!.CheckIconNotify();
        }

        // The main weapon already holds the dictionary's place for its type, hence the separate
        // slot.
        ShowSlot(subEquipmentView, EquipmentType.Weapon, EquipmentUtils.GetSubWeapon(Hero));
        buttonSwapWeapon.Show();
        // Show sets the state by the sub-weapon alone, so the tab must be applied after it. With a
        // sub-weapon on the costume tab, true and false give false, and the button stays hidden.
        buttonSwapWeapon.Owner.Active &= inventoryTab == InventoryTab.Equipment;
    }

    /// <summary>Plays the equip effect on the slot that shows the piece.</summary>
    public void EquipEquipment(EquipmentCollectData piece) =>
        equipmentViews.Values.Append(subEquipmentView).FirstOrDefault(slot => slot.EquipmentCollectData == piece)?.PlayVfx();

    public void MarkSelected(EquipmentCollectData? piece)
    {
        foreach (var slot in equipmentViews.Values)
            slot.MarkIfShowing(piece);
        subEquipmentView.MarkIfShowing(piece);
    }

    /// <summary>
    /// Null if the slot is empty, so a tutorial has to cope with having no target.
    /// </summary>
    public EquipmentView? GetEquipmentViewForTutorial() => FindOccupied(EquipmentType.ChestArmor);

    public EquipmentView? GetEquipmentViewForTutorialAutoEquip() => FindOccupied(EquipmentType.Weapon);

    protected override void OnCreated()
    {
        base.OnCreated();
        // Inactive slots are included because a tab may have hidden them. Two slots of one type
        // would make ToDictionary throw, and each slot needs an EquipmentView on the same object.
        equipmentViews = Owner
            .GetAllInChildren<InventoryEquipmentViewNotify>(includeInactive: true)
            .ToDictionary(slot => slot.equipmentType, slot => slot.Get<EquipmentView>()!);
        foreach (var (type, slot) in equipmentViews)
            slot.ListenOnClick(_ => OnClickEquipment(type, slot));
        subEquipmentView.ListenOnClick(slot => OnClickEquipment(EquipmentType.Weapon, slot));
        petEquipmentView.ListenOnClick(_ => OnClickPet());
        petButtonSlot.Clicked += () => ShowPetPopupSignal.Dispatch();
    }

    /// <summary>
    /// Makes the next opening show the power at once instead of counting up from an old value.
    /// </summary>
    protected override void OnDeactivated() => shownPower = 0;

    private static void ShowSlot(EquipmentView slot, EquipmentType type, EquipmentCollectData? piece)
    {
        if (piece == null)
            slot.ShowEmpty(type);
        else
            slot.Show(piece);
    }

    private void UpdateCostume()
    {
        foreach (var slot in Owner.GetAllInChildren<CostumeSlotView>())
            slot.Show();
    }

    /// <summary>
    /// Expects a slot for the type to exist, as the indexer throws otherwise; null means only that
    /// no piece is in it.
    /// </summary>
    private EquipmentView? FindOccupied(EquipmentType type) =>
        equipmentViews[type] is { EquipmentCollectData: not null } slot ? slot : null;

    /// <summary>Counts to the new value, except when the screen opens.</summary>
    private void ShowPower()
    {
        var power = StatUtils.GetPower(Hero, ConfigManager);
        // From a shown 1000 to a new 1200 the label counts up within 0.4 seconds. With shownPower
        // at 0, start and end are equal, so nothing seems to move. A call during a count starts
        // from the number then shown.
        TweenValue.Begin(lbCp.Owner, PowerCountSeconds, shownPower > 0 ? shownPower : power, power, ShowPower);
    }

    /// <summary>
    /// Called by the tween with the values in between, so shownPower follows the label.
    /// </summary>
    private void ShowPower(float power)
    {
        shownPower = Numbers.Round(power);
        lbCp.Text = Markup.Colored($"CP: {shownPower.ToNumberQuantityFormat()}", Look.Gold);
    }

    private void ShowPet()
    {
        // The slot and its button appear only once the pet feature is unlocked; the content is set
        // in either case.
        petEquipmentView.Owner.Active = petButtonSlot.Owner.Active = FeatureUtils.IsUnlockFeature(FeatureName.Pet, Hero, ConfigManager);
        if (PetUtils.GetPetEquipped(Hero) is { } pet)
            petEquipmentView.Show(pet);
        else
            petEquipmentView.ShowPetEmpty();
    }

    /// <summary>
    /// Looks up the pet at click time, so the choice between its details and the general pet popup
    /// follows the current state.
    /// </summary>
    private void OnClickPet()
    {
        if (PetUtils.GetPetEquipped(Hero) is { } pet)
            ShowPetInfoPopupSignal.Dispatch(pet);
        else
            ShowPetPopupSignal.Dispatch();
    }

    private void OnClickEquipment(EquipmentType type, EquipmentView slot)
    {
        // Read from the slot at the click, as the handler is attached once while the pieces
        // change.
        var piece = slot.EquipmentCollectData;
        if (piece != null)
            ShowEquipmentComparePopupSignal.Dispatch(new(piece, null, Hero));
        // An empty slot and a wing report style 1 without a look-up. The signal below goes out for
        // empty slots too, whereas the compare popup needs a piece.
        var playStyle =
            piece == null || type == EquipmentType.Wing
                ? 1
                : EquipmentUtils.GetWeaponStyle(piece.equipmentConfigId, Hero.CharacterId(), ConfigManager);
        ClickEquipmentSlotSignal.Dispatch(type, playStyle);
    }
}
