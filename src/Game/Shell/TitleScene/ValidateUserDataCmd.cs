namespace Vitrail.Shell;

/// <summary>
/// Brings a save up to date with the game. What may happen only once leaves a mark named after its day.
/// </summary>
public sealed class ValidateUserDataCmd : Command
{
    private const string UnlockedFirstHero = "#2023.01.05_validate_unlock_hero1";
    private const string SkippedFirstTutorial = "#2023.01.06_validate_first_tut";
    private const string LimitedPets = "2023_10_17_validate_limit_level_pet";
    private const string RenumberedPassClaims = "2026_12_27_validate_pass_claims";

    /// <summary>What a level of the passes took while they had more and shorter ones.</summary>
    private const int OldExpOfLevel = 150,
        OldPointsOfBloodTowerLevel = 100;

    /// <summary>The layout of today's <see cref="UserData"/>.</summary>
    private const int DataVersion = 5;

    private static readonly DungeonId FirstNode = new(WorldMapUtils.MAP_START, 1, Difficulty.Normal);

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    public override void Execute()
    {
        UserData.mainCharacterDatas.ForEach(OpenWay);
        Stamp();
        if (UserDataUtils.GetMainCharacterData(UserData, Character.Davoziv) is { } firstHero)
        {
            Once(firstHero.keyValues, UnlockedFirstHero, () => UnlockIfPlayed(firstHero));
            Once(firstHero.keyValues, SkippedFirstTutorial, () => SkipTutorialIfWon(firstHero));
        }
        foreach (var hero in UserData.mainCharacterDatas)
        {
            SaveRepair.SetAsideUnknown(hero, ConfigManager);
            hero.RefundStaminaAhead();
            Event7DayUtils.SetFirstStart(hero);
            Event7DayUtils.SetValidNotificationEvent(hero);
            if (hero.levelPass.TotalItem == 0)
                hero.levelPass.Init();
            // Heroes have had days of their own for as long as the passes have had their present levels.
            Once(
                hero.keyValues,
                RenumberedPassClaims,
                () =>
                {
                    if (hero.days.player == 0)
                        RenumberPassClaims(hero);
                }
            );
            // In older saves all heroes' days began together.
            if (hero.days.player == 0 && hero.achievementData.QuestDateTime.IsStarted)
                hero.days.player = UserData.lastTimeCheckNewDay / (int)TimeSpan.SecondsPerDay;
        }
        Once(UserData.keyValues, LimitedPets, LimitPets);
        var current = UserData.GetCurrentCharacter()!;
        FindCountry(current);
        if (current.iaaData.logIaas.Count == 0)
            IaaUtils.GenerateIaaRewardDatas(ConfigManager, current);
    }

    /// <summary>Maps added after the player's last win would otherwise stay locked.</summary>
    private void OpenWay(MainCharacterData hero)
    {
        hero.worldMapData ??= new(ConfigManager);
        var map = hero.worldMapData;
        if (map.GetHighestNodePlayable() is not { } highest)
            map.GetNodeProgress(ConfigManager.GetConfig<GameConfigConstant>().constant.MapUnlockWhenInit)
                .SetNodeStatus(NodeStatus.Unlocked);
        else if (highest.status >= NodeStatus.OneStar)
            WorldMapUtils.UpdateNodeProgress(hero, ConfigManager, highest.dungeonId, (int)highest.status);

        foreach (var difficulty in Enum.GetValues<Difficulty>())
            WorldMapUtils.UnlockNext(hero, ConfigManager, new(WorldMapUtils.MAP_HIGHEST - 1, WorldMapUtils.NUM_OF_NODE_IN_MAP, difficulty));
    }

    private void Stamp()
    {
        UserData.lastTimePlayed = TimeUtils.CurrentTimeInSecond();
        UserData.lastVersionPlayed = Application.Version;
        UserData.dataVersion = DataVersion;
    }

    private void UnlockIfPlayed(MainCharacterData hero)
    {
        if (hero.worldMapData.GetNodeProgress(FirstNode).nodeCombatLogInfo.tryCount >= 1)
            UserData.SetUnlockCharacter(Character.Davoziv);
    }

    private void SkipTutorialIfWon(MainCharacterData hero)
    {
        if (hero.worldMapData.GetNodeProgress(FirstNode).status <= NodeStatus.Unlocked)
            return;
        TutorialManager?.SetCompleteTutorial(TutorialName.FIRST_TUTORIAL);

        // The manager ignores tutorials that are switched off.
        UserData.tutorialData.AddTutorialComplete(TutorialName.FIRST_TUTORIAL);
    }

    /// <summary>A level of today counts as claimed if that was true of the old one that took as much experience.</summary>
    private void RenumberPassClaims(MainCharacterData hero)
    {
        var (pass, towerPass) = (ConfigManager.GetConfig<BattlePassConfig>(), ConfigManager.GetConfig<BloodTowerPassConfig>());
        hero.battlePass.RenumberClaims(old =>
            [.. Enumerable.Range(1, pass.MaxLevel).Where(level => old.Contains(1 + pass.FindExp(level) / OldExpOfLevel))]
        );
        hero.bloodTowerPass.RenumberClaims(old =>
            [.. towerPass.GetLevels().Where(level => old.Contains(1 + towerPass.GetExpRequire(level) / OldPointsOfBloodTowerLevel))]
        );
    }

    private void LimitPets()
    {
        var limit = ConfigManager.GetConfig<PetConfig>().FindLimitLevel();
        foreach (var pet in UserData.mainCharacterDatas.SelectMany(hero => hero.inventoryData.GetAllPetCollectData()))
            if (pet.enhanceLevel >= limit)
                pet.ForceSetLevel(limit);
    }

    /// <summary>The response may come long after the title has gone.</summary>
    private static void FindCountry(MainCharacterData hero)
    {
        hero.countryInfo ??= new();
        if (!hero.countryInfo.hasFound)
            new GetCountryApi((_, country) => hero.countryInfo = country).Start();
    }

    private static void Once(List<KeyValue> marks, string mark, Action step)
    {
        if (marks.FindByKey(mark, out _))
            return;
        step();
        marks.SetKeyValue(new(mark, true));
    }
}
