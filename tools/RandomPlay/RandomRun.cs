using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>One seeded run of random play over one save. The game is closed and started again now and then.</summary>
public sealed class RandomRun : IDisposable
{
    private const int MaxFramesBetweenActions = 20;
    private const int FramesBetweenRestarts = 20_000,
        FramesBetweenKills = 3_000;

    /// <summary>A kill waits so long for a screen on which something can be bought or claimed.</summary>
    private const int MaxFramesUntilPayment = 1_000;

    /// <summary>How long a hero is played whom the player has begun in a run of a later age.</summary>
    private const int ActionsOfNewHero = 50;

    /// <summary>Presses behind the loading screen must do no harm, but lead nowhere.</summary>
    private const double ShareOfPressesWhileLoading = 0.25;

    /// <summary>How many presses go to what can be bought or claimed on the screen, like those of players.</summary>
    private const double ShareOfPayments = 0.2;

    /// <summary>How many presses are repeated, and after how many frames at most.</summary>
    private const double ShareOfRepeatedPresses = 0.15;
    private const int MaxFramesUntilRepeated = 3;

    private const int FramesOfFight = 90,
        FightsForOneDefeat = 30;
    private const int ActionsBetweenWaysHome = 400;

    /// <summary>The game may log these as errors.</summary>
    private static readonly string[] InjectedFaults = [$":{(int)ErrorCode.EVENT_MAINTAINING}}}", "Not connected to Internet"];

    /// <summary>Longer than any time-out, countdown or sequence of the game.</summary>
    private const int MaxFramesOnOneScreen = 6000;

    /// <summary>After that, a random player is taken home.</summary>
    private const int FramesOfLongStay = 1000;

    private Rule[] rules = CreateRules();
    private readonly System.Random random;
    private readonly GameSession session;
    private readonly RandomPlayer player;
    private readonly Disturbances disturbances;
    private readonly WayHome wayHome;
    private readonly RedDots redDots;
    private readonly SaveAge age;
    private int actions,
        actionsOfNewHero;
    private (string Name, int Since, string Way) screen = ("", 0, "");

    public RandomRun(int seed, SaveAge age)
    {
        this.age = age;
        random = new(seed);
        session = new(random);
        player = new(random, () => session.Step());
        wayHome = new(player, StepAndInspect);
        disturbances = new(session, player, wayHome, random, StepAndInspect);
        redDots = new(player, wayHome, StepAndInspect);
        player.Pressing += control => Ask((rule, now) => rule.BeforePress(now, control));
        player.Pressed += () => Ask((rule, now) => Report(rule.AfterPress(now)));
        session.Logged += OnLogged;
        session.Start();
        PrepareSave();
    }

    /// <summary>By their first line, each with the actions that led to it.</summary>
    public Dictionary<string, string> Faults { get; } = [];
    public SortedSet<string> Screens { get; } = [];

    /// <summary>Some of them only developers or tests can open.</summary>
    public IEnumerable<string> UnseenScreens =>
        typeof(AbsPopup)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(AbsPopup)) && !type.IsAbstract)
            .Select(type => type.Name)
            .Except(Screens)
            .Order();

    /// <summary>Raised at once for each fault, so that a long run that is stopped has reported them.</summary>
    public event Action<string>? Found;

    public void Play(int frames)
    {
        for (int restartAt = FramesBetweenRestarts, killAt = FramesBetweenKills; session.Frame < frames; )
        {
            if (session.Frame >= killAt && !IsBattling && !StaysLong && GameSession.Get<SaveAndLoadController>().target != null)
            {
                var payment = player.FindPayment();
                if (payment != null || session.Frame >= killAt + MaxFramesUntilPayment)
                {
                    killAt = session.Frame + FramesBetweenKills;
                    Report(new SuddenEnd(session, player, random).Run(payment));
                    rules = CreateRules();
                    PrepareSave();
                }
            }
            if (Application.QuitRequested || session.Frame >= restartAt)
            {
                restartAt = session.Frame + FramesBetweenRestarts;
                Restart();
                PrepareSave();
            }
            Report(disturbances.Disturb());
            Act();
            StepAndInspect(1 + random.Next(MaxFramesBetweenActions));
            if (++actions % ActionsBetweenWaysHome == 0 || StaysLong)
                Report(wayHome.Go());
            if (GameSession.IsInLobby)
                Report(redDots.Visit());
            if (IsNewHeroInLaterAge && ++actionsOfNewHero % ActionsOfNewHero == 0)
                restartAt = session.Frame;
        }
        Restart();
    }

    public void Dispose() => session.Dispose();

    private bool IsNewHeroInLaterAge =>
        age != SaveAge.New && GameSession.IsInLobby && GameSession.Hero is { } hero && !AdvancedHeroes.IsAdvanced(hero, age);

    /// <summary>A kill would hide that a screen has no way out.</summary>
    private bool StaysLong => session.Frame - screen.Since > FramesOfLongStay;

    private static bool IsBattling => Logic.instance is DungeonLogicBehaviour { dungeonLogic.Result: DungeonResult.Undefined };

    private static Rule[] CreateRules() =>
        [
            new TruePrices(),
            new NamedAmounts(),
            new Worth(),
            new OpenClaims(),
            new PassPoints(),
            new RepeatedPresses(),
            new SeenNotices(),
            new SharedWindows(),
        ];

    private void PrepareSave()
    {
        if (AdvancedHeroes.Prepare(age))
            Restart();
    }

    private void Restart()
    {
        player.Note("(restart)");
        Array.ForEach(rules, rule => rule.Forget());
        session.Stop();
        session.Start();
        var saves = GameSession.Get<SaveAndLoadController>();
        if (saves.HasUserData())
            saves.LoadUserData();
        if (saves.IsFromOlderCopy)
            Report("The latest save did not load");
    }

    private void StepAndInspect(int frames)
    {
        session.Step(frames);
        Inspect();
    }

    /// <summary>Battles are cut short, since the menus are what is tested.</summary>
    private void Act()
    {
        if (GameSession.Get<SceneLoader>().IsLoading && random.NextDouble() > ShareOfPressesWhileLoading)
            return;
        if (IsBattling && Logic.instance is DungeonLogicBehaviour { LiveHero: { } hero } battle && Clock.Scale > 0)
            Fight(battle, hero);
        if (random.NextDouble() < ShareOfPayments && player.FindPayment() is { } payment)
            player.Press(payment);
        else
            player.Act();
        if (random.NextDouble() < ShareOfRepeatedPresses)
        {
            session.Step(random.Next(1, MaxFramesUntilRepeated + 1));
            player.Repeat();
        }
        if (TextInput.Focused is { } input)
            Type(input);
    }

    /// <summary>A gift code, which is a name as good as another elsewhere.</summary>
    private void Type(TextInput input)
    {
        var codes = GiftCodes.Codes.Keys.Append("Roamer").ToArray();
        input.Text = "";
        Input.FeedText(codes[random.Next(codes.Length)]);
    }

    private void Fight(DungeonLogicBehaviour battle, Entity hero)
    {
        using var bot = new BattleBot(battle, BotKind.Careless);
        for (var end = session.Frame + FramesOfFight; session.Frame < end && !bot.IsDone; session.Step())
            bot.Play();
        if (bot.IsDone)
            return;
        var foes = HeadlessBattle.FoesOf(hero, battle);
        if (foes.Count > 0 && random.Next(FightsForOneDefeat) == 0)
            DieSystem.Kill(hero, foes[0]);
        else
            foes.ForEach(foe => DieSystem.Kill(foe, hero));
    }

    private void Inspect()
    {
        Screens.UnionWith(GameSession.OpenPopups.Select(popup => popup.GetType().Name));
        var name = GameSession.ScreenName;
        if (name != screen.Name)
            screen = (name, session.Frame, string.Join(", ", player.History));
        else if (session.Frame - screen.Since > MaxFramesOnOneScreen)
            Report($"No way out of \"{name}\"\nwhich was reached by {screen.Way}");
        if (GameSession.Hero is { } hero && Holdings.Currencies.FirstOrDefault(kind => kind.Owned(hero) < 0) is { } debt)
            Report($"The balance of {debt.Type} is negative");
        Report(TitleWindows.FindFault());
        Ask((rule, now) => Report(rule.AfterFrames(now)));
    }

    private void Ask(Action<Rule, Moment> question)
    {
        var binder = GameContext.Latest.InjectionBinder;
        // Others are bound until a game is open, and while the player looks at them.
        if (GameSession.Hero is not { } hero || binder.Find<UserData>()?.mainCharacterDatas.Contains(hero) != true || GameSession.IsAtTitle)
            return;
        var tables = binder.GetInstance<ConfigManager>();
        var now = new Moment(hero, tables, Logic.instance is DungeonLogicBehaviour, new(hero, tables), player.History);
        foreach (var rule in rules)
            question(rule, now);
    }

    private void OnLogged(LogEntry entry)
    {
        if (entry.Text.StartsWith("Loading Start", StringComparison.Ordinal))
            player.Note($"({entry.Text})");
        if (entry.Level >= LogLevel.Error && !InjectedFaults.Any(entry.Text.Contains))
            Report($"{entry.Text}\n{entry.Trace}");
    }

    private void Report(IEnumerable<string> faults)
    {
        foreach (var fault in faults)
            Report(fault);
    }

    private void Report(string? text)
    {
        if (text == null)
            return;
        var fault = $"Frame {session.Frame}, after {string.Join(", ", player.History)}:\n{text}";
        if (Faults.TryAdd(text.Split('\n')[0], fault))
            Found?.Invoke(fault);
    }
}
