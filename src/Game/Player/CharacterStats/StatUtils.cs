namespace Vitrail.Player;

/// <summary>Computes character stats. Results are not cached: each call uses the current data.</summary>
public static partial class StatUtils
{
    /// <summary>The tabs whose packs bring stats.</summary>
    private static readonly CostumeTabType[] CostumeTabs =
    [
        CostumeTabType.Set,
        CostumeTabType.Armor,
        CostumeTabType.Helmet,
        CostumeTabType.Weapon_I,
        CostumeTabType.Weapon_II,
        CostumeTabType.Weapon_III,
    ];

    /// <summary>What a hero brings into battle.</summary>
    /// <param name="replacements">Pieces to count in place of those that the hero wears in their slots; of several for one slot, the first.</param>
    public static CharacterStats GetTotalStat(
        MainCharacterData hero,
        ConfigManager configManager,
        List<EquipmentCollectData>? replacements = null
    ) => GetTotalStatSpecificLevel(hero, configManager, Numbers.ToInt(hero.level), replacements);

    /// <summary>The same as if the hero had that level. Levels beyond the last count as the last.</summary>
    public static CharacterStats GetTotalStatSpecificLevel(
        MainCharacterData hero,
        ConfigManager configManager,
        int level,
        List<EquipmentCollectData>? replacements = null
    )
    {
        var id = hero.CharacterId();
        var last = configManager.GetConfig<HeroConfig>().FindMaxLevel(id, out var found);
        var stats = GetStatBaseAndLevel(id, found ? Math.Min(level, last) : level, DungeonMode.Adventure, Difficulty.Normal, configManager);
        foreach (var slot in Enum.GetValues<EquipmentType>())
            stats += GetEquipmentStat(Worn(hero, slot, replacements), id, configManager, hero);
        AddPet(stats, hero, configManager);
        stats += GetStatFromCostume(hero, configManager);
        if (hero.groupId.IsMainCharacter())
            stats += GetStatFromSetEquipment(hero, configManager);
        return stats;
    }

    /// <summary>What a character has by itself: no equipment, no companions.</summary>
    public static CharacterStats GetStatBaseAndLevel(
        CharacterId id,
        int level,
        DungeonMode mode,
        Difficulty difficulty,
        ConfigManager configManager
    )
    {
        var config = configManager.GetConfig<HeroAndMonsterConfig>();
        var basic = config.FindBasicStats(id);
        var row = config.FindLevelBasedStats(mode, difficulty, id, level);
        var stats = new CharacterStats();
        stats.AetherCapacity.Add(basic.aether);
        stats.CriticalDamageScale.Add((float)basic.critDmgScale);
        stats.CriticalChanceScale.Add((float)basic.critChanceScale);
        stats.PiercingScale.Add((float)basic.piercing);
        stats.Attack.AddBaseFlat(row.atk);
        stats.Def.AddBaseFlat(row.def);
        stats.Hp.AddBaseFlat(row.hp);
        stats.HealthBarCount.Add(row.healthBarCount);
        return stats;
    }

    /// <summary>
    /// Every costume that the hero owns counts, worn or not. Sets add something when exactly two of their pieces are owned.
    /// </summary>
    public static CharacterStats GetStatFromCostume(MainCharacterData hero, ConfigManager configManager)
    {
        const int piecesOfSet = 2;

        var config = configManager.GetConfig<CostumeConfig>();
        var stats = new CharacterStats();
        foreach (var pack in CostumeTabs.SelectMany(tab => config.GetAllPack(hero.CharacterId(), tab)))
        {
            var owned = pack.Ids.FindAll(id => CostumeUtils.HasCostumeFromBundleId(id, hero, configManager));
            foreach (var id in owned)
                AddStat(stats, config.GetCostume(id));
            if (pack.TabType == CostumeTabType.Set && owned.Count == piecesOfSet)
                AddStat(stats, config.GetSet(pack.SetId));
        }
        return stats;
    }

    /// <summary>Passive skills of sets do their work in battle.</summary>
    public static CharacterStats GetStatFromSetEquipment(MainCharacterData hero, ConfigManager configManager)
    {
        var stats = new CharacterStats();
        foreach (var bonus in SetEquipmentUtils.GetStatOfMainCharacter(hero, configManager))
            if (!bonus.IsPassiveSkill)
                AddStat(stats, bonus.Type, bonus.StatValue);
        return stats;
    }

    /// <summary>Companions can hardly be beaten; only their attack grows.</summary>
    public static CharacterStats GetPetStat(PetCollectData pet, ConfigManager configManager)
    {
        const float sturdy = 1_000_000;

        var stats = new CharacterStats();
        stats.Hp.AddBaseFlat(sturdy);
        stats.Def.AddBaseFlat(sturdy);
        stats.Attack.AddBaseFlat(PetUtils.GetMainAttack(pet, configManager));
        return stats;
    }

    /// <summary>What the hero's pieces add to the attack of the companion, and to the hero's while it is there.</summary>
    public static void AddPetStatFromEquipment(CharacterStats stats, MainCharacterData hero, ConfigManager configManager)
    {
        const float percent = 0.01f;

        stats.Attack.AddBonusScale(percent * SubStatsUtils.FindSubStatOfAllEquipmentEquipped(StatType.AeonAtkScale, hero, configManager));
        stats.Attack.AddBonusFlat(SubStatsUtils.FindSubStatOfAllEquipmentEquipped(StatType.AeonAtkUp, hero, configManager));
    }

    /// <summary>Adds to the stat that a type maps to, if any. Returns the same set.</summary>
    public static CharacterStats AddStat(CharacterStats stats, StatType type, float value)
    {
        StatRoute.Of(type)?.Add(stats, value);
        return stats;
    }

    /// <summary>
    /// The stat of a battle that equipment raises; <see cref="StatsType.Invalid"/> for those that battles read from the whole set.
    /// </summary>
    public static StatsType ToStatsType(StatType type) => StatRoute.Of(type)?.BattleStat ?? StatsType.Invalid;

    private static void AddStat(CharacterStats stats, CostumeProductInfo? product)
    {
        if (product != null)
            AddStat(stats, product.StatType, product.StatValue);
    }

    private static EquipmentCollectData? Worn(MainCharacterData hero, EquipmentType slot, List<EquipmentCollectData>? replacements) =>
        replacements?.Find(piece => piece.equipmentConfigId.equipmentType == slot) ?? EquipmentUtils.GetEquippedEquipment(hero, slot);

    /// <summary>A companion lends the hero its attack, and some pieces add to the hero's own while it is there.</summary>
    private static void AddPet(CharacterStats stats, MainCharacterData hero, ConfigManager configManager)
    {
        if (PetUtils.GetPetEquipped(hero) is not { } pet)
            return;
        stats.Attack.AddBonusFlat(PetUtils.GetMainAttack(pet, configManager));
        AddPetStatFromEquipment(stats, hero, configManager);
    }
}
