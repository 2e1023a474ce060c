/*
 * Country codes with explicit numbers, so that reordering the members changes none.
 */
namespace Vitrail.Player;

public enum CountryResources
{
    US = 0,
    VN = 1,
    IN = 2,
}
