/*
 * Names the kinds of click tip, each with a fixed number.
 */
namespace Vitrail.Battle;

public enum ClickTipType
{
    Inventory = 0,
    Achievement = 1,
    ShopCard = 2,
    Aeon = 3,
    Challenge = 4,
    Arcana = 5,
}
