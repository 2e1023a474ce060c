/*
 * Converts fighters between a full hero and a plain inventory. Snapshot copies the equipped pieces
 * and costumes into a new inventory, FromSnapshot puts such an inventory on a fresh hero, and
 * FromBot dresses one from reward ids. Pieces are first added to the inventory that will own them,
 * and the preset then equips what Add or Copy returned.
 */
namespace Vitrail.Modes;

/// <summary>Turns a hero into what the server keeps, and the server's descriptions into opponents, who are all of level 1.</summary>
public static class ArenaHeroes
{
    private static readonly EquipmentType[] Slots =
    [
        EquipmentType.Weapon,
        EquipmentType.Helmet,
        EquipmentType.ChestArmor,
        EquipmentType.Pant,
        EquipmentType.Ring,
        EquipmentType.Amulet,
        EquipmentType.Wing,
    ];

    /// <summary>What the hero wears, with sub-stats but without enhance levels.</summary>
    public static InventoryData Snapshot(MainCharacterData hero, ConfigManager configManager)
    {
        var snapshot = new InventoryData();
        // An empty slot gives null, which OfType drops.
        foreach (var piece in Slots.Select(slot => EquipmentUtils.GetEquippedEquipment(hero, slot)).OfType<EquipmentCollectData>())
            Copy(piece, hero.inventoryData, snapshot);
        // Only the weapon costume that goes with the first weapon style is kept. A style other
        // than 2 or 3 counts as the first.
        var weaponSlot = EquipmentUtils.GetWeaponStyle(hero, configManager)[0] switch
        {
            2 => CostumeType.Weapon2,
            3 => CostumeType.Weapon3,
            _ => CostumeType.Weapon1,
        };
        foreach (var slot in new[] { CostumeType.Body, CostumeType.Head, weaponSlot })
            if (hero.inventoryData.GetCostumeById(hero.pvePresetData.GetCostume(slot)) is { } costume)
                snapshot.AddCostume(costume.costumeConfigId);
        return snapshot;
    }

    /// <summary>
    /// An empty snapshot leaves the hero as CreateCharacter made it; StartArenaDuelCmd relies on
    /// this when the reply has no inventory.
    /// </summary>
    public static MainCharacterData FromSnapshot(int groupId, InventoryData snapshot, ConfigManager configManager)
    {
        var hero = UserDataUtils.CreateCharacter(groupId, 1, configManager);
        // The preset gets the copy from the hero's own inventory, not the piece that belongs to
        // the snapshot.
        foreach (var piece in snapshot.GetAllEquipmentCollectDatas())
            hero.pvePresetData.EquipEquipment(Copy(piece, snapshot, hero.inventoryData));
        foreach (var costume in snapshot.GetAllCostume())
            hero.pvePresetData.EquipCostume(hero.inventoryData.AddCostume(costume.costumeConfigId), hero, configManager);
        return hero;
    }

    /// <summary>A slot whose id is not in the reward table keeps the starting piece.</summary>
    public static MainCharacterData FromBot(int groupId, StartArenaDuelCmd.EquipmentConfig bot, ConfigManager configManager)
    {
        var hero = UserDataUtils.CreateCharacter(groupId, 1, configManager);
        // The order is of no importance, because each id leads to a piece that names its own slot.
        int[] ids = [bot.weapon, bot.helmet, bot.pants, bot.ring, bot.amulet, bot.chest, bot.wing];
        var rewards = configManager.GetConfig<RewardConfig>();
        foreach (var piece in ids.Select(id => rewards.GetEquipmentRewardInfo(id)?.Piece).OfType<EquipmentConfigId>())
            hero.pvePresetData.EquipEquipment(Add(hero, piece, bot.level));
        // Has to follow the loop, since it takes rarity and level from the main weapon equipped
        // there.
        AddSubWeapon(hero, configManager);
        return hero;
    }

    /// <summary>The reply names one weapon. To switch, a bot gets its hero's starting weapon of another style, equally strong.</summary>
    private static void AddSubWeapon(MainCharacterData hero, ConfigManager configManager)
    {
        if (EquipmentUtils.GetMainWeapon(hero) is not { } main)
            return;
        // If the main weapon is Ultimate at level 7, the first weapon in the inventory with
        // another style lends its visual id, and the bot gets that weapon as Ultimate at level 7.
        // If there is none, it has no second weapon.
        var other = hero
            .inventoryData.GetAllEquipmentCollectDatas()
            .Select(piece => piece.equipmentConfigId)
            .FirstOrDefault(id => id.equipmentType == EquipmentType.Weapon && StyleOf(id) != StyleOf(main.equipmentConfigId));
        if (other != null)
            hero.pvePresetData.EquipSubWeapon(
                Add(hero, new(EquipmentType.Weapon, main.equipmentConfigId.rarity, other.visualId), main.enhanceLevel)
            );

        int StyleOf(EquipmentConfigId weapon) => EquipmentUtils.GetWeaponStyle(weapon, hero.CharacterId(), configManager);
    }

    private static EquipmentCollectData Add(MainCharacterData hero, EquipmentConfigId id, int enhanceLevel)
    {
        var piece = hero.inventoryData.AddEquipment(id);
        piece.SetEnhanceLevel(enhanceLevel);
        return piece;
    }

    private static EquipmentCollectData Copy(EquipmentCollectData piece, InventoryData from, InventoryData to)
    {
        var copy = to.AddEquipment(piece.equipmentConfigId);
        // Sub-stats are read and written through the inventory, not the piece, so adding the piece
        // alone would not bring them along.
        to.ReplaceSubStats(copy, [.. from.GetAllSubStat(piece)]);
        return copy;
    }
}
