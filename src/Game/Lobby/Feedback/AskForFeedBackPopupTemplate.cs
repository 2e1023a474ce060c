/*
 * Lays out the rating question. The five stars are plain icons; the answer comes from the two
 * buttons below, named after the popup's child fields.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.ASK_FOR_FEEDBACK_POPUP)]
internal sealed class AskForFeedBackPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "AskForFeedBackPopup",
                "RATE_QUESTION",
                Kit.Row(Enumerable.Range(1, 5).Select(star => Kit.Icon($"star{star}", "star", 60))),
                Kit.Row(Kit.Button("btn_1_4", "RATE_LOW", Tone.Violet), Kit.Button("btn_5", "RATE_HIGH")).Gap(Look.Margin)
            )
            .With(new AskForFeedBackPopup());
}
