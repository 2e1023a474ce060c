/*
 * Queues the way into the inventory, the automatic equipping and a last step on the equipped
 * piece. That last press completes the tutorial and requests INVENTORY_EXIT.
 */
namespace Vitrail.Lobby;

/// <summary>Puts on the weapon from the card shop.</summary>
public sealed class AutoEquipItemTutorial(TutorialManager manager) : InventoryTutorial(TutorialName.EQUIP_ITEM, manager)
{
    protected override void ActionChains()
    {
        if (ShapePoint is not RhombusTutorialShapePoint { View: CommonButtonContainer buttons })
            return;
        AddOpenInventory(buttons, "TUT_GACHA_STEP3");
        // Adds two steps, or none if equipping the strongest pieces would change nothing.
        AddAutoEquip("TUT_GACHA_STEP4");
        // LeadOut takes the place of the slot's own click, so this press does not run that click.
        Add(
            new("_Show equipment", ShapePointType.RECTANGLE, () => Slots?.GetEquipmentViewForTutorialAutoEquip()?.Owner, "TUT_GACHA_STEP5")
            {
                Press = LeadOut,
                Completes = true,
            }
        );
    }
}
