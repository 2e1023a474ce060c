/*
 * Checks when the events of a skill fire, and what pauses, phases, cuts and interruptions do to
 * them. Each test casts a scripted skill, advances the battle with Step and compares the text from
 * Take, which holds what was noted since the last call. A test that needs another duration or
 * attack speed must replace SkillFactory before it calls Cast.
 */
namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class SkillTimelineTests : ScriptedBattle
{
    /// <summary>The number of steps until each event of the skill has fired.</summary>
    private string Steps(ScriptedSkill skill, int frames)
    {
        // Steps are counted from this call, not from the cast, and silent steps are left out. Two
        // shots at steps 7 and 10 give "7: 10; 10: 15", the step before the colon and the event's
        // tag after it.
        var seen = new List<string>();
        for (var step = 1; step <= frames; step++)
        {
            Step();
            if (Take() is { Length: > 0 } fired)
                seen.Add($"{step}: {fired}");
        }
        return string.Join("; ", seen);
    }

    /// <summary>
    /// The only "#7" stems from the request before the interruption. Afterwards neither the id nor
    /// an event handed over directly gets through.
    /// </summary>
    [Fact]
    public void An_interrupted_skill_fires_no_event_on_request()
    {
        var skill = Cast(On(7, Shot));
        skill.TriggerEventWithId(7);
        skill.Interrupt();
        skill.TriggerEventWithId(7);
        skill.Trigger(On(8, Shot));
        Assert.Equal("#7", Take());
    }

    /// <summary>
    /// An event fires on the first step at or past its frame divided by the speed: 10 / 1.5 = 6.67
    /// gives 7, and 15 / 2 = 7.5 gives 8. The offset is in seconds and not scaled: 15 / 1.5 = 10,
    /// plus 0.1 s or 3 steps, gives 13.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 0, "10: 10; 15: 15")]
    [InlineData(1.5f, 1, 0, "7: 10; 10: 15")]
    [InlineData(1, 2, 0, "5: 10; 8: 15")]
    [InlineData(1.5f, 1, 0.1f, "7: 10; 13: 15")]
    public void Events_fire_at_their_scaled_frames(float attackSpeed, float scaleTime, float offset, string expected)
    {
        SkillFactory = (caster, id) => new(this, caster, id, attackSpeed: attackSpeed);
        var late = At(15, Shot);
        BaseEvent[] events = [At(0, Shot), At(10, Shot), late];
        foreach (var each in events)
            ((TimelineTrigger)each.trigger).scaleTime = scaleTime;
        var skill = Cast(events);
        // Frame 0 fires during the cast itself. Taking its note here keeps it out of the first
        // step counted below.
        Assert.Equal("0", Take());
        skill.OffsetEvent(late, offset);
        Assert.Equal(expected, Steps(skill, 20));
    }

    [Fact]
    public void A_phase_has_its_own_clock_and_drops_what_the_old_one_left()
    {
        SkillFactory = (caster, id) => new(this, caster, id, duration: 9);
        var skill = Cast(At(1, Shot), At(8, Shot));
        skill.AddEventFrame(0, At(3, Shot, relative: true));
        skill.AddEventFrame(0, On(7, Shot));
        Assert.Throws<ArgumentNullException>(() => skill.AddEventFrame(0, null!));
        Assert.Equal("1: 1", Steps(skill, 5));

        // The hit starts the next phase. The added events, silent until now, become live, and the
        // relative one fires three steps from here, while the old event at frame 8 is gone. An id
        // can fire repeatedly, and the unknown id 8 does nothing.
        skill.OnProjectileHitTargets(null!, [], [], []);
        skill.TriggerEventWithId(7);
        skill.TriggerEventWithId(7);
        skill.TriggerEventWithId(8);
        Assert.Equal("#7, #7", Take());
        Assert.Equal("3: 3", Steps(skill, 10));
        skill.SwitchToNextPhase();
        Assert.Single(skill.PendingEventFrames);
    }

    [Fact]
    public void A_pause_holds_the_clock_and_its_last_frame_counts_in_full()
    {
        var skill = Cast();
        skill.PauseFor(0.05f);
        Step(dt: 0.033f);
        Assert.Equal(0, skill.Elapsed);
        // Only 0.017 s of the pause is left, yet the step that ends it adds its full 0.033 s to
        // the clock, not the remaining 0.016 s.
        Step(dt: 0.033f);
        Assert.Equal(0.033f, skill.Elapsed);
    }

    [Fact]
    public void Durations_are_cut_and_given_back()
    {
        var skill = Cast();
        skill.EndChannelingSoonerBy(0.4f);
        Step(4);
        Assert.True(skill.IsChannelingFinish);
        Assert.False(skill.IsStateBindingFinish);
        skill.ReturnChannelingToOriginalValue();
        Assert.False(skill.IsChannelingFinish);

        skill.ReduceDurationBy(-1);
        skill.IncreaseDurationBy(2);
        Assert.Equal(3, skill.Duration);
        // Taking 5 from 3 stops at 0 instead of going negative, and a skill without duration
        // counts as finished at once.
        skill.ReduceDurationBy(5);
        Assert.Equal(0, skill.Duration);
        Assert.True(skill.IsFinish && skill.IsStateBindingFinish);
    }

    [Fact]
    public void A_broken_event_does_not_stop_the_timeline()
    {
        // The first two events cannot be carried out, one for want of a config and one for its
        // unreadable id. The shot a frame later must still come.
        Cast(At(1, new ModifierAction { modifierConfig = null! }), At(1, new PassiveSkillOnOffAction { id = "nonsense" }), At(2, Shot));
        Step(3);
        Assert.Equal("2", Take());
    }

    [Fact]
    public void An_interrupted_skill_fires_no_more_events()
    {
        // The launch of the first shot interrupts the skill from within its own event loop. That
        // is why only one of the two shots at frame 3 is noted, and the one at frame 4 never
        // comes.
        SkillFactory = (caster, id) =>
            new(this, caster, id) { Updating = () => Note("update"), Launching = () => Caster.InterruptSkill(Slash) };
        // Events of one frame fire from the last to the first.
        var skill = Cast(
            At(3, Shot),
            At(3, Shot),
            At(3, new PassiveSkillOnOffAction { id = Slash.StringValue, state = true }),
            At(4, Shot)
        );
        Step(5);
        Assert.Equal("update, update, 3, finish Skill1", Take());
        Assert.True(skill.IsActive && skill.IsFinish && skill.IsChannelingFinish && skill.IsStateBindingFinish);
    }

    [Fact]
    public void Elements_are_updated_with_their_skill()
    {
        SkillFactory = (caster, id) => new(this, caster, id, duration: 9);
        Cast(
            At(
                1,
                new TimerAction
                {
                    frame = 3,
                    eventId = 1,
                    repeat = true,
                    interval = 2,
                    count = 2,
                }
            ),
            At(
                1,
                new DistanceTrackerAction
                {
                    endFrame = 30,
                    distance = 3,
                    eventId = 2,
                }
            ),
            At(1, new EventRandomAction { eventList = [3] }),
            On(1, Shot),
            On(2, Shot),
            On(3, Shot)
        );
        // A random choice from a list of one is certain, so "#3" can be expected by name.
        Step();
        Assert.Equal("#3", Take());
        Caster.SetPosition(new(7, 0));
        Step();
        Assert.Equal("#2", Take());
        // The timer fires once and then repeats twice, which makes three.
        Step(10);
        Assert.Equal("#1, #1, #1", Take());
    }

    [Fact]
    public void A_single_sound_rings_out_after_an_interruption()
    {
        BaseEvent[] events = [At(1, new SoundAction { audioPath = "Slash" }), At(2, new CameraAction())];
        Cast(events);
        Step(32);
        Assert.Equal("shake, finish Skill1", Take());
        Cast(events);
        Step(2);
        Caster.InterruptOngoingSkills();
        // A sound that was cut off would leave a note such as "Hum stops" in the looping test. Its
        // absence shows that the clip plays on.
        Assert.Equal("finish Skill1", Take());
    }

    [Fact]
    public void A_looping_sound_outlasts_its_clip_and_stops_with_its_skill()
    {
        SkillFactory = (caster, id) => new(this, caster, id, duration: 2);
        Cast(At(0, new SoundAction { audioPath = "Hum", loop = true }));
        // At 30 steps a second the 2 s skill ends after 60 steps: 50 are too few, and 65 in all
        // are enough.
        Step(50);
        Assert.Equal("", Take());
        Step(15);
        Assert.Equal("Hum stops, finish Skill1", Take());
    }
}
