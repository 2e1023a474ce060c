/*
 * Registers the signals through which equipment code communicates, in two groups. Those in
 * BindEvents are singletons: sender and listener are injected with the same object, and without
 * that a listener would wait on an instance that nobody dispatches. Those in BindCommands are
 * requests, each paired with the command that a dispatch runs. Many names differ only by the
 * prefix On, so check the group before injecting one.
 */
namespace Vitrail.Collection;

/// <summary>The signals and commands of equipment and its materials.</summary>
public sealed class EquipmentBindingConfig : AbsBindingConfig
{
    /// <summary>
    /// Binds no mediators; those of the equipment popups are in EquipmentPanelsBindingConfig.
    /// </summary>
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        BindEvents(injectionBinder);
        BindCommands(commandBinder);
    }

    private static void BindEvents(InjectionBinder injectionBinder)
    {
        injectionBinder.BindSingleton<OnEquipEquipmentSignal>();
        injectionBinder.BindSingleton<OnUnEquipEquipmentSignal>();
        injectionBinder.BindSingleton<OnAutoEquipEquipmentSignal>();
        injectionBinder.BindSingleton<OnSwapWeaponSignal>();
        injectionBinder.BindSingleton<OnMergeEquipmentSignal>();
        injectionBinder.BindSingleton<OnSellEquipmentSignal>();
        injectionBinder.BindSingleton<OnSellEquipmentMaterialSignal>();
        injectionBinder.BindSingleton<OnEnhanceEquipmentSuccessSignal>();
        // Evolving has this event and a separate success event, so a listener has to pick the
        // right one of the two.
        injectionBinder.BindSingleton<OnEvolveEquipmentSignal>();
        injectionBinder.BindSingleton<OnEvolveEquipmentSuccessSignal>();
        injectionBinder.BindSingleton<OnChangeEquipmentStatusSignal>();
        injectionBinder.BindSingleton<OnCraftEquipmentSuccessSignal>();
        // Not the request to dismantle, which is DissembleEquipmentSignal in BindCommands.
        injectionBinder.BindSingleton<OnDissembleEquipmentSignal>();
        injectionBinder.BindSingleton<OnUpdateListEquipmentDissembleSignal>();
        injectionBinder.BindSingleton<OnTrackUpgradeSkillEquipmentSignal>();
        injectionBinder.BindSingleton<ClickEquipmentSlotSignal>();
        injectionBinder.BindSingleton<HideEquipmentInfoPopupSignal>();
        injectionBinder.BindSingleton<SelectEquipmentToCraftSignal>();
        injectionBinder.BindSingleton<SelectStorageInventoryItemSignal>();
        injectionBinder.BindSingleton<OnSelectInventoryItemSignal>();
        injectionBinder.BindSingleton<OnSelectEquipmentToEnhanceSignal>();
        injectionBinder.BindSingleton<OnSelectSubEquipmentMaterialToEnhanceSignal>();
        injectionBinder.BindSingleton<UnSelectEquipmentAscensionSignal>();
        injectionBinder.BindSingleton<LockAscensionSignal>();
        // Dispatched by a clicked cell in the candidate grid of the dismantle popup; the mediator
        // passes the piece on to be toggled.
        injectionBinder.BindSingleton<OnRecycleSelectionSelectItemSignal>();
        // The same for a cell in the grid of chosen pieces, where a click can only take the piece
        // out.
        injectionBinder.BindSingleton<OnTrashSelectItemSignal>();
        // Easily confused with the signal above: this one is handed to the chosen side of the
        // dismantle popup, and the mediator answers it by refreshing count and yield, not by
        // changing the selection.
        injectionBinder.BindSingleton<TrashSelectItemSignal>();
        injectionBinder.BindSingleton<OnChangeEquipmentEssenceQuantitySignal>();
        injectionBinder.BindSingleton<OnChangeEquipmentCatalystQuantitySignal>();
        injectionBinder.BindSingleton<OnChangeEquipmentFragmentQuantitySignal>();
    }

    private static void BindCommands(CommandBinder commandBinder)
    {
        commandBinder.Bind<AddEquipmentSignal, AddEquipmentCmd>();
        commandBinder.Bind<RemoveEquipmentSignal, RemoveEquipmentCmd>();
        commandBinder.Bind<EquipEquipmentSignal, EquipEquipmentCmd>();
        commandBinder.Bind<UnequipEquipmentSignal, UnequipEquipmentCmd>();
        commandBinder.Bind<SwapWeaponSignal, SwapWeaponCmd>();
        commandBinder.Bind<AutoEquipEquipmentSignal, AutoEquipEquipmentCmd>();
        commandBinder.Bind<EnhanceEquipmentSignal, EnhanceEquipmentCmd>();
        commandBinder.Bind<EvolveEquipmentSignal, EvolveEquipmentCmd>();
        commandBinder.Bind<MergeEquipmentSignal, MergeEquipmentCmd>();
        commandBinder.Bind<ChangeEquipmentLockStatusSignal, ChangeEquipmentLockStatusCmd>();
        commandBinder.Bind<SellEquipmentSignal, SellEquipmentCmd>();
        commandBinder.Bind<SellAllEquipmentSignal, SellAllEquipmentCmd>();
        commandBinder.Bind<SellStorageItemSignal, SellStorageItemCmd>();
        // Dispatched by Sell in the dismantle popup with the whole list of chosen pieces, so one
        // dispatch covers them all.
        commandBinder.Bind<DissembleEquipmentSignal, DissembleEquipmentCmd>();
        commandBinder.Bind<AddEquipmentToDissembleSignal, AddEquipmentToDissembleCmd>();
        commandBinder.Bind<RemoveEquipmentToDissembleSignal, RemoveEquipmentToDissembleCmd>();
        commandBinder.Bind<UnSelectEquipmentSignal, UnSelectEquipmentCmd>();
        // Essence, catalyst and fragment each have an add command, a consume command further down
        // and a quantity event in BindEvents; a new material of this kind needs all three.
        commandBinder.Bind<AddEquipmentEssenceSignal, AddEquipmentEssenceCmd>();
        commandBinder.Bind<AddEquipmentCatalystSignal, AddEquipmentCatalystCmd>();
        commandBinder.Bind<AddEquipmentFragmentSignal, AddEquipmentFragmentCmd>();
        commandBinder.Bind<ConsumeEquipmentEssenceSignal, ConsumeEquipmentEssenceCmd>();
        commandBinder.Bind<ConsumeEquipmentCatalystSignal, ConsumeEquipmentCatalystCmd>();
        commandBinder.Bind<ConsumeEquipmentFragmentSignal, ConsumeEquipmentFragmentCmd>();
    }
}
