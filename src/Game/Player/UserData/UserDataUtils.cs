/*
 * Builds new heroes from the configured tables, answers questions about levels, weapons and money,
 * and wipes the local data. Both CreateCharacter overloads start from the private Create, which
 * sets the identity, creation time and starting currencies, and then add equipment in their own
 * way. The result belongs to no player until UserData.AddNewChar gives it a createId and selects
 * it. ClearLocalData stands apart and depends on the order of its steps.
 */
namespace Vitrail.Player;

/// <summary>Creates heroes and queries a player's heroes.</summary>
public static class UserDataUtils
{
    /// <summary>Rewards of the table: the first weapon of each style.</summary>
    private const int FirstStyle = 3001,
        SecondStyle = 3007,
        ThirdStyle = 3013;

    /// <summary>Saves of all ages and downloaded tables.</summary>
    private static readonly string[] LocalFolders =
    [
        OldSaveAndLoad.FOLDER,
        SaveAndLoadController.FOLDER_PARENT,
        SaveAndLoadController.FOLDER_BACKUP,
        "Config",
    ];

    /// <summary>A hero with its first equipment and companion. It still has to be added to the player's.</summary>
    public static MainCharacterData CreateCharacter(int groupId, int subId, ConfigManager configManager)
    {
        // The same info that set the currencies also decides the equipment and the pet below, so
        // it is looked up once and passed on.
        var hero = Create(groupId, subId, configManager, out var info);
        var slots = configManager.GetConfig<InventoryConfig>();
        hero.displayName = Utils.GetDefaultCharacterName(groupId.ToCharacter());
        hero.inventoryData.AddSlot(SlotInventoryType.Equipment, slots.EquipmentDefaultSlot, AddReason.CharacterInit);
        hero.inventoryData.AddSlot(SlotInventoryType.Pet, slots.PetDefaultSlot, AddReason.CharacterInit);
        InitEquipment(hero, info, configManager);
        InitPet(hero, info);
        return hero;
    }

    /// <summary>A hero with nothing but the weapon of its style.</summary>
    public static MainCharacterData CreateCharacter(
        int groupId,
        int subId,
        ConfigManager configManager,
        Character character,
        PlayStyle playStyle
    )
    {
        // The starting info isn't needed further, since character and play style choose the
        // weapon. Unlike the other overload, this one adds no inventory slots or pet and keeps the
        // default display name.
        var hero = Create(groupId, subId, configManager, out _);
        InitEquipment(hero, configManager, character, playStyle);
        InitDailyLogin(hero, configManager);
        return hero;
    }

    public static void InitEquipment(MainCharacterData hero, CharacterInitInfo info, ConfigManager configManager)
    {
        // Draws one item for each equipment type and wears it. A type whose drawn id has no
        // equipment reward is skipped, and its slot stays empty.
        foreach (var type in Enum.GetValues<EquipmentType>())
        {
            if (AddEquipment(hero, info.GetRandomEquipmentId(type), configManager) is not { } worn)
                continue;
            SubStatsUtils.ValidSubStats(worn, hero, configManager);
            hero.pvePresetData.EquipEquipment(worn);
        }
        // These extras go into the inventory only and aren't worn. One whose reward is missing is
        // left out, and its enhance level with it.
        foreach (var extra in info.GetRandomEquipmentWithEnhances())
            AddEquipment(hero, extra.randomEquipmentId, configManager)?.SetEnhanceLevel(extra.enhanceLevel);
    }

    public static void InitEquipment(MainCharacterData hero, ConfigManager configManager, Character character, PlayStyle playStyle)
    {
        // A pairing without a weapon yields the id -1. Whenever the table has no equipment for the
        // id, the hero simply stays unarmed.
        if (AddEquipment(hero, GetIdWeaponInitByPlayStyle(character, playStyle), configManager) is { } weapon)
            hero.pvePresetData.EquipEquipment(weapon);
    }

    public static void InitPet(MainCharacterData hero, CharacterInitInfo info)
    {
        // A PetId of -1 means the hero starts without a pet. Otherwise the pet is only added to
        // the inventory, not equipped.
        if (info.PetId != -1)
            hero.inventoryData.AddPet(new(info.PetId, Rarity.Common, 1));
    }

    /// <summary>
    /// Of the two CreateCharacter overloads, only the one with a play style calls this.
    /// </summary>
    public static void InitDailyLogin(MainCharacterData hero, ConfigManager configManager) =>
        DailyLoginUtils.GenerateDayLoginReward(hero, configManager);

    public static List<CharacterId> GetListCharacterAvailable(ConfigManager configManager) =>
        configManager.GetConfig<CharacterInitConfig>().ListCharacterAvailable();

    /// <summary>
    /// The stored level may lie above the maximum and isn't changed here: a level of 60 with a
    /// maximum of 50 gives 50. StaminaUtils reads the stamina table with this capped level.
    /// </summary>
    public static int GetLevelWithCap(MainCharacterData hero, ConfigManager configManager) =>
        Math.Min(Numbers.ToInt(hero.level), GetMaxLevel(hero.CharacterId(), configManager));

    /// <summary>
    /// A hero the table doesn't know has the maximum level 1, which also holds GetLevelWithCap down
    /// to 1.
    /// </summary>
    public static int GetMaxLevel(CharacterId characterId, ConfigManager configManager)
    {
        var level = configManager.GetConfig<HeroConfig>().FindMaxLevel(characterId, out var found);
        return found ? level : 1;
    }

    /// <summary>
    /// Finds the first hero of that group, so with several of one group the earliest created wins;
    /// null when the player has none.
    /// </summary>
    public static MainCharacterData? GetMainCharacterData(UserData userData, Character character) =>
        userData.mainCharacterDatas.Find(hero => hero.groupId == character.ToInt());

    /// <summary>The player's own hero, or a new one to look at.</summary>
    public static MainCharacterData CloneMainCharacterData(UserData userData, Character character, ConfigManager configManager) =>
        GetMainCharacterData(userData, character) ?? CreateCharacter(character.ToInt(), 1, configManager);

    /// <summary>A reward of the table; -1 when there is none.</summary>
    public static int GetIdWeaponInitByPlayStyle(Character character, PlayStyle playStyle) =>
        (character, playStyle) switch
        {
            (Character.Davoziv or Character.Morvak, PlayStyle.WeaponStyle1) => FirstStyle,
            (Character.Davoziv or Character.Morvak, PlayStyle.WeaponStyle2) => SecondStyle,
            (Character.Zoriv or Character.Durud or Character.Dazave, PlayStyle.WeaponStyle1) => SecondStyle,
            (Character.Zoriv or Character.Durud or Character.Dazave, PlayStyle.WeaponStyle2) => FirstStyle,
            (>= Character.Davoziv and <= Character.Dazave, PlayStyle.WeaponStyle3) => ThirdStyle,
            _ => -1,
        };

    /// <summary>
    /// Groups 1 to 5 have a picture named "unlock_" and the character's name in lower case. Any
    /// other group, such as 6, passes an empty name.
    /// </summary>
    public static void UpdateAvatar(Sprite sprite, int groupId) =>
        sprite.Show(AtlasNames.ICON_ATLAS, groupId is >= 1 and <= 5 ? $"unlock_{groupId.ToCharacter()}".ToLowerInvariant() : "");

    /// <summary>
    /// The sum over all heroes, as each keeps its own; 0 for a player without heroes.
    /// </summary>
    public static double GetAllMoneySpend(UserData userData) => userData.mainCharacterDatas.Sum(hero => hero.realMoneySpend);

    /// <summary>
    /// Leaves the game as it was before its first start. The settings of the device, and what others keep in the same folder, stay.
    /// </summary>
    public static void ClearLocalData()
    {
        // Otherwise the next save would restore the data.
        Service.Get<SaveAndLoadController>()?.SetTarget(null);
        // Has to come before the folders are deleted, so that a write still waiting can't put a
        // file back afterwards.
        FileWriteQueue.Flush();
        AtomicFile.DiscardGroup();
        // The negation matters: keys that belong to the device are kept, all others go.
        Preferences.DeleteAll(key => !PlayerPrefsX.IsOfDevice(key));
        // Deletes only the listed folders, not the data folder around them. The check is needed
        // because deleting a missing folder throws, and a new installation may not have them all.
        foreach (var folder in LocalFolders.Select(name => Path.Combine(Application.DataFolder, name)))
            if (Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
    }

    private static MainCharacterData Create(int groupId, int subId, ConfigManager configManager, out CharacterInitInfo info)
    {
        // A group without starting info is an error of the caller and throws before any hero
        // exists.
        info =
            configManager.GetConfig<CharacterInitConfig>().GetCharacterInitInfo(groupId)
            ?? throw new ArgumentException($"No hero starts with group {groupId}");
        // The creation time passed here later becomes the start of the hero's shop card seeds,
        // through MainCharacterData.RandomSeedData.
        var hero = new MainCharacterData(groupId, subId, TimeUtils.CurrentTimeInSecond(), new(configManager))
        {
            userDeviceId = Application.DeviceId,
        };
        // Changes the balances directly rather than through signals, so the starting currencies
        // don't count as earned in play for quests.
        hero.AddBlood(info.Blood, AddReason.CharacterInit);
        hero.AddSoul(info.Soul, AddReason.CharacterInit);
        return hero;
    }

    /// <summary>Null when the table has no such reward.</summary>
    private static EquipmentCollectData? AddEquipment(MainCharacterData hero, int rewardId, ConfigManager configManager) =>
        configManager.GetConfig<RewardConfig>().GetEquipmentRewardInfo(rewardId)?.Piece is { } piece
            ? hero.inventoryData.AddEquipment(piece)
            : null;
}
