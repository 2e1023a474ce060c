/*
 * Carries the selected pet, on equipping and when the pet screen opens.
 */
namespace Vitrail.Collection;

public sealed class OnSelectPetInInventorySignal : Signal<PetCollectData>;
