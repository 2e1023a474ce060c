/*
 * Builds the popup for buying levels, passing 20 as its maximum of rewards.
 */
namespace Vitrail.Progress;

[Template(AssetPaths.PURCHASE_LEVEL_BATTLE_PASS_POPUP)]
internal sealed class BuyLevelBattlePassPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        PassKit.BuyLevels("BuyLevelBattlePassPopup", maxRewards: 20).With(new BuyLevelBattlePassPopup());
}
