namespace Vitrail.Collection;

public sealed class OnEquipCostumeSignal : Signal<CostumeCollectData>;

public sealed class OnUnEquipCostumeSignal : Signal<CostumeCollectData>;

public sealed class OnSelectCostumePackSignal : Signal<PackCostumeInfo>;

/// <summary>Dispatched when the last reward popup of a purchase is closed.</summary>
public sealed class OnPurchaseCostumeSuccessSignal : Signal;

public sealed class OnClickCostumeSlotSignal : Signal<CostumeTabType>;
