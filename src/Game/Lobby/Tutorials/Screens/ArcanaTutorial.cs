/*
 * Queues two steps, one on the lobby's shop button and one on the draw button inside the shop that
 * the first press opens. The draw button is searched for each frame, so the second step waits
 * until the shop is there.
 */
namespace Vitrail.Lobby;

/// <summary>Leads into the card shop and to a free draw. The result popup requests the ways back.</summary>
public sealed class ArcanaTutorial(TutorialManager manager) : HighlightTutorial(TutorialName.ARCANA_TUTORIAL, manager)
{
    private static ShopCardMainInfo? DrawPanel => Shown<ShopCardPopup>()?.mainInfo;

    protected override void ActionChains()
    {
        if (ShapePoint is not RhombusTutorialShapePoint { View: CommonButtonContainer buttons })
            return;
        Add(new("_Click Show Arcana Popup", ShapePointType.RHOMBUS, () => buttons.btnShopCard.Owner, "TUT_GACHA_STEP1"));
        // Press replaces the button's own click with the free draw. The tutorial is already marked
        // as completed when the draw runs, so a save made by the draw includes it.
        Add(
            new("_Click Draw", ShapePointType.RECTANGLE, () => DrawPanel?.SingleDrawButton, "TUT_GACHA_STEP2")
            {
                Press = () => DrawPanel!.FreeDrawArcana(),
                Completes = true,
            }
        );
    }

    protected override void Report(string stepName) => Analytics.SendTutorialPlayAdventure(stepName);
}
