/*
 * Keeps a label in the colour of its role: the role picks a style from a fixed table, and the
 * style's record in the HUD config supplies the colour. This runs when the component starts and on
 * SetColor. Setting textType alone repaints nothing until UpdateColor is called.
 */
namespace Vitrail.Configuration;

/// <summary>Colours a label by its role, from the palette of texts.</summary>
public sealed class FontColor : Component
{
    /// <summary>
    /// The names on the two sides differ, as SlotLocked takes TextStatDisable, so a new role needs
    /// its own row.
    /// </summary>
    private static readonly Dictionary<TextColorType, HUDTextType> Styles = new()
    {
        [TextColorType.Default] = HUDTextType.TextDefaultColor,
        [TextColorType.Title] = HUDTextType.TextTitleColor,
        [TextColorType.Category] = HUDTextType.TextCategoryColor,
        [TextColorType.Highlight] = HUDTextType.HighlightColor,
        [TextColorType.SlotLocked] = HUDTextType.TextStatDisable,
        [TextColorType.HighlightGreen] = HUDTextType.TextStatStronger,
        [TextColorType.ShopPrice] = HUDTextType.ShopPrice,
        [TextColorType.MasteryMilestoneUnlocked] = HUDTextType.MasteryMilestoneUnlocked,
        [TextColorType.ButtonHighlight] = HUDTextType.TextButtonHighlightColor,
        [TextColorType.CategoryDisable] = HUDTextType.TextCategoryDisable,
        [TextColorType.StatWeaker] = HUDTextType.TextStatWeaker,
    };

    public TextColorType textType { get; set; }

    public void SetColor(TextColorType type)
    {
        textType = type;
        UpdateColor();
    }

    /// <summary>A role without a style leaves the label as it is.</summary>
    public void UpdateColor()
    {
        // An object without a Label, or a style without a record, also ends here unchanged.
        if (Get<Label>() is { } label && Styles.TryGetValue(textType, out var style) && style.HudTextInfo() is { } info)
            label.Color = info.color;
    }

    protected override void OnStarted() => UpdateColor();
}
