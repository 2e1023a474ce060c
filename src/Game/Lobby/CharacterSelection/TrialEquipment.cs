/*
 * Picks and lends the gear of a trial hero. Weapon ids come from a table by hero and play style,
 * and both lending helpers go through Lend, which changes the hero it is given.
 */
namespace Vitrail.Lobby;

/// <summary>What the temporary hero of a trial battle wears.</summary>
public static class TrialEquipment
{
    private const int PantsVisualId = 410;

    /// <summary>Visual ids by play style.</summary>
    private static readonly Dictionary<Character, int[]> Weapons = new()
    {
        [Character.Davoziv] = [107, 111, 112],
        [Character.Zoriv] = [113, 111, 112],
        [Character.Durud] = [113, 106, 105],
        [Character.Morvak] = [110, 111, 112],
        [Character.Dazave] = [101, 105, 106],
    };

    /// <summary>
    /// The style's numeric value is the index into the row, so it must be 0 to 2. Zoriv with style
    /// 1 gives 111; a hero without a row uses Davoziv's.
    /// </summary>
    public static int GetHeroWeapon(Character hero, PlayStyle style) =>
        Weapons.GetValueOrDefault(hero, Weapons[Character.Davoziv])[(int)style];

    /// <summary>
    /// Dazave is looked up as Davoziv, so style 0 gives 107 instead of 101.
    /// </summary>
    public static int GetCostumeWeapon(Character hero, PlayStyle style) =>
        GetHeroWeapon(hero == Character.Dazave ? Character.Davoziv : hero, style);

    public static void LendWeapon(MainCharacterData hero, int visualId) =>
        Lend(hero, new(EquipmentType.Weapon, Rarity.Legendary, visualId));

    public static void LendPants(MainCharacterData hero) => Lend(hero, new(EquipmentType.Pant, Rarity.Legendary, PantsVisualId));

    /// <summary>
    /// The piece must enter the inventory first, because the preset equips what AddEquipment
    /// returns.
    /// </summary>
    public static void Lend(MainCharacterData hero, EquipmentConfigId id) =>
        hero.pvePresetData.EquipEquipment(hero.inventoryData.AddEquipment(id));
}
