/*
 * Builds the ticket dialog with an icon, a text and one button; lb_Description and btn_close match
 * the [Child] fields of VantleTicketFullPopUp.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.VANTLE_TICKET_FULL_POPUP)]
internal sealed class VantleTicketFullPopUpTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Dialog(
                "VantleTicketFullPopUp",
                "",
                Kit.Icon("sp_ticket", "ticket", 80),
                Kit.Text("lb_Description", TextLook.Question),
                Kit.Button("btn_close", "BTN_OK")
            )
            .With(new VantleTicketFullPopUp());
}
