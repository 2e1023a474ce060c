/*
 * Identifies the kind of pack that draws, guarantee counters and daily limits are kept for.
 */
namespace Vitrail.Economy;

public enum ShopCardPackType
{
    Aeon = 0,
    Weapon = 1,
    Armor = 2,
    Accessory = 3,
    Wing = 4,
}
