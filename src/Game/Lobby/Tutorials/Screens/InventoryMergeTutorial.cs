/*
 * Prepares the hero's inventory and blood, then queues a step on the merge button and one on the
 * confirm popup. The confirming press completes the tutorial and hands over to
 * INVENTORY_UPGRADE_NEW with the same inventory popup.
 */
namespace Vitrail.Lobby;

/// <summary>Merges three breastplates, after giving the hero whatever it lacks for that.</summary>
public sealed class InventoryMergeTutorial(TutorialManager manager) : InventoryTutorial(TutorialName.INVENTORY_MERGE_NEW, manager)
{
    private const int Breastplate = 301,
        PiecesNeeded = 3,
        BloodNeeded = 10100;

    protected override void ActionChains()
    {
        if (ShapePoint is not CircleTutorialShapePoint { View: InventoryPopup inventory })
            return;
        if (StaticDataRunTime.LogEnterDungeon)
            Analytics.SendTutorialUpgradeStart(Hero);
        else
            Analytics.SendTutorialUpgradeScreen(Hero);
        // The supply comes before the refresh, so that the view is updated with the added pieces
        // already in the data.
        Supply(Hero);
        inventory.UpdateInventoryForTutorial();
        Add(new("_Show merge", ShapePointType.RECTANGLE, () => Actions?.btnMerge.Owner, "TUTORIAL_UPGRADE_1"));
        Add(
            new("_Show confirm merge", ShapePointType.RECTANGLE, () => Shown<MergeConfirmPopup>()?.btn_right.Owner, "TUTORIAL_UPGRADE_4")
            {
                Completes = true,
                Then = () => HandOver(TutorialName.INVENTORY_UPGRADE_NEW, inventory),
            }
        );
    }

    /// <summary>
    /// Tops up to the needed amounts and adds nothing to a hero who has enough, so that a repeated
    /// start does not pile up gifts.
    /// </summary>
    private static void Supply(MainCharacterData hero)
    {
        var id = new EquipmentConfigId(EquipmentType.ChestArmor, Rarity.Common, Breastplate);
        // Locked pieces are left out of the count. With three breastplates of which two are
        // locked, free is 1 and the loop adds two more.
        var free = hero
            .inventoryData.GetAllEquipmentCollectDatas()
            .Count(piece => piece.equipmentConfigId.Equals(id) && !EquipmentUtils.IsLocked(piece, hero));
        for (; free < PiecesNeeded; free++)
            hero.inventoryData.AddEquipment(new(id.equipmentType, id.rarity, Breastplate));
        // Only the difference is added: a hero with 4000 blood receives 6100.
        if (hero.GetBlood() < BloodNeeded)
            hero.AddBlood(BloodNeeded - hero.GetBlood(), AddReason.Tutorial);
    }
}
