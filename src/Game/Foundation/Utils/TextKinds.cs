/*
 * Names the colour and size roles of labels; FontSize maps TextType to letter sizes and leaves a
 * label with None as it is.
 */
namespace Vitrail.Foundation;

/// <summary>A label's colour role.</summary>
public enum TextColorType
{
    Default = 0,
    Title = 1,
    Category = 2,
    Highlight = 3,
    SlotLocked = 4,
    HighlightGreen = 5,
    ShopPrice = 6,
    MasteryMilestoneUnlocked = 7,
    ButtonHighlight = 8,
    CategoryDisable = 9,
    StatWeaker = 10,
}

/// <summary>A label's size role.</summary>
public enum TextType { None = 0, Info = 1, Default = 2, Title = 3, BackButton = 4, MainStat = 5, InventoryItemName = 6 }
