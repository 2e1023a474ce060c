using System.Reflection;
using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>One seeded run of random play over one save. The game is closed and started again now and then.</summary>
public sealed class RandomRun : IDisposable
{
    private const double SecondsPerFrame = 1 / 30.0;
    private const int MaxFramesBetweenActions = 20;
    private const int FramesBetweenRestarts = 20_000;

    /// <summary>The game may log this one as an error.</summary>
    private const ErrorCode InjectedRefusal = ErrorCode.EVENT_MAINTAINING;

    /// <summary>Longer than any time-out, countdown or sequence of the game.</summary>
    private const int MaxFramesOnOneScreen = 6000;

    private static readonly CountedReward[] Balances =
    [
        .. typeof(CountedReward)
            .GetFields(BindingFlags.Public | BindingFlags.Static)
            .Select(field => field.GetValue(null))
            .OfType<CountedReward>(),
    ];

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vitrail");
    private readonly TourClock clock = new();
    private readonly System.Random random;
    private readonly RandomPlayer player;
    private GameRun game;
    private int frame;
    private (string Name, int Since, string Way) screen = ("", 0, "");

    /// <param name="isLate">Starts with a rich hero who has finished Normal, instead of a new game.</param>
    public RandomRun(int seed, bool isLate)
    {
        random = new(seed);
        player = new(random);
        game = Start();
        if (!isLate)
            return;
        SaveLateGame();
        Restart();
    }

    /// <summary>By their first line, each with the actions that led to it.</summary>
    public Dictionary<string, string> Faults { get; } = [];
    public SortedSet<string> Screens { get; } = [];

    public void Play(int frames)
    {
        for (var restartAt = FramesBetweenRestarts; frame < frames; )
        {
            if (Application.QuitRequested || frame >= restartAt)
            {
                restartAt = frame + FramesBetweenRestarts;
                Restart();
            }
            Disturb();
            Act();
            Step(1 + random.Next(MaxFramesBetweenActions));
            Inspect();
        }
        Restart();
    }

    public void Dispose()
    {
        Stop();
        folder.Delete(recursive: true);
    }

    private static T Get<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    private static void SaveLateGame()
    {
        var hero = BattleLauncher.CreateEquippedHero();
        hero.level = 40;
        hero.AddSoul(20_000, AddReason.Developer);
        hero.AddBlood(2_000_000, AddReason.Developer);
        Lobbies.Advance(hero, 4 * WorldMapUtils.NUM_OF_NODE_IN_MAP + 3);
        var save = new UserData();
        save.AddNewChar(hero);
        save.SetSelectCharacter(hero.createId);
        save.SetUnlockCharacter(hero.groupId.ToCharacter());
        Get<SaveAndLoadController>().SetTarget(save);
        Get<SaveAndLoadController>().ForceSave();
    }

    private GameRun Start()
    {
        game = GameRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = folder.FullName,
                TimeProvider = clock,
                Seed = random.Next(),
                Server = new LocalFunctions(),
                Services = LocalServices.Create(),
                LogToConsole = false,
            }
        );
        Log.Written += OnLogged;
        Application.OpenLinksWith(_ => true);
        for (var end = frame + MaxFramesOnOneScreen; frame < end && Scenes.FindFirst<TitleSceneView>() == null; )
            Step(1);
        return game;
    }

    private void Stop()
    {
        game.Dispose();
        Log.Written -= OnLogged;
    }

    private void Restart()
    {
        player.Note("(restart)");
        Stop();
        Start();
        if (Get<SaveAndLoadController>().HasUserData())
            Get<SaveAndLoadController>().LoadUserData();
        if (Get<SaveAndLoadController>().IsFromOlderCopy)
            Report("The latest save did not load");
    }

    private void Step(int frames)
    {
        for (var end = frame + frames; frame < end; frame++)
            game.Step(SecondsPerFrame);
    }

    /// <summary>Battles are cut short, since the menus are what is tested.</summary>
    private void Act()
    {
        if (
            Logic.instance is DungeonLogicBehaviour { LiveHero: { } hero } battle
            && battle.dungeonLogic.Result == DungeonResult.Undefined
            && Clock.Scale > 0
        )
            Fight(battle, hero);
        player.Act(() => Step(1));
    }

    private void Fight(DungeonLogicBehaviour battle, Entity hero)
    {
        using var bot = new BattleBot(battle, BotKind.Careless);
        for (var end = frame + 90; frame < end && !bot.IsDone; Step(1))
            bot.Play();
        if (bot.IsDone)
            return;
        foreach (var monster in HeadlessBattle.FoesOf(hero, battle))
            DieSystem.Kill(monster, hero);
    }

    private void Disturb()
    {
        var server = LocalFunctions.Current;
        var function = server.FunctionNames.ElementAt(random.Next(server.FunctionNames.Count()));
        switch (random.Next(120))
        {
            case 0:
                player.Note("(hours pass)");
                clock.Advance(TimeSpan.FromHours(random.Next(1, 60)));
                break;
            case 1:
                server.Faults.Delay(function, random.Next(1, 30));
                break;
            case 2:
                server.Faults.Refuse(function, InjectedRefusal);
                break;
            case 3:
                server.Faults.Silence(function);
                break;
            case 4:
                server.Faults.LoseReply(function);
                break;
            case 5:
                player.Note("(the player travels)");
                clock.Travel(random.Next(-11, 13));
                break;
        }
    }

    private void Inspect()
    {
        var popups = Scenes.FindAll<AbsPopup>().Where(popup => popup.IsActive).Select(popup => popup.GetType().Name).ToList();
        Screens.UnionWith(popups);
        var name = string.Join('+', popups.Except([nameof(TooltipPopup), nameof(AchivementUnlockNotifyPopup)]));
        if (name != screen.Name)
            screen = (name, frame, string.Join(", ", player.History));
        else if (frame - screen.Since > MaxFramesOnOneScreen)
            Report($"No way out of \"{name}\"\nwhich was reached by {screen.Way}");
        if (
            GameContext.Latest.InjectionBinder.Find<MainCharacterData>() is { } hero
            && Array.Find(Balances, kind => kind.Owned(hero) < 0) is { } debt
        )
            Report($"The balance of {debt.Type} is negative");
    }

    private void OnLogged(LogEntry entry)
    {
        if (entry.Text.StartsWith("Loading Start", StringComparison.Ordinal))
            player.Note($"({entry.Text})");
        if (entry.Level >= LogLevel.Error && !entry.Text.Contains($":{(int)InjectedRefusal}}}"))
            Report($"{entry.Text}\n{entry.Trace}");
    }

    private void Report(string text) =>
        Faults.TryAdd(text.Split('\n')[0], $"Frame {frame}, after {string.Join(", ", player.History)}:\n{text}");
}
