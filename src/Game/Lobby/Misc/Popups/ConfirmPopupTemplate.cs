/*
 * Builds the confirm popup: a content text, a price with its icon, and an answer button on either
 * side of the middle. The texts start empty, so whoever shows the popup has to fill them.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.CONFIRM_POPUP)]
internal sealed class ConfirmPopupTemplate : ITemplate
{
    public SceneObject Build(string path) => Kit.Popup("ConfirmPopup", 560, 320).With(new ConfirmPopup()).With(
        Kit.Text("lb_content", "", TextLook.Strong, 470, 120).At(0, 28),
        Kit.Group("priceBox").At(0, -42).With(
            Kit.Icon("sp_price", "sapphire", 34).At(-34, 0),
            Kit.Text("lb_price", "", TextLook.Strong, 120, pivot: Pivot.Left).At(-8, 0)),
        Answer("btn_left", "lb_left", Tone.Violet).At(-120, -104),
        Answer("btn_right", "lb_right", Tone.Green).At(120, -104));

    private static SceneObject Answer(string name, string label, Tone tone)
    {
        var button = Kit.Button(name, "", tone, 210);
        // The button comes with a child named label; renaming it lets the two texts be told apart,
        // as lb_left and lb_right.
        button.FindChild("label")!.Name = label;
        return button;
    }
}
