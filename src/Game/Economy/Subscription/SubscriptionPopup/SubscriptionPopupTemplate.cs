/*
 * Builds the subscription window with one pack per entry of PackTones, and attaches the views that
 * drive it. Element names such as packs, lbTimer, btnBuy and daily equal the child fields of
 * SubscriptionPopup and SubscriptionPackView, so both sides must change together.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.SUBSCRIPTION_POPUP)]
internal sealed class SubscriptionPopupTemplate : ITemplate
{
    /// <summary>
    /// InnerWidth leaves one Look.Gap free on either side of a pack's content. DailyRewards sets
    /// how many item slots a pack has for its daily reward.
    /// </summary>
    private const int PackWidth = 280,
        PackHeight = 462,
        InnerWidth = PackWidth - 2 * Look.Gap,
        DailyRewards = 3;

    /// <summary>
    /// The length sets the number of packs and the row's width: three tones give 3 * (280 +
    /// Look.Gap). A product beyond that number gets no view.
    /// </summary>
    private static readonly Tone[] PackTones = [Tone.Blue, Tone.Violet, Tone.Amber];

    /// <summary>The row has a fixed size, so that the window keeps its own while the packs wait for the date.</summary>
    public SceneObject Build(string path) =>
        Kit.Popup(
                "SubscriptionPopup",
                "SUBSCRIPTION",
                Kit.Text("lb_desc", "SUBSCRIPTION_DESC", TextLook.Strong),
                Kit.Row("packs", PackTones.Select(Pack)).Size(PackTones.Length * (PackWidth + Look.Gap), PackHeight),
                Kit.Text("lb_note", "NOTHING_CHARGED")
            )
            .Gap(Look.Gap)
            .With(new SubscriptionPopup());

    /// <summary>
    /// The index, from 0, makes later packs look richer: the first has one lantern and a glow of
    /// 70, the third three lanterns and a glow of 210.
    /// </summary>
    private static SceneObject Pack(Tone tone, int index) =>
        Kit.Glass(
                $"pack_{index + 1}",
                Kit.Text("lbName", "", TextLook.Heading, InnerWidth),
                Kit.Showcase("art", Look.Of(tone), InnerWidth, 150)
                    .With(new SceneObject("glow", new Shape(new GlowForm(Look.Gold, 40), 70 * (index + 1), 60)).At(0, 16))
                    .With(Lanterns(index + 1))
                    .With(Kit.Text("lbTimer", "", TextLook.Title, InnerWidth - 20).Dock(Pivot.Bottom, 0, 6)),
                Kit.Strip("atOnce", Kit.Text("lb_atOnce", "SUBSCRIPTION_AT_ONCE", TextLook.Strong).Grow(), Kit.Item("immediate", 64)),
                Kit.Text("lb_eachDay", "SUBSCRIPTION_EACH_DAY", TextLook.Strong),
                Kit.Items("daily", DailyRewards, 72),
                Kit.OfferButton("btnBuy"),
                Kit.Button("btnClaim", "CLAIM", height: 56).With(Kit.RedDot(isShown: true)),
                Kit.Row("claimed", Kit.Icon("sp_claimed", "check", 32), Kit.Text("lb_claimed", "LEVEL_PASS_ACTIVATED", TextLook.Strong))
                    .Height(56)
            )
            .Gap(7)
            .Size(PackWidth, PackHeight)
            .With(new SubscriptionPackView());

    /// <summary>
    /// Spaces the lanterns 66 apart around the centre: one sits at 0, two at -33 and 33, three at
    /// -66, 0 and 66. The division by 2f keeps the half step that an even count needs.
    /// </summary>
    private static IEnumerable<SceneObject> Lanterns(int count) =>
        Enumerable.Range(0, count).Select(i => Kit.Icon("sp_lantern", "lantern", 100).At((i - (count - 1) / 2f) * 66, 16));
}
