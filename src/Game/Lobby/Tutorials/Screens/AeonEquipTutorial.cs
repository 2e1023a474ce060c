/*
 * Queues three steps that go from the lobby's button container through the pet list to the equip
 * button. Each step finds its control only when it is polled, since the popups open one after
 * another through the presses. The last press completes the tutorial and hands over to AEON_EXIT.
 */
namespace Vitrail.Lobby;

/// <summary>Leads to the companions and equips the first one.</summary>
public sealed class AeonEquipTutorial(TutorialManager manager) : HighlightTutorial(TutorialName.AEON_EQUIP_ITEM, manager)
{
    /// <summary>
    /// Looked up anew at each call and null until the popup is open, which the step counts as a
    /// missing target.
    /// </summary>
    private static PetInventoryItemView? FirstPet => Shown<PetPopup>()?.Owner.GetInChildren<PetInventoryItemView>();
    private static EquipPetButton? EquipButton => Shown<PetInfoPopup>()?.Owner.GetInChildren<EquipPetButton>();

    protected override void ActionChains()
    {
        if (ShapePoint is not RhombusTutorialShapePoint { View: CommonButtonContainer buttons })
            return;
        Add(new("_Click Show Aeon Popup", ShapePointType.RHOMBUS, () => buttons.btnPet.Owner, "TUT_AEON_STEP2"));
        Add(new("_Click Show Equip Popup", ShapePointType.RECTANGLE, () => FirstPet?.Owner, "TUTORIAL_STEP"));
        // Completion comes before Press and the handover after it, so the exit lesson is requested
        // only once the equip call has returned.
        Add(
            new("_Click Start Equip", ShapePointType.RECTANGLE, () => EquipButton?.Owner, "TUTORIAL_CONTINUE_ADVENTURE_2")
            {
                Press = () => EquipButton!.OnClickButtonFromTutorial(),
                Completes = true,
                Then = () => HandOver(TutorialName.AEON_EXIT, Shown<PetPopup>()),
            }
        );
    }

    protected override void Report(string stepName) => Analytics.SendTutorialPlayAdventure(stepName);
}
