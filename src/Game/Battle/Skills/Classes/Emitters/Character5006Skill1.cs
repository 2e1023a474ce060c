namespace Vitrail.Battle;

/// <summary>Throws waves of projectiles, and goes on when its caster dies.</summary>
public class Character5006Skill1 : OutlivingSkill
{
    public Character5006Skill1(Dependencies dependencies)
        : base(dependencies) => Volley.AddWaves(this, dependencies.Asset, dependencies.Extras<Info>().emitter);

    public override void Interrupt() { }

    public class Info
    {
        public Emitter emitter = new();
    }

    public class Emitter
    {
        /// <summary>The only time here that the skill's time scale shortens.</summary>
        public int activeFrame;
        public int waveCount = 1;

        /// <summary>Seconds between the starts of two waves.</summary>
        public float waveInterval;
        public Pool pool = new();
    }

    public class Pool
    {
        /// <summary>One is drawn at random for each wave.</summary>
        public List<Wave> patterns = [];
    }

    public class Wave
    {
        /// <summary>At most the density of the angles.</summary>
        public int count = 1;

        /// <summary>Seconds between two projectiles.</summary>
        public float interval;
        public float intervalRandomness;

        /// <summary>Stored, but without effect.</summary>
        public Vector2 relativeSpawnPos;
        public LaunchAngle launchAngle = new();
    }

    /// <summary>Points upward by default.</summary>
    public class LaunchAngle : EmitterSkill.LaunchAngle
    {
        public LaunchAngle() => (from, to, density) = (80, 100, 5);
    }
}
