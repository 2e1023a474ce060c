using Vitrail.Tables;
using static Vitrail.Playtest.CareerGame;

namespace Vitrail.Playtest;

/// <summary>
/// Works the screens with presses and keys. Whatever it waits for, it first follows hints, skips stories, closes notices
/// and lets the bot fight a battle that has begun.
/// </summary>
internal sealed class Player(CareerGame game, CareerOptions options)
{
    /// <summary>Longer than the time for which a button that takes the place of another ignores presses.</summary>
    private const int FramesPerAction = 28;

    /// <summary>Two minutes of game time, battles not counted.</summary>
    private const int MaxActions = 600;

    /// <summary>How many actions a hint or a notice gets to appear before a screen counts as calm.</summary>
    private const int CalmActions = 3,
        CalmActionsWhileGuided = 30;

    /// <summary>An opponent heals, so a duel can go on for long without a new low of his health.</summary>
    private const int MaxDuelSeconds = 300;

    /// <summary>How long the hero lives in a battle that has to be lost.</summary>
    private const int DoomedSeconds = 10;

    private static readonly string[] SkipButtons = ["buttonSkip", "skipContainer", "btn_play", "btn_create"];

    public event Action<BattleRecord>? BattleEnded;

    /// <summary>The hero whom the player picks when the hero selection comes up.</summary>
    public Character NextHero { get; set; } = Character.Davoziv;

    public static AbsPopup? TopScreen => Shared<PopupManager>() is { HasPopupShow: true } popups ? popups.GetLastShowPopup() : null;
    private static TutorialPopup? Hint => Scenes.FindFirst<TutorialPopup>() is { Target: not null } hint ? hint : null;
    private static bool IsLoading => Shared<SceneLoader>().IsLoading;
    private static bool IsGuided =>
        GameContext.First.InjectionBinder.Find<MainCharacterData>() is not { } hero || !TutorialUtils.IsForceFinishFinalTutorial(hero);

    /// <summary>The active control of this name, by preference the one on the top screen.</summary>
    public static SceneObject? Find(string name) =>
        Scenes.FindAll<PressArea>().Where(area => area.IsActive && area.Owner.Name == name).Select(area => area.Owner).MaxBy(IsOnTop);

    public static SceneObject? Find<T>(Func<T, bool>? matches = null)
        where T : Component => Scenes.FindAll<T>().FirstOrDefault(view => view.IsActive && matches?.Invoke(view) != false)?.Owner;

    public void Press(string name) => Press(name, () => Find(name));

    /// <summary>Waits for the control, and closes the popups that lie over it.</summary>
    public void Press(string description, Func<SceneObject?> find) =>
        Until(
            $"press {description}",
            () =>
            {
                if (find() is not { } control)
                    return false;
                if (IsOnTop(control))
                    return Interface.Press(control) is { } hit && control.WithDescendants().Contains(hit);
                Tap(GameControls.Back);
                return false;
            }
        );

    /// <summary>Goes back until the screen is on top and nothing more comes up.</summary>
    public void ReturnTo<T>()
        where T : AbsPopup
    {
        var (calm, seen) = (0, TopScreen);
        Until(
            $"return to {typeof(T).Name}",
            () =>
            {
                (calm, seen) = (TopScreen == seen && seen != null ? calm + 1 : 0, TopScreen);
                if (calm < (IsGuided ? CalmActionsWhileGuided : CalmActions))
                    return false;
                if (seen is T)
                    return true;
                // The question whether to leave a revival unused; the back key would only return to it.
                if (seen is not ConfirmPopup || !PressAny(["btn_left"]))
                    Tap(GameControls.Back);
                return false;
            },
            onInterrupted: () => calm = 0
        );
    }

    /// <summary>Waits for the screen, and closes the notices that lie over it.</summary>
    public void WaitFor<T>()
        where T : AbsPopup
    {
        Until($"reach {typeof(T).Name}", () => Find<T>() != null);
        ReturnTo<T>();
    }

    /// <summary>Opens a screen from the lobby.</summary>
    public void Open<T>(params string[] buttons)
        where T : AbsPopup
    {
        ReturnTo<MainScenePopup>();
        foreach (var button in buttons)
            Press(button);
        WaitFor<T>();
    }

    /// <summary>Plays the battle that is about to begin. A popup that stands before it is answered with one of the buttons.</summary>
    public BattleRecord Fight(params string[] buttons)
    {
        BattleRecord? fought = null;
        BattleEnded += Keep;
        Until("enter a battle", HasFought);
        BattleEnded -= Keep;
        return fought!;

        void Keep(BattleRecord battle) => fought = battle;

        bool HasFought()
        {
            if (fought == null)
                PressAny(buttons);
            return fought != null;
        }
    }

    public void Until(string goal, Func<bool> tryReach, Action? onInterrupted = null)
    {
        for (var action = 0; action < MaxActions; action++)
        {
            var isInterrupted = HandleInterruption();
            var isReached = !isInterrupted && tryReach();
            game.Step(FramesPerAction);
            if (isReached)
                return;
            if (isInterrupted)
                onInterrupted?.Invoke();
            if (TryFight())
                action = 0;
        }
        throw new DeadEndException($"Cannot {goal}: the top screen is {TopScreen?.GetType().Name}, the hint at {Hint?.Target?.Name}.");
    }

    private static bool IsOnTop(SceneObject control) => control.GetInParents<AbsPopup>() is not { } screen || screen.CanBack;

    private static bool PressAny(string[] buttons)
    {
        if (buttons.Select(Find).FirstOrDefault(button => button != null) is not { } found)
            return false;
        Interface.Press(found);
        return true;
    }

    private bool HandleInterruption()
    {
        if (IsLoading || Find<WaitingResponsePopup>() != null)
            return true;
        if (Find($"tab{NextHero}") is { } tab)
            Interface.Press(tab);
        if (Hint is not { } hint)
            return PressAny(SkipButtons);
        Tap(hint.Owner.GetInChildren<TutorialHint>()?.Control ?? GameControls.Confirm);
        return true;
    }

    private bool TryFight()
    {
        var run = game.Run;
        if (!run.IsRunning || run.Result != DungeonResult.Undefined || Find<AbsBattlePopup>() != null || Find<StoryboardPopup>() != null)
            return false;

        var driver = run.Driver;
        var (id, power) = (driver.dungeonId, Power);
        var isRepeat = id.IsAdventureMode() && id.MapId >= WorldMapUtils.MAP_START && IsWon(id);
        var isDoomed = ProgressionCurve.Maps.Contains(id.MapId) && LossesAt(id) < options.Losses;
        var seconds = PlayLife(driver, isDoomed);
        while (driver.dungeonLogic.Result == DungeonResult.Failed && !id.IsPvpMode() && TryRevive())
            seconds += PlayLife(driver, isDoomed);

        BattleEnded?.Invoke(new(id, driver.dungeonLogic.Result == DungeonResult.Completed, isRepeat, power, seconds));
        return true;
    }

    /// <summary>Returns the seconds until the battle was won or the hero fell.</summary>
    private float PlayLife(DungeonLogicBehaviour driver, bool isDoomed)
    {
        using var bot = new BattleBot(driver, options.Bot);
        for (var frame = 0; driver.Owner.IsAlive && driver.dungeonLogic.Result == DungeonResult.Undefined; frame++)
        {
            if (bot.IsStuck && (!driver.dungeonId.IsPvpMode() || bot.Seconds > MaxDuelSeconds))
                throw new DeadEndException($"The battle {driver.dungeonId} is stuck: {BattleTrace.DescribeFighters(game.Run)}");
            if (frame % FramesPerAction == 0)
                FollowBattleHint();
            if (isDoomed && bot.Seconds > DoomedSeconds && game.Run.Monsters is [var foe, ..] && BattleUtils.IsAlive(game.Run.Hero))
                game.Run.Kill(game.Run.Hero, foe);
            bot.Play();
            game.Step();
        }
        return bot.Seconds;
    }

    /// <summary>Waits for the lose screen, and takes the revival that an amulet offers for free.</summary>
    private bool TryRevive()
    {
        for (var action = 0; Find<DungeonLosePopup>() == null; action++)
        {
            if (action == MaxActions)
                throw new DeadEndException("The battle is lost, but the lose screen does not come.");
            game.Step(FramesPerAction);
        }
        game.Step(CalmActions * FramesPerAction);
        if (!PressAny(["btn_resurrect"]))
            return false;
        game.Step(FramesPerAction);
        return game.Run.Result == DungeonResult.Undefined ? true : throw new DeadEndException("The revival does not resume the battle.");
    }

    /// <summary>The bot walks and attacks by itself.</summary>
    private void FollowBattleHint()
    {
        if (Find<StoryboardPopup>() != null)
            PressAny(SkipButtons);
        else if (Hint?.Owner.GetInChildren<TutorialHint>()?.Control is { } control and not (GameControls.Right or GameControls.Attack))
            Tap(control);
    }

    private void Tap(string control)
    {
        var key = Controls.KeysOf(control).First(key => !key.IsOnPad());
        foreach (var isDown in (bool[])[true, false])
        {
            Input.Feed(key, isDown);
            game.Step(frames: 2);
        }
    }
}
