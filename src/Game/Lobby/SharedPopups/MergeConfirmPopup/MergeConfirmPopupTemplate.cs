/*
 * Extends the confirm layout with a list of results and a warning section that has a list of its
 * own. The names given here must match the child fields of MergeConfirmPopup.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.MERGE_CONFIRM_POPUP)]
internal sealed class MergeConfirmPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        ConfirmPopupTemplate.Make("MergeConfirmPopup", Cells("results", "table", 200), Warning()).With(new MergeConfirmPopup());

    private static SceneObject Warning()
    {
        var text = Kit.Text("lb_warning", "MERGE_CONFIRMATION_WARNING", TextLook.Question);
        text.Get<Label>()!.Color = Look.Shortage;
        return Kit.Column("warning", text, Cells("losses", "lossTable", 125)).Gap(8);
    }

    /// <summary>
    /// The first name goes to the scrolling list and the second to the grid inside it, which
    /// receives the item views.
    /// </summary>
    private static SceneObject Cells(string name, string gridName, int height) =>
        Kit.List(name, Kit.Grid(gridName, 6).Gap(8).Align(Pivot.Center)).Size(580, height);
}
