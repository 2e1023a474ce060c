namespace Vitrail.Collection;

public sealed class OnSelectPetInInventorySignal : Signal<PetCollectData>;

public sealed class OnEquipPetSuccessSignal : Signal;

public sealed class OnUnEquipPetSuccessSignal : Signal;

/// <summary>A pet has gained a level or has evolved.</summary>
public sealed class OnUpgradePetSuccessSignal : Signal;

public sealed class OnFinishLevelUpPetSignal : Signal<PetCollectData>;
