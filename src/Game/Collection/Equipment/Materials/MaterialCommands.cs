namespace Vitrail.Collection;

public sealed class AddEquipmentEssenceSignal : Signal<EquipmentEssenceId, int, AddReason>;

public sealed class AddEquipmentCatalystSignal : Signal<EquipmentCatalystId, int, AddReason>;

public sealed class AddEquipmentFragmentSignal : Signal<EquipmentFragmentID, int, AddReason>;

public sealed class ConsumeEquipmentEssenceSignal : Signal<EquipmentEssenceId, int, ConsumeReason>;

public sealed class ConsumeEquipmentCatalystSignal : Signal<EquipmentCatalystId, int, ConsumeReason>;

/// <summary>Takes from all fragments of the group, whichever of them is named.</summary>
public sealed class ConsumeEquipmentFragmentSignal : Signal<EquipmentFragmentID, int, ConsumeReason>;

/// <summary>For screens that show how much there is, as the next two.</summary>
public sealed class OnChangeEquipmentEssenceQuantitySignal : Signal;

public sealed class OnChangeEquipmentCatalystQuantitySignal : Signal;

public sealed class OnChangeEquipmentFragmentQuantitySignal : Signal;

/// <summary>Changes a stack of the hero in play, tells the screens and asks for a save.</summary>
public abstract class MaterialCmd<TId, TReason, TChanged>(Action<InventoryData, TId, int, TReason> change) : Command
    where TChanged : Signal
{
    [Inject]
    private TId Id { get; set; }

    [Inject]
    private int Quantity { get; set; }

    [Inject]
    private TReason Source { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private TChanged Changed { get; set; }

    public override void Execute()
    {
        change(Hero.inventoryData, Id, Quantity, Source);
        Changed.Dispatch();
        SaveAndLoadController.Save();
    }
}

public sealed class AddEquipmentEssenceCmd()
    : MaterialCmd<EquipmentEssenceId, AddReason, OnChangeEquipmentEssenceQuantitySignal>(
        (inventory, id, count, reason) => inventory.GetEquipmentEssenceCollectData(id).Add(count, reason)
    );

public sealed class AddEquipmentCatalystCmd()
    : MaterialCmd<EquipmentCatalystId, AddReason, OnChangeEquipmentCatalystQuantitySignal>(
        (inventory, id, count, reason) => inventory.GetEquipmentCatalystCollectData(id).Add(count, reason)
    );

public sealed class AddEquipmentFragmentCmd()
    : MaterialCmd<EquipmentFragmentID, AddReason, OnChangeEquipmentFragmentQuantitySignal>(
        (inventory, id, count, reason) => inventory.GetEquipmentFragmentCollectData(id).Add(count, reason)
    );

public sealed class ConsumeEquipmentEssenceCmd()
    : MaterialCmd<EquipmentEssenceId, ConsumeReason, OnChangeEquipmentEssenceQuantitySignal>(
        (inventory, id, count, reason) => inventory.GetEquipmentEssenceCollectData(id).Consume(count, reason)
    );

public sealed class ConsumeEquipmentCatalystCmd()
    : MaterialCmd<EquipmentCatalystId, ConsumeReason, OnChangeEquipmentCatalystQuantitySignal>(
        (inventory, id, count, reason) => inventory.GetEquipmentCatalystCollectData(id).Consume(count, reason)
    );

public sealed class ConsumeEquipmentFragmentCmd()
    : MaterialCmd<EquipmentFragmentID, ConsumeReason, OnChangeEquipmentFragmentQuantitySignal>(
        (inventory, id, count, reason) => inventory.ConsumeEquipmentFragmentCollectDataWithType(id.equipmentType, count, reason)
    );
