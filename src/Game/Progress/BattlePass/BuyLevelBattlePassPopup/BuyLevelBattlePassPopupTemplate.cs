namespace Vitrail.Progress;

[Template(AssetPaths.PURCHASE_LEVEL_BATTLE_PASS_POPUP)]
internal sealed class BuyLevelBattlePassPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "BuyLevelBattlePassPopup",
                "BATTLE_PASS_BUY_LEVELS",
                Kit.Text("lbDecs", TextLook.Strong),
                Kit.List(
                        "scrollView",
                        Kit.Grid(
                                "itemViews",
                                7,
                                Enumerable.Range(1, BuyLevelBattlePassPopup.MaxShownRewards).Select(i => Kit.Item($"item{i}", 78))
                            )
                            .Gap(8)
                            .Align(Pivot.Center)
                    )
                    .Size(620, 180),
                Kit.AmountPicker("slider"),
                Kit.Row(Kit.Button("btnCancel", "CANCEL", Tone.Violet, height: 56), Kit.OfferButton("btnBuyPrice"))
            )
            .With(new BuyLevelBattlePassPopup());
}
