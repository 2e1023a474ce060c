/*
 * Builds the unlock popup through Make, which is open to other templates that want the same look.
 * Make stacks a dark mask, the artwork, the caller's details and the continue button, in that
 * order. Window, medal and icon share one centre, so they must move together.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.FEATURE_UNLOCK_POPUP)]
internal sealed class FeatureUnlockPopupTemplate : ITemplate
{
    /// <summary>
    /// The star is a placeholder until OnShowPopup sets the feature's own icon.
    /// </summary>
    public SceneObject Build(string path) => Make("FeatureUnlockPopup", "star", "lb_desc").With(new FeatureUnlockPopup());

    /// <summary>An icon in a lit window, above a ribbon with the text <paramref name="label"/>.</summary>
    public static SceneObject Make(string name, string icon, string label, params SceneObject[] details) =>
        Kit.Column(
                name,
                [
                    Kit.Mask("btn_mask", alpha: 0.88f).FadeIn(),
                    Kit.Group("artwork", 640, 400)
                        .With(
                            Kit.Rose("window", 360).At(0, 20),
                            Kit.Medal("medal", 170).At(0, 20),
                            Kit.Icon("sp_icon", icon, 120).At(0, 20),
                            Kit.Ribbon(label, 640).At(0, -160)
                        ),
                    .. details,
                    Kit.Button("btn_close", "BTN_CONTINUE", width: 240),
                ]
            )
            .Gap(Look.Margin)
            .With(new Panel { GrowsIn = true });
}
