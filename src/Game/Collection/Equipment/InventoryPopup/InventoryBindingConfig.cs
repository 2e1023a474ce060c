/*
 * Wires the inventory into the framework by binding its show and preload signals to the commands
 * that carry them out, and its views to their mediators. Without the InventoryPopup binding, the
 * open screen would not follow equipment changes.
 */
namespace Vitrail.Collection;

public sealed class InventoryBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<ShowInventoryPopupSignal, ShowInventoryPopupCmd>();
        commandBinder.Bind<PreloadInventoryPopupSignal, PreloadInventoryPopupCmd>();
        commandBinder.Bind<ShowStatChangeToolTipPopupSignal, ShowStatChangeToolTipPopupCmd>();
        commandBinder.Bind<ShowSkillTooltipPopupSignal, ShowSkillTooltipPopupCmd>();
        mediationBinder.Bind<InventoryPopup, InventoryPopupMediator>();
        mediationBinder.Bind<CharacterEquipmentView, CharacterEquipmentMediator>();
        mediationBinder.Bind<EquipmentView, EquipmentMediator>();
    }
}
