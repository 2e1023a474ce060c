/*
 * Numbers the means of payment explicitly, so that a new one can be added without shifting values
 * already stored or configured.
 */
namespace Vitrail.Player;

/// <summary>What a price is paid in.</summary>
public enum ResourcesType
{
    Blood = 0,
    Soul = 1,
    EquipmentFragment = 2,
    EquipmentEssence = 3,
    VantleTicket = 4,
    Ads = 5,
    ArenaCoin = 6,
    EquipmentCatalyst = 7,
    Iap = 8,
    Potion = 9,
    GoldenCard = 10,
    Free = 11,
    Nectar = 12,
    Oculus = 13,
    TokenEvent = 14,
    WingToken = 15,
}
