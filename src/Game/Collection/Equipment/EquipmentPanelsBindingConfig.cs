/*
 * Connects each signal that opens an equipment popup with its command, and the views that listen
 * to signals with their mediators. The two lists need not match: a popup without a mediator is
 * only opened here, and CharacterStatDetail has a mediator but no command in this list.
 */
namespace Vitrail.Collection;

/// <summary>The popups that show, improve and sell pieces.</summary>
public sealed class EquipmentPanelsBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<ShowEquipmentComparePopupSignal, ShowEquipmentComparePopupCmd>();
        commandBinder.Bind<ShowEquipmentInfoPopupSignal, ShowEquipmentInfoPopupCmd>();
        commandBinder.Bind<ShowAutoEquipEquipmentPopupSignal, ShowAutoEquipEquipmentPopupCmd>();
        commandBinder.Bind<ShowEquipmentMaterialLocationPopupSignal, ShowEquipmentMaterialLocationPopupCmd>();
        commandBinder.Bind<ShowSelectAllEquipmentPopupSignal, ShowSelectAllEquipmentPopupCmd>();
        commandBinder.Bind<ShowSellEquipmentMaterialPopupSignal, ShowSellEquipmentMaterialPopupCmd>();
        commandBinder.Bind<ShowDissembleEquipmentPopupSignal, ShowDissembleEquipmentPopupCmd>();

        mediationBinder.Bind<EquipmentComparePopup, EquipmentComparerPopupMediator>();
        mediationBinder.Bind<EquipmentInfoPopup, EquipmentInfoPopupMediator>();
        mediationBinder.Bind<SellEquipmentMaterialPopup, SellEquipmentMaterialPopupMediator>();
        // Without this pair the clicks in both grids of the dismantle popup would reach nobody,
        // because the cells only dispatch signals.
        mediationBinder.Bind<DissembleEquipmentPopup, DissembleEquipmentMediator>();
        mediationBinder.Bind<CharacterStatDetail, CharacterStatDetailMediator>();
    }
}
