/*
 * Builds the ticket popup from the layout in BuyTicketView and attaches its component.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.ARENA_BUY_TAG_POPUP)]
internal sealed class BuyArenaTagPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        BuyTicketView.BuildPopup("BuyArenaTagPopup", "ARENA_TAG", "ARENA_TAG_DESC", "duel-token").With(new BuyArenaTagPopup());
}
