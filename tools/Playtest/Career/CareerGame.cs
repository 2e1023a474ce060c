/*
 * Couples a headless run of the game with a clock that moves only when told to. Step advances the
 * calendar and the game together, while Pass skips a stretch of time. A kept career stores its
 * clock in a file on Dispose, and the next CareerGame on that folder starts from it. The static
 * members read the running game through GameContext.First.
 */
using System.Globalization;
using Vitrail.Backend;

namespace Vitrail.Playtest;

/// <summary>The running game of a career, with a calendar that follows its frames.</summary>
internal sealed class CareerGame : IDisposable
{
    private const int KeptLogLines = 15;

    private static readonly TimeSpan Frame = TimeSpan.FromSeconds(1.0 / BattleBot.FramesPerSecond);

    private readonly TourClock clock = new();
    private readonly Queue<string> lastLines = [];
    private readonly string? timeFile;

    public CareerGame(CareerOptions options)
    {
        timeFile = options.KeptFolder == null ? null : Path.Combine(options.KeptFolder, "career-time.txt");
        // File.Exists is false for null, so a career without a kept folder is new each time. A
        // resumed one advances the clock by the gap to the saved time; a new one with seed 3
        // starts three minutes on.
        IsResumed = File.Exists(timeFile);

        // Battles seed their draws with the time of day.
        clock.Advance(
            IsResumed
                ? DateTimeOffset.Parse(File.ReadAllText(timeFile!), CultureInfo.InvariantCulture) - clock.GetUtcNow()
                : TimeSpan.FromMinutes(options.Seed)
        );
        Run = new(defaults =>
            defaults with
            {
                DataFolder = options.KeptFolder ?? defaults.DataFolder,
                Seed = options.Seed,
                TimeProvider = clock,
                Server = new LocalFunctions(),
                Services = LocalServices.Create(),
            }
        );
        Log.Written += Remember;
    }

    public static MainCharacterData PlayedHero => Shared<MainCharacterData>();
    public static ConfigManager Configs => Shared<ConfigManager>();
    public static int Power => StatUtils.GetPower(PlayedHero, Configs);

    public HeadlessBattle Run { get; }
    public bool IsResumed { get; }
    public IEnumerable<string> LastLogLines => lastLines;

    public static T Shared<T>() => GameContext.First.InjectionBinder.GetInstance<T>();

    public static bool IsUnlocked(FeatureName feature) => FeatureUtils.IsUnlockFeature(feature, PlayedHero, Configs);

    public static DungeonConfig.Node NodeOf(DungeonId id) => Configs.GetConfig<DungeonConfig>().FindNode(id);

    /// <summary>
    /// Statuses are compared by order, so OneStar and those above it count as won.
    /// </summary>
    public static bool IsWon(DungeonId id) => PlayedHero.worldMapData.GetNodeProgress(id).status >= NodeStatus.OneStar;

    public static int LossesAt(DungeonId id) => PlayedHero.worldMapData.GetNodeProgress(id).nodeCombatLogInfo.loseCount;

    /// <summary>
    /// The clock moves before the frame runs, so the frame already sees the new time.
    /// </summary>
    public void Step(int frames = 1)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            clock.Advance(Frame);
            Run.Step();
        }
    }

    /// <summary>
    /// The whole span passes in one jump: five minutes cost a single frame, not five minutes of
    /// frames.
    /// </summary>
    public void Pass(TimeSpan time)
    {
        clock.Advance(time);
        Step();
    }

    public void Dispose()
    {
        Log.Written -= Remember;
        Run.Dispose();
        // The round-trip format O keeps the full precision and the offset for Parse. The file's
        // presence is also what marks the career as resumed.
        if (timeFile != null)
            File.WriteAllText(timeFile, $"{clock.GetUtcNow():O}");
    }

    private void Remember(LogEntry entry)
    {
        // The 16th line pushes out the first, so the latest 15 remain for the report of a dead
        // end.
        lastLines.Enqueue(entry.Text);
        if (lastLines.Count > KeptLogLines)
            lastLines.Dequeue();
    }
}
