/*
 * Reads the loose arguments of a creature once and offers them as typed, read-only values to the
 * template's build steps. The constructor takes the entries one by one and then looks up the stats
 * in HeroAndMonsterConfig, so it throws on a missing object as well as on a character without
 * stats. Missing numbers, flags and vectors pass silently as their defaults. The bag itself stays
 * reachable, since HeroTemplate reads optional stats from it and adds the potion to it.
 */
namespace Vitrail.Battle;

/// <summary>All inputs for building a creature. A missing argument is reported before anything is built.</summary>
public sealed class CreatureArgs
{
    public CreatureArgs(TemplateArgs args)
    {
        // Must be set before the calls to Optional, which read from it.
        Bag = args;
        IsDebug = args.GetEntry<bool>(TemplateArgsName.Debug);
        CharacterId = args.GetEntry<CharacterId>(TemplateArgsName.CharacterId);
        Position = args.GetEntry<Vector3>(TemplateArgsName.Position);
        PromiseWorld = args.GetEntry<PromiseWorld>(TemplateArgsName.PromiseWorld);
        Environment = args.GetEntry<Skills.Environment>(TemplateArgsName.SkillComponent_Environment);
        ConfigManager = args.GetEntry<ConfigManager>(TemplateArgsName.ConfigManager);
        DungeonId = args.GetEntry<DungeonId>(TemplateArgsName.DungeonId);
        // A missing level reads as 0, and the lookup of level-based stats below then runs with 0.
        Level = args.GetEntry<int>(TemplateArgsName.Level);
        MapColliderBoundaries = args.GetEntry<MapColliderBoundariesConfig>(TemplateArgsName.MapColliderBoundaries);
        // Arrays, lists and sets have to be passed even when there is nothing in them, because a
        // missing one reads as null and throws.
        SpawnSkillLevelPool = args.GetEntry<int[]>(TemplateArgsName.SpawnSkillLevelPool);
        var config = ConfigManager.GetConfig<HeroAndMonsterConfig>();
        BasicStats = FindStats(CharacterId, config);
        // Depends on values read above: DungeonMode is derived from DungeonId, so DungeonId,
        // CharacterId, Level and the configuration must come first.
        LevelBasedStats = FindLevelBasedStats(DungeonMode, CharacterId, DungeonId.Difficulty, Level, config);
        EntitySpawner = args.GetEntry<EntitySpawner>(TemplateArgsName.EntitySpawner);
        PlayStyle = args.GetEntry<HashSet<int>>(TemplateArgsName.PlayStyle);
        // Tuple element names don't exist at run time, so the entry matches whatever names the
        // sender gave them.
        SkillsStatsFromEquipments = args.GetEntry<List<(HeroConfig.SkillStats, EquipmentSkillBonusValue)>>(
            TemplateArgsName.SkillsStatsFromEquipments
        );
        // Null for a creature without a player's hero behind it; HeroTemplate then skips potions
        // and the customized visuals.
        MainCharacterData = Optional<MainCharacterData>(TemplateArgsName.MainCharacterData);
        CharacterSceneObjectPool = args.GetEntry<SimplePool>(TemplateArgsName.CharacterSceneObjectPool);
        BehaviourTreePool = args.GetEntry<BehaviourTreePool>(TemplateArgsName.BehaviourTreePool);
        InputRunDirection = args.GetEntry<Direction>(TemplateArgsName.InputRunDirection);
        PetSpawner = Optional<PetSpawner>(TemplateArgsName.PetSpawner);
        // A missing tag reads as 0, which is not EntityTag.None, whose value is 2.
        EntityTag = args.GetEntry<EntityTag>(TemplateArgsName.EntityTag);
        BuffSkill = args.GetEntry<SkillId[]>(TemplateArgsName.BuffSkill);
        // When missing or false, HeroTemplate attaches no AIComponent.
        IsAi = args.GetEntry<bool>(TemplateArgsName.AiTag);
    }

    public TemplateArgs Bag { get; }
    public bool IsDebug { get; }
    public CharacterId CharacterId { get; }
    public Vector3 Position { get; }
    public PromiseWorld PromiseWorld { get; }
    public Skills.Environment Environment { get; }
    public ConfigManager ConfigManager { get; }
    public DungeonId DungeonId { get; }
    /// <summary>
    /// Computed from DungeonId on each read, so the two cannot disagree.
    /// </summary>
    public DungeonMode DungeonMode => DungeonId.GetDungeonMode();
    public int Level { get; }
    public MapColliderBoundariesConfig MapColliderBoundaries { get; }
    public int[] SpawnSkillLevelPool { get; }
    public HeroConfig.BasicStats BasicStats { get; }
    public HeroConfig.LevelBasedStats LevelBasedStats { get; }
    public EntitySpawner EntitySpawner { get; }

    /// <summary>The weapon styles that the creature fights with.</summary>
    public HashSet<int> PlayStyle { get; }
    public List<(HeroConfig.SkillStats Skill, EquipmentSkillBonusValue Bonus)> SkillsStatsFromEquipments { get; }

    /// <summary>The player's hero, for heroes and their companions.</summary>
    public MainCharacterData? MainCharacterData { get; }
    public SimplePool CharacterSceneObjectPool { get; }
    public BehaviourTreePool BehaviourTreePool { get; }
    public Direction InputRunDirection { get; }
    public PetSpawner? PetSpawner { get; }
    public EntityTag EntityTag { get; }

    /// <summary>What was chosen before the battle.</summary>
    public SkillId[] BuffSkill { get; }

    /// <summary>A behaviour tree controls the creature.</summary>
    public bool IsAi { get; }

    /// <summary>
    /// Turns a failed lookup into an exception, so callers never receive null for an unknown
    /// character.
    /// </summary>
    public static HeroConfig.BasicStats FindStats(CharacterId id, HeroAndMonsterConfig config) =>
        config.FindBasicStats(id, out var stats)
            ? stats
            : throw new EntityCreationException($"HeroTemplate: Cannot find basic stats for character id '{id}' from HeroAndMonsterConfig");

    /// <summary>
    /// The same character has separate stats for each mode, difficulty and level, so all four keys
    /// must match an entry; otherwise the creation fails here.
    /// </summary>
    public static HeroConfig.LevelBasedStats FindLevelBasedStats(
        DungeonMode mode,
        CharacterId id,
        Difficulty difficulty,
        int level,
        HeroAndMonsterConfig config
    ) =>
        config.FindLevelBasedStats(mode, difficulty, id, level, out var stats)
            ? stats
            : throw new EntityCreationException(
                $"HeroTemplate: Cannot find Level Based stats for character id '{id}' level '{level}' in difficulty '{difficulty} dungeon mode {mode}' from HeroAndMonsterConfig"
            );

    /// <summary>
    /// Asks Contains first because GetEntry throws for a missing object. The class constraint keeps
    /// numbers and flags out, whose absence GetEntry answers with a default.
    /// </summary>
    private T? Optional<T>(TemplateArgsName name)
        where T : class => Bag.Contains(name) ? Bag.GetEntry<T>(name) : null;
}
