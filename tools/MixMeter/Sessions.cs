using Vitrail.Backend;

namespace Vitrail.MixMeter;

/// <summary>What can be recorded.</summary>
internal static class Sessions
{
    private const int FightSeconds = 45;

    private static readonly string[] Nodes = ["4_6_Normal", "5_7_Normal", "6_8_Normal", "7_7_Normal", "4_10_Normal"];

    private static readonly string[] Menus = ["inventory", "shop", "cards", "rewards"];

    public static readonly (string Name, Action<Meter> Record)[] All = [("fight", Fights), ("crowd", Crowd), ("menus", WalkThroughMenus)];

    private static void Fights(Meter meter)
    {
        for (var i = 0; i < Nodes.Length; i++)
            Fight(meter, () => BattleLauncher.Enter(new(Nodes[i]), BattleLauncher.CreateEquippedHero(1 + i)));
    }

    private static void Crowd(Meter meter) => Fight(meter, () => Scenes.Load("Battle/Crowd"));

    /// <summary>The hero never dies, so that every session lasts equally long.</summary>
    private static void Fight(Meter meter, Action enter)
    {
        using var battle = new HeadlessBattle(options => options with { RegisterExtraScenes = ShowroomScenes.Register });
        enter();
        battle.StepUntil(() => battle.IsRunning);
        var health = battle.Hero.GetComponent<HealthComponent>()!;
        using var bot = new BattleBot(battle.Driver, BotKind.Casual);
        for (var frame = 0; frame < FightSeconds * BattleBot.FramesPerSecond && !bot.IsDone; frame++)
        {
            if (BattleUtils.IsAlive(battle.Hero))
                health.SetHealthTo(health.MaxHealth);
            bot.Play();
            battle.Step();
            meter.Record();
        }
    }

    private static void WalkThroughMenus(Meter meter)
    {
        foreach (var menu in Menus)
        {
            var data = Directory.CreateTempSubdirectory("vitrail");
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
            data.Delete(recursive: true);
        }
    }
}
