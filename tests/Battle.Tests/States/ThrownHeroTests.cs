using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Game.Tests.Battle.States;

/// <summary>The hero's state machine under the real crowd-control modifiers.</summary>
public sealed class ThrownHeroTests : ModifierRun
{
    [Fact]
    public void A_hero_hit_out_of_a_jump_is_held_to_the_end_and_then_stands_with_all_its_jumps()
    {
        World.EntityWorld.SystemManager.SetSystem(new HeroStateMachineSystem(), GameLoopType.Update, 5);
        StateSkills.DefineFor(new("1_1"), Tables);
        var hero = SpawnReady("1_1", x: 47, EntityGroup.GROUP_B);
        var states = Of<HeroStateMachineComponent>(hero);
        var (machine, input) = (states.HeroStateMachine!, (DefaultUserInput)states.UserInput);
        Errors.Clear();

        BaseModifierConfig[] hits =
        [
            Stagger(),
            Stun(1),
            Throw(new KnockdownModifierConfig()),
            Throw(new LauncherModifierConfig()),
            Throw(new BlastModifierConfig()),
        ];
        Assert.All(
            hits,
            hit =>
            {
                Run(0.5f);
                input.StartJump();
                Run(0.2f);
                Add(hit, hero);
                input.StartJump();
                Run(0.2f);
                Assert.Equal((StateName.MODIFIER, true), (machine.GetCurrentStateName(), machine.IsInputBlocked));

                RunUntil(() => hero.State == CharacterState.Default);
                Run(1);
                Assert.Equal(
                    (StateName.IDLE, true, 0),
                    (machine.GetCurrentStateName(), hero.IsOnGround, states.StateMachineHero!.JumpOrder)
                );
                Assert.Equal(
                    [AnimationName.IDLE],
                    machine.Animation.CurrentAnimationNames().Select(name => name.Replace(ClipPlayer.QueuedEnding, ""))
                );
            }
        );
        Assert.Empty(Errors);
    }
}
