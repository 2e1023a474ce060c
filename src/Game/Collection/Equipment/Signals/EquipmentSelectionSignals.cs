namespace Vitrail.Collection;

// What the player has picked on one equipment screen, for the others. None of them runs a command.

/// <summary>A slot of the hero was clicked; the number is the play style of the weapon in it.</summary>
public sealed class ClickEquipmentSlotSignal : Signal<EquipmentType, int>;

public sealed class HideEquipmentInfoPopupSignal : Signal;

public sealed class SelectEquipmentToCraftSignal : Signal<EquipmentCollectData>;

public sealed class SelectStorageInventoryItemSignal : Signal<ICollectData>;

public sealed class OnSelectInventoryItemSignal : Signal<ICollectData>;

public sealed class OnSelectEquipmentToEnhanceSignal : Signal<EquipmentCollectData>;

public sealed class OnSelectSubEquipmentMaterialToEnhanceSignal : Signal<EquipmentCollectData>;

public sealed class UnSelectEquipmentAscensionSignal : Signal<EquipmentCollectData>;

public sealed class LockAscensionSignal : Signal;

/// <summary>A candidate for dismantling was clicked.</summary>
public sealed class OnRecycleSelectionSelectItemSignal : Signal<EquipmentCollectData>;

/// <summary>A piece in the trash list was clicked.</summary>
public sealed class OnTrashSelectItemSignal : Signal<EquipmentCollectData>;

/// <summary>A piece has entered or left the trash list.</summary>
public sealed class TrashSelectItemSignal : Signal<EquipmentCollectData>;
