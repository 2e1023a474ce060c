namespace Vitrail.Collection;

// What has happened to equipment, for the screens that show it. None of them runs a command.

public sealed class OnEquipEquipmentSignal : Signal<EquipmentCollectData>;

public sealed class OnUnEquipEquipmentSignal : Signal<EquipmentCollectData>;

public sealed class OnAutoEquipEquipmentSignal : Signal;

public sealed class OnSwapWeaponSignal : Signal;

/// <summary>True if the merge used up the worn main weapon or a wing, so that the hero's model has to be refreshed.</summary>
public sealed class OnMergeEquipmentSignal : Signal<bool>;

public sealed class OnSellEquipmentSignal : Signal<EquipmentCollectData>;

public sealed class OnSellEquipmentMaterialSignal : Signal;

public sealed class OnEnhanceEquipmentSuccessSignal : Signal<EquipmentCollectData>;

/// <summary>Follows every request to evolve, also a refused one.</summary>
public sealed class OnEvolveEquipmentSignal : Signal;

public sealed class OnEvolveEquipmentSuccessSignal : Signal<EquipmentCollectData>;

/// <summary>A piece was locked or unlocked.</summary>
public sealed class OnChangeEquipmentStatusSignal : Signal;

public sealed class OnCraftEquipmentSuccessSignal : Signal;

public sealed class OnDissembleEquipmentSignal : Signal;

public sealed class OnUpdateListEquipmentDissembleSignal : Signal;

public sealed class OnTrackUpgradeSkillEquipmentSignal : Signal<TrackUpgradeSkillParameter>;

public sealed record TrackUpgradeSkillParameter(int OldEnhance, int NewEnhance, int OldRarity, int NewRarity);
