namespace Vitrail.Online;

/// <summary>The shop that an analytics event is about.</summary>
public enum ShopType
{
    Shop = 0,
    Arcana = 1,
    ArenaShop = 2,
}
