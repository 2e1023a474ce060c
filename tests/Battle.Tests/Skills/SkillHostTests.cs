/*
 * Checks how a character runs its skills: casting, channeling, interruption, hits, death and
 * stepping. The tests script skills through SkillFactory and cast them with Cast, then advance
 * time with Step or call the host directly. They compare the order of notes from Take with the
 * order the host must keep. Many of them change the set of running skills from inside a callback,
 * which is where a change to the host's loops is most likely to show.
 */
namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class SkillHostTests : ScriptedBattle
{
    [Fact]
    public void A_cast_channels_ends_and_is_removed()
    {
        var casts = new List<SkillId>();
        // The failing listener is registered first: the cast must still succeed, and the second
        // listener must still be called.
        Caster.PostSkillCastEventHandler += (_, _) => throw new InvalidOperationException("A listener that fails");
        Caster.PostSkillCastEventHandler += (_, cast) => casts.Add(cast.SkillId);
        var skill = Cast();
        Assert.Equal([Slash], casts);
        Assert.True(Caster.IsChanneling);
        Assert.True(Caster.ShowChannelingSkillId(out var channeling));
        Assert.Equal(Slash, channeling);
        Assert.Same(skill, Caster.FindOngoingSkill(Slash));

        // 16 frames are about 0.53 seconds, just past the half second of channeling; 16 more make
        // about 1.07 and pass the skill's end at 1.
        Step(16);
        Assert.False(Caster.IsChanneling);
        Step(16);
        Assert.Equal("finish Skill1", Take());
        Assert.Empty(Caster.OngoingSkills());
        // The finished skill is no longer told of critical damage, so the log stays empty.
        Caster.NotifyCritDamage(new(Enemy.Entity, true));
        Assert.Equal("", Take());
    }

    [Fact]
    public void A_hit_also_reaches_a_skill_that_is_cast_in_response()
    {
        // Only Slash responds with a cast. If Guard did too, each new Guard would receive the hit
        // and cast another without end.
        SkillFactory = (caster, id) => new(this, caster, id) { Hit = id.Equals(Slash) ? () => Cast(Guard) : null };
        Cast();
        Caster.OnBeHit(Enemy);
        Assert.Equal("hit 1, hit 2", Take());
    }

    [Fact]
    public void A_rejected_cast_reports_the_reason()
    {
        var cooldown = new TimeCooldownResource(1);
        Caster.AddSkillCastingRequirement(Slash, new([cooldown], []));
        Cast();
        // The cooldown is started by hand here; the cast before it did not block the next one by
        // itself.
        Caster.ConsumeSkillCastingResources(Slash, Resource.Name.Cooldown);
        var refused = Assert.Throws<SkillCastingRequirementException>(() => Cast());
        Assert.Equal("Skill of id '3_Skill1_1' is not castable, reason: Not yet cooldown", refused.Message);
        // 31 frames are about 1.03 seconds, just over the cooldown of 1.
        Step(31);
        Assert.True(Caster.IsSkillCastable(Slash));
        // An unknown id is an error, not merely a skill that cannot be cast.
        Assert.Throws<KeyNotFoundException>(() => Caster.IsSkillCastable(new("3_Skill9_1")));
    }

    [Fact]
    public void An_interruption_ends_the_oldest_cast_of_an_id_once()
    {
        var first = Cast();
        var second = Cast();
        // An id stands for its oldest running cast, so the second one goes on and keeps the caster
        // channeling.
        Caster.InterruptSkill(Slash);
        Assert.True(first.IsInterrupted);
        Assert.False(second.IsInterrupted);
        Assert.True(Caster.IsChanneling);

        // Interrupting a cast that has already ended does nothing, as the log with only two
        // finishes confirms. Doing so by id throws once no cast of that id is left.
        Caster.InterruptSkill(first);
        Caster.InterruptChannelingSkill();
        Assert.False(Caster.IsChanneling);
        Assert.Throws<InvalidOperationException>(() => Caster.InterruptSkill(Slash));
        Assert.Equal("finish Skill1, finish Skill1", Take());
    }

    [Fact]
    public void A_skill_channels_until_its_end_and_its_last_cast_continues()
    {
        SkillFactory = (caster, id) =>
            new(this, caster, id)
            {
                Finishing = () =>
                {
                    // The skill still counts as channeling inside its own finish callback, which
                    // is why both notes say True.
                    Note($"{Caster.IsChanneling}");
                    // Restricted to Slash so that Guard does not cast itself again when it
                    // finishes. The new Guard must survive the cleanup of the Slash that cast it.
                    if (id.Equals(Slash))
                        Cast(Guard);
                },
            };
        Cast();
        Caster.InterruptChannelingSkill();
        Assert.Equal([Guard], Caster.OngoingSkills());
        Assert.True(Caster.IsChanneling);
        Caster.InterruptChannelingSkill();
        Assert.False(Caster.IsChanneling);
        Assert.Equal("finish Skill1, True, finish Skill2, True", Take());
    }

    [Fact]
    public void A_skill_starts_where_its_first_events_have_put_the_caster()
    {
        // Each launch moves the caster by 3: from 1 to 4 with the event of frame 0, then to 7 with
        // that of frame 1. The recorded start is 4, so it is taken after the first events and
        // before the later ones.
        SkillFactory = (caster, id) => new(this, caster, id) { Launching = () => caster.SetPosition(new(caster.Position.X + 3, 0)) };
        Caster.SetPosition(new(1, 0));
        var skill = Cast(At(0, Shot), At(1, Shot));
        Step();
        Assert.Equal((4, 7), (skill.CharacterPositionAtSkillStart.X, Caster.Position.X));
    }

    [Fact]
    public void The_last_ten_seconds_of_positions_are_tracked()
    {
        var tracker = new TargetPositionTracker();
        // An update without a target must be harmless and must not shift the frame numbers checked
        // below.
        tracker.Update(1);
        tracker.StartTracking(Caster);
        for (var frame = 1; frame <= 310; frame++)
        {
            Caster.SetPosition(new(frame, 0));
            // The small surplus keeps rounding from leaving a step just short of a frame. Over 310
            // steps it adds up to about 0.003 seconds, well below one frame.
            tracker.Update(Frame + 0.00001f);
        }
        // Ten seconds are 300 frames, so after 310 of them frame 20 is still held and frame 5 has
        // been dropped.
        Assert.Equal(20, tracker.PositionAt(20).X);
        Assert.Equal("Position at frame '5' is not tracked", Assert.Throws<KeyNotFoundException>(() => tracker.PositionAt(5)).Message);
    }

    [Fact]
    public void Skills_may_end_and_start_others_while_all_are_stepped()
    {
        var updates = new List<string>();
        var isFirst = true;
        SkillFactory = (caster, id) => new(this, caster, id) { Updating = () => updates.Add("guard") };
        Cast(Guard);
        Cast(Guard);
        SkillFactory = (caster, id) =>
            new(this, caster, id)
            {
                Updating = () =>
                {
                    updates.Add("slash");
                    // Only the first update changes the running skills; otherwise each step would
                    // interrupt a Guard and cast a further Slash.
                    if (!isFirst)
                        return;
                    isFirst = false;
                    Caster.InterruptSkill(Guard);
                    Cast(Slash);
                },
            };
        Cast();
        Step();
        // The newest skill is stepped first. Slash ends one of the two Guards before its turn, and
        // the Slash it casts waits for the next step, so one of each is seen.
        Assert.Equal(["slash", "guard"], updates);
        updates.Clear();
        Step();
        // Now the new Slash, the first Slash and the remaining Guard each take their turn.
        Assert.Equal(["slash", "slash", "guard"], updates);
    }

    [Fact]
    public void A_death_reaches_the_skills_it_triggers_and_only_one_skill_prevents_it()
    {
        // Both skills offer to save the caster, but only Slash answers a death with another cast,
        // which keeps the chain finite.
        SkillFactory = (caster, id) =>
            new(this, caster, id)
            {
                SavesLife = true,
                DeathOfCaster = id.Equals(Slash) ? () => Caster.CastSkill(Guard, SkillCastingSource.FromDiePrepare()) : null,
            };
        Cast();
        Assert.True(Caster.OnReceiveFatalDamage(Enemy, 50, 20, 0, out var damage, out var health));
        // The rescue leaves the damage at 50 and raises the remaining health from 0 to 1.
        Assert.Equal((50, 1), (damage, health));
        // In this state the skill's offer no longer counts, so the same blow is fatal.
        Caster.IsInDeathDoor = true;
        Assert.False(Caster.OnReceiveFatalDamage(Enemy, 50, 20, 0, out _, out health));
        Assert.Equal(0, health);

        Caster.OnMyDeath(Caster);
        Caster.NotifyCritDamage(new(Enemy.Entity, true));
        // Guard is cast during the death and still hears of it. No "crit" follows, so the dead
        // caster's skills are not told of damage any more.
        Assert.Equal("death 1, death 2", Take());
    }

    [Fact]
    public void Running_skills_and_modifiers_make_no_garbage()
    {
        // The long durations keep the skill and the modifier running throughout the measurement,
        // and the event at frame 20000 stays pending.
        SkillFactory = (caster, id) => new(this, caster, id, duration: 1000);
        Cast(At(20000, Shot), On(1, Shot));
        Caster.AddModifier(new ScriptedModifier(this, ModifierType.Stun) { Duration = 1000 });
        // One frame runs outside the measurement, so that allocations made only the first time are
        // not counted.
        Caster.Update(Frame);
        Caster.LateUpdate(Frame);
        var bytes = Allocations.Of(() =>
        {
            for (var i = 0; i < 100; i++)
            {
                Caster.Update(Frame);
                Caster.LateUpdate(Frame);
            }
        });
        Assert.Equal(0, bytes);
    }
}
