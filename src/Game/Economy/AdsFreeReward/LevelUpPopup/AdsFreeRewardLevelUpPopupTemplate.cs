/*
 * Builds the level-up popup as a column of artwork, chances and a continue button, over a nearly
 * opaque mask. The button is also what closes the popup, as AdsFreeRewardLevelUpPopup binds it so.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.ADS_FREE_REWARD_LEVEL_UP_POPUP)]
internal sealed class AdsFreeRewardLevelUpPopupTemplate : ITemplate
{
    /// <summary>
    /// The rows need their second chance (compares: true), because the popup passes two pools and
    /// ShowTable then writes to lb_rate2 without a null check.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Column(
                "TierRateLevelUpPopup",
                Kit.Mask(alpha: 0.94f).FadeIn().Depth(LevelUpLight.Depth - 1),
                Kit.Group("artwork", 440, 280)
                    .With(
                        Kit.Group("light").At(0, 10).With(new LevelUpLight()),
                        Kit.Rose("window", 260).At(0, 10).With(Kit.Medal("medal", 150)),
                        Kit.Icon("sp_gift", "gift", 110).At(0, 14),
                        Kit.Ribbon("lbl_level", 400).At(0, -104)
                    ),
                Kit.Frame("frame", Kit.Text("lb_rates", "RARITY_RATE", TextLook.Heading), TierRateView.BuildTable(compares: true))
                    .Width(440)
                    .Stretch(false),
                Kit.Button("btn_click", "BTN_CONTINUE", width: 240)
            )
            .With(new Panel { GrowsIn = true })
            .With(new CustomSound { sfx = Sfx.PopupLevelUp })
            .With(new AdsFreeRewardLevelUpPopup());
}
