/*
 * Builds the ticket popup from the shared daily-ticket layout, with the tower key's texts, and
 * attaches its component.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.BLOODTOWER_BUY_TICKET_POPUP)]
internal sealed class BuyBloodTowerTicketPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        AbsBuyDailyTicketPopup
            .Build("BuyBloodTowerTicketPopup", "BLOOD_TOWER_KEY", "BLOOD_TOWER_KEY_DESC", "spire-key")
            .With(new BuyBloodTowerTicketPopup());
}
