/*
 * Drives the whole game from its title scene and compares the player's data with what went in; two
 * tests call the map progress and the preloading directly. Each test begins with StartAtTitle,
 * which ends an earlier run and so writes its changes, whereas BackToTitle loads the title within
 * the same run. Play then carries a start through to the hero selection. OldPlayer builds an
 * outdated save, and the test that uses it checks what the update makes of its parts.
 */
namespace Vitrail.Game.Tests;

/// <summary>From the title into the game: with nothing saved, with a save of any age, and again in the same run.</summary>
public sealed class GameStartTests : WholeGame
{
    /// <summary>
    /// Three seconds short of 1,700,006,400, which is exactly 19,676 days of 86,400 seconds, so the
    /// day turns after 180 steps at 60 a second.
    /// </summary>
    private const int BeforeMidnight = 1_700_006_397; // 23:59:57

    private static readonly DungeonId FirstNode = new("4_1_Normal"),
        BeforeLastMap = new("6_20_Hard"),
        LastMap = new("7_1_Hard");

    /// <summary>
    /// Looked up anew at each use, so after a restart these give the new run's objects; values to
    /// compare must be copied beforehand.
    /// </summary>
    private static UserData Player => Shared<UserData>();
    private static MainCharacterData Hero => Shared<MainCharacterData>();

    [Fact]
    public void A_new_game_has_one_hero_who_survives_a_restart()
    {
        StartAtTitle();
        Play("btn_newGame");
        // Assert.Single returns the only element, so this checks the count and also that the
        // shared hero is the one in the list.
        Assert.Same(Assert.Single(Player.mainCharacterDatas), Hero);
        var kit = Shared<ConfigManager>().GetConfig<CharacterInitConfig>().GetCharacterInitInfo(1)!;
        Assert.Equal((1, kit.GoldenCard, NodeStatus.Unlocked), (Hero.groupId, Hero.GetGoldenCard(), Status(Hero, FirstNode)));
        Assert.True(Hero.StaminaKeyData.MaxKey > 0 && Hero.iaaData.logIaas.Count > 0);
        var logins = Shared<ConfigManager>().GetConfig<AchievementConfig>().GetListAchievementWithMetric((int)MetricName.LOGIN);
        // Distinct folds equal progress into one value, so all login achievements must stand at 1;
        // an empty list of them would fail as well.
        Assert.Equal([1], logins.Select(Shared<AchievementLogic>().GetProgress).Distinct());
        Hero.AddSoul(77, AddReason.CharacterInit);
        var (soul, creationTime) = (Hero.GetSoul(), Player.creationTime);

        // Ending the run writes unsaved changes.
        StartAtTitle();
        Assert.False(IsShown("btn_newGame"));
        Play("btn_continue");
        Assert.Equal((1, soul, creationTime), (Player.mainCharacterDatas.Count, Hero.GetSoul(), Player.creationTime));
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    [Fact]
    public void An_old_save_is_brought_up_to_date()
    {
        StartAtTitle();
        // Stands for an unlock kept outside the save: the checks below expect 4 beside 1 in
        // charactersUnlock and this preference back at 0.
        PlayerPrefsX.SetInt("CharacterUnlockData_Morvak", 1);
        var limit = Shared<ConfigManager>().GetConfig<PetConfig>().FindLimitLevel();
        // The file is put in place while the title is already open, so the signal has to follow
        // before Play can wait for btn_continue.
        Shared<SaveAndLoadController>().SaveFile(OldPlayer(limit), Shared<SaveAndLoadController>().FilePath, backUp: false);
        GameContext.Latest.InjectionBinder.GetInstance<UpdateTitleSceneSignal>().Dispatch();

        Play("btn_continue");
        var (first, second, third) = (Player.mainCharacterDatas[0], Player.mainCharacterDatas[1], Player.mainCharacterDatas[2]);
        Assert.Same(first, Hero);
        Assert.Equal([4, 1], Player.charactersUnlock.OrderDescending());
        Assert.Equal(0, PlayerPrefsX.GetInt("CharacterUnlockData_Morvak"));
        Assert.True(Player.tutorialData.HasCompletedTutorial(TutorialName.FIRST_TUTORIAL));
        // The node after the last one won must be open: 6_20_Hard leads to 7_1_Hard and
        // 5_20_Normal to 6_1_Normal. The third hero has won nothing and gets the first node.
        Assert.Equal(
            [NodeStatus.Unlocked, NodeStatus.Unlocked, NodeStatus.Unlocked],
            [Status(first, LastMap), Status(second, new("6_1_Normal")), Status(third, FirstNode)]
        );
        // The first pet was saved 7 above the limit and is lowered to it; the second, 1 below,
        // keeps its level.
        Assert.Equal([limit, limit - 1], first.inventoryData.GetAllPetCollectData().Select(pet => pet.enhanceLevel));
        Assert.Equal(
            3,
            first.inventoryData.GetAllSubStat(first.inventoryData.GetAllEquipmentCollectDatas()[0]).Count(slot => slot.IsValid)
        );
        Assert.Equal(100, second.levelPass.TotalItem);
        // Five claimed levels of the old passes become two here and three in the blood tower pass,
        // so claims are converted and not copied by level number.
        Assert.Equal([1, 2], Enumerable.Range(1, 12).Where(first.battlePass.IsClaimedFree));
        Assert.Equal([1, 2, 3], first.bloodTowerPass.rewardReceived[nameof(PassType.Normal)]);
        Assert.DoesNotContain(first.inventoryData.GetAllEquipmentCollectDatas(), piece => piece.equipmentConfigId.visualId == 1);

        // What may happen once doesn't happen again.
        first.inventoryData.GetAllPetCollectData()[0].enhanceLevel = limit + 7;
        BackToTitle();
        Play("btn_continue");
        Assert.Equal(limit + 7, Hero.inventoryData.GetAllPetCollectData()[0].enhanceLevel);
    }

    [Fact]
    public void Starting_twice_in_one_run_counts_every_second_and_every_midnight_once()
    {
        StartAtTitle();
        // Leaves 63 seconds before midnight, so that the two starts don't run into the new day.
        TimeUtils.SetTimeStamp(BeforeMidnight - 60);
        Play("btn_newGame");
        BackToTitle();
        Play("btn_continue");
        StepUntil(() => Hero.playTime > 0);

        TimeUtils.SetTimeStamp(BeforeMidnight);
        // One purchase makes the daily count 1, and its return to 0 shows below that the new day
        // was handled.
        Hero.staminaData.AddNumPurchased(forAds: false);
        var before = (Hero.playTime, Days: Lines.Count(IsNewDay));
        // 120 steps are two seconds, which ends at 23:59:59; the 180 after them lead to two
        // seconds past midnight.
        for (var frame = 0; frame < 120; frame++)
            Game.Step();
        Assert.Equal((1, before.Days), (Hero.staminaData.numBuy, Lines.Count(IsNewDay)));
        for (var frame = 0; frame < 180; frame++)
            Game.Step();
        Assert.Equal((0, before.Days + 1), (Hero.staminaData.numBuy, Lines.Count(IsNewDay)));
        // The 300 steps last five seconds, and 4 is accepted as well because the second under way
        // may not be counted yet. A clock left over from the first start would count about 10.
        Assert.InRange(Hero.playTime - before.playTime, 4, 5);

        static bool IsNewDay(string line) => line.StartsWith("A new day", StringComparison.Ordinal);
    }

    [Fact]
    public void A_damaged_save_is_reported_and_kept_and_the_player_can_continue()
    {
        StartAtTitle();
        var file = Shared<SaveAndLoadController>().FilePath;
        // No save has been written yet, so the folder may not exist, and WriteAllText doesn't
        // create it.
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, "no save");
        GameContext.Latest.InjectionBinder.GetInstance<UpdateTitleSceneSignal>().Dispatch();

        // Press instead of Play, since a message has to be confirmed here and the hero selection
        // doesn't follow.
        Press("btn_continue");
        StepUntil(() => IsShown("btn_confirm"));
        Press("btn_confirm");
        Play("btn_newGame");
        Assert.Single(Directory.GetFiles(Path.GetDirectoryName(file)!, "*.kept"));
    }

    /// <summary>
    /// The cases are a step within a chapter, from node 20 to the next chapter, from the last
    /// chapter of a difficulty to chapter 4 of the next one, and the very last node, after which
    /// nothing opens.
    /// </summary>
    [Theory]
    [InlineData("4_3_Normal", "4_4_Normal")]
    [InlineData("4_20_Hard", "5_1_Hard")]
    [InlineData("7_20_Normal", "4_1_Hard")]
    [InlineData("7_20_Nightmare", null)]
    public void A_win_opens_the_next_battle(string won, string? next)
    {
        StartAtTitle();
        var hero = Hero;
        var tables = Shared<ConfigManager>();
        Assert.Equal(next, WorldMapUtils.UpdateNodeProgress(hero, tables, new(won), 2)?.StringValue);
        // Winning again with one star opens nothing new, and the two stars of the first win stay.
        Assert.Null(WorldMapUtils.UpdateNodeProgress(hero, tables, new(won), 1));
        Assert.Equal(NodeStatus.TwoStar, Status(hero, new(won)));
    }

    [Fact]
    public void Assets_for_the_next_battle_are_loaded_one_after_the_other_and_once()
    {
        StartAtTitle();
        string[] paths = [AssetPaths.CONFIRM_POPUP, AssetPaths.TITLE_SCENE_POPUP];
        var preload = new PreLoadBackgroundManager(Shared<ConfigManager>());
        foreach (var path in paths)
            preload.LoadAssetsPath(path);
        preload.LoadAITag("NULL");
        // Each path takes two steps and the second waits for the first, so the count of cached
        // paths goes 0, 1, 1, 2; loading both together would reach 2 too early.
        foreach (var expected in new[] { 0, 1, 1, 2 })
        {
            preload.OnSimTime(1 / 60f);
            Assert.Equal(expected, paths.Count(ResourceLoaderPromise.HasCache));
        }
        ResourceLoaderPromise.ClearAllCache();
        preload.LoadAssetsPath(paths[0]);
        // Two steps were enough above, so after 20 the path would be cached if the manager hadn't
        // remembered that it had loaded it once.
        for (var step = 0; step < 20; step++)
            preload.OnSimTime(1 / 60f);
        Assert.False(ResourceLoaderPromise.HasCache(paths[0]));

        // Preloaded assets are available immediately; a missing tree is harmless.
        preload.LoadAssetsPath(AssetPaths.REWARD_POPUP);
        preload.LoadFullAssetsCharacter(new(1, 1));
        preload.LoadAITag("NOBODY");
        for (var step = 0; step < 20; step++)
            preload.OnSimTime(1 / 60f);
        Game.Step();
        // No step follows the call, so an asynchronous load has a value here only if the asset was
        // cached before.
        foreach (var path in new[] { AssetPaths.REWARD_POPUP, CharacterTemplateLoader.ShowPath(new(1, 1)) })
            Assert.NotNull(ResourceLoaderPromise.Load<SceneObject>(path, ResourceContext.Dungeon, ResourceLoadMode.Async).Value);
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    private static UserData OldPlayer(int petLimit)
    {
        var knight = new MainCharacterData { worldMapData = new() };
        var start = knight.worldMapData.GetNodeProgress(FirstNode);
        start.status = NodeStatus.ThreeStar;
        start.nodeCombatLogInfo.tryCount = 2;
        knight.worldMapData.GetNodeProgress(BeforeLastMap).status = NodeStatus.OneStar;
        knight.inventoryData.AddPet(new(201, Rarity.Common, 1)).enhanceLevel = petLimit + 7;
        knight.inventoryData.AddPet(new(202, Rarity.Common, 1)).enhanceLevel = petLimit - 1;
        knight.inventoryData.AddEquipment(new(EquipmentType.Ring, Rarity.Rare, 602));
        // Leaves the ring without sub-stats; the update has to supply three valid ones.
        knight.inventoryData.subStatsDatas.Clear();
        knight.inventoryData.AddEquipment(new() { equipmentType = EquipmentType.Pant, rarity = Rarity.Rare });

        // Passes of more and shorter levels: 600 of 1,500 points were claimed.
        knight.battlePass.NewSeason(1, int.MaxValue, 1, [], []);
        knight.battlePass.AddExp(1500);
        knight.bloodTowerPass.InitPack([nameof(PassType.Normal)]);
        knight.bloodTowerPass.UnlockPack(nameof(PassType.Normal));
        for (var level = 1; level <= 5; level++)
        {
            knight.battlePass.SetClaimFree(level);
            knight.bloodTowerPass.ClaimReward(nameof(PassType.Normal), level);
        }

        var player = new UserData { dataVersion = 3 };
        player.AddNewChar(knight);
        player.AddNewChar(new() { groupId = 3, worldMapData = new() });
        player.mainCharacterDatas[1].worldMapData.GetNodeProgress(new("5_20_Normal")).status = NodeStatus.TwoStar;
        player.AddNewChar(new() { groupId = 2, worldMapData = new() });
        // None of the heroes added above is given this id, so the game must fall back to the
        // first.
        player.currentSelectId = 9;
        return player;
    }

    private static NodeStatus Status(MainCharacterData hero, DungeonId id) => hero.worldMapData.GetNodeProgress(id).status;

    /// <summary>
    /// The pattern fails for null too, so a button that doesn't exist counts as not shown.
    /// </summary>
    private static bool IsShown(string name) => Scenes.Find(name) is { ActiveInScene: true };

    /// <summary>Without the first tutorial, which has its own tests, every start ends in the hero selection.</summary>
    private void Play(string button)
    {
        StepUntil(() => IsShown(button));
        Press(button);
        Shared<TutorialManager>().SetCompleteTutorial(TutorialName.FIRST_TUTORIAL);
        SkipStory();
        StepUntilShown<CharacterSelectionPopup>();
    }

    private void BackToTitle()
    {
        Scenes.Load(nameof(SceneName.Title)).Done();
        StepUntilTitle();
    }
}
