namespace Vitrail.Collection;

public sealed class ShowCostumePopupSignal : Signal;

public sealed class OnEquipCostumeSignal : Signal<CostumeCollectData>;

public sealed class OnUnEquipCostumeSignal : Signal<CostumeCollectData>;
