/*
 * Builds both pause windows from one dialog layout, with continue first and the path deciding the
 * view and the other buttons. The names given to the buttons and the stamina view equal those of
 * the [Child] fields in PausePopup and BloodTowerPausePopup, so the two sides must be renamed
 * together. The tower's window lacks retry, exit and stamina cost, which is why PausePopup checks
 * them for null.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.PAUSE_POPUP)]
[Template(AssetPaths.BLOODTOWER_PAUSE_POPUP)]
internal sealed class PausePopupTemplate : ITemplate
{
    private const int ButtonWidth = 320,
        ButtonHeight = 64;

    /// <summary>
    /// Case is ignored in the path, and whatever is not the tower's path gets the common window.
    /// </summary>
    public SceneObject Build(string path) =>
        path.Equals(AssetPaths.BLOODTOWER_PAUSE_POPUP, StringComparison.OrdinalIgnoreCase)
            ? Window(
                new BloodTowerPausePopup(),
                Choice("btnAbandon", "ABANDON", Tone.Red),
                Choice("btnSaveExit", "SAVE_AND_EXIT", Tone.Blue)
            )
            : Window(
                new PausePopup(),
                Choice("btn_retry", "RETRY", Tone.Blue).With(CostStaminaView.Build("costStaminaView")),
                Choice("btn_exit", "EXIT", Tone.Red)
            );

    /// <summary>The last button always only leaves the battle; players press it without reading.</summary>
    private static SceneObject Window(PausePopup view, params SceneObject[] choices) =>
        Kit.Dialog(view.GetType().Name, "PAUSE", Kit.Column([Choice("btn_continue", "BTN_CONTINUE", Tone.Green), .. choices])).With(view);

    private static SceneObject Choice(string name, string text, Tone tone) => Kit.Button(name, text, tone, ButtonWidth, ButtonHeight);
}
