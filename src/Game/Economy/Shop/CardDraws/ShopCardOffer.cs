namespace Vitrail.Economy;

/// <summary>The ways to draw, by their position among the packages of a pack type.</summary>
public enum ShopCardOffer
{
    Free = 0,
    Ad = 1,
    Single = 2,
    Ten = 3,
}
