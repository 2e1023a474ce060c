using Vitrail.Game.Tests.Shell;

namespace Vitrail.Game.Tests.Battle;

public sealed class PracticeRoomTests : WholeGame
{
    [Fact]
    public void The_stick_of_a_gamepad_moves_the_hero_once_it_is_pushed_far_enough()
    {
        StartAtTitle();
        Scenes.Load(PromiseSceneManager.BATTLE_SCENE).Done();
        StepUntil(() => Scenes.FindFirst<PracticeHeroLooks>() != null);
        Assert.Equal(0, WayWith(0.2f), 0.01f);
        Assert.InRange(WayWith(0.8f), 1, 4);
        Assert.InRange(WayWith(-0.8f), -4, -1);
    }

    private float WayWith(float stick)
    {
        var hero = Scenes.FindFirst<PracticeHeroLooks>()!.Transform;
        var from = hero.Position.X;
        Input.FeedStick(new(stick, 0));
        for (var i = 0; i < 30; i++) Game.Step();
        return hero.Position.X - from;
    }
}
