namespace Vitrail.Battle;

/// <summary>The record of one battle: what the result screens, the achievements and the reports need afterwards.</summary>
public sealed class DungeonDataManager(DungeonLogicBehaviour driver, MainCharacterData mainCharacterData, CombatContext.PlayMode playMode)
{
    private readonly List<AbsRewardLogic> collectedEquipments = [];
    private readonly List<AbsRewardLogic> rewardObtained = [];

    // Held directly, because a dead hero's entity loses its components.
    private HealthComponent health = null!;
    private ComboCounterComponent combo = null!;

    private float damageTaken;
    private float levelBefore = mainCharacterData.level;
    private float levelAfter = mainCharacterData.level;

    public CombatContext.PlayMode PlayMode { get; } = playMode;

    /// <summary>Whether floating damage numbers are shown.</summary>
    public bool IsShowDamage { get; private set; }

    /// <summary>The win has been paid; a second win signal must grant nothing.</summary>
    public bool IsRewarded { get; set; }

    /// <summary>What the win paid; 0 until then.</summary>
    public int CollectedBlood { get; set; }
    public int SkillCastingCount { get; private set; }
    public int HealCastingCount { get; private set; }
    public int ResurrectCastingCount { get; private set; }
    public int SwapCastingCount { get; private set; }

    /// <summary>The running combo, not the battle's highest.</summary>
    public int ComboCount => combo.comboCounter;

    /// <summary>Whole seconds.</summary>
    public int BattleTime => driver.BattleSeconds;

    private ConfigManager ConfigManager => driver.configManager;

    /// <summary>Counts the hero's damage and successful casts from now on. Call it once, when the hero has been created.</summary>
    public void StartRecording(Entity hero)
    {
        health = hero.GetComponent<HealthComponent>()!;
        combo = hero.GetComponent<ComboCounterComponent>()!;
        driver.GetSystem<DamageSystem>().EntityBeHitEventHandler += OnEntityBeHitEventHandler;
        hero.GetComponent<SkillComponent>()!.Character!.PostSkillCastEventHandler += OnHeroCast;
    }

    public void SetIsShowDamage(bool value) => IsShowDamage = value;

    public void SetLevelBefore(float level) => levelBefore = level;

    public void SetLevelAfter(float level) => levelAfter = level;

    public void IncreaseSkillCastingCount() => SkillCastingCount++;

    public void IncreaseHealCastingCount() => HealCastingCount++;

    public void IncreaseResurrectCastingCount() => ResurrectCastingCount++;

    public void IncreaseSwapCastingCount() => SwapCastingCount++;

    /// <summary>Records a drop that was picked up. The win grants it.</summary>
    public void AddRewardObtained(AbsRewardLogic? reward)
    {
        if (reward != null)
            collectedEquipments.Add(reward);
    }

    /// <summary>Records first-clear rewards that have been granted.</summary>
    public void AddRewardObtained(List<AbsRewardLogic> rewards) => rewardObtained.AddRange(rewards);

    /// <summary>The drops, in pick-up order.</summary>
    public List<AbsRewardLogic> GetRewardObtained() => collectedEquipments;

    /// <summary>In health bars: 1 is the hero's maximum health.</summary>
    public float GetDamageTaken() => damageTaken / health.MaxHealth;

    public int GetDamageTakenRaw() => Numbers.ToInt(damageTaken);

    /// <summary>The three rules, judged by the battle's present state.</summary>
    public IDungeonGetStarRule[] GetAdventureModeStarRule()
    {
        var node = ConfigManager.GetConfig<DungeonConfig>().FindNode(driver.dungeonId);
        var remaining = (float)health.Health / health.MaxHealth;
        DLog.Log(
            $"Star Rule HP - Player Current Health : {health.Health} - Max Health : {health.MaxHealth} - Percent Health : {remaining}"
        );
        return [new CompleteAllObjectiveStarRule(true), .. AdventureStarRules.Judge(node, BattleTime, remaining)];
    }

    public IDungeonGetStarRule[] GetAdventureWinStarCondition() => GetAdventureModeStarRule();

    public DungeonWinParameter GetAdventureWinParameter(MainCharacterData hero, ConfigManager configManager)
    {
        var parameter = CreateParameter(levelAfter, CollectedBlood, [.. collectedEquipments]);
        parameter.AddRewardObtained(rewardObtained);
        return parameter;
    }

    public DungeonWinParameter GetBossModeWinParameter(int level, Difficulty difficulty)
    {
        var rewards = NewBossModeUtils
            .GetRewardsForLevelAtTrial(level, difficulty, NewBossModeStaticDataManager.PickedTrial, ConfigManager, preCalculate: true)
            .Select(reward => RewardUtils.ParseRewardLogic(reward.ItemType, reward.Value, reward.Quantity, ConfigManager));
        var parameter = CreateParameter(levelBefore, 0, []);
        parameter.AddRewardObtained([.. rewards.OfType<AbsRewardLogic>()]);
        return parameter;
    }

    /// <summary>Draws the room's chance rewards anew on every call.</summary>
    /// <param name="isFirstWin">Of the season.</param>
    public DungeonWinParameter GetBloodTowerWinParameter(bool isFirstWin)
    {
        var tower = ConfigManager.GetConfig<NewBloodTowerConfig>();
        var floor = NewBloodTowerUtils.GetFloorByDungeonId(driver.dungeonId);
        var room = NewBloodTowerUtils.GetRoomByDungeonId(driver.dungeonId);
        var drawn = tower
            .GetObtainRewardInfoRoom(floor, room)
            .Zip(tower.GetObtainRate(floor, room))
            .Where(chance => chance.Second > SharedRandom.Range(0f, 1f))
            .Select(chance => chance.First);
        var obtained = GenerateTowerRewards(drawn);
        var parameter = CreateParameter(levelBefore, 0, isFirstWin ? GenerateTowerRewards(tower.GetFirstRewardInfoRoom(floor, room)) : []);
        parameter.AddRewardObtained(obtained);
        return parameter;
    }

    private List<AbsRewardLogic> GenerateTowerRewards(IEnumerable<NewBloodTowerConfig.RewardInfo> infos) =>
        NewBloodTowerUtils.ParseRewards(infos, ConfigManager);

    private DungeonWinParameter CreateParameter(float finalLevel, int blood, List<AbsRewardLogic> rewards) =>
        new(GetAdventureModeStarRule(), BattleTime, GetDamageTakenRaw(), levelBefore, finalLevel, blood) { rewards = rewards };

    private void OnEntityBeHitEventHandler(object? sender, EntityBeHitEventArgs hit)
    {
        if (hit.Target == driver.EntityToControl)
            damageTaken += hit.HealthDrop;
    }

    private void OnHeroCast(object? sender, SkillCastEventArgs cast)
    {
        switch (cast.SkillId.Category)
        {
            case SkillCategory.Skill:
                IncreaseSkillCastingCount();
                break;
            case SkillCategory.Healing:
                IncreaseHealCastingCount();
                break;
            case SkillCategory.Resurrect:
                IncreaseResurrectCastingCount();
                break;
        }
    }
}
