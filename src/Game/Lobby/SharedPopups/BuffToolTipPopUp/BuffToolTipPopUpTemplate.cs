/*
 * Builds the buff tooltip as a left-aligned column, 320 wide, whose labels bear the names that
 * BuffToolTipPopUp declares as its children.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.BUFF_TOOLTIP)]
internal sealed class BuffToolTipPopUpTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Tooltip("BuffToolTipPopUp", Kit.Column(Kit.Text("lb_name", TextLook.Heading), Kit.Text("lb_desc")).Align(Pivot.Left).Width(320))
            .With(new BuffToolTipPopUp());
}
