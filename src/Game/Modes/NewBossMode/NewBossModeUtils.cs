namespace Vitrail.Modes;

/// <summary>The rules of the boss mode.</summary>
public static partial class NewBossModeUtils
{
    /// <summary>Levels of each difficulty.</summary>
    public const int MAX_LEVEL = 20;

    public const int LevelsOfBoss = 5;

    private static readonly RunState<(string Id, int Level)> LastMonster = new(() => ("", 1));
    private static readonly RunState<BOSSMODE_ENTER_TRIGGER> enterTrigger = new(() => BOSSMODE_ENTER_TRIGGER.LOBBY);
    private static readonly RunState<int> levelCurrent = new(() => 0);

    /// <summary>How the trial was last opened.</summary>
    public static BOSSMODE_ENTER_TRIGGER EnterTrigger
    {
        get => enterTrigger.Value;
        set => enterTrigger.Value = value;
    }

    /// <summary>The level of the latest battle, for quests.</summary>
    public static int LevelCurrent => levelCurrent.Value;

    /// <summary>The boss of the battle that is being entered.</summary>
    public static string LastMonsterId => LastMonster.Value.Id;
    public static int LastMonsterLevel => LastMonster.Value.Level;

    public static void SetLastMonsterInfo(string monsterId, int level) => LastMonster.Value = (monsterId, level);

    public static string GetDifficultyForTracking() => $"{LastMonsterId}_lv_{LastMonsterLevel}";

    public static int LastLevelEnterDungeon(MainCharacterData hero) => hero.newBossModeData.lastLevelEnter;

    public static Difficulty LastDifficultyEnterDungeon(MainCharacterData hero) => hero.newBossModeData.lastDifficultyEnter;

    public static CharacterId BossOf(int level) => new(NewBossModeStaticDataManager.BossList[(level - 1) / LevelsOfBoss]);

    /// <summary>1 to 5.</summary>
    public static int BossLevelOf(int level) => (level - 1) % LevelsOfBoss + 1;

    /// <summary>The boss supplies the place; its stats are those of the chosen difficulty.</summary>
    public static void EnterDungeon(Difficulty difficulty, int level, CharacterId boss, MainCharacterData hero, ConfigManager configManager)
    {
        DLog.Log($"enter dungeon: {difficulty}, {level}");
        var chapel = configManager.GetConfig<NewBossModeConfig>().GetSpawn(boss.StringValue).DungeonId;
        (hero.newBossModeData.lastLevelEnter, hero.newBossModeData.lastDifficultyEnter) = (level, difficulty);
        levelCurrent.Value = level;
        SetLastMonsterInfo(boss.StringValue, BossLevelOf(level));
        new EnterBossModeLogic().Enter(new(chapel.MapId, chapel.NodeId, difficulty), hero, EnterDungeonFrom.BossMode);
    }

    /// <summary>The season's buff as a skill of the hero; null if the hero has no such buff.</summary>
    public static SkillId? GetBuffSkillId(MainCharacterData hero, ConfigManager configManager)
    {
        var id = new SkillId($"{hero.groupId}_{NewBossModeStaticDataManager.GetBuff()}");
        return CheckBuffValid(hero, configManager, id) ? id : null;
    }

    public static bool CheckBuffValid(MainCharacterData hero, ConfigManager configManager, SkillId id)
    {
        if (configManager.GetConfig<BuffConfig>().GetArrayBuffByCharacter(hero.CharacterId()).Any(buff => buff.SkillId.Equals(id)))
            return true;
        DLog.Log($"Buff Skill Id Is Not Valid : {id}");
        return false;
    }

    /// <summary>The trait that all bosses have this season; null before the season is known.</summary>
    public static Trait? GetBossTraitForDungeon() =>
        Enum.TryParse<Trait>(NewBossModeStaticDataManager.GetDebuff(), out var trait) ? trait : null;

    public static void UpdateTraitIcon(Sprite sprite, Trait trait) =>
        sprite.Show(AtlasNames.ICON_ATLAS, $"icon_trait_{trait}".ToLowerInvariant());

    public static string GetTraitTitle(Trait trait) => LocalizationText.GetString($"BOSS_MODE_TRAIT_{trait}_TITLE".ToUpperInvariant());

    public static string GetTraitDes(Trait trait) => LocalizationText.GetString($"BOSS_MODE_TRAIT_{trait}_DES".ToUpperInvariant());

    /// <summary>Whether the trial pays double today.</summary>
    public static bool IsPickedMultiplyTrial(int trialId) => NewBossModeStaticDataManager.TrialBonusList.Contains(trialId);

    /// <param name="preCalculate">Applies the doubling of a bonus trial; screens show it as a tag instead.</param>
    public static List<BossModeBasicReward> GetRewardsForLevelAtTrial(
        int level,
        Difficulty difficulty,
        int trialId,
        ConfigManager configManager,
        bool preCalculate
    )
    {
        var config = configManager.GetConfig<NewBossModeConfig>();
        var isDoubled = preCalculate && IsPickedMultiplyTrial(trialId);
        return
        [
            .. config
                .GetTrialInfo(trialId)
                .TrialRewards.Zip(
                    config.GetLevelInfo(level, difficulty).RewardQuantities,
                    (reward, quantity) => reward with { Quantity = isDoubled && reward.EnableMultiply ? quantity * 2 : quantity }
                ),
        ];
    }

    /// <summary>Null if the character is not a boss of the trial.</summary>
    public static DungeonId? GetDungeonIdByCharacter(CharacterId boss, ConfigManager configManager) =>
        configManager.GetConfig<NewBossModeConfig>().Spawns.FirstOrDefault(spawn => spawn.monsterId == boss.StringValue)?.DungeonId;
}
