namespace Vitrail.Modes;

/// <summary>The rules of the boss mode.</summary>
public static class NewBossModeUtils
{
    /// <summary>The level that boss metrics are reported with. Quests count trials of every level alike.</summary>
    public const int LevelCurrent = 0;

    private static readonly RunState<(string Id, int Level)> LastMonster = new(() => ("", 0));

    /// <summary>The boss of the battle that is being entered.</summary>
    public static string LastMonsterId => LastMonster.Value.Id;
    public static int LastMonsterLevel => LastMonster.Value.Level;

    public static void SetLastMonsterInfo(string monsterId, int level) => LastMonster.Value = (monsterId, level);

    /// <summary>The season's buff as a skill of the hero; null if the hero has no such buff.</summary>
    public static SkillId? GetBuffSkillId(MainCharacterData hero, ConfigManager configManager)
    {
        var id = new SkillId($"{hero.groupId}_{NewBossModeStaticDataManager.GetBuff()}");
        if (configManager.GetConfig<BuffConfig>().GetArrayBuffByCharacter(hero.CharacterId()).Any(buff => buff.SkillId.Equals(id)))
            return id;

        DLog.Log($"Buff Skill Id Is Not Valid : {id}");
        return null;
    }

    /// <summary>The trait that all bosses have this season; null before the season is known.</summary>
    public static Trait? GetBossTraitForDungeon() =>
        Enum.TryParse<Trait>(NewBossModeStaticDataManager.GetDebuff(), out var trait) ? trait : null;

    public static void UpdateTraitIcon(Sprite sprite, Trait trait) =>
        sprite.Show(AtlasNames.ICON_ATLAS, $"icon_trait_{trait}".ToLowerInvariant());

    /// <summary>Whether the trial pays double this season.</summary>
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

    public static int CurrentTicket(MainCharacterData hero) => hero.newBossModeData.ticket;

    /// <summary>Null if the character is not a boss of the trial.</summary>
    public static DungeonId? GetDungeonIdByCharacter(CharacterId boss, ConfigManager configManager) =>
        configManager.GetConfig<NewBossModeConfig>().Spawns.FirstOrDefault(spawn => spawn.monsterId == boss.StringValue)?.DungeonId;
}
