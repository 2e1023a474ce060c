/*
 * Builds the card faces, draw buttons and guarantee rows for the card shop, and turns rarities
 * into text and colour. The builders attach the component that later fills the objects, so callers
 * only place them and call its Show method. Guarantee omits the lower label on request, which
 * GuaranteeView accepts.
 */
namespace Vitrail.Economy;

/// <summary>The pieces that the card shop's screens share.</summary>
public static class CardKit
{
    /// <summary>
    /// The reveal's grid also uses this size. Offsets and text widths inside CardFace are partly
    /// fixed numbers and need checking when it changes.
    /// </summary>
    public const int CardWidth = 156,
        CardHeight = 220;

    /// <summary>
    /// Extends the Kit type itself, so templates write Kit.CardBack as if it were declared there.
    /// </summary>
    extension(Kit)
    {
        public static SceneObject CardBack(string name) => new(name, new Shape(new CardBackForm(), CardWidth, CardHeight));

        /// <summary>An open card; see <see cref="ItemInfo3DCoreView"/>.</summary>
        public static SceneObject CardFace(string name) =>
            new SceneObject(name, new Shape(new CardFaceForm(Look.Rarity(1)), CardWidth, CardHeight))
                .With(
                    Kit.Icon("sp_item", "", ItemInfo3DCoreView.IconSize).At(0, 30),
                    new SceneObject("sp_fragment", new Sprite { Width = 28, Height = 28 }).At(44, 70).Hidden(),
                    Kit.Text("lb_quantity", "", TextLook.Value, 60, pivot: Pivot.Right).At(58, -20),
                    Kit.Text("lb_itemName", "", TextLook.Value, CardWidth - 22, 42).FontSize(15).At(0, -57),
                    Kit.Text("lb_rarity", "", TextLook.Small, CardWidth - 30).At(0, -89)
                )
                .With(new ItemInfo3DCoreView());

        // Attaches ShopCardButtonOpen, through which the popup sets the price and receives clicks.
        public static SceneObject DrawButton(string name, string text, Tone tone = Tone.Green) =>
            Kit.PriceButton(name, text, "golden-card", tone: tone, width: 210).With(Kit.RedDot()).With(new ShopCardButtonOpen());

        /// <summary>See <see cref="GuaranteeView"/>.</summary>
        public static SceneObject Guarantee(string name, bool showsLower) =>
            Kit.Row(
                    name,
                    Kit.Item("itemView", 72),
                    Kit.Column([
                            Kit.Text("lbGuaranteeHigher", TextLook.Strong),
                            .. showsLower ? [Kit.Text("lbGuaranteeLower")] : Array.Empty<SceneObject>(),
                        ])
                        .Gap(4)
                        .Grow()
                )
                .With(new GuaranteeView());
    }

    /// <summary>The rarity's colour, light enough for text on dark glass.</summary>
    public static Color TextColor(this Rarity rarity) =>
        Color.Lerp(rarity.ToHudTextType().HudTextInfo()?.color ?? Look.Cream, Color.White, 0.3f);

    /// <summary>
    /// The key is the upper-case enum name, such as LEGENDARY, so renaming a member changes the
    /// key.
    /// </summary>
    public static string LocalizedName(this Rarity rarity) => LocalizationText.GetString($"{rarity}".ToUpperInvariant());
}
