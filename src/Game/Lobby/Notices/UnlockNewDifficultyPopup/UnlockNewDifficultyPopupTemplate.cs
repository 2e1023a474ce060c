/*
 * Builds the popup on the layout of the feature-unlock popup. The name lb_difficulty must match
 * the label field of UnlockNewDifficultyPopup, which fills it.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.UNLOCK_NEW_DIFFICULTY_POPUP)]
internal sealed class UnlockNewDifficultyPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        FeatureUnlockPopupTemplate
            .Make("UnlockNewDifficultyPopup", "skull", "lb_difficulty", Kit.Text("lb_desc", "UNLOCK_DIFFICULTY_DESC", TextLook.Question))
            .With(new UnlockNewDifficultyPopup());
}
