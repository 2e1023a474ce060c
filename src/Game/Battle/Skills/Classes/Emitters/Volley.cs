namespace Vitrail.Battle;

/// <summary>Builds volleys from copies of a manual projectile event. The event itself is shared by all casts and never changed.</summary>
public static class Volley
{
    /// <summary>The first manual projectile event of any phase; with a cookie, the first that carries it.</summary>
    public static BaseEvent FindProjectileFrame(SkillFrameConfig asset, string? cookie = null) =>
        TryFindProjectileFrame(asset, cookie) ?? throw new InvalidOperationException("Cannot find projectile frame");

    public static BaseEvent? TryFindProjectileFrame(SkillFrameConfig asset, string? cookie) =>
        asset
            .eventCollection.SelectMany(phase => phase.FindEvents(ActionType.CastProjectile))
            .FirstOrDefault(each => each.trigger is ManualTrigger manual && (cookie == null || manual.cookie == cookie));

    /// <summary>The seconds of each shot after the first one, which is at 0.</summary>
    public static IEnumerable<float> Times(int count, float interval, float intervalRandomness)
    {
        var time = 0f;
        for (var i = 0; i < count; i++)
        {
            if (i > 0)
                time += interval + BattleUtils.RandomRange(-intervalRandomness, intervalRandomness);
            yield return time;
        }
    }

    /// <summary>A deep copy that fires at a frame of the skill, in a direction given in degrees.</summary>
    public static BaseEvent Clone(BaseEvent template, int frame, float angle)
    {
        var copy = Json.Copy(template);
        copy.trigger = new TimelineTrigger { frame = frame };
        if (ProjectileOf(copy).trajectoryConfig.direction is not CastProjectileAction.AngleDirectionRepresentation direction)
            throw new InvalidOperationException("An emitted projectile needs an angle direction");
        direction.angle = angle;
        return copy;
    }

    public static CastProjectileAction.RangerProjectile ProjectileOf(BaseEvent skillEvent) =>
        ((CastProjectileAction)skillEvent.action).projectile as CastProjectileAction.RangerProjectile
        ?? throw new InvalidOperationException("An emitted projectile must be a ranged one");

    /// <summary>Adds the waves to the first phase of a skill that has not been cast yet, and returns their events.</summary>
    public static List<BaseEvent> AddWaves(Skill skill, SkillFrameConfig asset, Character5006Skill1.Emitter emitter, string? cookie = null)
    {
        var converter = FrameAndSecondsConverter._30Fps;
        var template = FindProjectileFrame(asset, cookie);
        var patterns = emitter.pool.patterns;
        var shots = new List<BaseEvent>();
        for (var i = 0; i < emitter.waveCount; i++)
        {
            var start = Numbers.ToInt(emitter.activeFrame / asset.scaleTime + i * converter.SecondsToFrames(emitter.waveInterval));
            var wave = patterns[BattleUtils.RandomRange(0, patterns.Count)];
            var angles = new AnglePool(wave.launchAngle);
            foreach (var time in Times(wave.count, wave.interval, wave.intervalRandomness))
                shots.Add(Clone(template, start + converter.SecondsToFrames(time), angles.ObtainAngle()));
        }
        shots.ForEach(skill.AddPendingEventFrame);
        return shots;
    }
}
