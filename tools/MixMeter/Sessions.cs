/*
 * Defines what can be recorded: each Session pairs a delegate that drives a Meter with the limits
 * its result must keep. Battles go through Fight, which steps a headless battle under a bot; the
 * menus replay tours in a game run of their own. Both call the meter's Record once after each
 * step, because it mixes the sound of just the frame that has passed.
 */
using Vitrail.Backend;
using Vitrail.Playtest;
using Vitrail.Tables;

namespace Vitrail.MixMeter;

/// <summary>Something to record, and what its mix must keep.</summary>
/// <param name="MaxGuardShare">Of the time; the peak guard turns everything down.</param>
/// <param name="MustBeHeard">Sounds, and the least share of their plays in which each stands out.</param>
internal sealed record Session(string Name, Action<Meter> Record, double MaxGuardShare, (string Sound, double Share)[] MustBeHeard);

/// <summary>What can be recorded.</summary>
internal static class Sessions
{
    private const int FightSeconds = 45,
        MaxBossFightSeconds = 300,
        Styles = 3;

    /// <summary>
    /// Static fields are initialized in the order of the text. Warnings must stand before
    /// MustBeHeard, which copies its entries, and both before All, which would otherwise store
    /// null.
    /// </summary>
    private static readonly (string Sound, double Share)[] Warnings = [("Warning", 0.85)],
        MustBeHeard =
        [.. Warnings, ("ShatterSmall", 0.7), ("HitCritical", 0.7), ("SwingCurved", 0.55), ("SwingStraight", 0.55), ("SwingGreat", 0.55)];

    private static readonly string[] Nodes = ["4_6_Normal", "5_7_Normal", "6_8_Normal", "7_7_Normal", "4_14_Normal", "5_3_Normal"],
        BossNodes = ["4_20_Normal", "5_20_Normal", "6_20_Normal", "7_20_Normal"],
        Menus = ["inventory", "shop", "cards", "rewards"];

    public static readonly Session[] All =
    [
        new("fight", meter => Fights(meter, Nodes, FightSeconds), MaxGuardShare: 0.01, MustBeHeard),
        new("boss", meter => Fights(meter, BossNodes, MaxBossFightSeconds), MaxGuardShare: 0.01, MustBeHeard),
        new("crowd", meter => Fight(meter, _ => Scenes.Load("Battle/Crowd"), FightSeconds), MaxGuardShare: 0.05, Warnings),
        new("menus", WalkThroughMenus, MaxGuardShare: 0, []),
    ];

    /// <summary>Heroes and styles of weapons take turns.</summary>
    private static void Fights(Meter meter, string[] nodes, int maxSeconds)
    {
        // The index of the node also serves as the turn by which Enter picks hero and style.
        foreach (var (i, node) in nodes.Index())
            Fight(meter, battle => Enter(battle, new(node), i), maxSeconds);
    }

    private static void Enter(HeadlessBattle battle, DungeonId node, int turn)
    {
        var tables = battle.Get<ConfigManager>();
        var power = tables.GetConfig<DungeonConfig>().FindNode(node).recommendedCP;
        // Both numbers start at 1 and wrap separately: turn 2 gives style 3, and turn 3 gives
        // style 1 again while the hero moves on until all have had their turn. The recommended
        // power of the node sets how strong the hero is.
        BattleLauncher.Enter(node, ExpectedHero.Create(1 + turn % HeroTables.All.Length, 1 + turn % Styles, hasPair: true, power, tables));
    }

    /// <summary>The hero never dies, so that no session ends early.</summary>
    private static void Fight(Meter meter, Action<HeadlessBattle> enter, int maxSeconds)
    {
        using var battle = new HeadlessBattle(options => options with { RegisterExtraScenes = ShowroomScenes.Register });
        enter(battle);
        // Steps until the battle runs are not recorded, and the hero is fetched after them.
        battle.StepUntil(() => battle.IsRunning);
        var health = battle.Hero.GetComponent<HealthComponent>()!;
        using var bot = new BattleBot(battle.Driver, BotKind.Casual);
        // The limit is counted in frames, not in real time; a bot that is done ends the session
        // sooner.
        for (var frame = 0; frame < maxSeconds * BattleBot.FramesPerSecond && !bot.IsDone; frame++)
        {
            // Refilling before each step keeps damage from adding up over frames. A hero who is
            // already dead is left alone.
            if (BattleUtils.IsAlive(battle.Hero))
                health.SetHealthTo(health.MaxHealth);
            // The bot acts first, so that the step carries out its input and the meter then hears
            // the result of this same frame.
            bot.Play();
            battle.Step();
            meter.Record();
        }
    }

    private static void WalkThroughMenus(Meter meter)
    {
        foreach (var menu in Menus)
        {
            // Each menu gets a new data folder, so nothing that one tour stores is found by the
            // next.
            var data = Directory.CreateTempSubdirectory("vitrail");
            // The game and the tour share this one clock; with two, their times could drift apart.
            var clock = new TourClock();
            using (
                var game = GameRun.Start(
                    new()
                    {
                        ContentFolder = GameFolders.FindContent(),
                        DataFolder = data.FullName,
                        TimeProvider = clock,
                        Seed = 1,
                        LogToConsole = false,
                        Server = new LocalFunctions(),
                        Services = LocalServices.Create(),
                        RegisterExtraScenes = ShowroomScenes.Register,
                    }
                )
            )
            {
                // The tour's player gets this function as its way to step the game, so that the
                // steps it takes are measured too.
                void Step(double seconds)
                {
                    game.Step(seconds);
                    meter.Record();
                }
                var file = Path.Combine(GameFolders.FindContent(), "..", "tests", "tours", $"{menu}.tour");
                Tour.Read(file, FightStep.Kind)
                    .Play(
                        new()
                        {
                            Player = new(Step, new SoftwareDevice()),
                            Clock = clock,
                            PictureFolder = data.FullName,
                            KeepsPictures = false,
                            Translate = new TourTexts().Translate,
                        }
                    );
            }
            // Must come after the using block, which disposes the game that works in this folder.
            data.Delete(recursive: true);
        }
    }
}
