namespace Vitrail.Events;

/// <summary>The list on which an event's shop opens.</summary>
public enum SHOP_OPEN_TYPE
{
    SHOP_ITEM = 0,
    SHOP_BUNDLE = 1,
}
