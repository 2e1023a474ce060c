/*
 * Works out which characters, buff skills and behaviour trees the battle can need, then loads them
 * and fills two pools before the world is built. PreloadCharacterTemplatesAndSkills must run
 * before the two pool steps, because it fills characterCounts and summonCounts, which they read.
 * The steps that load return a promise, so the chain in Execute waits for them. The weapon
 * material configuration is only stored here; the environment takes it later.
 */
namespace Vitrail.Battle;

// The steps that load and pool what the battle's characters need.
public sealed partial class StartDungeonContextCommand
{
    private const string FirstTutorialHero = "1_1";

    private readonly SimplePool characterPool = new(nameof(DungeonContextInjectionName.CharacterSceneObjectPool));
    private readonly BehaviourTreePool behaviourTreePool = new();
    private SkillId[] buffSkills = [];
    private WeaponMaterialConfig weaponMaterialConfig;

    /// <summary>Every character that the battle may create, by id, with the most that one stage spawns.</summary>
    private Dictionary<string, int> characterCounts;
    /// <summary>
    /// Kept apart from characterCounts because CountTreesByTag looks these creatures up at
    /// SpawnCharacter.Level, not at a level from the spawn layout.
    /// </summary>
    private Dictionary<string, int> summonCounts;

    [Inject]
    private BuffSkillCombatContainer BuffContainer { get; set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    /// <summary>
    /// The mode picks both the buffs and the source under which they are stored. The same source is
    /// used to read them back, so the two must stay together. Modes without a case of their own use
    /// WorldMap and add no buffs.
    /// </summary>
    private void PreLoadBuffSkill()
    {
        var (source, buffs) = DungeonId.GetDungeonMode() switch
        {
            DungeonMode.BloodTowerMode => (EnterDungeonFrom.BloodTower, MainCharacterData.newBloodTowerData.BuffData.GetAllBuff()),
            DungeonMode.BossMode => (EnterDungeonFrom.BossMode, BossModeBuffs()),
            DungeonMode.PvpMode => (EnterDungeonFrom.Arena, []),
            _ => (EnterDungeonFrom.WorldMap, []),
        };
        // Empties the injected container first, so that this battle's buffs are not added to what
        // it already holds.
        BuffContainer.Clear();
        buffs.ForEach(buff => BuffContainer.AddBuff(source, buff));
        buffSkills = BuffContainer.GetAllBuff(source, MainCharacterData.groupId);
    }

    private List<SkillId> BossModeBuffs()
    {
        DLog.Log("PreLoadBuffSkill - Boss Mode");
        return NewBossModeUtils.GetBuffSkillId(MainCharacterData, ConfigManager) is { } buff ? [buff] : [];
    }

    private Promise PreloadWeaponMaterialConfig() =>
        ResourcePreload.LoadWeaponMaterialConfig().Then(config => weaponMaterialConfig = config);

    /// <summary>
    /// Must finish before the pools are filled. Keys are unique, so a character is requested once,
    /// however many copies the battle needs.
    /// </summary>
    private Promise PreloadCharacterTemplatesAndSkills()
    {
        characterCounts = dungeonSpawnConfig.configObject.ShowHighestSpawnCountForEachMonster();
        summonCounts = Summons.Count(characterCounts, Characters);
        // Adds to the spawner's count: a monster with 3 challenges that is also summoned 4 times
        // ends at 7. The loop walks summonCounts, so it may write to characterCounts.
        foreach (var (id, count) in summonCounts)
            characterCounts[id] = characterCounts.GetValueOrDefault(id) + count;
        characterCounts[MainCharacterData.CharacterId().StringValue] = 1;
        foreach (var rune in SetupPowerUpRuneSystem.CHARACTER_ID_OF_RUNE)
            characterCounts[rune.StringValue] = 1;
        if (PetOf(MainCharacterData) is { } pet)
            characterCounts[pet.StringValue] = 1;
        if (Opponent is { } opponent)
            characterCounts[opponent.CharacterId().StringValue] = 1;
        return Promise.All(characterCounts.Keys.Select(id => ResourcePreload.Load(PreloadRequestOf(new(id)))));
    }

    /// <summary>
    /// Gives null when no equipped pet is found, and both callers then leave the pet out.
    /// </summary>
    private static CharacterId? PetOf(MainCharacterData hero) =>
        PetUtils.GetPetEquipped(hero)?.petConfigId is { } pet ? new(pet.groupId, pet.subId) : null;

    /// <summary>
    /// In the first tutorial, its hero is requested with two empty lists in place of all its
    /// skills. A null TutorialManager counts as not being in the tutorial.
    /// </summary>
    private ResourcePreload.Request PreloadRequestOf(CharacterId id) =>
        id.StringValue == FirstTutorialHero && TutorialManager?.IsInTutorial(TutorialName.FIRST_TUTORIAL) == true
            ? new(id, [], [])
            : ResourcePreload.Request.AllSkillsOf(id, Characters);

    private Promise InitCharacterSceneObjectPool()
    {
        InjectionBinder.BindValue(characterPool, DungeonContextInjectionName.CharacterSceneObjectPool);
        // WarmUp runs only after all templates have been added. A definition gets half the count,
        // rounded down but at least 1: a count of 7 gives 3, and a count of 1 gives 1.
        return Promise.All(characterCounts.Select(character => AddToPool(character.Key, character.Value))).Then(characterPool.WarmUp);

        Promise AddToPool(string id, int count) =>
            CharacterTemplateLoader.Load(new(id)).Then(template => characterPool.AddDefinition(new(id, template, Math.Max(1, count / 2))));
    }

    /// <summary>
    /// AddTrees catches its own failed load, so one bad tree cannot reject the whole step and abort
    /// the battle.
    /// </summary>
    private Promise InitAiBehaviorTreePool()
    {
        InjectionBinder.BindValue(behaviourTreePool);
        return Promise.All(CountTreesByTag().Select(trees => AddTrees(trees.Key, trees.Value)));

        // A creature whose tree cannot be loaded stands still; the battle can be played.
        Promise AddTrees(string tag, int count) =>
            AIUtils
                .LoadAI(tag)
                .Then(asset =>
                {
                    // One tree is made per expected creature. A null asset puts null entries under
                    // the tag instead of throwing.
                    for (var i = 0; i < count; i++)
                        behaviourTreePool.Add(tag, asset?.CreateRuntimeTree(aggressiveValue: 1));
                })
                .Catch(Log.Error);
    }

    /// <summary>
    /// Monsters may share a tag, so Add sums their counts: 2 of one id and 3 of another with the
    /// same tag need 5 trees.
    /// </summary>
    private Dictionary<string, int> CountTreesByTag()
    {
        var counts = new Dictionary<string, int>();
        // Levels are kept apart because the tag comes from level-based stats, so one monster may
        // need different trees at different levels.
        foreach (var (id, levels) in dungeonSpawnConfig.configObject.CountSpawnCountByMonsterIdAndLevel())
        foreach (var (level, count) in levels)
            Add(id, level, count);
        foreach (var (id, count) in summonCounts)
            Add(id, SpawnCharacter.Level, count);

        if (PetOf(MainCharacterData) is { } pet && ConfigManager.GetConfig<PetConfig>().GetPetStatInfo(pet) is { } info)
            counts.TryAdd(info.AI, 1);
        if (Opponent is { } opponent)
            counts[HeroTemplate.ShowAITag(opponent.groupId)] = 2;
        counts[AIUtils.NULL_AI_TAG] = 1;
        return counts;

        void Add(string id, int level, int count)
        {
            // An id without stats for this mode, difficulty and level adds nothing, so no tree is
            // pooled for it.
            if (Characters.FindLevelBasedStats(DungeonId.GetDungeonMode(), DungeonId.Difficulty, new(id), level, out var stats))
                counts[stats.ai] = counts.GetValueOrDefault(stats.ai) + count;
        }
    }
}
