/*
 * Builds the popup's scene in code: the status texts, a row of pack cards and a note. Names such
 * as lbStatus, packs and btn_buy match the child fields of RemoveAdsPackPopup and
 * RemoveAdsPackItemView, so a name must be changed on both sides.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.REMOVE_ADS_POPUP)]
internal sealed class RemoveAdsPackPopupTemplate : ITemplate
{
    private const int MaxRewards = 3;

    /// <summary>
    /// One card is built per icon, and its position also picks the tone, so PackTones must have at
    /// least as many entries.
    /// </summary>
    private static readonly string[] PackIcons = ["feather", "wing", "crown"];
    private static readonly Tone[] PackTones = [Tone.Blue, Tone.Violet, Tone.Amber];

    public SceneObject Build(string path) =>
        Kit.Popup(
                "RemoveAdsPopup",
                "REMOVE_ADS",
                Kit.Column(
                        Kit.Text("lbStageDes", TextLook.Strong),
                        Kit.Text("lbStatus", TextLook.Heading),
                        Kit.Text("lbTimeRemaining", TextLook.Heading)
                    )
                    .Gap(4),
                Kit.Row("packs", PackIcons.Select(Pack)).Gap(16),
                Kit.Text("lb_note", "NOTHING_CHARGED")
            )
            .With(new RemoveAdsPackPopup());

    /// <summary>
    /// The index starts at 0, giving the names pack_1 to pack_3. The mask starts hidden until
    /// ShowPrice puts it in the button's place.
    /// </summary>
    private static SceneObject Pack(string icon, int index) =>
        Kit.Glass(
                $"pack_{index + 1}",
                Kit.Text("lb_PackName", TextLook.Heading),
                Kit.Showcase("pane", Look.Bright(PackTones[index]), 248, 116).With(Kit.Icon("sp_pack", icon, 92)),
                Kit.Text("lb_packTime", TextLook.Title),
                Kit.Text("lb_packDes").Grow(),
                Kit.Items("rewards", MaxRewards, 72),
                Kit.OfferButton("btn_buy"),
                Kit.Row("mask", Kit.Icon("sp_bought", "check", 32), Kit.Text("lb_bought", "LEVEL_PASS_ACTIVATED", TextLook.Strong))
                    .Height(56)
                    .Hidden()
            )
            .Padding(16)
            .Width(280)
            .Stretch()
            .With(new RemoveAdsPackItemView());
}
