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

    /// <summary>A merge puts its result on where it has used up a worn piece, so that there may be nothing to do.</summary>
    protected void AddAutoEquip(string label)
    {
        if (AbsAutoEquipEquipmentToCharacterParameter.OfStrongest(Hero, Get<ConfigManager>()).ChangesNothing)
            return;
        Add(new("_Show auto equipped", ShapePointType.RECTANGLE, () => Actions?.btnAutoEquip.Owner, label));
        Add(new("_Show confirm", ShapePointType.RECTANGLE, () => Shown<AutoEquipEquipmentPopup>()?.btn_ok.Owner, "TUTORIAL_UPGRADE_4"));
    }
}
