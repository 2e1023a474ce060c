namespace Vitrail.Lobby;

/// <summary>Brings a player who left before merging and enhancing back to the inventory.</summary>
public sealed class ForceEnterInventoryTutorial(TutorialManager manager) : InventoryTutorial(TutorialName.FORCE_ENTER_INVENTORY, manager)
{
    protected override void ActionChains()
    {
        if (ShapePoint is RhombusTutorialShapePoint { View: CommonButtonContainer buttons })
            AddOpenInventory(buttons, "Equip New Item");
    }
}
