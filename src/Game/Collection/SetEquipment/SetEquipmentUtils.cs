namespace Vitrail.Collection;

/// <summary>Which sets a hero wears, and what they bring.</summary>
public static class SetEquipmentUtils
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

    private static readonly int[] Required =
    [
        REQUIRE_EQUIPMENT_UNLOCK_STAT_1,
        REQUIRE_EQUIPMENT_UNLOCK_STAT_2,
        REQUIRE_EQUIPMENT_UNLOCK_STAT_3,
    ];

    public static int GetIndexOfSlot(EquipmentType type) => Array.IndexOf(EQUIPMENT_DEFINE, type);

    /// <summary>-1 for a piece that stands alone.</summary>
    public static int GetSetIdOfEquipment(EquipmentConfigId id, ConfigManager configManager)
    {
        var slot = GetIndexOfSlot(id.equipmentType);
        return slot < 0 ? -1 : configManager.GetConfig<SetEquipmentConfig>().FindSet(id.visualId, slot);
    }

    /// <summary>The worn looks of each set, in the order in which the slots were first used.</summary>
    public static OrderedDictionary<int, List<int>> GetAllSetEquip(MainCharacterData hero, ConfigManager configManager)
    {
        var sets = new OrderedDictionary<int, List<int>>();
        foreach (var collectId in hero.pvePresetData.GetAllEquipEquipment())
        {
            if (hero.inventoryData.GetEquipment(new(collectId))?.equipmentConfigId is not { } id)
                continue;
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
    public static List<SetEquipmentStatData> GetStatOfMainCharacter(MainCharacterData hero, ConfigManager configManager)
    {
        var config = configManager.GetConfig<SetEquipmentConfig>();
        var character = hero.groupId.ToCharacter();
        return
        [
            .. GetAllSetEquip(hero, configManager)
                .SelectMany(set => config.GetAllStat(character, set.Key).Take(Required.Count(pieces => set.Value.Count >= pieces))),
        ];
    }
}
