/*
 * Builds the surrender dialog and attaches its popup component. The names btnSurrender and
 * btnContinue match the popup's [Child] fields and should change together with them.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.ARENA_SURRENDER_CONFIRM_POPUP)]
internal sealed class ArenaSurrenderConfirmPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Dialog(
                "ArenaSurrenderConfirmPopup",
                "ARENA",
                Kit.Text("lb_desc", "ARENA_SURRENDER_DESC", TextLook.Question),
                Kit.Row(Kit.Button("btnSurrender", "ARENA_SURRENDER", Tone.Red), Kit.Button("btnContinue", "BTN_CONTINUE"))
            )
            .With(new ArenaSurrenderConfirmPopup());
}
