/*
 * Registers the signals, commands and popups of the pet feature. Event signals are bound as
 * singletons, so that the object that dispatches one and those that listen share the same
 * instance. Request signals are paired with the command that runs on dispatch, and the two popups
 * with their mediators.
 */
namespace Vitrail.Collection;

public sealed class PetBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<OnSelectPetInInventorySignal>();
        injectionBinder.BindSingleton<OnEquipPetSuccessSignal>();
        injectionBinder.BindSingleton<OnUnEquipPetSuccessSignal>();
        injectionBinder.BindSingleton<OnUpgradePetSuccessSignal>();
        injectionBinder.BindSingleton<OnFinishLevelUpPetSignal>();
        // The value a signal carries reaches its command by injection, as the pet of
        // EquipPetSignal does in AbsPetCmd.
        commandBinder.Bind<ShowPetPopupSignal, ShowPetPopupCmd>();
        commandBinder.Bind<ShowPetInfoPopupSignal, ShowPetInfoPopupCmd>();
        commandBinder.Bind<EquipPetSignal, EquipPetCmd>();
        commandBinder.Bind<UnEquipPetSignal, UnEquipPetCmd>();
        commandBinder.Bind<SpawnEquippedPetSignal, SpawnEquippedPetCmd>();
        commandBinder.Bind<AddPetSignal, AddPetCmd>();
        commandBinder.Bind<UpgradePetSignal, UpgradePetCmd>();
        commandBinder.Bind<EvolvePetSignal, EvolvePetCmd>();
        mediationBinder.Bind<PetInfoPopup, PetInfoPopupMediator>();
        mediationBinder.Bind<PetPopup, PetPopupMediator>();
    }
}
