namespace Vitrail.Events;

[Template(AssetPaths.RECURRING_EVENT_SHOW_ALL_REWARD_POPUP)]
internal sealed class AllRewardPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Dialog(
                "AllRewardPopup",
                "OBTAINED",
                Kit.Grid("listItemView", 5, Enumerable.Range(0, AllRewardPopup.MAX_ITEM_VIEW).Select(i => Kit.Item($"item_{i}", 96)))
                    .Align(Pivot.Center),
                Kit.Button("btnCancel", "BTN_CONTINUE")
            )
            .With(new CustomSound())
            .With(new AllRewardPopup());
}
