namespace Vitrail.Battle;

/// <summary>The player has summoned the companion.</summary>
public sealed class OnSummonPetSignal : Signal<PetCollectData>;
