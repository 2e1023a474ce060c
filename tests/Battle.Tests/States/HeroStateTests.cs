namespace Vitrail.Game.Tests.Battle.States;

/// <summary>Scripts of input against the history that they leave. <see cref="StateSkills"/> gives the timings.</summary>
public sealed class HeroStateTests : StateRun
{
    [Fact]
    public void Moves() =>
        AssertTable(
            "1_1",
            [
                ("right*5", "Idle Run"),
                ("right*5 wait", "Idle"),
                ("right*5 right+dash", "Idle Dash"),
                ("right*5 right+jump", "Idle JumpFall"),
                ("dash wait*14", "Idle Dash"),
                ("dash right*17", "Idle Run"),
                ("dash wait*3 left", "Idle Run"),
                ("dash wait*3 jump", "Idle JumpFall"),
                ("jump wait*30", "Idle JumpFall"),
                ("jump wait*40", "Idle"),
                ("jump right*40", "Idle Run"),
                ("jump wait*10 dash", "Idle JumpFall Dash"),
                ("jump wait*10 dash wait*17 dash", "Idle JumpFall"),
                ("jump wait*10 dash wait*60", "Idle"),
            ]
        );

    [Fact]
    public void Attacks() =>
        AssertTable(
            "1_1",
            [
                ("attack wait*22", "Idle ComboAttack11"),
                ("attack wait*26", "Idle"),
                ("right*5 right+attack", "Idle ComboAttack11"),
                ("attack wait attack wait*15", "Idle ComboAttack11"), // before the input window
                ("attack wait*5 attack wait*4", "Idle ComboAttack11"), // remembered...
                ("attack wait*5 attack wait*7", "Idle ComboAttack21"), // ...until the chain window opens
                ("attack wait*15 attack", "Idle ComboAttack21"),
                ("attack wait*21 attack", "Idle ComboAttack11"), // after the input window
                ("attack*17", "Idle ComboAttack11"),
                ("attack*20", "Idle ChargeAttack11"),
                ("attack*20 wait*26", "Idle"),
                ("attack wait*2 dash", "Idle ComboAttack11 Dash"),
                ("attack wait*2 dash wait*19", "Idle"),
                ("attack wait*2 jump", "Idle ComboAttack11 JumpFall"),
                ("attack wait*2 jump wait*40", "Idle"),
                ("dash wait*3 attack", "Idle DashAttack11"),
                ("dash wait*3 attack wait*14 attack", "Idle ComboAttack11"),
                ("dash wait*3 attack wait*2 dash", "Idle Dash"),
                ("dash wait*3 attack wait*2 jump", "Idle JumpFall"),
                ("jump attack*3", "Idle JumpFall"),
                ("jump attack*4", "Idle JumpFall JumpAttack11"),
                ("jump wait*5 attack wait*13 attack", "Idle JumpFall JumpAttack21"),
                ("jump wait*5 attack wait*2 dash", "Idle JumpFall Dash"),
                ("jump wait*5 attack wait*2 jump", "Idle JumpFall JumpFall"),
                ("jump wait*5 attack wait*60", "Idle"),
                ("jump wait*10 dash wait*2 attack", "Idle JumpFall JumpAttack11"),
            ]
        );

    [Fact]
    public void Casts_and_is_interrupted() =>
        AssertTable(
            "1_1",
            [
                ("Skill1_1 wait*22", "Idle Skill"),
                ("Skill1_1 wait*26 Skill1_1 right", "Idle Run"), // cooling down
                ("right*5 right+Skill1_1", "Idle Skill"),
                ("attack wait*2 Skill1_1", "Idle ComboAttack11 Skill"),
                ("attack wait*2 Swap1_2", "Idle Skill"),
                ("attack*20 Skill1_1 wait*26", "Idle"),
                ("Skill1_1 wait*5 Skill2_1 release wait*26", "Idle Skill"), // chained
                ("Skill1_1 wait Skill2_1 release wait*26", "Idle"), // before the input window
                ("jump wait*2 Skill1_1 wait*26", "Idle JumpFall Fall"),
                ("jump wait*2 Skill1_1 wait*60", "Idle"),
                ("stun right+jump+attack+Skill1_1*5", "Idle Modifier"),
                ("stun jump+dash free wait", "Idle"),
                ("stun free+stun wait", "Idle Modifier"),
                ("attack wait stun", "Idle Modifier"),
                ("Skill1_1 stun", "Idle Modifier"),
                ("jump wait*10 stun wait*40 free", "Idle"),
                ("down PassiveRecovery1_1", "Idle Skill"),
                ("stun PassiveRecovery1_1", "Idle Modifier"), // not castable on the feet
                ("die", "Idle Die"),
                ("right*3 die+stun", "Idle Die"),
                ("die Skill1_1 stun jump", "Idle Die"),
                ("attack die Resurrect0_1 wait*25", "Idle"),
            ]
        );

    [Theory]
    [InlineData("stun", "Spawn Modifier")]
    [InlineData("die Resurrect0_1 wait*26", "Idle")]
    public void Can_be_hit_while_spawning(string script, string history)
    {
        Create("1_1");
        AssertPlays(script, history);
    }

    [Theory]
    [InlineData(2, "dash wait*3 attack", "Idle ComboAttack12")]
    [InlineData(1, "attack wait*2 dash wait*3 attack*2", "Idle ComboAttack21")]
    [InlineData(1, "attack wait*2 dash wait*3 left wait*4 attack", "Idle ComboAttack21")]
    [InlineData(1, "attack wait*2 dash wait*3 left wait*8", "Idle")]
    [InlineData(1, "attack wait Skill1_1 wait*20 attack*7", "Idle ComboAttack21")]
    [InlineData(1, "attack Skill1_1 wait*20 attack*7", "Idle ComboAttack11")] // cut off before its first step
    [InlineData(1, "jump attack*10", "Idle JumpFall")]
    public void A_style_with_only_a_ground_combo_resumes_it(int style, string script, string history)
    {
        CreateIdle("1_1", style);
        Loadout.GetDashAtksByStyle().Clear();
        Loadout.GetJumpAtksByStyle().Clear();
        AssertPlays(script, history);
    }

    [Theory]
    [InlineData("jump wait*10 jump wait*10 jump wait*80 jump", "Jump1_1 Jump2_1 Jump1_1")]
    [InlineData("jump jump wait*3", "Jump1_1")]
    [InlineData("jump jump wait*6", "Jump1_1 Jump2_1")]
    [InlineData("dash wait jump wait*10 dash", "Dash1_1 SuperJump1_1 AirDash1_1")]
    [InlineData("Skill1_1 wait*21 dash wait*5", "Skill1_1 Dash1_1")]
    [InlineData("Skill1_1 wait*2 dash wait*30", "Skill1_1")]
    [InlineData("back*3 wait right*3", "MoveBackward1_1 Move1_1")]
    public void Casts_the_skill_that_fits(string script, string casts)
    {
        CreateIdle("1_1");
        Play(script);
        Assert.Equal(casts, string.Join(' ', Casts));
    }

    [Fact]
    public void A_dash_before_the_take_off_is_a_ground_dash()
    {
        CreateIdle("1_1");
        Loadout.Find(new("1_Jump1_1"))!.SkillConfig.eventCollection = [Phase(At(4, new JumpAction { height = 2, timeToPeak = 0.3f }))];
        AssertPlays("jump wait dash wait*20", "Idle");
        Assert.Equal(["Jump1_1", "Dash1_1"], Casts);
    }

    [Fact]
    public void Mashing_runs_through_the_combo_and_starts_over_in_the_pressed_direction()
    {
        CreateIdle("1_1", style: 3);
        for (var presses = 0; presses < 6; presses++)
            Play("attack wait*4");
        Play("attack+left wait*9");
        Assert.Equal(["NormalAttack1_3", "NormalAttack2_3", "NormalAttack3_3", "NormalAttack1_3"], Casts);
        Assert.Equal(Direction.Left, Body.FacingDirection);
    }

    [Fact]
    public void The_body_and_its_clips_follow_the_states()
    {
        CreateIdle("1_1");
        Play("right*31 wait");
        Assert.Equal(Start + 1.5, Body.Position.X, 0.1);
        Play("dash wait*20");
        Assert.Equal(Start + 3.5, Body.Position.X, 0.1);

        var ground = Body.Position.Y;
        Play("jump wait*17");
        Assert.Equal(ground + 2, Body.Position.Y, 0.1);
        Assert.True(Machine.Animation.IsPlaying(AnimationName.JUMP_FALL));
        Play("wait*90");
        Assert.True(Machine.Animation.IsIdlePlaying());
    }

    [Fact]
    public void A_fall_that_is_over_before_its_clip_began_ends_in_the_idle_clip()
    {
        CreateIdle("1_1");
        Loadout.Find(new("1_Skill1_1"))!.SkillConfig.animationName = AnimationName.STUN;
        AssertPlays("jump wait*2 Skill1_1 wait*120", "Idle");
        Assert.True(Machine.Animation.IsIdlePlaying());
    }

    [Fact]
    public void A_paused_hero_keeps_its_state_but_its_buffered_jump_expires()
    {
        CreateIdle("1_1");
        var time = Entity.GetComponent<TimeScaleComponent>()!;
        time.Pause();
        Play("jump wait*30");
        time.Unpause();
        AssertPlays("wait", "Idle");
    }

    [Fact]
    public void Returns_to_idle_through_the_whole_history()
    {
        CreateIdle("1_1");
        Play("attack wait dash");
        Machine.ChangeToIdleState();
        Assert.Equal("Idle", History);
    }

    [Fact]
    public void A_request_for_a_skill_that_is_not_equipped_is_logged_once_and_dropped()
    {
        CreateIdle("1_1");
        Play("right+Skill9_9*5");
        Assert.Equal("Idle Run", History);
        Assert.Contains("1_Skill9_9", Assert.Single(Errors));
    }

    [Fact]
    public void A_jump_skill_without_a_jump_does_not_trap_the_hero()
    {
        CreateIdle("1_1");
        Loadout.GetJump().SkillConfig.eventCollection.Clear();
        AssertPlays("jump", "Idle");
    }
}
