namespace Vitrail.Lobby;

[Template(AssetPaths.MERGE_CONFIRM_POPUP)]
internal sealed class MergeConfirmPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        ConfirmPopupTemplate
            .Make("MergeConfirmPopup", Kit.List("results", Kit.Grid("table", 6).Gap(8).Align(Pivot.Center)).Size(580, 230))
            .With(new MergeConfirmPopup());
}
