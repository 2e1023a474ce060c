using System.Diagnostics;

namespace Vitrail.Configuration;

/// <summary>Loads all tables at the start and serves their records from then on.</summary>
public sealed class ConfigManager
{
    public const string NAMESPACE = "JsonConfig.Model.";
    private const string FOLDER = "Config/General/";
    private const string SKILL_CONFIG_FILE_NAME_FORMAT = "{0}_SkillConfig";

    /// <summary>
    /// Milliseconds that a frame waits for the tables, so that a run without a window doesn't race through hundreds of them meanwhile.
    /// </summary>
    private const int FrameWaitMilliseconds = 10;

    private readonly Dictionary<Type, Config> configs = [];
    private readonly Dictionary<string, string> failedTables = [];
    private Task? reading;

    /// <summary>The names of all tables in the order of loading.</summary>
    public static string[] ConfigNames => Array.ConvertAll(ConfigTables.Records, record => record.Name);

    /// <summary>Tables that are missing or broken, with the reason. Requesting the record of one throws.</summary>
    public IReadOnlyDictionary<string, string> FailedTables => failedTables;

    /// <summary>Starts reading on another thread before the tables are needed.</summary>
    public void ReadAhead(ResourceContext context)
    {
        var texts = Resources
            .PathsBelow(FOLDER)
            .ToDictionary(
                path => path[FOLDER.Length..],
                path => ResourceLoaderPromise.Load<string>(path, context, ResourceLoadMode.Instantly)
            );
        reading = Task.Run(() => ReadAll(texts));
    }

    /// <summary>
    /// Rejects when a table is missing, and when the heroes, the monsters or the game's constants are broken; without
    /// another broken table the game can start.
    /// </summary>
    public Promise Init(ResourceContext context, ResourceLoadMode mode)
    {
        Log.Info($"Config Manager Init | realtimeSinceStartup = {Clock.RealTime}");
        if (reading == null)
            ReadAhead(context);
        var loaded = new Promise();
        if (mode == ResourceLoadMode.Instantly)
            IsSettled(Timeout.Infinite);
        else
            ApplicationHandler.instance.Run(WaitForTables());
        return loaded;

        IEnumerator<Wait> WaitForTables()
        {
            yield return Wait.Until(() => IsSettled(FrameWaitMilliseconds));
        }

        bool IsSettled(int timeout)
        {
            if (!Task.WhenAny(reading!).Wait(timeout))
                return false;
            if (reading!.Exception is { } failure)
                loaded.Reject(failure.InnerException!);
            else
                loaded.Resolve();
            return true;
        }
    }

    public T GetConfig<T>()
        where T : Config => (T)GetConfig(typeof(T));

    public Config GetConfig(Type type)
    {
        if (configs.TryGetValue(type, out var config))
            return config;
        Log.Error($"Config of type '{NAMESPACE}{type.Name}' is not existed");
        throw new KeyNotFoundException($"There is no table {type.Name}");
    }

    /// <summary>Replaces the loaded table with a newer one. Invalid text throws and leaves the table unchanged.</summary>
    public void OverrideConfig(string text, string name)
    {
        var config = Read(name, text);
        if (configs.ContainsKey(config.GetType()))
            Store(config);
    }

    /// <summary>The same for the monsters, who keep their skills.</summary>
    public void OverrideMonsterConfig(string text)
    {
        var monsters = (MonsterConfig)Read(nameof(MonsterConfig), text);
        foreach (var (key, skill) in GetConfig<MonsterConfig>().skills)
            monsters.skills.TryAdd(key, skill);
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

    /// <summary>One after the other: side by side they would wait for each other, because each needs the same code compiled.</summary>
    private void ReadAll(Dictionary<string, Promise<string?>> texts)
    {
        var time = Stopwatch.StartNew();
        ReadEach(ConfigNames, texts, (name, text) => Store(Read(name, text)), "Error processing overrideMonsterConfig file of name '{0}'");
        GetConfig<GameConfigConstant>();
        var (heroes, monsters) = (GetConfig<HeroConfig>(), GetConfig<MonsterConfig>());
        MergeSkills(monsters.ListAllGroupIds(), monsters.skills, []);
        MergeSkills(heroes.ListAllGroupIds(), heroes.skills, heroes.resources);
        Store(new HeroAndMonsterConfig(heroes, monsters));
        Log.Info($"All tables were read in {time.ElapsedMilliseconds} ms");

        void MergeSkills(
            List<int> groups,
            Dictionary<string, HeroConfig.SkillStats> skills,
            Dictionary<string, SkillStatsConfig.SkillResources> resources
        ) =>
            ReadEach(
                groups.Distinct().Select(group => string.Format(SKILL_CONFIG_FILE_NAME_FORMAT, group)),
                texts,
                (_, text) =>
                {
                    var table = (SkillStatsConfig)Json.ReadTable(text, typeof(SkillStatsConfig))!;
                    foreach (var (key, skill) in table.skills)
                        Prepare(key, skill);
                    foreach (var (key, skill) in table.skills)
                        skills[key] = skill;
                    foreach (var (key, costs) in table.resources)
                        resources[key] = costs;
                },
                "ConfigManager: error while processing overrideMonsterConfig of name '{0}'"
            );
    }

    private static void Prepare(string key, HeroConfig.SkillStats skill)
    {
        try
        {
            skill.Prepare();
        }
        catch (Exception error)
        {
            throw new FormatException($"{key}: {error.Message}", error);
        }
    }

    /// <summary>Records missing and invalid tables. Missing ones fail the load, but only after all others have been read.</summary>
    private void ReadEach(
        IEnumerable<string> names,
        Dictionary<string, Promise<string?>> texts,
        Action<string, string> read,
        string failure
    )
    {
        var missing = new List<string>();
        foreach (var name in names)
        {
            try
            {
                if (texts.GetValueOrDefault(name) is not { IsResolved: true, Value: { } text })
                    missing.Add(name);
                else if (text.AsSpan().Trim() is ['{', .. var inside, '}'] && inside.IsWhiteSpace())
                    throw new FormatException("the table is empty");
                else
                    read(name, text);
            }
            catch (Exception error)
            {
                failedTables[name] = error.Message;
                Log.Error(string.Format(failure, name), error);
            }
        }
        foreach (var name in missing)
        {
            failedTables[name] = "There is no such table";
            Log.Error($"{string.Format(failure, name)}: {failedTables[name]}");
        }
        if (missing.Count > 0)
            throw new FileNotFoundException($"Missing tables: {string.Join(", ", missing)}");
    }
}
