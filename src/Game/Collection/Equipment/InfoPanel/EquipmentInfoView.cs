/*
 * Shows one piece of equipment with its stats, the materials of a due evolution and the buttons
 * that apply to it. OnCreated makes the buttons once and collects them in buttonViews; each Show
 * passes that list to AbsButtonView.Init, and the buttons then active decide which rows and
 * materials are visible. Show and FocusMainButton work inside WaitUntilFinshRegister, so their
 * effect may come later than the call.
 */
namespace Vitrail.Collection;

/// <summary>Everything about one piece, above the buttons for what can be done with it.</summary>
public sealed class EquipmentInfoView : View
{
    [Child]
    public EquipmentStatView equipmentStatView;

    [Child]
    private readonly ScrollView details;

    [Child]
    private readonly SubStatsContainer subStatsContainer;

    [Child]
    private readonly SetEquipmentContainer setEquipmentContainer;

    [Child]
    private readonly SceneObject materials;

    /// <summary>At the highest level a last evolution may still be due, and three buttons do not fit into one row.</summary>
    [Child]
    private readonly SceneObject levelButtons;

    [Child]
    private readonly SceneObject upgradeButtons;

    [Child]
    private readonly SceneObject useButtons;

    [Child]
    private readonly SceneObject lockContainer;

    [Child]
    private readonly Button btnClose;

    private readonly List<AbsButtonView> buttonViews = [];
    private IReadOnlyList<ItemView> materialViews;
    private EquipmentCollectData? shown;
    private Action? onClose;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(EquipmentCollectData piece, StatInfoParameter parameter)
    {
        Owner.Active = true;
        this.WaitUntilFinshRegister(() =>
        {
            // Has to come first, because ShowMaterials and HideIfEmpty read which buttons are
            // active.
            AbsButtonView.Init(buttonViews, piece, Hero, parameter.Context);
            ShowMaterials(piece);
            HideIfEmpty(levelButtons);
            HideIfEmpty(upgradeButtons);
            HideIfEmpty(useButtons);
            equipmentStatView.Show(piece, parameter);
            subStatsContainer.Show(piece);
            setEquipmentContainer.Show(piece);
            // Showing the same piece again, for instance after an upgrade, keeps the scroll
            // position; another piece starts from the top.
            if (piece != shown)
                details.ResetPosition();
            shown = piece;
        });
    }

    /// <summary>
    /// Also runs when btnClose is clicked. Listeners are called after the view has become inactive.
    /// </summary>
    public void Hide()
    {
        Owner.Active = false;
        onClose?.Invoke();
    }

    /// <summary>Equipping, or for a worn piece its next upgrade.</summary>
    public void FocusMainButton() =>
        this.WaitUntilFinshRegister(() =>
        {
            // The first active button wins, with btn_equip ahead of the upgrades. For a worn piece
            // whose only active upgrade is the evolution, that is btn_evolve; with none active,
            // the close button gets the focus.
            var buttons = upgradeButtons.Children.Prepend(useButtons.FindNearest("btn_equip")!);
            Focus.Enter(buttons.FirstOrDefault(button => button.Active) ?? btnClose.Owner);
        });

    /// <summary>
    /// Listeners add up and are not removed here, so one that is added twice is called twice.
    /// </summary>
    public void ListenOnClose(Action listener) => onClose += listener;

    public void DisableButtonClose() => btnClose.Owner.Active = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        materialViews = materials.GetAllInChildren<ItemView>();
        // The names given here are also used for lookups: FocusMainButton finds btn_equip by its
        // name.
        AddButton(levelButtons, "btn_maxLevel", new MaxLevelEquipmentButtonLogic(), Tone.Dark);
        AddButton(upgradeButtons, "btn_enhance", new EnhanceButtonLogic(), Tone.Green);
        AddButton(upgradeButtons, "btn_evolve", new EvolveButtonLogic(), Tone.Amber);
        AddButton(upgradeButtons, "btn_ascend", new AscendSubStatButtonLogic(), Tone.Violet);
        AddButton(useButtons, "btn_equip", new EquipButtonLogic(), Tone.Blue);
        AddButton(useButtons, "btn_unequip", new UnequipButtonLogic(), Tone.Blue);
        AddButton(useButtons, "btn_unselect", new UnSelectButtonLogic(), Tone.Violet);
        AddButton(useButtons, "btn_sell", new SellButtonLogic(), Tone.Red);
        // The lock button skips the row styling of AddButton, but must be in the list to be
        // initialised with the others.
        buttonViews.Add(new ButtonLockLogic().InitButtonView(lockContainer));
        btnClose.Clicked += Hide;
    }

    /// <summary>Of the evolution that is offered.</summary>
    private void ShowMaterials(EquipmentCollectData piece)
    {
        // The button decides, so a due evolution shows no materials while its button is inactive.
        materials.Active = upgradeButtons.GetInChildren<EvolveEquipmentButton>() is { Owner.Active: true };
        if (materials.Active && EquipmentUtils.GetDueEvolveInfo(piece, ConfigManager) is { } step)
            EquipmentUtils.ShowMaterials(piece, materialViews, step.GetMaterials(), Hero, ConfigManager, hideEmpty: true);
    }

    /// <summary>
    /// Sets the row either way, so one hidden for a piece returns for the next that has a button in
    /// it.
    /// </summary>
    private static void HideIfEmpty(SceneObject row) => row.Active = row.Children.Any(button => button.Active);

    private void AddButton(SceneObject row, string name, AbsInfoButtonLogic logic, Tone tone)
    {
        var button = logic.InitButtonView(row);
        EquipmentInfoViewTemplate.StyleButton(button.Owner, tone).Name = name;
        buttonViews.Add(button);
    }
}
