/*
 * Shows the essence price of the next evolution and dispatches EvolveEquipmentSignal on a click.
 * OnInit also switches on the matching essence counter in the resource bar and remembers both, so
 * that OnDeactivated can switch the same counter off. As the signal returns nothing, a click tells
 * success by comparing evolveCount before and after it.
 */
namespace Vitrail.Collection;

/// <summary>Evolves a piece for essence. While it shows, the resource bar counts that essence.</summary>
public sealed class EvolveEquipmentButton : AbsPieceButton
{
    private EquipmentEssenceType equipmentEssenceType;
    /// <summary>
    /// Null if the scene has no resource bar. The bar may also be destroyed before this button is
    /// deactivated, hence IfAlive there.
    /// </summary>
    private UserResourcesView? resourceBar;

    protected override EquipmentInfoContext[] Contexts { get; } = [EquipmentInfoContext.Evolve, EquipmentInfoContext.CharacterEquip];

    [Inject]
    private EvolveEquipmentSignal EvolveEquipmentSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowStatChangeToolTipPopupSignal ShowStatChangeToolTipPopupSignal { get; set; }

    protected override bool IsValid(EquipmentCollectData piece, MainCharacterData hero) => EquipmentUtils.IsCanEvolve(piece, ConfigManager);

    protected override void OnInit()
    {
        // Relies on IsValid having accepted the piece, so that an evolution is due. Only the first
        // material is priced on the button.
        var material = EquipmentUtils.GetDueEvolveInfo(Piece, ConfigManager)!.GetMaterials()[0];
        var essence = EquipmentUtils.ToEquipmentEssenceId(material, Piece.equipmentConfigId, ConfigManager);
        var button = Get<ButtonWithPrice>()!;
        button.lb_button.Text = LocalizationText.GetString("BTN_EVOLVE");
        button.ShowEssencePrice(essence, material.Quantity, Hero);
        button.lb_price.Text = $"-{button.lb_price.Text}";
        // Having exactly the required quantity is enough: 10 of 10 shows in the normal colour, 9
        // of 10 as a shortage.
        button.lb_price.Color =
            EquipmentUtils.GetMaterialRemain(Piece, material, Hero, ConfigManager) >= material.Quantity ? Look.Cream : Look.Shortage;

        equipmentEssenceType = essence.essenceType;
        resourceBar = Scenes.FindFirst<UserResourcesView>();
        resourceBar?.EnableEssence(equipmentEssenceType, true);
        Owner.GetOrAdd<EquipmentButtonEvolveNotify>().SetEquipmentCollectData(Piece);
    }

    protected override void OnDeactivated() => resourceBar.IfAlive()?.EnableEssence(equipmentEssenceType, false);

    protected override void OnClickButton()
    {
        // The hero's level is checked before anything is dispatched. A hero of level 9 facing a
        // requirement of 10 gets the tooltip and the piece stays as it is; level 10 passes.
        if (EquipmentUtils.GetDueEvolveInfo(Piece, ConfigManager) is { } step && Hero.level < step.LevelHeroRequire)
        {
            ShowTooltipPopupSignal.Dispatch(new(string.Format(LocalizationText.GetString("REQUIRE_HERO_LEVEL"), step.LevelHeroRequire)));
            return;
        }

        var (powerBefore, countBefore) = (StatUtils.GetPower(Hero, ConfigManager), Piece.evolveCount);
        EvolveEquipmentSignal.Dispatch(Piece);
        // A refused or unpaid evolution leaves evolveCount unchanged and shows no tooltip.
        if (Piece.evolveCount > countBefore && EquipmentUtils.ShouldShowStatChangeTooltip(Piece, Hero))
            ShowStatChangeToolTipPopupSignal.Dispatch(new(powerBefore, StatUtils.GetPower(Hero, ConfigManager)));
    }
}

public sealed class EvolveButtonLogic() : InfoButtonLogic<EvolveEquipmentButton>(AssetPaths.BUTTON_WITH_PRICE3);
