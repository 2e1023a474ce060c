/*
 * Compares the hero's balance of a draw token with a price, without spending anything; a balance
 * equal to the price is enough.
 */
namespace Vitrail.Economy;

public static class ShopCardUtils
{
    /// <summary>False for every currency but the three tokens.</summary>
    public static bool IsEnoughToResourcesToDraw(int price, ResourcesType currency, MainCharacterData hero) =>
        currency switch
        {
            ResourcesType.WingToken => hero.GetWingToken() >= price,
            ResourcesType.GoldenCard => hero.GetGoldenCard() >= price,
            ResourcesType.VantleTicket => hero.GetVantleToken() >= price,
            _ => false,
        };
}
