/*
 * Lists the shop's tabs and the ways to pay. Numbers matter: tabs from Pass upwards count as level
 * passes, and offers are sorted by ShopItemType.
 */
namespace Vitrail.Economy;

public enum ShopTabType
{
    Currency = 0,
    Pack = 1,
    Soul = 2,
    Potion = 3,
    Arcana = 4,
    Blood = 5,
    Aeon = 6,
    Essence = 7,
    Equipment = 8,
    Pass = 9,
    LevelPass1 = 10,
    LevelPass2 = 11,
    LevelPass3 = 12,
}

/// <summary>How an offer is paid.</summary>
public enum ShopItemType
{
    Free = 0,
    Ad = 1,
    Soul = 2,
    Money = 3,
    Blood = 4,
}
