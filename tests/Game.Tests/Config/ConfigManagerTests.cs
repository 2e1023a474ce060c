/*
 * Runs ConfigManager against table files on disk, from the first load to later overrides. The
 * constructor writes a small filler for each known table, a test then overwrites the few it cares
 * about, and only after that calls Init, which steps the game loop until the load has settled. The
 * tests separate failures that stop the start from those that are only noted in FailedTables, and
 * check that an override either replaces a table completely or leaves the old one in service.
 */
namespace Vitrail.Game.Tests;

public class ConfigManagerTests : ContentRun
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so no loaded table carries over from one
    /// case to the next.
    /// </summary>
    private readonly ConfigManager manager = new();

    public ConfigManagerTests()
    {
        // The same text serves as filler for each name, so it must stay acceptable to all of them:
        // the test with broken tables expects exactly its own two names in FailedTables.
        foreach (var name in ConfigManager.ConfigNames)
            WriteTable(name, """{ "firstNames": {} }""");
    }

    [Theory]
    [InlineData(ResourceLoadMode.Async)]
    [InlineData(ResourceLoadMode.Instantly)]
    public void Skills_of_each_group_join_their_table_and_win(ResourceLoadMode mode)
    {
        // Both characters belong to group 1 and so share the table 1_SkillConfig. The skill is
        // also given here with powerScale 1, to show that the value 5 from the group's table
        // replaces it.
        WriteTable(
            "HeroConfig",
            """{ "constantStat": { "1_1": { "groupId": 1 }, "1_2": { "groupId": 1 } }, "skills": { "1_Skill1_1": { "groupId": 1, "name": "Skill1", "powerScale": 1 } } }"""
        );
        WriteTable(
            "1_SkillConfig",
            """{ "skills": { "1_Skill1_1": { "groupId": 1, "level": 1, "name": "Skill1", "powerScale": 5 } }, "resources": { "1_Skill1_1": { "cooldown": 8 } } }"""
        );
        WriteTable("MonsterConfig", """{ "constantStat": { "1100_1": { "groupId": 1100 } } }""");
        // The row key "x" has no influence on the skill's id, which is built from the fields as
        // 1100_NormalAttack3_2.
        WriteTable("1100_SkillConfig", """{ "skills": { "x": { "groupId": 1100, "level": 2, "name": "NormalAttack3" } } }""");

        Init(mode);

        var config = manager.GetConfig<HeroAndMonsterConfig>();
        Assert.True(config.FindSkillStats(new SkillId("1_Skill1_1"), out var skill));
        Assert.True(config.FindSkillResources(skill.SkillId, out var costs));
        Assert.Equal((5.0, 8f), (skill.powerScale, costs.cooldown));
        // Sub id 7 has no row of its own. Skills are looked up by group, so it still gets those of
        // 1100.
        Assert.Equal("1100_NormalAttack3_2", config.ListAllSortedSkillStatsOf(new(1100, 7)).Single().SkillId.StringValue);
        Assert.Empty(Problems);
    }

    [Fact]
    public void A_broken_table_is_named_and_the_others_serve()
    {
        WriteTable("KeyConfig", """{ "keys": 5 }""");
        WriteTable("HeroConfig", """{ "constantStat": { "1_1": { "groupId": 1 } } }""");
        // This file can be read, but Bite is no skill category. Such a skill table is noted as
        // failed and does not reject the load.
        WriteTable("1_SkillConfig", """{ "skills": { "1_Bite1_1": { "groupId": 1, "name": "Bite1" } } }""");

        Assert.True(Init().IsResolved);

        // The names are sorted before comparing, so the test does not depend on the order in which
        // tables fail.
        Assert.Equal(["1_SkillConfig", "KeyConfig"], manager.FailedTables.Keys.Order());
        Assert.StartsWith("1_Bite1_1:", manager.FailedTables["1_SkillConfig"]);
        Assert.Throws<KeyNotFoundException>(manager.GetConfig<KeyConfig>);
        Assert.Contains("Config of type 'JsonConfig.Model.KeyConfig' is not existed", Problems);
        // A table that failed at the start cannot be brought in by an override: even a valid text
        // leaves GetConfig throwing.
        manager.OverrideConfig("{}", "KeyConfig");
        Assert.Throws<KeyNotFoundException>(manager.GetConfig<KeyConfig>);
    }

    /// <summary>
    /// These failures reject the whole start: unreadable heroes or constants, a monster group 7000
    /// for which no skill table is written here, and a skill name without a number inside the
    /// monster table itself.
    /// </summary>
    [Theory]
    [InlineData("HeroConfig", "oops")]
    [InlineData("GameConfigConstant", "oops")]
    [InlineData("MonsterConfig", """{ "constantStat": { "7000_1": { "groupId": 7000 } } }""")]
    [InlineData("MonsterConfig", """{ "skills": { "x": { "name": "Bite" } } }""")]
    public void Without_heroes_monsters_their_skills_or_the_constants_the_start_fails(string name, string text)
    {
        WriteTable(name, text);

        Assert.True(Init().IsRejected);
    }

    [Fact]
    public void A_newer_table_replaces_the_old_one_only_if_it_is_valid()
    {
        Init();
        var old = manager.GetConfig<RewardConfig>();

        // The new text is checked before anything is swapped, so after the exception GetConfig
        // still returns the very same object.
        Assert.ThrowsAny<Exception>(() => manager.OverrideConfig("""{ "packInfos": { "no number": {} } }""", "RewardConfig"));
        Assert.Same(old, manager.GetConfig<RewardConfig>());

        // Both keys mean the number 7. Here the duplicate is allowed and the first row wins.
        manager.OverrideConfig("""{ "packInfos": { "7": { "packId": 70 }, "07": { "packId": 71 } } }""", "RewardConfig");
        Assert.Equal(70, manager.GetConfig<RewardConfig>().GetPackRewardInfo(7)?.PackId);
    }

    [Fact]
    public void Only_the_next_minor_version_of_a_table_is_taken_and_kept()
    {
        WriteTable("FeatureUnlockConfig", Version(1, 4));
        Init();

        // Against the loaded 1.4, an equal version, a higher major one and a lower major one are
        // all refused, and the check below shows that none of them was saved either.
        foreach (var (major, minor) in new[] { (1, 4), (2, 0), (0, 9) })
            ConfigUtils.OverrideConfig<FeatureUnlockConfig>(manager, Version(major, minor));
        ConfigUtils.OverrideConfig<RewardConfig>(manager, "{}");
        Assert.False(ConfigUtils.GetFile("override_FeatureUnlockConfig", out var kept) || kept != "");

        ConfigUtils.OverrideConfig<FeatureUnlockConfig>(manager, Version(1, 5));
        Assert.Equal(5, manager.GetConfig<FeatureUnlockConfig>().ConfigVersion.MainId);
        // An accepted table is saved word for word as it came in, under the table's name with the
        // prefix override_.
        Assert.True(ConfigUtils.GetFile("override_FeatureUnlockConfig", out kept) && kept == Version(1, 5));
        // A text that cannot be read throws before the saved copy is touched, so version 1.5 is
        // still there afterwards.
        Assert.ThrowsAny<Exception>(() => ConfigUtils.AutoOverriedConfig<FeatureUnlockConfig>(manager, "oops"));
        Assert.True(ConfigUtils.GetFile("override_FeatureUnlockConfig", out kept) && kept == Version(1, 5));

        static string Version(int major, int minor) => $$"""{ "info": { "a": { "bigId": {{major}}, "mainId": {{minor}} } } }""";
    }

    [Fact]
    public void Newer_monsters_keep_their_skills()
    {
        WriteTable("MonsterConfig", """{ "constantStat": { "1100_1": { "groupId": 1100 } } }""");
        WriteTable("1100_SkillConfig", """{ "skills": { "1100_Die1_1": { "groupId": 1100, "level": 1, "name": "Die1" } } }""");
        Init();

        // The new monster text carries no skills. Those read from 1100_SkillConfig at the start
        // have to be carried over to the new table, or the last check fails.
        ConfigUtils.StartAutoOverrideConfigNotSave(
            manager,
            """{ "constantStat": { "1100_1": { "groupId": 1100, "moveSpeed": 9 } } }""",
            "MonsterConfig"
        );

        // The joined config is fetched after the override, so both checks look at the state with
        // the new monsters in it.
        var config = manager.GetConfig<HeroAndMonsterConfig>();
        Assert.Equal(9, config.FindBasicStats(new(1100, 1)).moveSpeed);
        Assert.True(config.FindSkillStats(new SkillId("1100_Die1_1"), out _));
    }

    /// <summary>
    /// Starts the load and steps the run until the promise is settled, so tests can read the
    /// outcome at once. A promise that never settled would keep this loop going for ever.
    /// </summary>
    private Promise Init(ResourceLoadMode mode = ResourceLoadMode.Async)
    {
        var run = Run;
        var promise = manager.Init(ResourceContext.Dungeon, mode);
        while (promise.IsPending)
            run.Step();
        // The empty handler takes up a rejection, and the returned promise still shows IsRejected
        // to the test.
        promise.Catch(_ => { });
        return promise;
    }

    /// <summary>
    /// Writing a name a second time replaces the filler from the constructor. It has to happen
    /// before Init, which reads the files.
    /// </summary>
    private void WriteTable(string name, string text) => Write($"Config/General/{name}.json", text);
}
