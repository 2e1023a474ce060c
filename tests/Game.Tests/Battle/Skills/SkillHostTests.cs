/*
 * Checks how a host casts, refuses, steps, interrupts and finishes skills, and how it passes on
 * death and fatal damage. Tests cast scripted skills, let frames of a thirtieth of a second pass,
 * and compare the log since the last Take. Some set SkillFactory first, because it decides what
 * the following casts run.
 */
namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class SkillHostTests : ScriptedBattle
{
    [Fact]
    public void A_cast_channels_ends_and_is_forgotten()
    {
        var casts = new List<SkillId>();
        // The failing listener comes first, so the list below is filled only if the host goes on
        // to the next listener and Cast does not throw.
        Caster.PostSkillCastEventHandler += (_, _) => throw new InvalidOperationException("A listener that fails");
        Caster.PostSkillCastEventHandler += (_, cast) => casts.Add(cast.SkillId);
        var skill = Cast();
        Assert.Equal([Slash], casts);
        Assert.True(Caster.IsChanneling);
        Assert.True(Caster.ShowChannelingSkillId(out var channeling));
        Assert.Equal(Slash, channeling);
        Assert.Same(skill, Caster.FindOngoingSkill(Slash));

        // 16 frames are about 0.53 seconds, past the channeling of 0.5; another 16 make 1.07, past
        // the duration of 1.
        Step(16);
        Assert.False(Caster.IsChanneling);
        Step(16);
        Assert.Equal("finish Skill1", Take());
        Assert.Empty(Caster.OngoingSkills());
        // A skill that the host still held would log "crit" here.
        Caster.NotifyCritDamage(new(Enemy.Entity, true));
        Assert.Equal("", Take());
    }

    [Fact]
    public void What_cannot_be_cast_says_why()
    {
        var cooldown = new TimeCooldownResource(1);
        // Takes the place of the empty requirement that AddHost set for this id.
        Caster.AddSkillCastingRequirement(Slash, new([cooldown], []));
        Cast();
        Caster.ConsumeSkillCastingResources(Slash, Resource.Name.Cooldown);
        var refused = Assert.Throws<SkillCastingRequirementException>(() => Cast());
        Assert.Equal("Skill of id '3_Skill1_1' is not castable, reason: Not yet cooldown", refused.Message);
        // 31 frames are about 1.03 seconds, just past the cooldown of 1.
        Step(31);
        Assert.True(Caster.IsSkillCastable(Slash));
        Assert.Throws<KeyNotFoundException>(() => Caster.IsSkillCastable(new("3_Skill9_1")));
    }

    [Fact]
    public void An_interruption_ends_the_oldest_cast_of_an_id_once()
    {
        var first = Cast();
        var second = Cast();
        Caster.InterruptSkill(Slash);
        Assert.True(first.IsInterrupted);
        Assert.False(second.IsInterrupted);
        Assert.True(Caster.IsChanneling);

        // The first cast has already ended, so this must do nothing; the log at the end holds two
        // finishes, not three.
        Caster.InterruptSkill(first);
        Caster.InterruptChannelingSkill();
        Assert.False(Caster.IsChanneling);
        // With no cast of this id left, interrupting by id throws, unlike interrupting a skill
        // that has ended.
        Assert.Throws<InvalidOperationException>(() => Caster.InterruptSkill(Slash));
        Assert.Equal("finish Skill1, finish Skill1", Take());
    }

    [Fact]
    public void Skills_may_end_and_start_others_while_all_are_stepped()
    {
        var updates = new List<string>();
        var isFirst = true;
        SkillFactory = (caster, id) => new(this, caster, id) { Updating = () => updates.Add("guard") };
        Cast(Guard);
        Cast(Guard);
        SkillFactory = (caster, id) => new(this, caster, id)
        {
            Updating = () =>
            {
                updates.Add("slash");
                if (!isFirst) return;
                // Cleared before the new cast, which shares this hook, so that the interruption
                // and the cast happen once.
                isFirst = false;
                Caster.InterruptSkill(Guard);
                Cast(Slash);
            },
        };
        Cast();
        Step();
        // The slash was cast last and is stepped first. It ends one of the two guards, which is
        // then left out, and starts another slash, which has to wait for the next step: one slash
        // and one guard now, two slashes and one guard after.
        Assert.Equal(["slash", "guard"], updates);
        updates.Clear();
        Step();
        Assert.Equal(["slash", "slash", "guard"], updates);
    }

    [Fact]
    public void A_death_reaches_what_it_sets_going_and_only_one_skill_saves_a_life()
    {
        // The hook is given to the slash alone; a guard that cast a guard on its death would never
        // come to an end.
        SkillFactory = (caster, id) => new(this, caster, id) { SavesLife = true, DeathOfCaster = id.Equals(Slash) ? () => Caster.CastSkill(Guard, SkillCastingSource.FromDiePrepare()) : null };
        Cast();
        Assert.True(Caster.OnReceiveFatalDamage(Enemy, 50, 20, 0, out var damage, out var health));
        // The damage of 50 stays as it is, but the health of 0 is raised to 1.
        Assert.Equal((50, 1), (damage, health));
        // At death's door the same skill no longer saves him, and the health stays 0.
        Caster.IsInDeathDoor = true;
        Assert.False(Caster.OnReceiveFatalDamage(Enemy, 50, 20, 0, out _, out health));
        Assert.Equal(0, health);

        Caster.OnMyDeath(Caster);
        Caster.NotifyCritDamage(new(Enemy.Entity, true));
        // The guard is cast during the death and still hears of it. No "crit" follows, so the host
        // has dropped both skills by then.
        Assert.Equal("death 1, death 2", Take());
    }

    [Fact]
    public void Running_skills_and_modifiers_make_no_garbage()
    {
        // The duration and the event at 20000 lie far beyond the 101 updates below, so nothing
        // ends or fires while memory is measured.
        SkillFactory = (caster, id) => new(this, caster, id, duration: 1000);
        Cast(At(20000, Shot), On(1, Shot));
        Caster.AddModifier(new ScriptedModifier(this, ModifierType.Stun) { Duration = 1000 });
        // One round before the measurement keeps allocations that happen just once out of the
        // count.
        Caster.Update(Frame);
        Caster.LateUpdate(Frame);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            Caster.Update(Frame);
            Caster.LateUpdate(Frame);
        }
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
