/*
 * Numbers the families of offers explicitly, so reordering members changes no value.
 */
namespace Vitrail.Economy;

/// <summary>The families of offers.</summary>
public enum PackCategory
{
    Started = 0,
    Arcana = 1,
    Blood = 2,
    Essence = 3,
    Aeon = 4,
    Equipment = 5,
    Soul = 6,
    Potion = 7,
    Offer = 8,
}
