/*
 * Plays the practice scene inside a whole game with fed stick and key input, and judges by the
 * hero's position. Each test calls Enter first, which goes through the title and waits until the
 * hero exists.
 */
namespace Vitrail.Game.Tests;

public sealed class PracticeRoomTests : WholeGame
{
    private static Transform Hero => Scenes.FindFirst<PracticeHeroLooks>()!.Transform;

    [Fact]
    public void The_stick_of_a_gamepad_moves_the_hero_once_it_is_pushed_far_enough()
    {
        Enter();
        // A push of 0.2 must not move him at all, while 0.8 held for 30 frames takes him 1 to 4
        // units, to either side.
        Assert.Equal(0, WayWith(0.2f), 0.01f);
        Assert.InRange(WayWith(0.8f), 1, 4);
        Assert.InRange(WayWith(-0.8f), -4, -1);
    }

    [Fact]
    public void A_gate_pushes_the_hero_aside_and_a_dash_against_it_ends_in_a_fall()
    {
        Enter();
        var gate = Scenes.FindFirst<PracticeGate>()!.Transform.Position.X;
        Tap(Key.I);
        Hero.Position = new(gate - 0.2f, 0);
        Steps(5);
        Tap(Key.I);
        Steps(5);
        // He was put 0.2 left of the gate and must end up 0.75 left of it.
        Assert.Equal(gate - 0.75f, Hero.Position.X, 0.01f);

        Tap(Key.K);
        Steps(18);
        Tap(Key.L);
        var height = Hero.Position.Y;
        Steps(8);
        // Eight frames later he must be at least 0.05 lower, yet still above 0.5: falling, not
        // landed.
        Assert.InRange(Hero.Position.Y, 0.5f, height - 0.05f);
    }

    private float WayWith(float stick)
    {
        var from = Hero.Position.X;
        Input.FeedStick(new(stick, 0));
        Steps(30);
        return Hero.Position.X - from;
    }

    private void Enter()
    {
        StartAtTitle();
        Scenes.Load(PromiseSceneManager.BATTLE_SCENE).Done();
        StepUntil(() => Scenes.FindFirst<PracticeHeroLooks>() != null);
    }

    private void Tap(Key key)
    {
        Input.Feed(key, true);
        Game.Step();
        Input.Feed(key, false);
        Game.Step();
    }

    private void Steps(int count)
    {
        for (; count > 0; count--)
            Game.Step();
    }
}
