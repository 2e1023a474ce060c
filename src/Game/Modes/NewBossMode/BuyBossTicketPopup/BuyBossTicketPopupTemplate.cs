/*
 * Builds the popup from the shared daily-ticket layout and attaches the BuyBossTicketPopup that
 * fills it with offers.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.BOSS_MODE_BUY_ENTRY_KEY_POPUP)]
internal sealed class BuyBossTicketPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        AbsBuyDailyTicketPopup
            .Build("BuyBossTicketPopup", "BOSS_ENTRY_KEY", "BOSS_ENTRY_KEY_DESC", "chapel-seal")
            .With(new BuyBossTicketPopup());
}
