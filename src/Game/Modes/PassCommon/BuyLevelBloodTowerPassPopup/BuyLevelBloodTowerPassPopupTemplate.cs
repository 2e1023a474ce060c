/*
 * Builds the popup that sells pass levels, with ten item views for the reward preview.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.PURCHASE_LEVEL_BLOOD_TOWER_PASS_POPUP)]
internal sealed class BuyLevelBloodTowerPassPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        PassKit.BuyLevels("BuyLevelBloodTowerPassPopup", maxRewards: 10).With(new BuyLevelBloodTowerPassPopup());
}
