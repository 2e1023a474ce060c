/*
 * Continues after the merge in the same inventory popup: equips if that changes anything, opens a
 * worn piece and presses its enhance button. The last press completes the tutorial and requests
 * INVENTORY_EXIT.
 */
namespace Vitrail.Lobby;

/// <summary>Puts on the merged breastplate and enhances it once.</summary>
public sealed class InventoryUpgradeTutorial(TutorialManager manager) : InventoryTutorial(TutorialName.INVENTORY_UPGRADE_NEW, manager)
{
    private static EnhanceEquipmentButton? EnhanceButton => Shown<EquipmentComparePopup>()?.Owner.GetInChildren<EnhanceEquipmentButton>();

    protected override void ActionChains()
    {
        if (ShapePoint is not CircleTutorialShapePoint { View: InventoryPopup })
            return;
        // May add no step at all; the step on the equipment slot is then the first one.
        AddAutoEquip("TUTORIAL_UPGRADE_3");
        Add(new("_Show equipment", ShapePointType.RECTANGLE, () => Slots?.GetEquipmentViewForTutorial()?.Owner, "TUTORIAL_STEP"));
        // Without a Press the button's own click does the enhancing, and LeadOut runs after it.
        Add(
            new("_Show upgrade equipment", ShapePointType.RECTANGLE, () => EnhanceButton?.Owner, "TUTORIAL_UPGRADE_2")
            {
                Completes = true,
                Then = LeadOut,
            }
        );
    }
}
