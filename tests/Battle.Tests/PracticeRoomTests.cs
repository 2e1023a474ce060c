/*
 * Drives the practice room through real key and stick input and judges the outcome by how far the
 * hero has moved. Each test calls Enter first, because Hero can be read only once the room's view
 * has created him.
 */
namespace Vitrail.Game.Tests;

public sealed class PracticeRoomTests : WholeGame
{
    private static Transform Hero => Scenes.FindFirst<PracticeRoomView>()!.Hero!.SceneObject.Transform;

    [Fact]
    public void The_stick_of_a_gamepad_moves_the_hero_once_it_is_pushed_far_enough()
    {
        Enter();
        Assert.Equal(0, WayWith(0.2f), 0.01f);
        Assert.InRange(WayWith(0.8f), 1, 4);
        Assert.InRange(WayWith(-0.8f), -4, -1);
    }

    [Fact]
    public void The_gate_stops_a_dash_until_it_is_opened()
    {
        Enter();
        // The hero starts 1 short of this point and must end within 0.9 of it, so he has to move
        // and still be stopped.
        var front = PracticeRoomView.GateX - GateTemplate.Width;
        Hero.Position = new(front - 1, 0);

        Tap(Key.L);
        Steps(30);
        Assert.InRange(Hero.Position.X, front - 0.9f, front);

        Tap(Key.I);
        Tap(Key.L);
        Steps(30);
        Assert.True(Hero.Position.X > PracticeRoomView.GateX);
    }

    [Fact]
    public void A_blow_throws_the_hero_back_and_he_gets_up_again()
    {
        Enter();
        Hero.Position = new(47, 0);

        Tap(Key.U);
        // The stick points right but the hero travels left, so the throw overrides the input.
        Assert.True(WayWith(0.8f) < -1);
        WayWith(0);
        Steps(120);
        Assert.True(WayWith(0.8f) > 1);
    }

    /// <summary>
    /// Does not return the stick to neutral afterwards; a caller that needs it at rest must call
    /// this with 0.
    /// </summary>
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
        StepUntil(() => Scenes.FindFirst<PracticeRoomView>()?.Hero != null);
        Steps(30);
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
