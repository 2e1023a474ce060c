/*
 * Checks when a dungeon's story is told, that its lines fit on the screen, how keys skip it, and
 * how battles wait for it. Most tests bind a hero with BattleLauncher, dispatch
 * CheckShowStoryboardSignal with a dungeon, a moment and two callbacks, and then step the
 * simulated game by hand. The callbacks and the popup found in the scene are the evidence. What
 * has been told is remembered between dispatches, so the order of requests within a test is part
 * of its meaning.
 */
using Vitrail.Foundation.Cinematics;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public class StoryboardTests : BattleSceneRun
{
    /// <summary>
    /// Searches the scene anew on each read, so a value kept in a local can outlive the popup that
    /// the scene still knows.
    /// </summary>
    private static StoryboardPopup? Popup => Scenes.FindFirst<StoryboardPopup>();

    [Fact]
    public void A_story_plays_at_its_own_moment_once_and_finish_always_runs_once()
    {
        BattleLauncher.BindPlayer(BattleLauncher.CreateHero());
        (string Dungeon, StatusLoadStoryBoard Moment, string Calls)[] cases =
        [
            ("4_2_Normal", StatusLoadStoryBoard.Entry, "finish"),
            ("7_20_Normal", StatusLoadStoryBoard.Entry, "start finish"),
            ("4_1_Normal", StatusLoadStoryBoard.Exit, "finish"),
            ("7_20_Normal", StatusLoadStoryBoard.Exit, "start finish"),
            ("7_20_Normal", StatusLoadStoryBoard.Exit, "finish"),
            ("4_1_Normal", StatusLoadStoryBoard.Entry, "start finish"),
            ("0_2_Normal", StatusLoadStoryBoard.Entry, "start finish"),
        ];
        // The rows run in order against one hero, so the second 7_20_Normal Exit row meets a story
        // already told and yields only "finish". Moving a row changes what the later ones expect.
        // Each answer is put back beside its dungeon and moment, so a failure names the row.
        Assert.Equal(cases, cases.Select(row => (row.Dungeon, row.Moment, Ask(row.Dungeon, row.Moment))).ToArray());

        // With another hero bound, 0_2_Normal stays told while 4_1_Normal is told again: the first
        // is remembered across heroes, the second for each hero.
        var second = BattleLauncher.CreateHero(2);
        Battle.Get<UserData>().AddNewChar(second);
        GameContext.First.InjectionBinder.BindShared(second);
        Assert.Equal(
            ("finish", "start finish"),
            (Ask("0_2_Normal", StatusLoadStoryBoard.Entry), Ask("4_1_Normal", StatusLoadStoryBoard.Entry))
        );
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_battle_that_was_won_before_its_story_existed_does_not_tell_it()
    {
        var hero = BattleLauncher.CreateHero();
        BattleLauncher.BindPlayer(hero);
        // One star marks 4_6_Normal as won without its story having been requested. The request
        // must then only finish, while the unwon 4_13_Normal still plays once.
        hero.worldMapData.GetNodeProgress(new("4_6_Normal")).SetNodeStatus(NodeStatus.OneStar);
        Assert.Equal(
            ("finish", "start finish", "finish"),
            (
                Ask("4_6_Normal", StatusLoadStoryBoard.Entry),
                Ask("4_13_Normal", StatusLoadStoryBoard.Entry),
                Ask("4_13_Normal", StatusLoadStoryBoard.Entry)
            )
        );
    }

    [Fact]
    public void The_lines_of_all_stories_fit_in_every_language()
    {
        BattleLauncher.BindPlayer(BattleLauncher.CreateHero());
        // The faults found depend on the space available, so the size is fixed before the popup is
        // laid out.
        Screen.SetSize(1024, 768);
        Battle.Get<CheckShowStoryboardSignal>().Dispatch(new(new("4_1_Normal"), StatusLoadStoryBoard.Entry, null, null));
        Battle.Step(60);

        // The story stands still, and its own lines make room.
        Clock.Scale = 0;
        Scenes.FindFirst<Cinematic>()!.Play();
        var subtitle = Scenes.Find("lb_subtitle")!.Get<Label>()!;
        var lines = Battle
            .Get<ConfigManager>()
            .GetConfig<StoryboardConfig>()
            .GetAll()
            .SelectMany(story => Templates.Find(story.Path)!.Get<StoryboardScene>()!.Shots)
            .Select(shot => shot.Text);
        // Failures are collected rather than asserted one by one, so a single run lists each line
        // and language that does not fit.
        var problems = new List<string>();
        foreach (var line in lines.ToArray())
        foreach (var code in Enum.GetValues<LanguageCode>())
        {
            var text = Localization.Translate(line, LanguageCodeMethod.HandleLanguageCode(code).ToString())!;
            if (!Fits(text))
                problems.Add($"{code} {line}: {text}");
        }
        Assert.Empty(problems);
        // A hundred words must not fit. Without this counter-check the test would also pass if the
        // fault search noticed nothing.
        Assert.False(Fits(string.Join(' ', Enumerable.Repeat("word", 100))));

        // Steps once so that the new text is laid out before the search. The search covers the
        // whole screen, so a fault elsewhere would be reported against each line.
        bool Fits(string text)
        {
            subtitle.Text = text;
            Battle.Step();
            return !ScreenCheck.FindFaults().Any();
        }
    }

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.Enter)]
    [InlineData(Key.PadEast)]
    [InlineData(Key.PadSouth)]
    public void Keys_and_gamepads_skip_a_story_once_it_has_begun(Key key)
    {
        BattleLauncher.BindPlayer(BattleLauncher.CreateHero());
        // A count rather than a flag, so that a finish callback run twice would show as 2.
        var ends = 0;
        Battle.Get<CheckShowStoryboardSignal>().Dispatch(new(new("4_6_Normal"), StatusLoadStoryBoard.Entry, null, () => ends++));
        // Too early to skip: after two steps the popup has not begun its story, and the key must
        // leave it alone. The 75 steps further down carry it past that point.
        Battle.Step(2);
        Press(key);
        Assert.Equal(0, ends);

        Battle.Step(75);
        Press(key);
        Assert.Equal((1, true), (ends, Popup == null));
    }

    [Fact]
    public void A_battle_waits_for_its_entry_story()
    {
        var hero = BattleLauncher.CreateHero();
        BattleLauncher.BindPlayer(hero);
        new EnterDungeonLogic().Enter(new(4, 1, Difficulty.Normal), hero, EnterDungeonFrom.WorldMap);
        Battle.StepUntil(() => Battle.IsRunning);
        var body = Battle.Hero.GetComponent<EntitySceneObjectComponent>()!.SceneObject!;

        // During the story the back key must not open the pause popup. The 180 steps then show
        // that the hero stays hidden and no monster appears while it plays.
        PressBack();
        Assert.Null(Scenes.FindFirst<PausePopup>());
        Battle.Step(180);
        Assert.False(body.Active);
        Assert.Empty(Battle.Monsters);

        Battle.StepUntil(() => Popup == null, maxSeconds: 20);
        Assert.True(body.Active && BattleUIView.Instance!.btn_pause.Active);
        // The clock of the battle must still be at zero, so the time spent on the story is not
        // charged to the player.
        Assert.Equal(0, Battle.Get<DungeonDataManager>().BattleTime);
        FightUntil(() => Battle.Monsters.Count > 0);
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void The_back_key_skips_a_win_story_and_never_reaches_the_popup_below()
    {
        var hero = BattleLauncher.CreateHero();
        Battle.Enter(new("4_1_Normal"), hero);
        // The fight takes place in 4_1_Normal, which has no exit story. Binding 7_20_Normal before
        // the win parameter is built gives the win popup a dungeon that has one.
        GameContext.Latest.InjectionBinder.BindShared(new DungeonId("7_20_Normal"));
        var result = Battle.Get<DungeonDataManager>().GetAdventureWinParameter(hero, Battle.Get<ConfigManager>());
        Battle.Get<ShowDungeonWinPopupSignal>().Dispatch(result);
        Battle.Step(2);
        Scenes.FindFirst<DungeonWinPopup>()!.Exit();

        // Pressed too early, the key may neither close the story nor reach what lies below and
        // start a scene load. After 90 more steps the same key closes the story, and loading
        // begins.
        PressBack();
        Assert.Equal((true, false), (Popup != null, Battle.Get<SceneLoader>().IsLoading));

        Battle.Step(90);
        PressBack();
        Assert.Equal((false, true), (Popup != null, Battle.Get<SceneLoader>().IsLoading));
    }

    private void PressBack() => Press(Key.PadEast);

    /// <summary>
    /// Holds the key for one step and releases it for two, so each press moves the game on by three
    /// steps.
    /// </summary>
    private void Press(Key key)
    {
        Input.Feed(key, true);
        Battle.Step();
        Input.Feed(key, false);
        Battle.Step(2);
    }

    /// <summary>
    /// Returns the callbacks in the order they ran: "finish" alone when no popup was needed, "start
    /// finish" when a story was shown. The popup is kept in a local and hidden twice, so a finish
    /// raised by both calls would appear as "start finish finish".
    /// </summary>
    private string Ask(string dungeon, StatusLoadStoryBoard moment)
    {
        var calls = new List<string>();
        Battle.Get<CheckShowStoryboardSignal>().Dispatch(new(new(dungeon), moment, () => calls.Add("start"), () => calls.Add("finish")));
        Battle.Step();
        var popup = Popup;
        popup?.Hide();
        popup?.Hide();
        return string.Join(' ', calls);
    }
}
