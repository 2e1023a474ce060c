namespace Vitrail.Lobby;

/// <summary>The steps that the tutorials of the inventory share.</summary>
public abstract class InventoryTutorial(TutorialName name, TutorialManager manager) : HighlightTutorial(name, manager)
{
    protected static InventoryPopup? Inventory => Shown<InventoryPopup>();
    protected static InventoryActionsView? Actions => Inventory?.Owner.GetInChildren<InventoryActionsView>();
    protected static CharacterEquipmentView? Slots => Inventory?.Owner.GetInChildren<CharacterEquipmentView>();

    protected static void LeadOut() => HandOver(TutorialName.INVENTORY_EXIT, Inventory);

    protected void AddOpenInventory(CommonButtonContainer buttons, string label) =>
        Add(new("_Show click inventory", ShapePointType.RHOMBUS, () => buttons.btnEquipment.Owner, label));

    protected void AddAutoEquip(string label)
    {
        Add(new("_Show auto equipped", ShapePointType.RECTANGLE, () => Actions?.btnAutoEquip.Owner, label));
        Add(new("_Show confirm", ShapePointType.RECTANGLE, () => Shown<AutoEquipEquipmentPopup>()?.btn_ok.Owner, "TUTORIAL_UPGRADE_4"));
    }
}
