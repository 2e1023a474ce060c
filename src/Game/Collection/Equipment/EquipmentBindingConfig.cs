namespace Vitrail.Collection;

/// <summary>Pieces and materials that come and go.</summary>
public sealed class EquipmentBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<OnChangeEquipmentEssenceQuantitySignal>();
        injectionBinder.BindSingleton<OnChangeEquipmentCatalystQuantitySignal>();
        injectionBinder.BindSingleton<OnChangeEquipmentFragmentQuantitySignal>();
        injectionBinder.BindSingleton<ShowEquipmentMaterialLocationPopupSignal>();
        injectionBinder.BindSingleton<ShowEquipmentInfoPopupSignal>();
        commandBinder.Bind<AddEquipmentSignal, AddEquipmentCmd>();
        commandBinder.Bind<AddEquipmentEssenceSignal, AddEquipmentEssenceCmd>();
        commandBinder.Bind<AddEquipmentCatalystSignal, AddEquipmentCatalystCmd>();
        commandBinder.Bind<AddEquipmentFragmentSignal, AddEquipmentFragmentCmd>();
        commandBinder.Bind<ConsumeEquipmentEssenceSignal, ConsumeEquipmentEssenceCmd>();
        commandBinder.Bind<ConsumeEquipmentCatalystSignal, ConsumeEquipmentCatalystCmd>();
        commandBinder.Bind<ConsumeEquipmentFragmentSignal, ConsumeEquipmentFragmentCmd>();
    }
}
