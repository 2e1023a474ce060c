/*
 * Pins down the small building blocks of battle entities: template arguments, tag flags, time
 * scales and stats. Each test builds its own objects, and Watch serves the time test by recording
 * the scaled time that reaches each entity.
 */
namespace Vitrail.Game.Tests;

public class EntityComponentTests : ContentRun
{
    public EntityComponentTests() => _ = Run;

    [Fact]
    public void Missing_arguments_return_defaults_or_throw_with_their_name()
    {
        var args = new TemplateArgs();
        Assert.Equal(
            (false, 0, (Direction)0, Vector3.Zero),
            (
                args.GetEntry<bool>(TemplateArgsName.Debug),
                args.GetEntry<int>(TemplateArgsName.Level),
                args.GetEntry<Direction>(TemplateArgsName.InputRunDirection),
                args.GetEntry<Vector3>(TemplateArgsName.Position)
            )
        );
        // Missing value types, even a tuple with a nullable part, come back as defaults, whereas a
        // missing reference type throws and names its entry.
        Assert.Equal((null, 0), args.GetEntry<(SkillId?, int)>(TemplateArgsName.Potion));
        Assert.Equal(
            "Null entry of name: 'Group'",
            Assert.ThrowsAny<Exception>(() => args.GetEntry<string>(TemplateArgsName.Group)).Message
        );
        Assert.StartsWith(
            "Attempt to set null entry of name: 'Group'",
            Assert.ThrowsAny<Exception>(() => args.SetEntry<string?>(TemplateArgsName.Group, null)).Message
        );

        // A stored false still counts as present. Values keep their stored type, so a Vector2 is
        // not widened when read as a Vector3.
        args.SetEntry(TemplateArgsName.Debug, false);
        args.SetEntry(TemplateArgsName.Position, new Vector2(1, 2));
        Assert.True(args.Contains(TemplateArgsName.Debug));
        Assert.Throws<InvalidCastException>(() => args.GetEntry<Vector3>(TemplateArgsName.Position));
        args.Clear();
        Assert.False(args.Contains(TemplateArgsName.Debug));
    }

    [Fact]
    public void Tags_come_and_go_as_flags()
    {
        var tags = new EntityTagComponent();
        tags.RemoveTag(EntityTag.Boss);
        tags.AddTag(EntityTag.MainCharacter);
        // The main character tag sets two bits, 8 + 2, and removing it clears both. Removing the
        // absent boss tag beforehand changes nothing.
        Assert.Equal(10, (int)tags.EntityTag);
        Assert.True(tags is { IsMainCharacter: true, IsBoss: false });
        tags.RemoveTag(EntityTag.MainCharacter);
        Assert.Equal(EntityTag.None, tags.EntityTag);
    }

    [Fact]
    public void Time_passes_for_each_entity_as_it_should()
    {
        var world = new EntityWorld();
        var clock = world.SystemManager.SetSystem(new Watch(), GameLoopType.Update, 0);
        var (broken, slow, time) = (world.CreateEntity(), world.CreateEntity(), new TimeScaleComponent(1));
        // Scaled by 7, a step of 0.1 becomes 0.7 and makes Watch throw on every update. The slow
        // entity must still get its time.
        broken.AddComponent(new TimeScaleComponent(7));
        slow.AddComponent(time);
        time.ChangeTimeScaleTo(0.5f);

        world.Update(0.1f);
        time.Pause();
        // Pauses nest: after two pauses and one unpause the entity is still paused, and the second
        // update records nothing. The surplus unpause further down must not upset the count, so
        // the last step passes at the full 0.1.
        time.Pause();
        time.Unpause();
        Assert.True(time is { IsPaused: true, IsFirstPause: true });
        world.Update(0.1f);
        time.Unpause();
        time.Unpause();
        time.ReturnToOriginalTimeScale();
        world.Update(0.1f);

        Assert.Equal([0.05f, 0.1f], clock.Passed);
    }

    /// <summary>
    /// Percentages apply to the base, not to the sum: 100 + 20 + 15 = 135, where compounding would
    /// give 138. In int mode each part is cut towards zero before adding, so 10 + 2.9 + 2.5 gives
    /// 10 + 2 + 2 = 14, and -2.7 takes away only 2.
    /// </summary>
    [Theory]
    [InlineData(100, new[] { 20f }, new[] { 0.1f, 0.05f }, 135)]
    [InlineData(10, new[] { 2.9f }, new[] { 0.25f }, 14)]
    [InlineData(10, new[] { -2.7f }, new float[0], 8)]
    public void A_stat_counts_percentages_from_its_base(int value, float[] additions, float[] percentages, int outcome)
    {
        var stats = value == 100 ? Stats.FloatStats(StatsType.Atk, value) : Stats.IntStats(StatsType.Aether, value);
        foreach (var addition in additions)
            stats.AddModifier(StatsModifierOperator.Addition, addition);
        foreach (var percentage in percentages)
            stats.AddModifier(StatsModifierOperator.Percentage, percentage);
        Assert.Equal(outcome, stats.Mode == Stats.Mode_.Int ? stats.BakedIntValue : stats.BakedFloatValue, 3);
    }

    [Fact]
    public void A_stat_above_its_maximum_reads_as_the_maximum()
    {
        var speed = Stats.FloatStatsWithMaxValue(StatsType.AtkSpeed, 1, 3);
        // The sum is 1 + 3 = 4 and reads as 3. Removing the modifier gives 1 again, so the cap
        // does not alter the base.
        var faster = speed.AddModifier(StatsModifierOperator.Percentage, 3);
        Assert.Equal(3, speed.BakedFloatValue);
        speed.RemoveModifier(faster);
        Assert.Equal(1, speed.BakedFloatValue);
        Assert.Equal("Float mode", Assert.ThrowsAny<Exception>(() => speed.BakedIntValue).Message);
    }

    /// <summary>Records elapsed time, and throws for an entity that is too fast.</summary>
    private sealed class Watch() : EntityProcessingSystemWithLocalTimeScale(Aspect.All(typeof(TimeScaleComponent)), subscribeSimTime: true)
    {
        public List<float> Passed { get; } = [];

        protected override void OnProcess(Entity entity, float deltaTime)
        {
            if (deltaTime > 0.5f)
                throw new InvalidOperationException("too fast");
            Passed.Add(deltaTime);
        }
    }
}
