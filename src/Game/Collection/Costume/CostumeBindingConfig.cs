/*
 * Wires the costume feature together: notification signals, request signals with the commands that
 * carry them out, and views with their mediators. A new costume command needs an entry here before
 * its signal has any effect.
 */
namespace Vitrail.Collection;

public sealed class CostumeBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // The five signals bound here run no command. As singletons they give the sender and the
        // listeners the same instance, without which a dispatch would reach nobody.
        injectionBinder.BindSingleton<OnEquipCostumeSignal>();
        injectionBinder.BindSingleton<OnUnEquipCostumeSignal>();
        injectionBinder.BindSingleton<OnSelectCostumePackSignal>();
        injectionBinder.BindSingleton<OnPurchaseCostumeSuccessSignal>();
        injectionBinder.BindSingleton<OnClickCostumeSlotSignal>();
        // The types that a signal carries are those its command injects: AddCostumeSignal brings a
        // CostumeConfigId and an AddReason, and AddCostumeCmd has a property for each.
        commandBinder.Bind<ShowCostumePopupSignal, ShowCostumePopupCmd>();
        commandBinder.Bind<TryCostumeSignal, TryCostumeCmd>();
        commandBinder.Bind<AddCostumeSignal, AddCostumeCmd>();
        commandBinder.Bind<PurchaseCostumeSignal, PurchaseCostumeCmd>();
        commandBinder.Bind<PurchaseSetCostumeSignal, PurchaseSetCostumeCmd>();
        commandBinder.Bind<ShowCostumeInfoPopupSignal, ShowCostumeInfoPopupCmd>();
        commandBinder.Bind<EquipCostumeSignal, EquipCostumeCmd>();
        commandBinder.Bind<UnEquipCostumeSignal, UnEquipCostumeCmd>();
        commandBinder.Bind<ShowCostumeTooltipSignal, ShowCostumeTooltipCmd>();
        mediationBinder.Bind<NewCostumePopup, NewCostumeMediator>();
        mediationBinder.Bind<InventoryCostumeView, InventoryCostumeMediator>();
    }
}
