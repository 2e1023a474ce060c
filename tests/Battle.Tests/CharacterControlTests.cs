namespace Vitrail.Game.Tests;

public class CharacterControlTests : BattleRun
{
    private readonly Entity hero;

    public CharacterControlTests()
    {
        var ready = Spawn(Spawner(), "1_1");
        Steps(5);
        hero = ready.Value;
    }

    [Fact]
    public void A_clip_raises_its_end_event_once_when_it_ends_or_is_interrupted()
    {
        var animation = hero.GetComponent<AnimationComponent>()!.Animation!;
        var ends = new List<(AnimationEndReason, int)>();
        animation.JumpAnimationEndHandler += (_, end) => ends.Add((end.Reason, end.Tracker.Id));

        animation.PlayJump();
        Steps(2);
        animation.PlayJump();
        animation.PauseAnimation();
        animation.PauseAnimation();
        animation.UnpauseAnimation();
        Steps(120);
        Assert.Equal([(AnimationEndReason.ForceStop, 1)], ends);

        animation.UnpauseAnimation();
        Steps(120);
        Assert.Equal([(AnimationEndReason.ForceStop, 1), (AnimationEndReason.EndOfLifeCycle, 2)], ends);
    }

    [Fact]
    public void Idle_fades_in_at_once_after_a_run_but_queues_once_behind_other_clips()
    {
        var animation = hero.GetComponent<AnimationComponent>()!.Animation!;
        animation.PlayRun();
        animation.PlayIdle();
        Assert.True(animation.IsIdlePlaying());

        animation.PlayFallIdle();
        animation.PlayIdle();
        animation.PlayIdle();
        Assert.False(animation.IsIdlePlaying());
        Assert.Single(animation.Player.States, state => state.Name.EndsWith(ClipPlayer.QueuedEnding));
        Steps(120);
        Assert.True(animation.IsIdlePlaying());
    }

    [Fact]
    public void A_jump_pressed_too_early_counts_for_a_while()
    {
        var input = (DefaultUserInput)hero.GetComponent<HeroStateMachineComponent>()!.UserInput;

        input.StartJump();
        input.Update(0.1f);
        Assert.True(input.IsInputJump());
        input.Update(0.1f);
        Assert.False(input.IsInputJump());

        input.StartRun();
        input.DisableInputIgnoreMove();
        input.StartJump();
        input.StopRun();
        Assert.Equal((true, false), (input.IsInputRun(), input.IsInputJump()));
        input.EnableInput = true;
        input.StopRun();
        Assert.False(input.IsInputRun());
    }

    [Fact]
    public void Health_is_clamped_between_zero_and_its_maximum()
    {
        var health = hero.GetComponent<HealthComponent>()!;
        var changes = 0;
        health.SetHealthTo(1000);
        health.OnChangeHealth += () => changes++;

        health.Health = 900;
        health.RecoverHealthBy(500, saveInHistory: true);
        Assert.Equal((1000, 500, 2), (health.Health, health.HealthRecoveryHistory.Single().Value, changes));

        health.Health = -5;
        Assert.True(health is { Health: 0, IsDead: true, Percent: 0 });
        health.RecoverHealthByPercent(1.5f, saveInHistory: false);
        Assert.Equal((0, 3), (health.Health, changes));
        health.Revive(1.5f);
        Assert.Equal((1000, 4), (health.Health, changes));
    }
}
