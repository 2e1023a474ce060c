/*
 * Builds the help window with the label "helpText", which HelpPopup.SetHelpText fills later.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.HELP_POPUP)]
internal sealed class HelpPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup("HelpPopup", "HELP", Kit.Column(Kit.Text("helpText", TextLook.Strong)).Width(520)).With(new HelpPopup());
}
