/*
 * Names the roles that FontColor looks up in its Styles table to find a label's colour.
 */
namespace Vitrail.Configuration;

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
