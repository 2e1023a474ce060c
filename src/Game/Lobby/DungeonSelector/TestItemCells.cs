/*
 * Draws test items straight from their config ids: each method first shows the cell with its
 * rarity, then sets the icon from the matching atlas.
 */
namespace Vitrail.Lobby;

/// <summary>Shows the items of a test hero, which belong to no inventory.</summary>
internal static class TestItemCells
{
    public static void ShowEquipment(
        this ItemCell cell,
        EquipmentConfigId id,
        MainCharacterData hero,
        ConfigManager configManager,
        int level = 0
    )
    {
        // A level of 0 or less shows no text; level 3 shows "+3".
        cell.Show("", (int)id.rarity, level > 0 ? $"+{level}" : "");
        cell.sp_icon.Show(AtlasNames.EQUIPMENT_ICON, EquipmentUtils.GetIconName(id, hero.CharacterId(), configManager));
    }

    public static void ShowPet(this ItemCell cell, PetConfigId id)
    {
        cell.Show("", (int)id.rarity);
        cell.sp_icon.Show(AtlasNames.PET_ICON, PetUtils.GetPetIconName(id));
    }
}
