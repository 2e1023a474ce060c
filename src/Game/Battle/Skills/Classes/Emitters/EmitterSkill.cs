namespace Vitrail.Battle;

/// <summary>Fires copies of its first manual projectile event, spread over time and over a range of angles.</summary>
public class EmitterSkill : DefaultSkill
{
    public EmitterSkill(Dependencies dependencies)
        : this(dependencies, dependencies.Extras<Info>().emitter) { }

    /// <summary>For a class that derives the emitter from settings of its own.</summary>
    protected EmitterSkill(Dependencies dependencies, Emitter emitter)
        : base(dependencies)
    {
        var template = Volley.FindProjectileFrame(dependencies.Asset);
        var pool = new AnglePool(emitter.launchAngle);

        // Loops, because queries over numbers are compiled at their first use: here, when the first rune drops.
        var frames = new List<int>();
        foreach (var time in Volley.Times(emitter.count, emitter.interval, emitter.intervalRandomness))
            frames.Add(FrameAndSecondsConverter._30Fps.SecondsToFrames(time + emitter.waitTime));
        var angles = frames.ConvertAll(_ => pool.ObtainAngle());
        if (emitter.sequentially)
        {
            frames.Sort();
            angles.Sort();
        }
        for (var i = 0; i < frames.Count; i++)
            AddPendingEventFrame(Volley.Clone(template, frames[i], angles[i]));
    }

    public class Info
    {
        public Emitter emitter = new();
    }

    /// <summary>Times are seconds.</summary>
    public class Emitter
    {
        public float waitTime;

        /// <summary>At most the density of the angles.</summary>
        public int count;
        public float interval;

        /// <summary>Each interval varies by up to this much either way.</summary>
        public float intervalRandomness;

        /// <summary>Stored, but without effect.</summary>
        public Vector2 relativeSpawnPos;
        public LaunchAngle launchAngle = new();

        /// <summary>Fires in order of increasing angle.</summary>
        public bool sequentially;
    }

    /// <summary>A range in degrees that excludes its end.</summary>
    public class LaunchAngle
    {
        public float from;
        public float to;

        /// <summary>The number of angles in the range.</summary>
        public int density;
    }
}
