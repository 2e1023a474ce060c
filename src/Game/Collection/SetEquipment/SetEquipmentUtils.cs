namespace Vitrail.Collection;

/// <summary>Which sets a hero wears, and what they bring.</summary>
public static partial class SetEquipmentUtils
{
    /// <summary>Pieces that it takes for the first, the second and the third bonus.</summary>
    public const int REQUIRE_EQUIPMENT_UNLOCK_STAT_1 = 2,
        REQUIRE_EQUIPMENT_UNLOCK_STAT_2 = 3,
        REQUIRE_EQUIPMENT_UNLOCK_STAT_3 = 5;

    /// <summary>The slots that can belong to a set.</summary>
    public static readonly EquipmentType[] EQUIPMENT_DEFINE =
    [
        EquipmentType.Helmet,
        EquipmentType.ChestArmor,
        EquipmentType.Pant,
        EquipmentType.Ring,
        EquipmentType.Amulet,
    ];

    public static readonly IReadOnlyList<int> Required =
    [
        REQUIRE_EQUIPMENT_UNLOCK_STAT_1,
        REQUIRE_EQUIPMENT_UNLOCK_STAT_2,
        REQUIRE_EQUIPMENT_UNLOCK_STAT_3,
    ];

    public static int GetIndexOfSlot(EquipmentType type) => Array.IndexOf(EQUIPMENT_DEFINE, type);

    /// <summary>-1 for a piece that belongs to no set.</summary>
    public static int GetSetIdOfEquipment(EquipmentConfigId id, ConfigManager configManager)
    {
        var slot = GetIndexOfSlot(id.equipmentType);
        return slot < 0 ? -1 : GetConfig(configManager).FindSet(id.visualId, slot);
    }

    /// <summary>The worn looks of each set, in the order in which the slots were first used.</summary>
    public static OrderedDictionary<int, List<int>> GetAllSetEquip(MainCharacterData hero, ConfigManager configManager)
    {
        var sets = new OrderedDictionary<int, List<int>>();
        foreach (var id in EquipmentUtils.GetAllEquipped(hero).Select(piece => piece.equipmentConfigId))
        {
            var set = GetSetIdOfEquipment(id, configManager);
            if (set < 0)
                continue;
            if (!sets.TryGetValue(set, out var looks))
                sets[set] = looks = [];
            looks.Add(id.visualId);
        }
        return sets;
    }

    /// <summary>Every bonus that the hero's sets have earned.</summary>
    public static List<SetEquipmentStatData> GetStatOfMainCharacter(MainCharacterData hero, ConfigManager configManager) =>
        [.. GetSetAndAllActiveStatOfSet(hero, configManager).Values.SelectMany(bonuses => bonuses)];

    /// <summary>By set id. A set worn with one piece has an empty list; a set without bonuses for the hero is left out.</summary>
    public static OrderedDictionary<int, List<SetEquipmentStatData>> GetSetAndAllActiveStatOfSet(
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        var active = new OrderedDictionary<int, List<SetEquipmentStatData>>();
        foreach (var (setId, worn) in GetAllSetEquip(hero, configManager))
            if (GetAllStatOfSet(hero.groupId.ToCharacter(), setId, configManager) is { Length: > 0 } bonuses)
                active[setId] = [.. bonuses.Take(Required.Count(pieces => worn.Count >= pieces))];
        return active;
    }

    public static List<SetEquipmentStatData> GetAllActiveStatOfSet(MainCharacterData hero, int setId, ConfigManager configManager) =>
        GetSetAndAllActiveStatOfSet(hero, configManager).GetValueOrDefault(setId) ?? [];

    /// <summary>In the order in which they are unlocked.</summary>
    public static SetEquipmentStatData[] GetAllStatOfSet(Character character, int setId, ConfigManager configManager)
    {
        if (AllSetId(character, configManager).Contains(setId))
            return GetConfig(configManager).GetAllStat(character, setId);
        DLog.LogError($"Stat is null: {character}, setId: {setId}");
        return [];
    }

    /// <summary>The sets that have bonuses for the hero.</summary>
    public static int[] AllSetId(Character character, ConfigManager configManager) => GetConfig(configManager).GetAllSetId(character);

    public static List<(EquipmentType Type, int VisualId)> GetElementSet(int setId, ConfigManager configManager) =>
        [.. EQUIPMENT_DEFINE.Zip(GetConfig(configManager).GetIdEquipments(setId))];

    /// <summary>The worn pieces that belong to the set.</summary>
    public static List<EquipmentConfigId> GetCountElementOfSetEquip(int setId, MainCharacterData hero, ConfigManager configManager)
    {
        var elements = GetElementSet(setId, configManager);
        return
        [
            .. EquipmentUtils
                .GetAllEquipped(hero)
                .Select(piece => piece.equipmentConfigId)
                .Where(id => elements.Contains((id.equipmentType, id.visualId))),
        ];
    }

    private static SetEquipmentConfig GetConfig(ConfigManager configManager) => configManager.GetConfig<SetEquipmentConfig>();
}
