/*
 * Builds the popup of tier chances: a row with the level between two arrows, above a table of one
 * chance per tier.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.ADS_FREE_REWARD_TIER_RATE_POPUP)]
internal sealed class AdsFreeRewardTierRatePopupTemplate : ITemplate
{
    /// <summary>
    /// The rows have no lb_rate2 (compares: false), so ShowTable may be given only one pool here.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Popup(
                "AdsFreeRewardTierRatePopup",
                "RARITY_RATE",
                Kit.Row(
                    Arrow("btn_left", "arrow-left"),
                    Kit.Text("lbl_level", TextLook.Question).Width(200),
                    Arrow("btn_right", "arrow-right")
                ),
                TierRateView.BuildTable(compares: false)
            )
            .With(new AdsFreeRewardTierRatePopup());

    /// <summary>The group keeps the arrow's room while it is hidden.</summary>
    private static SceneObject Arrow(string name, string icon) => Kit.Group("arrow", 46, 46).With(Kit.IconButton(name, icon));
}
