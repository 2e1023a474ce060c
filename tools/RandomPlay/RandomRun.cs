using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>One seeded run of random play over one save. The game is closed and started again now and then.</summary>
public sealed class RandomRun : IDisposable
{
    private const double SecondsPerFrame = 1 / 30.0;
    private const int MaxFramesBetweenActions = 20;
    private const int FramesBetweenRestarts = 20_000,
        FramesBetweenKills = 3_000;

    /// <summary>A kill waits so long for a screen on which something can be bought or claimed.</summary>
    private const int MaxFramesUntilPayment = 1_000;

    /// <summary>Until a killed game has stopped: within the press itself, or when its windows and replies have come.</summary>
    private const int MaxFramesUntilKilled = 60;

    /// <summary>More files than two saves write.</summary>
    private const int MaxFilesUntilKilled = 14;

    /// <summary>How long a hero is played whom the player has begun in a run of a later age.</summary>
    private const int ActionsOfNewHero = 50;

    /// <summary>Presses behind the loading screen must do no harm, but lead nowhere.</summary>
    private const double ShareOfPressesWhileLoading = 0.25;

    /// <summary>How many presses go to what can be bought or claimed on the screen, like those of players.</summary>
    private const double ShareOfPayments = 0.2;

    /// <summary>How many presses are repeated, and after how many frames at most.</summary>
    private const double ShareOfRepeatedPresses = 0.15;
    private const int MaxFramesUntilRepeated = 3;

    private const int FightsForOneDefeat = 30;
    private const int ActionsBetweenWaysHome = 400;
    private const int MaxPressesHome = 100;

    /// <summary>Otherwise a video is a break that can only be closed early, and nothing that it pays for is tried.</summary>
    private const double ShareOfShortBreaks = 0.8;

    /// <summary>The game may log these as errors.</summary>
    private static readonly string[] InjectedFaults = [$":{(int)ErrorCode.EVENT_MAINTAINING}}}", "Not connected to Internet"];

    /// <summary>Longer than any time-out, countdown or sequence of the game.</summary>
    private const int MaxFramesOnOneScreen = 6000;

    /// <summary>After that, a random player is taken home.</summary>
    private const int FramesOfLongStay = 1000;

    private Rule[] rules = CreateRules();
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vitrail");
    private readonly TourClock clock = new();
    private readonly System.Random random;
    private readonly RandomPlayer player;
    private readonly RedDots redDots;
    private readonly SaveAge age;
    private GameRun game;
    private volatile bool isKilled;
    private int frame,
        actions,
        actionsOfNewHero;
    private (string Name, int Since, string Way) screen = ("", 0, "");

    public RandomRun(int seed, SaveAge age)
    {
        this.age = age;
        random = new(seed);
        player = new(random);
        redDots = new(player, StepAndInspect);
        player.Pressing += control => Ask((rule, now) => rule.BeforePress(now, control));
        player.Pressed += () => Ask((rule, now) => Report(rule.AfterPress(now)));
        game = Start();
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
        for (int restartAt = FramesBetweenRestarts, killAt = FramesBetweenKills; frame < frames; )
        {
            if (frame >= killAt && !IsBattling && !StaysLong && Get<SaveAndLoadController>().target != null)
            {
                var payment = player.FindPayment();
                if (payment != null || frame >= killAt + MaxFramesUntilPayment)
                {
                    killAt = frame + FramesBetweenKills;
                    Kill(payment);
                }
            }
            if (Application.QuitRequested || frame >= restartAt)
            {
                restartAt = frame + FramesBetweenRestarts;
                Restart();
                PrepareSave();
            }
            Disturb();
            Act();
            StepAndInspect(1 + random.Next(MaxFramesBetweenActions));
            if (++actions % ActionsBetweenWaysHome == 0 || StaysLong)
                GoHome();
            if (IsInLobby && redDots.Visit() is { } fault)
                Report(fault);
            if (IsNewHeroInLaterAge && ++actionsOfNewHero % ActionsOfNewHero == 0)
                restartAt = frame;
        }
        Restart();
    }

    public void Dispose()
    {
        Stop();
        folder.Delete(recursive: true);
    }

    /// <summary>A hero has been chosen, no battle runs and no tutorial leads the way.</summary>
    private static bool IsInLobby =>
        Scenes.FindFirst<TitleSceneView>() == null
        && !Get<PopupManager>().FirstSelectCharacter
        && Logic.instance is not DungeonLogicBehaviour
        && Scenes.FindFirst<TutorialPopup>() is not { IsActive: true };

    private bool IsNewHeroInLaterAge =>
        age != SaveAge.New
        && IsInLobby
        && GameContext.Latest.InjectionBinder.Find<MainCharacterData>() is { } hero
        && !AdvancedHeroes.IsAdvanced(hero, age);

    /// <summary>A kill would hide that a screen has no way out.</summary>
    private bool StaysLong => frame - screen.Since > FramesOfLongStay;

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

    private static T Get<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    /// <summary>Begins with heroes of this run's age, and goes back to them after the player has begun another hero or a new game.</summary>
    private void PrepareSave()
    {
        if (age == SaveAge.New)
            return;
        var saves = Get<SaveAndLoadController>();
        var save = saves.HasUserData() ? saves.LoadUserData() : null;
        if (save?.GetCurrentCharacter() is { } current && AdvancedHeroes.IsAdvanced(current, age))
            return;
        if (save?.mainCharacterDatas.Find(hero => AdvancedHeroes.IsAdvanced(hero, age)) is { } advanced)
            save.SetSelectCharacter(advanced.createId);
        else
            save = CreateSave();
        saves.SetTarget(save);
        saves.ForceSave();
        Restart();
    }

    private UserData CreateSave()
    {
        var save = new UserData();
        foreach (var hero in AdvancedHeroes.Create(age))
        {
            save.AddNewChar(hero);
            save.SetUnlockCharacter(hero.groupId.ToCharacter());
        }
        return save;
    }

    private GameRun Start()
    {
        var services = LocalServices.Create();
        if (random.NextDouble() < ShareOfShortBreaks)
            ((LocalAds)services.Ads!).BreakSeconds = 0;
        game = GameRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = folder.FullName,
                TimeProvider = clock,
                Seed = random.Next(),
                Server = new LocalFunctions(),
                Services = services,
                LogToConsole = false,
            }
        );
        Log.Written += OnLogged;
        Application.OpenLinksWith(_ => true);
        // How long that takes depends on the machine, so that these frames must not count.
        for (var left = MaxFramesOnOneScreen; left > 0 && Scenes.FindFirst<TitleSceneView>() == null; left--)
            game.Step(SecondsPerFrame);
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
        Array.ForEach(rules, rule => rule.Forget());
        Stop();
        Start();
        if (Get<SaveAndLoadController>().HasUserData())
            Get<SaveAndLoadController>().LoadUserData();
        if (Get<SaveAndLoadController>().IsFromOlderCopy)
            Report("The latest save did not load");
    }

    /// <summary>Ends the game during or after a press, without its quit handlers, and starts it from what is on the disk.</summary>
    /// <param name="payment">What to press; null for anything.</param>
    private void Kill(SceneObject? payment)
    {
        Get<SaveAndLoadController>().ForceSave();
        // Frames pass faster here than the disk writes.
        FileWriteQueue.Flush();
        var seen = new WholeFrames();
        seen.Remember();
        var filesLeft = random.Next(MaxFilesUntilKilled);
        AtomicFile.Replacing += OnReplacing;
        if (payment != null)
            player.Press(payment, Watch);
        else
            player.Act(Watch);
        for (var left = random.Next(MaxFramesUntilKilled); left >= 0 && !isKilled && Get<SaveAndLoadController>().target != null; left--)
            Watch();
        var wasSignedOut = Get<SaveAndLoadController>().target == null;
        isKilled = true;
        filesLeft = 0;
        player.Note("(killed)");
        Stop();
        AtomicFile.Replacing -= OnReplacing;
        isKilled = false;
        rules = CreateRules();
        Start();
        if (
            !wasSignedOut
            && Get<SaveAndLoadController>().HasUserData()
            && seen.FindFault(Get<SaveAndLoadController>().LoadUserData()) is { } fault
        )
            Report(fault);
        PrepareSave();

        void Watch()
        {
            Step(1);
            seen.Remember();
            FileWriteQueue.Flush();
        }

        void OnReplacing(string path)
        {
            isKilled |= --filesLeft < 0;
            if (isKilled)
                throw new IOException($"The game was killed before it wrote {path}");
        }
    }

    private void Step(int frames)
    {
        for (var end = frame + frames; frame < end; frame++)
        {
            clock.Advance(TimeSpan.FromSeconds(SecondsPerFrame));
            game.Step(SecondsPerFrame);
        }
    }

    private void StepAndInspect(int frames)
    {
        Step(frames);
        Inspect();
    }

    /// <summary>Battles are cut short, since the menus are what is tested.</summary>
    private void Act()
    {
        if (Get<SceneLoader>().IsLoading && random.NextDouble() > ShareOfPressesWhileLoading)
            return;
        if (
            Logic.instance is DungeonLogicBehaviour { LiveHero: { } hero } battle
            && battle.dungeonLogic.Result == DungeonResult.Undefined
            && Clock.Scale > 0
        )
            Fight(battle, hero);
        if (random.NextDouble() < ShareOfPayments && player.FindPayment() is { } payment)
            player.Press(payment, () => Step(1));
        else
            player.Act(() => Step(1));
        if (random.NextDouble() < ShareOfRepeatedPresses)
        {
            Step(random.Next(1, MaxFramesUntilRepeated + 1));
            player.Repeat(() => Step(1));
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

    /// <summary>From every screen between battles the player gets to his equipment and to the settings.</summary>
    private void GoHome()
    {
        string[] closing = ["btn_close", "btnClose", "btn_back", "btn_exit", "btnClaim"];
        var from = screen.Name;
        foreach (
            var (button, target) in ((string, Type)[])[("btnEquipment", typeof(InventoryPopup)), ("btn_setting", typeof(SettingPopup))]
        )
        {
            for (var press = 0; !IsShown(target); press++)
            {
                if (!IsInLobby)
                    return;
                if (press == MaxPressesHome)
                {
                    Report($"From \"{from}\" no way leads to {target.Name}, but to \"{screen.Name}\"");
                    return;
                }
                // Some windows have only a button to close them, and others only the back key.
                player.Press(FindButton(button) ?? (press % 2 == 0 ? null : FindButton(closing)), () => Step(1));
                StepAndInspect(MaxFramesBetweenActions);
            }
        }

        static bool IsShown(Type popup) => Scenes.FindAll<AbsPopup>().Any(each => each.IsActive && each.GetType() == popup);

        static SceneObject? FindButton(params string[] names) =>
            Scenes
                .FindAll<Button>()
                .Select(each => each.Owner)
                .FirstOrDefault(each => names.Contains(each.Name) && RandomPlayer.IsReachable(each));
    }

    private void Fight(DungeonLogicBehaviour battle, Entity hero)
    {
        using var bot = new BattleBot(battle, BotKind.Careless);
        for (var end = frame + 90; frame < end && !bot.IsDone; Step(1))
            bot.Play();
        if (bot.IsDone)
            return;
        var foes = HeadlessBattle.FoesOf(hero, battle);
        if (foes.Count > 0 && random.Next(FightsForOneDefeat) == 0)
            DieSystem.Kill(hero, foes[0]);
        else
            foes.ForEach(foe => DieSystem.Kill(foe, hero));
    }

    private void Disturb()
    {
        var server = LocalFunctions.Current;
        var function = server.FunctionNames.ElementAt(random.Next(server.FunctionNames.Count()));
        switch (random.Next(160))
        {
            case 0:
                player.Note("(hours pass)");
                clock.Advance(TimeSpan.FromHours(random.Next(1, 60)));
                break;
            case 1:
                server.Faults.Delay(function, random.Next(1, 30));
                break;
            case 2:
                server.Faults.Refuse(function, ErrorCode.EVENT_MAINTAINING);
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
            case 6:
                player.Note("(midnight is near)");
                var time = random.Next(2) == 0 ? clock.GetLocalNow() : clock.GetUtcNow();
                clock.Advance(TimeSpan.FromDays(1) - time.TimeOfDay - TimeSpan.FromSeconds(random.Next(5)));
                break;
            case 7:
                player.Note("(minimised)");
                Application.SetPaused(true);
                Step(1);
                clock.Advance(TimeSpan.FromMinutes(random.Next(1, 2000)));
                Application.SetPaused(false);
                break;
            case 8:
                player.Note("(the clock is changed)");
                clock.Advance(TimeSpan.FromHours(random.Next(-40, 40)));
                break;
            case 9:
                player.Note("(offline)");
                server.IsReachable = false;
                break;
            case 10 when IsInLobby && GameContext.Latest.InjectionBinder.Find<MainCharacterData>() is { } hero:
                player.Note("(all quests are finished)");
                RareStates.FinishQuests(hero);
                // The rules compare with what could be claimed before a press.
                Inspect();
                break;
            case 11 when IsInLobby && GameContext.Latest.InjectionBinder.Find<MainCharacterData>() is { } hero:
                player.Note("(the season's end is near)");
                clock.Advance(RareStates.TimeUntilSeasonEnds(hero) - TimeSpan.FromSeconds(random.Next(5)));
                break;
            case > 150 when !server.IsReachable:
                player.Note("(online)");
                server.IsReachable = true;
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
            && Holdings.Currencies.FirstOrDefault(kind => kind.Owned(hero) < 0) is { } debt
        )
            Report($"The balance of {debt.Type} is negative");
        Ask((rule, now) => Report(rule.AfterFrames(now)));
    }

    private void Ask(Action<Rule, Moment> question)
    {
        var binder = GameContext.Latest.InjectionBinder;
        // Others are bound until a game is open, and while the player looks at them.
        if (
            binder.Find<MainCharacterData>() is not { } hero
            || binder.Find<UserData>()?.mainCharacterDatas.Contains(hero) != true
            || Scenes.FindFirst<TitleSceneView>() != null
        )
            return;
        var tables = binder.GetInstance<ConfigManager>();
        var now = new Moment(hero, tables, Logic.instance is DungeonLogicBehaviour, new(hero, tables), player.History);
        foreach (var rule in rules)
            question(rule, now);
    }

    private void Report(IEnumerable<string> faults)
    {
        foreach (var fault in faults)
            Report(fault);
    }

    private void OnLogged(LogEntry entry)
    {
        if (entry.Text.StartsWith("Loading Start", StringComparison.Ordinal))
            player.Note($"({entry.Text})");
        if (entry.Level >= LogLevel.Error && !isKilled && !InjectedFaults.Any(entry.Text.Contains))
            Report($"{entry.Text}\n{entry.Trace}");
    }

    private void Report(string text)
    {
        var fault = $"Frame {frame}, after {string.Join(", ", player.History)}:\n{text}";
        if (Faults.TryAdd(text.Split('\n')[0], fault))
            Found?.Invoke(fault);
    }
}
