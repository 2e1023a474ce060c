namespace Vitrail.Foundation;

/// <summary>Loads all tables at the start and serves their records from then on.</summary>
public sealed class ConfigManager
{
    public const string NAMESPACE = "JsonConfig.Model.";
    private const string FOLDER = "Config/General/";
    private const string SKILL_CONFIG_FILE_NAME_FORMAT = "{0}_SkillConfig";

    /// <summary>
    /// One table after the other: side by side they wait for each other, because each needs the same code compiled.
    /// </summary>
    private readonly TaskFactory reader = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);
    private readonly Dictionary<Type, Config> configs = [];
    private readonly Dictionary<string, string> failedTables = [];

    /// <summary>The names of all tables in the order of loading.</summary>
    public static string[] ConfigNames => Array.ConvertAll(ConfigTables.Records, record => record.Name);

    /// <summary>Tables that are missing or broken, with the reason. Asking for the record of one throws.</summary>
    public IReadOnlyDictionary<string, string> FailedTables => failedTables;

    /// <summary>Rejects when a table is missing or when heroes or monsters are broken; without another broken table the game can start.</summary>
    public Promise Init(ResourceContext context, ResourceLoadMode mode)
    {
        Log.Info($"Config Manager Init | realtimeSinceStartup = {Clock.RealTime}");
        return ReadAll(ConfigNames, Load, Read, Store, "Error processing overrideMonsterConfig file of name '{0}'")
            .Then(() => MergeSkills(GetConfig<HeroConfig>(), GetConfig<MonsterConfig>(), Load))
            .Then(() => Store(new HeroAndMonsterConfig(GetConfig<HeroConfig>(), GetConfig<MonsterConfig>())));

        Promise<string> Load(string name) => ResourceLoaderPromise.Load<string>(FOLDER + name, context, mode)
            .Then(text => text ?? throw new FileNotFoundException($"There is no table \"{name}\""));
    }

    public T GetConfig<T>() where T : Config => (T)GetConfig(typeof(T));

    public Config GetConfig(Type type)
    {
        if (configs.TryGetValue(type, out var config)) return config;
        Log.Error($"Config of type '{NAMESPACE}{type.Name}' is not existed");
        throw new KeyNotFoundException($"There is no table {type.Name}");
    }

    /// <summary>Puts a newer table in the place of the loaded one. A broken text throws and changes nothing.</summary>
    public void OverrideConfig(string text, string name)
    {
        var config = Read(name, text);
        if (configs.ContainsKey(config.GetType())) Store(config);
    }

    /// <summary>The same for the monsters, who keep their skills.</summary>
    public void OverrideMonsterConfig(string text)
    {
        var monsters = (MonsterConfig)Read(nameof(MonsterConfig), text);
        foreach (var (key, skill) in GetConfig<MonsterConfig>().skills) monsters.skills.TryAdd(key, skill);
        Store(monsters);
        Store(new HeroAndMonsterConfig(GetConfig<HeroConfig>(), monsters));
    }

    private void Store(Config config) => configs[config.GetType()] = config;

    private static Config Read(string name, string text)
    {
        var type = ConfigTables.Find(name) ?? throw new ArgumentException($"No table is called \"{name}\"");
        var config = (Config?)Json.ReadTable(text, type) ?? throw new FormatException("the table says null");
        config.OnMapValue(text);
        return config;
    }

    private Promise MergeSkills(HeroConfig heroes, MonsterConfig monsters, Func<string, Promise<string>> load)
    {
        return Promise.All(Merge(monsters.ListAllGroupIds(), monsters.skills, []), Merge(heroes.ListAllGroupIds(), heroes.skills, heroes.resources));

        Promise Merge(List<int> groups, Dictionary<string, HeroConfig.SkillStats> skills, Dictionary<string, SkillStatsConfig.SkillResources> resources) =>
            ReadAll(groups.Distinct().Select(group => string.Format(SKILL_CONFIG_FILE_NAME_FORMAT, group)), load, (_, text) => (SkillStatsConfig)Json.ReadTable(text, typeof(SkillStatsConfig))!, table =>
            {
                foreach (var (key, skill) in table.skills) skills[key] = skill;
                foreach (var (key, costs) in table.resources) resources[key] = costs;
            }, "ConfigManager: error while processing overrideMonsterConfig of name '{0}'");
    }

    /// <summary>
    /// Parses each text on another thread as soon as it has arrived and takes the results in the order of the names.
    /// Broken tables are noted; missing ones reject at the end.
    /// </summary>
    private Promise ReadAll<T>(IEnumerable<string> names, Func<string, Promise<string>> load, Func<string, string, T> read, Action<T> take, string failure)
    {
        var tables = names.Select(name => (Name: name, Reading: load(name).Then(text => reader.StartNew(() => read(name, text))))).ToArray();
        return Promise.All(tables.Select(table => table.Reading.Catch(_ => { }))).Then(() =>
        {
            foreach (var (name, reading) in tables)
            {
                try
                {
                    take(reading.IsResolved ? reading.Value.GetAwaiter().GetResult() : throw reading.Reason!);
                }
                catch (Exception error)
                {
                    failedTables[name] = error.Message;
                    Log.Error(string.Format(failure, name), error);
                }
            }
            var missing = tables.Where(table => table.Reading.IsRejected).Select(table => table.Name).ToArray();
            if (missing.Length > 0) throw new FileNotFoundException($"Missing tables: {string.Join(", ", missing)}");
        });
    }
}
