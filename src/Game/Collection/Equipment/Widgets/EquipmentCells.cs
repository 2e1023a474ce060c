/*
 * Extension methods that turn a piece, a pet or a plain icon into the contents of an ItemCell.
 * ShowPiece and ShowPet only work out the atlas, icon name, rarity and level text; both end in
 * ShowPicture, which draws and sizes the icon.
 */
namespace Vitrail.Collection;

/// <summary>Draws equipment in a <c>Kit.Cell</c>, the same way in grids, slots and panels.</summary>
public static class EquipmentCells
{
    private const float IconShare = 0.76f;

    public static void ShowPiece(this ItemCell cell, EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager)
    {
        var id = piece.equipmentConfigId;
        var level = EquipmentUtils.GetEnhanceLevel(piece, configManager);
        // Counts the valid sub-stats enhanced at least once, not their total: enhance values 0, 2
        // and 1 give two stars.
        var stars = hero.inventoryData.GetAllSubStat(piece).Count(slot => slot is { IsValid: true, enhance: > 0 });
        var icon = EquipmentUtils.GetIconName(id, hero.CharacterId(), configManager);
        cell.ShowPicture(AtlasNames.EQUIPMENT_ICON, icon, id.rarity, level > 0 ? $"+{level}" : "", stars);
    }

    public static void ShowPet(this ItemCell cell, PetCollectData pet) =>
        cell.ShowPicture(AtlasNames.PET_ICON, PetUtils.GetPetIconName(pet.petConfigId), pet.petConfigId.rarity, $"{pet.enhanceLevel}");

    public static void ShowPicture(this ItemCell cell, string atlas, string icon, Rarity rarity, string level = "", int stars = 0)
    {
        // The icon's box is a square based on the frame's width alone: a width of 100 gives 76.
        var size = Numbers.Round(cell.frame.Width * IconShare);
        cell.sp_icon.Show(atlas, icon);
        cell.Show(icon, (int)rarity, level, stars);

        // The icon keeps the colours of its set; the frame tells the rarity.
        cell.sp_icon.Accent = null;
        cell.sp_icon.FitInto(size, size);
    }
}
