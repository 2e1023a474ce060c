/*
 * Holds only the four states of a pass item.
 */
namespace Vitrail.Economy;

public class PassShopItemView
{
    public enum Status
    {
        Available = 0,
        Lock = 1,
        CantClaim = 2,
        Claimed = 3,
    }
}
