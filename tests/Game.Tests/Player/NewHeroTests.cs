/*
 * Runs heroes through creation, equipment, costumes, clearing, new days and the clock, on the real
 * tables instead of small ones. The constructor starts an engine on the game's content, waits
 * until the tables are loaded and sets the time, which tests then move on by hand. Scene opens
 * minimal contexts for code that looks for signals in a scene, and TimeService stands in for the
 * time zone service and records what it is asked. Preferences and files go to a folder that exists
 * only for one test.
 */
namespace Vitrail.Game.Tests;

/// <summary>Heroes and their days, with the tables that players get.</summary>
public sealed class NewHeroTests : IDisposable
{
    /// <summary>
    /// In seconds. In UTC this is 22:13:20, so 600 seconds later it is still the same UTC day, and
    /// 86,400 seconds later it is the next one.
    /// </summary>
    private const int Morning = 1_700_000_000;

    private readonly string folder = Directory.CreateTempSubdirectory("vitrail").FullName;
    private readonly EngineRun run;
    private readonly ConfigManager tables = new();

    public NewHeroTests()
    {
        run = EngineRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = folder,
                Seed = 1,
                LogToConsole = false,
            }
        );
        var loaded = tables.Init(ResourceContext.OutOfDungeon, ResourceLoadMode.Instantly);
        // Loading goes on only while the engine takes steps, so waiting without them would never
        // end.
        while (loaded.IsPending)
            run.Step();
        // The time is shared by the whole process, so it is set again for each test, whatever the
        // one before left behind.
        TimeUtils.SetTimeStamp(Morning);
    }

    public void Dispose()
    {
        // The engine must let go of its data folder before the folder is deleted.
        run.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void A_new_hero_is_ready_for_battle(int group)
    {
        var hero = UserDataUtils.CreateCharacter(group, 1, tables);

        Assert.Equal(
            (group.ToCharacter().ToString(), Morning, Application.DeviceId),
            (hero.displayName, hero.timeCreateCharacter, hero.userDeviceId)
        );
        // The preset holds only the id of a piece; the inventory must know the piece itself, or
        // the hero would start without a weapon.
        var weapon = hero.inventoryData.GetEquipment(new(hero.pvePresetData.GetEquippedEquipmentCollectId(EquipmentType.Weapon)))!;
        Assert.Equal(EquipmentType.Weapon, weapon.equipmentConfigId.equipmentType);
        Assert.True(weapon.equipmentConfigId.visualId > 0 && hero.GetBlood() > 0 && hero.inventoryData.EquipmentSlot > 0);
        Assert.Equal(NodeStatus.Unlocked, hero.worldMapData.GetHighestNodePlayable()!.status);
        // An empty equipment slot reads -1.
        Assert.Equal(-1, hero.pvePresetData.GetEquippedEquipmentCollectId(EquipmentType.Wing));

        // With a character and a style chosen, the hero starts with a single piece, and the daily
        // login begins at the current time.
        var chosen = UserDataUtils.CreateCharacter(group, 1, tables, group.ToCharacter(), PlayStyle.WeaponStyle2);
        Assert.Equal((1, Morning), (chosen.inventoryData.equipmentCollectDatas.Count, chosen.dailyLoginData2.timeGenerate));

        // The level itself isn't cut; the cap applies where it is read.
        hero.level = 5000.5f;
        Assert.Equal(UserDataUtils.GetMaxLevel(new(group, 1), tables), UserDataUtils.GetLevelWithCap(hero, tables));
    }

    [Fact]
    public void A_piece_draws_the_stats_that_its_rarity_opens_and_keeps_them()
    {
        var hero = UserDataUtils.CreateCharacter(2, 1, tables);
        var ring = hero.inventoryData.AddEquipment(new(EquipmentType.Ring, Rarity.Rare, 602));
        // Draws stats for the slots that the rarity has opened. A rare ring has three of five, and
        // the others stay Invalid.
        SubStatsUtils.ValidSubStats(ring, hero, tables);
        var drawn = Drawn();
        Assert.Equal([true, true, true, false, false], drawn.Select(stat => stat != StatType.Invalid));
        // A second call finds the slots filled and must not draw again, or a player's ring would
        // change each time it is checked.
        SubStatsUtils.ValidSubStats(ring, hero, tables);
        Assert.Equal(drawn, Drawn());

        // Copies the types into a new array at each call, so the first result can't change along
        // with the slots.
        StatType[] Drawn() => [.. hero.inventoryData.GetAllSubStat(ring).Select(slot => slot.statType)];
    }

    [Fact]
    public void Costumes_go_where_the_hero_wears_them()
    {
        var hero = UserDataUtils.CreateCharacter(1, 1, tables);
        // Takes the first costume that this hero may wear, so the test doesn't depend on one entry
        // of the table. Ids without a costume give null and are passed over.
        var id = Enumerable
            .Range(1, 2000)
            .Select(tables.GetConfig<CostumeConfig>().GetVisual)
            .First(visual => visual?.IsAvailable(hero.CharacterId()) == true)!;
        var slot = id.GetCostumeType(hero.CharacterId());
        var costume = hero.inventoryData.AddCostume(new(slot, id.ID));
        var preset = hero.pvePresetData;

        // Owning a costume isn't wearing it.
        Assert.False(preset.HasEquipCostume(costume, hero, tables));
        preset.EquipCostume(costume, hero, tables);
        Assert.True(preset.HasEquipCostume(costume, hero, tables) && preset.GetCostume(slot) == costume.collectId);
        preset.UnEquipCostume(costume, hero, tables);
        // An empty costume slot reads 0, unlike the -1 of equipment.
        Assert.Equal(0, preset.GetCostume(slot));
        // No costume has the id -5, and putting it on must throw instead of storing it in the
        // preset.
        Assert.Throws<ArgumentException>(() => preset.EquipCostume(new(new(slot, -5), 9), hero, tables));
    }

    [Fact]
    public void Clearing_removes_all_player_data_but_not_the_device_s_settings()
    {
        var saving = new SaveAndLoadController();
        Service.Set(saving);
        var user = new UserData();
        user.AddNewChar(UserDataUtils.CreateCharacter(1, 1, tables));
        saving.SetTarget(user);
        saving.ForceSave();
        PlayerPrefsX.SetBool(PlayerPrefsX.SHOW_DAMAGE, true);
        PlayerPrefsX.SetBool(PlayerPrefsX.MUSIC_CONFIG, false);
        Preferences.Set(LanguageCodeMethod.LANGUAGES_CODE, nameof(SystemLanguage.German));
        // Lies in the same folder as the save, to show that clearing doesn't simply empty the
        // folder.
        File.WriteAllText(Path.Combine(folder, "accounts.json"), "{}");

        UserDataUtils.ClearLocalData();
        // A save after clearing must not bring back the old player, who was the target until then.
        saving.ForceSave();

        Assert.False(saving.HasUserData() || PlayerPrefsX.HasKey(PlayerPrefsX.SHOW_DAMAGE));
        Assert.True(File.Exists(Path.Combine(folder, "accounts.json")));
        // The default asked for is true, so false can only come from the stored setting.
        Assert.False(PlayerPrefsX.GetBool(PlayerPrefsX.MUSIC_CONFIG, true));
        Assert.Equal(nameof(SystemLanguage.German), Preferences.GetText(LanguageCodeMethod.LANGUAGES_CODE));
    }

    [Fact]
    public void A_new_day_is_raised_once_when_a_scene_handles_it()
    {
        var user = new UserData();
        var global = new GlobalData();
        var days = 0;
        var title = Scene.Open(_ => { });
        title.InjectionBinder.BindShared(global);
        var manager = title.InjectionBinder.Inject(new CheckNewDayManager());
        manager.UpdateUserData(user);
        // The title scene doesn't bind the signal for a new day, so the day must stay unmarked for
        // a scene that can handle it.
        manager.OnSimTime(0.1f);
        Assert.Equal(0, user.lastTimeCheckNewDay);

        var lobby = Scene.Open(binder => binder.BindSingleton<OnThroughNewDaySignal>());
        lobby
            .InjectionBinder.GetInstance<OnThroughNewDaySignal>()
            .AddListener(() =>
            {
                days++;
                // An error in a listener must neither stop the manager nor keep the day from being
                // marked, or it would be raised again at the next check.
                throw new InvalidOperationException("one feature fails");
            });
        foreach (var (time, expected) in new[] { (Morning, 1), (Morning + 600, 1), (Morning + 86_400, 2), (Morning + 86_500, 2) })
        {
            TimeUtils.SetTimeStamp(time);
            // Two checks at the same time of day: the second one must not raise the day again.
            manager.OnSimTime(0.6f);
            manager.OnSimTime(0.6f);
            // The time of the last check moves on even when no day has begun, as at Morning + 600.
            Assert.Equal((expected, time), (days, user.lastTimeCheckNewDay));
        }
        // Closing the older scene must leave the newer one as the latest.
        title.view.Owner.DestroyNow();
        Assert.Same(lobby, global.GetLastestContext());
    }

    [Fact]
    public void A_new_day_renews_what_was_used_up_even_if_something_is_broken()
    {
        var hero = UserDataUtils.CreateCharacter(3, 1, tables);
        // Breaks one part of the renewal on purpose; the parts checked below must be renewed all
        // the same.
        hero.shopVendorData = null!;
        hero.staminaData.AddNumPurchased(forAds: true);
        hero.dailyLoginData2.ClaimReward(1);
        hero.achievementData.AddDailyProgress(new(7, 3));
        hero.achievementData.AddWeeklyProgress(new(8, 3));
        hero.achievementData.GetAchievementItemData(7).isClaimed = true;
        PlayerPrefsX.SetInt(PlayerPrefsX.AD_COUNT_RESURRECT, 2);
        PlayerPrefsX.SetInt(PlayerPrefsX.AD_COUNT_PVP_TICKET, 2);

        var scene = Scene.Open(binder => binder.BindSingleton<SettleQuestsSignal>());
        var turn = new OnThroughNewDayLogic(hero, tables, scene.InjectionBinder);
        foreach (var (time, isNewDay) in new[] { (Morning, true), (Morning + 600, false), (Morning + 86_400, true) })
        {
            TimeUtils.SetTimeStamp(time);
            // Run tells whether a day began: yes at first, no ten minutes later, and yes again
            // after 24 hours.
            Assert.Equal(isNewDay, turn.Run(isFirstOfPlayer: true));
            hero.achievementData.AddWeeklyProgress(new(8, 4));
        }

        Assert.Equal(
            (0, false, false),
            (
                hero.staminaData.numWatchAds,
                hero.dailyLoginData2.hasClaimTodayReward,
                hero.achievementData.GetAchievementItemData(7).isClaimed
            )
        );
        // The second week hasn't begun: the chest of the first one wasn't taken.
        Assert.Equal(
            (0, 4),
            (hero.achievementData.dailyProgress[0].GetProgressValue(), hero.achievementData.weeklyProgress[0].GetProgressValue())
        );
        // Of the two ad counters, the one for resurrections starts anew, while the one for PvP
        // tickets isn't touched by this turn.
        Assert.Equal((0, 2), (PlayerPrefsX.GetInt(PlayerPrefsX.AD_COUNT_RESURRECT), PlayerPrefsX.GetInt(PlayerPrefsX.AD_COUNT_PVP_TICKET)));
    }

    [Fact]
    public void A_new_hero_sees_the_days_gifts_but_brings_no_more_instant_clears()
    {
        // Preferences belong to the device and not to a hero. If another hero's first day reset
        // this count, creating heroes would give the player more instant clears.
        PlayerPrefsX.SetInt(PlayerPrefsX.AD_COUNT_INSTANTCLEAR_MAP, 10);
        PlayerPrefsX.SetBool(PlayerPrefsX.HAS_SHOW_DAILY_LOGIN, true);
        TimeUtils.SetTimeStamp(Morning);

        var scene = Scene.Open(binder => binder.BindSingleton<SettleQuestsSignal>());
        // For a hero that isn't the player's first today, the day still counts as new, so the
        // login gifts are shown again, but the ad count stays at 10.
        Assert.True(
            new OnThroughNewDayLogic(UserDataUtils.CreateCharacter(3, 1, tables), tables, scene.InjectionBinder).Run(isFirstOfPlayer: false)
        );

        Assert.Equal(
            (10, false),
            (PlayerPrefsX.GetInt(PlayerPrefsX.AD_COUNT_INSTANTCLEAR_MAP), PlayerPrefsX.GetBool(PlayerPrefsX.HAS_SHOW_DAILY_LOGIN))
        );
    }

    [Fact]
    public void Keys_and_play_time_follow_the_clock()
    {
        var hero = new MainCharacterData();
        hero.SetStaminaTicketConfig(10, 400);
        hero.StaminaKeyData.CurrentKeyNow();
        hero.StaminaKeyData.SetCurrentKey(6);
        TimeUtils.SetTimeStamp(Morning + 100);
        // 100 of 400 seconds make a quarter key. The next one is 300 seconds away, and the four
        // missing up to 10 take 4 * 400 - 100 = 1500.
        Assert.Equal(
            (6.25f, 1500, 300),
            (
                hero.StaminaKeyData.CurrentKeyNow(),
                hero.StaminaKeyData.GetTimeToRecoveryFull(),
                hero.StaminaKeyData.GetTimeToRecoveryNewKey()
            )
        );
        // With all keys there is nothing to wait for, and both times are 0 instead of negative.
        hero.StaminaKeyData.SetKeyToMax();
        Assert.Equal((0, 0), (hero.StaminaKeyData.GetTimeToRecoveryFull(), hero.StaminaKeyData.GetTimeToRecoveryNewKey()));

        var playTime = new PlayTimeManager { MainCharacterData = hero };
        // The third step passes the first full second at 1.2, and after two more the count is
        // still 1.
        for (var i = 0; i < 5; i++)
            playTime.OnSimTime(0.4f);
        Assert.Equal(1, hero.playTime);
    }

    [Fact]
    public void The_time_service_is_asked_five_times_at_most()
    {
        var service = new TimeService();
        Service.Set<ITimeZoneService>(service);
        var answers = new List<(bool, UtcTimeInfo?)>();
        var runner = SceneObject.Create("tasks").Add<TaskRunner>();

        _ = new GetUtcTimeApi(runner, "Asia/Tokyo", (found, time) => answers.Add((found, time)));
        // Each step is a tenth of a second, so this covers six seconds, enough for all attempts to
        // fail.
        for (var second = 0; second < 60; second++)
            run.Step(0.1);
        // The caller hears of the failure once, after the last attempt, and not for each one.
        Assert.Equal([(false, null)], answers);
        Assert.Equal(5, service.Requests.Count);
        // Key and zone are escaped; a bare "&" in the key would start a new parameter.
        Assert.Equal("/v2.1/get-time-zone?key=k%26&format=json&by=zone&zone=Asia%2FTokyo", service.Requests[0]);

        service.Reply = """{ "status": "OK", "gmtOffset": 32400, "timestamp": 5 }""";
        _ = new GetUtcTimeApi(runner, "Asia/Tokyo", (found, time) => answers.Add((found, time)));
        for (var second = 0; second < 20; second++)
            run.Step(0.1);
        Assert.Equal((true, new UtcTimeInfo(5, 32400)), answers[1]);
        // One more request was enough: after a good reply nothing is asked again.
        Assert.Equal((2, 6), (answers.Count, service.Requests.Count));
    }

    private sealed class TimeService : ITimeZoneService
    {
        public List<string> Requests { get; } = [];
        public string Reply { get; set; } = """{ "status": "FAIL" }""";
        public string Key => "k&";

        /// <summary>
        /// Answers at once with the reply set at that moment, so a test can switch from failure to
        /// success between two calls.
        /// </summary>
        public Task<string> Get(string pathAndQuery)
        {
            Requests.Add(pathAndQuery);
            return Task.FromResult(Reply);
        }
    }

    private sealed class Scene : ContextView
    {
        /// <summary>
        /// Starts the context before it binds, and returns it so that a test can reach its binder.
        /// Whatever a test needs must be bound here, as EmptyContext adds nothing itself.
        /// </summary>
        public static GameContext Open(Action<InjectionBinder> bind)
        {
            var scene = SceneObject.Create("scene").Add<Scene>();
            var context = new EmptyContext(scene);
            scene.Start(context);
            bind(context.InjectionBinder);
            return context;
        }

        private sealed class EmptyContext(ContextView view) : GameContext(view);
    }
}
