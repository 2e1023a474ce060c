/*
 * Builds the tooltip as a dark plate of fixed size, with the child names that TooltipPopup binds.
 */
namespace Vitrail.Shell;

[Template(Path)]
internal sealed class TooltipPopupTemplate : ITemplate
{
    public const string Path = "UIPrefabs/Misc/TooltipPopup";

    private const int Width = 620, Height = 64;

    /// <summary>
    /// The label measures 560 by 52, which keeps the text off the plate's edges.
    /// </summary>
    public SceneObject Build(string path) => new SceneObject("TooltipPopup", new Panel(), new TweenPlayer(), new TooltipPopup()).With(
        Kit.Group("anchor", Width, Height).With(
            new SceneObject("widget", new Shape(new PlateForm(Look.Of(Tone.Dark)), Width, Height)).With(
                Kit.Text("lb_text", "", TextLook.Strong, Width - 60, Height - 12))));
}
