namespace Vitrail.Collection;

/// <summary>Where the panel of a piece is shown; it decides the buttons.</summary>
public enum EquipmentInfoContext
{
    CharacterEquip = 0,
    Pet = 1,
    Info = 2,
    Cardshop = 3,
    InfoAfterCraft = 4,
    Enhance = 5,
    Evolve = 6,
    Develop = 7,
    Ascension = 8,
}
