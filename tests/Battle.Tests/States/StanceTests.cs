namespace Vitrail.Game.Tests.Battle.States;

public sealed class StanceTests : StateRun
{
    private int Stance => ((StanceStateMachine)Machine).CurrentStance;

    [Theory]
    [InlineData("Swap1_2", 2, "Spawn Skill")]
    [InlineData("Swap1_2 wait*27", 2, "Idle")]
    [InlineData("attack wait Swap1_2 wait*40 Swap1_1 wait*26", 1, "Idle")]
    [InlineData("Swap1_2 wait*40 stun wait free Swap1_1 wait*26", 1, "Idle")]
    [InlineData("Swap1_2 wait*40 die", 2, "Idle Die")]
    [InlineData("Swap1_2 wait*40 die Resurrect0_1 wait*25 Swap1_3 wait*27", 3, "Idle")]
    [InlineData("jump wait*2 Swap1_2 wait*60 Swap1_1 wait*26", 1, "Idle")]
    public void A_swap_goes_on_in_the_new_stance_and_the_others_sleep(string script, int stance, string history)
    {
        CreateIdle("3_1");
        AssertPlays(script, history);
        Assert.Equal(stance, Stance);
    }

    [Fact]
    public void A_hero_spawns_once_in_the_stance_of_its_style_with_that_stances_moves_and_idle_clip()
    {
        Create("3_1", style: 2);
        Assert.Single(Host.OngoingSkills(), id => id.Category == SkillCategory.Spawn);
        Play("wait*12 right*3 wait*20");
        Assert.True(Machine.Animation.IsPlaying(AnimationName.STUN));
        Play("dash wait*20 Swap1_3 wait*27 dash");
        Assert.Equal(["Move1_2", "Dash1_2", "Swap1_3", "Dash1_3"], Casts);
    }

    [Fact]
    public void An_instant_skill_is_cast_once_without_leaving_the_state()
    {
        CreateIdle("3_1");
        AssertPlays("attack Skill3_2 wait*3", "Idle ComboAttack11");
        Assert.Equal(["NormalAttack1_1", "Skill3_2"], Casts);
        Assert.False(Input.IsInputSkill());
    }

    [Fact]
    public void A_second_press_calls_a_throw_back_and_its_return_starts_the_cooldown()
    {
        World.EntityWorld.SystemManager.SetSystem(new ProjectileSystem(), GameLoopType.Update, 7);
        var id = new SkillId("4_Skill3_2");
        CreateIdle("4_1", style: 2);
        var asset = Loadout.Find(id)!.SkillConfig;
        asset.skillClassName = nameof(Character4Skill3Level2Skill);
        asset.lifetimeInSeconds = 5;
        asset.eventCollection =
        [
            Phase(
                At(0, Throw(new CastProjectileAction.ForceLifetime { eventIdAtEndOfLifetime = 1 })),
                On(1, Throw(new CastProjectileAction.ContactCasterLifetime { saveDistance = 5, eventIdAtEndOfLifetime = 2 })),
                On(2, new DashAction { endFrame = 1 })
            ),
        ];

        AssertPlays("Skill3_2 wait*30", "Idle");
        Assert.True(Host.IsSkillCastable(id));
        AssertPlays("Skill3_2 wait*8", "Idle");

        Assert.Equal(["Skill3_2"], Casts);
        Assert.Null(Host.FindOngoingSkill(id));
        Assert.False(Host.IsSkillCastable(id));

        static CastProjectileAction Throw(CastProjectileAction.Lifetime lifetime) =>
            new()
            {
                projectile = new CastProjectileAction.MeleeProjectile
                {
                    lifetimes = [lifetime],
                    hitBoxes = [new CastProjectileAction.CircleShape()],
                },
            };
    }

    [Fact]
    public void The_sleeping_stances_of_a_boss_ignore_crowd_control()
    {
        CreateIdle("1111_1");
        Play("stun wait free wait");
        ((SwappableMonsterStateMachine)Machine).Swap();
        Machine.EnterSkillStateFor(Host.CastSkill(new("1111_Swap1_2"), SkillCastingSource.FromUserInput()));
        Assert.Equal("Spawn Skill", History);
        AssertPlays("wait*27 right", "Idle Run");
        Assert.Equal("Move1_2", Casts[^1]);
    }
}
