using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public class StoryboardTests : BattleSceneRun
{
    private static StoryboardPopup? Popup => Scenes.FindFirst<StoryboardPopup>();

    [Fact]
    public void A_story_plays_at_its_own_moment_once_and_finish_always_runs_once()
    {
        BattleLauncher.BindPlayer(BattleLauncher.CreateHero());
        (string Dungeon, StatusLoadStoryBoard Moment, string Calls)[] cases =
        [
            ("4_2_Normal", StatusLoadStoryBoard.Entry, "finish"),
            ("7_20_Normal", StatusLoadStoryBoard.Entry, "finish"),
            ("4_1_Normal", StatusLoadStoryBoard.Exit, "finish"),
            ("7_20_Normal", StatusLoadStoryBoard.Exit, "start finish"),
            ("7_20_Normal", StatusLoadStoryBoard.Exit, "finish"),
            ("4_1_Normal", StatusLoadStoryBoard.Entry, "start finish"),
            ("0_2_Normal", StatusLoadStoryBoard.Entry, "start finish"),
        ];
        Assert.Equal(cases, cases.Select(row => (row.Dungeon, row.Moment, Ask(row.Dungeon, row.Moment))).ToArray());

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
    public void A_battle_waits_for_its_entry_story()
    {
        var hero = BattleLauncher.CreateHero();
        BattleLauncher.BindPlayer(hero);
        _ = new EnterDungeonLogic(4, 1, Difficulty.Normal, hero, EnterDungeonFrom.WorldMap);
        Battle.StepUntil(() => Battle.IsRunning);
        var body = Battle.Hero.GetComponent<EntitySceneObjectComponent>()!.SceneObject!;

        Battle.Step(180);
        Assert.False(body.Active);
        Assert.Empty(Battle.Monsters);

        Battle.StepUntil(() => Popup == null, maxSeconds: 2);
        Assert.True(body.Active);
        Assert.Equal(0, Battle.Get<DungeonDataManager>().BattleTime);
        FightUntil(() => Battle.Monsters.Count > 0);
        Assert.Empty(Battle.Errors);
    }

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
