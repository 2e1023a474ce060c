/*
 * Casts recovery, healing and death skills in a stepped battle and checks the modifiers, health
 * and animations they leave behind. Each test builds the skill's asset first, spawns a caster,
 * brings it into the condition under test and only then casts. The condition has to be set before
 * the cast, because it decides whether the skill is refused, how much it heals or which animation
 * plays.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Game.Tests;

public sealed class RecoverySkillTests : ModifierRun
{
    [Fact]
    public void Only_a_thrown_combatant_can_recover_and_gets_up_immune()
    {
        var recovery = new SkillId("1100_PassiveRecovery1_1");
        Define(
            recovery,
            OfClass<RecoverySkill>(null, Phase(At(0, new ModifierAction { modifierConfig = new ImmuneModifierConfig { duration = 1 } })))
        );
        var caster = SpawnReady(x: 3, group: EntityGroup.GROUP_B);
        Add(Stun(5), caster);
        // A stun does not count as being thrown, so the cast is refused and the message lists the
        // states that would have allowed it.
        var refusal = Assert.Throws<SkillCastingRequirementException>(() => Cast(caster, recovery));
        Assert.EndsWith("in list Launcher, Blast, Knockdown, Ragdoll", refusal.Message);

        Add(Throw(new KnockdownModifierConfig()), caster);
        Steps(10);
        Cast(caster, recovery);
        Steps(1);

        Assert.Empty(Errors);
        // One immune modifier is left, so the stun and the knockdown are both gone; its duration
        // of 1 has not run out after a single step.
        Assert.IsType<ImmuneModifier>(Assert.Single(caster.GetListModifiers()));
        Assert.Equal(CharacterState.Default, caster.State);
    }

    [Fact]
    public void Healing_grows_with_the_skills_power_and_the_healing_stat()
    {
        var heal = new ModifierAction
        {
            modifierConfig = new HealingModifierConfig
            {
                percent = 0.1f,
                duration = 0.5f,
                interval = 0,
            },
        };
        Define(TestSkill, OfClass<HealingSkill>(null, Phase(At(0, heal)))).powerScale = 2;
        var caster = SpawnReady(x: 3);
        Of<StatsComponent>(caster).CharacterStats.FindStats(StatsType.HealingUpScale)!.SetBaseFloatValue(0.5f);
        var health = Of<HealthComponent>(caster);
        health.SetHealthTo(1000);
        health.Health = 100;

        Cast(caster);
        Steps(40);

        // The gain of 300 fits 0.1 × 1000 health × power scale 2 × (1 + 0.5), on top of the 100
        // the caster had.
        Assert.Equal(400, health.Health, 1.0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_combatant_that_dies_thrown_does_not_fall_over_again(bool isThrown)
    {
        var asset = OfClass<DieSkill>(null, Phase(At(5, new AnimationAction { name = AnimationName.DIE })));
        asset.animationName = AnimationName.DIE;
        var caster = SpawnWith(asset);
        if (isThrown)
            Add(Throw(new KnockdownModifierConfig()), caster);

        var death = Cast(caster);

        Assert.Equal(!isThrown, caster.CurrentAnimationNames.Contains(AnimationName.DIE));
        // The event of frame 5 is still waiting after a normal death, but is dropped when the
        // caster was already thrown.
        Assert.Equal(isThrown ? 0 : 1, death.PendingEventFrames.Count);
    }
}
