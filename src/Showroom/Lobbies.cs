namespace Vitrail.Showroom;

/// <summary>For tours: "open Lobby/New" and the scenes beside it enter the lobby from the title. Only "Lobby/Onward" and "Lobby/Return" keep the open game.</summary>
public static class Lobbies
{
    public static void Register()
    {
        Scenes.Register("Lobby/New", () => [new(nameof(Lobbies), new EnterOnStart(() => BattleLauncher.CreateHero()))]);
        Scenes.Register("Lobby/Traveller", () => [new(nameof(Lobbies), new EnterOnStart(CreateTraveller))]);
        Scenes.Register(
            "Lobby/Achiever",
            () => [new(nameof(Lobbies), new EnterOnStart(() => CreateAchiever(MetricName.CLEAR_A_DUNGEON, 4)))]
        );
        Scenes.Register("Lobby/Champion", () => [new(nameof(Lobbies), new EnterOnStart(CreateChampion))]);
        Scenes.Register("Lobby/Rich", () => [new(nameof(Lobbies), new EnterOnStart(CreateRichVeteran))]);
        Scenes.Register("Lobby/Keeper", () => [new(nameof(Lobbies), new EnterOnStart(CreateKeeper))]);
        Scenes.Register("Lobby/Veteran", () => [new(nameof(Lobbies), new EnterOnStart(CreateVeteran))]);
        Scenes.Register("Lobby/Customer", () => [new(nameof(Lobbies), new EnterOnStart(CreateCustomer))]);
        Scenes.Register("Lobby/Reader", () => [new(nameof(Lobbies), new EnterOnStart(CreateReader))]);
        Scenes.Register("Lobby/Pupil", () => [new(nameof(Lobbies), new EnterOnStart(() => CreatePupil(wins: 3)))]);
        Scenes.Register("Lobby/Apprentice", () => [new(nameof(Lobbies), new EnterOnStart(() => CreatePupil(wins: 4)))]);
        Scenes.Register("Lobby/Friend", () => [new(nameof(Lobbies), new EnterOnStart(() => CreatePupil(wins: 6)))]);
        Scenes.Register("Lobby/Visitor", () => [new(nameof(Lobbies), new EnterOnStart(CreateVisitor, showsCalendar: true))]);
        Scenes.Register("Lobby/Onward", () => [new(nameof(Lobbies), new ContinueOnStart())]);
        Scenes.Register("Lobby/Return", () => [new(nameof(Lobbies), new ReturnOnStart())]);
    }

    public static void Enter(MainCharacterData hero, PopupKey screen = PopupKey.MainScene)
    {
        var root = GameContext.First.InjectionBinder;
        if (root.Find<MainCharacterData>() != hero)
            BattleLauncher.BindPlayer(hero);
        root.GetInstance<UserData>().SetUnlockCharacter(hero.groupId.ToCharacter());
        root.Inject(new FinishValidateCharacterCmd()).Execute();
        root.Inject(new InitAchievementLogicCommand()).Execute();
        root.Inject(new InitListenersQuestLogicCommand()).Execute();
        root.Inject(new OnThroughNewDayCmd()).Execute();
        SkipCalendar(true);
        // The title's check for a new day watches the player whom this one has replaced.
        root.GetInstance<UserData>().lastTimeCheckNewDay = TimeUtils.CurrentTimeInSecond();
        root.Inject(new InitCheckNewDayManagerCmd()).Execute();
        root.GetInstance<GlobalData>().SetPopupShowAfterLoadMainScene(screen);
        root.GetInstance<LoadMainSceneSignal>().Dispatch();
    }

    /// <summary>Wins the first nodes of the adventure with three stars. Their stories, the level pass and the offers count as told.</summary>
    public static void Win(MainCharacterData hero, int nodes)
    {
        var config = GameContext.First.InjectionBinder.GetInstance<ConfigManager>();
        hero.levelPass.LevelNotify = LevelPassUtils.TARGET_OF_LEVEL_2;
        foreach (var group in config.GetConfig<PackConfig>().GetAllGroupBundle())
            PackUtils.TriggerShowGroupInfo(group, hero);
        var id = new DungeonId(WorldMapUtils.MAP_START, 1, Difficulty.Normal);
        for (var won = 0; won < nodes && id != null; won++)
        {
            WorldMapUtils.AddTryCount(id, hero);
            WorldMapUtils.UpdateNodeProgress(hero, config, id, 3);
            hero.worldMapData.GetNodeProgress(id).ReceiveFirstTimeReward();
            if (
                config
                    .GetConfig<StoryboardConfig>()
                    .GetStoryboards(id)
                    .Exists(story => story.LoadStoryboardType == LoadStoryboardType.Win_One)
            )
                hero.storyboardData.AddLogStoryboard(LoadStoryboardType.Win_One, id);
            id = WorldMapUtils.GetNextDungeonCanUnlock(id, hero, config);
        }
    }

    /// <summary>Keeps today's announcements from covering the lobby.</summary>
    public static void SkipAnnouncements(MainCharacterData hero)
    {
        hero.UpdateLastTimeFetchingAnnouncement();
        hero.SetNotShowAnnouncementAgain(true);
    }

    /// <summary>Wins the first nodes and marks every feature and today's announcements as seen, so that no notice covers the lobby.</summary>
    public static void Advance(MainCharacterData hero, int nodes)
    {
        Win(hero, nodes);
        foreach (var feature in Enum.GetValues<FeatureName>())
            hero.featureUnlockedData.UnlockFeature(feature);
        SkipAnnouncements(hero);
        SkipCalendar(true);
    }

    /// <summary>Has every offer open, and has been told of none.</summary>
    private static MainCharacterData CreateCustomer()
    {
        var hero = CreateChampion();
        hero.keyValues.RemoveAll(mark => mark.key.StartsWith("Pack: OnGroup", StringComparison.Ordinal));
        return hero;
    }

    /// <summary>Keeps the calendar of gifts from opening by itself today.</summary>
    public static void SkipCalendar(bool isSkipped) => PlayerPrefsX.SetBool(PlayerPrefsX.HAS_SHOW_DAILY_LOGIN, isSkipped);

    /// <summary>Has not asked to be spared today's announcements.</summary>
    private static MainCharacterData CreateReader()
    {
        var hero = CreateVeteran();
        hero.SetNotShowAnnouncementAgain(false);
        return hero;
    }

    /// <summary>Is greeted by the day's announcements and the calendar of gifts, and has finished a quest of the first week.</summary>
    private static MainCharacterData CreateVisitor()
    {
        var hero = CreateAchiever(MetricName.MERGE_EQUIPMENT, 1);
        hero.SetNotShowAnnouncementAgain(false);
        return hero;
    }

    /// <summary>Has won all four maps on Normal and three nodes on Hard.</summary>
    private static MainCharacterData CreateChampion()
    {
        var hero = BattleLauncher.CreateEquippedHero();
        hero.level = 40;
        Advance(hero, 4 * WorldMapUtils.NUM_OF_NODE_IN_MAP + 3);
        return hero;
    }

    /// <summary>Has opened the achievements, of which the first takes five wins.</summary>
    private static MainCharacterData CreateAchiever(MetricName metric, int count)
    {
        var root = GameContext.First.InjectionBinder;
        var config = root.GetInstance<ConfigManager>();
        var hero = BattleLauncher.CreateEquippedHero();
        hero.level = 12;
        Advance(hero, 7);
        var logic = new AchievementLogic(
            config.GetConfig<AchievementConfig>(),
            hero.achievementData,
            root.GetInstance<FirebaseRemoteConfigServices>()
        );
        logic.UpdateMetric(metric, count);
        return hero;
    }

    /// <summary>Has no companion equipped. The only beast is one level short of evolving, and the last warrior is fully grown.</summary>
    private static MainCharacterData CreateKeeper()
    {
        var config = GameContext.First.InjectionBinder.GetInstance<ConfigManager>().GetConfig<PetConfig>();
        var hero = BattleLauncher.CreateHero();
        hero.level = 12;
        Advance(hero, 8);
        hero.AddNectar(config.GetPetUpgradeInfo(10)!.Source + config.GetPetUpgradeInfo(11)!.Source, AddReason.Developer);
        hero.AddOculus(3, AddReason.Developer);
        foreach (var (index, kind) in config.GetAllPets().SkipLast(1).Index())
            hero.inventoryData.AddPet(new(kind.GroupId, Rarity.Common + index % (int)Rarity.Ultimate, kind.SubId));
        var pets = hero.inventoryData.GetAllPetCollectData();
        pets[^1].ForceSetLevel(9);
        pets[2].ForceSetLevel(config.FindLimitLevel());
        return hero;
    }

    /// <summary>Is led by tutorials, which none of the other heroes is, and has seen all notices.</summary>
    internal static MainCharacterData CreatePupil(int wins)
    {
        var root = GameContext.First.InjectionBinder;
        var hero = BattleLauncher.CreateHero();
        Advance(hero, wins);
        BattleLauncher.BindPlayer(hero);
        root.BindShared(new TutorialManager(root.GetInstance<UserData>(), enable: true));
        return hero;
    }

    /// <summary>Has won four nodes, enough for the first star chest.</summary>
    private static MainCharacterData CreateTraveller()
    {
        var hero = BattleLauncher.CreateEquippedHero();
        Advance(hero, 4);
        return hero;
    }

    /// <summary>Has won the first map, and sees every button as a developer does.</summary>
    internal static MainCharacterData CreateVeteran()
    {
        DeveloperMode.IsOn = true;
        var hero = BattleLauncher.CreateEquippedHero();
        hero.level = 18.6f;
        Advance(hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
        return hero;
    }

    /// <summary>Takes the open game's hero past the seventh node, with the notices of its features seen.</summary>
    private sealed class ContinueOnStart : Component
    {
        protected override void OnStarted()
        {
            var root = GameContext.First.InjectionBinder;
            var hero = root.GetInstance<MainCharacterData>();
            Advance(hero, 7);
            hero.SetNotShowAnnouncementAgain(false);
            root.GetInstance<TutorialManager>().SetCompleteTutorial(TutorialName.FIRST_TUTORIAL);
            root.GetInstance<GlobalData>().SetPopupShowAfterLoadMainScene(PopupKey.MainScene);
            root.GetInstance<LoadMainSceneSignal>().Dispatch();
        }
    }

    /// <summary>Enters the lobby again and fetches the announcements anew, as the next start of the game would.</summary>
    private sealed class ReturnOnStart : Component
    {
        protected override void OnStarted()
        {
            var root = GameContext.First.InjectionBinder;
            var hero = root.GetInstance<MainCharacterData>();
            LobbyAnnouncementsStaticData.LoadFetchingStatus(hero);
            LobbyAnnouncementsStaticData.OnSuccessFetchingAnnouncementData([], hero);
            root.GetInstance<GlobalData>().SetPopupShowAfterLoadMainScene(PopupKey.MainScene);
            root.GetInstance<LoadMainSceneSignal>().Dispatch();
        }
    }

    /// <summary>Can pay for draws, and the next weapon cards include both guarantees.</summary>
    private static MainCharacterData CreateRichVeteran()
    {
        var hero = CreateVeteran();
        hero.AddSoul(9000, AddReason.Tutorial);
        hero.AddBlood(200_000, AddReason.Tutorial);
        hero.shopCardData.SetDrawCount(ShopCardPackType.Weapon, Rarity.Rare, 56);
        hero.shopCardData.SetDrawCount(ShopCardPackType.Weapon, Rarity.Legendary, 172);
        return hero;
    }

    private sealed class EnterOnStart(Func<MainCharacterData> createHero, bool showsCalendar = false) : Component
    {
        protected override void OnStarted()
        {
            Enter(createHero());
            if (showsCalendar)
                SkipCalendar(false);
        }
    }
}
