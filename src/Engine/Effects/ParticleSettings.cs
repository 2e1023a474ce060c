namespace Vitrail.Engine;

public enum ParticleShape
{
    /// <summary>A splinter of cut glass.</summary>
    Shard,

    /// <summary>A small pane with four corners.</summary>
    Pane,

    /// <summary>A streak along its way.</summary>
    Spark,

    /// <summary>Round, soft light.</summary>
    Glow,

    /// <summary>A small round grain.</summary>
    Dust,

    /// <summary>A faceted puff.</summary>
    Smoke,

    /// <summary>A star of four rays.</summary>
    Glint,

    /// <summary>A soft circle.</summary>
    Ring,

    /// <summary>A pointed leaf with a rib.</summary>
    Leaf,
}

public enum ParticleScaling
{
    /// <summary>Particles grow with the emitter and everything above it.</summary>
    Hierarchy,

    /// <summary>Particles grow with the emitter's own scale.</summary>
    Local,
}

/// <summary>What an emitter sends out. Lengths are units, angles degrees; lists "over life" hold values at equal steps.</summary>
[HandWritten]
public sealed record ParticleSettings
{
    public ParticleShape Shape { get; init; }

    /// <summary>Each particle takes one: six or eight hexadecimal digits.</summary>
    public string[] Colors { get; init; } = ["ffffff"];

    /// <summary>The colours are taken from the thing that was hit, when there is one.</summary>
    public bool TargetColors { get; init; }

    /// <summary>Colours over a particle's lifetime, replacing its own.</summary>
    public string[] ColorOverLife { get; init; } = [];

    public float Duration { get; init; } = 1;
    public bool Loop { get; init; }
    public float Delay { get; init; }

    /// <summary>Particles sent out at once, at the start of each round.</summary>
    public int Burst { get; init; }

    /// <summary>Particles per second while the emitter plays.</summary>
    public float Rate { get; init; }

    /// <summary>Seconds of stream that are already under way at the start.</summary>
    public float Warmup { get; init; }

    /// <summary>The most that live at once.</summary>
    public int Max { get; init; } = 256;

    /// <summary>Seconds.</summary>
    public FloatRange Life { get; init; } = 1;

    /// <summary>Units per second.</summary>
    public FloatRange Speed { get; init; } = 1;

    /// <summary>The middle of the directions taken; 0 is forwards, 90 up.</summary>
    public float Angle { get; init; } = 90;

    public float Spread { get; init; } = 360;

    /// <summary>Directions lead away from the emitter's middle instead; a negative speed leads to it.</summary>
    public bool Outward { get; init; }

    /// <summary>Particles begin within this circle.</summary>
    public float Radius { get; init; }

    /// <summary>Or within this rectangle around the emitter.</summary>
    public Vector2 Area { get; init; }

    /// <summary>Only the rim of the circle.</summary>
    public bool Rim { get; init; }

    public FloatRange Size { get; init; } = 0.1f;
    public float[] SizeOverLife { get; init; } = [];
    public float[] AlphaOverLife { get; init; } = [];

    /// <summary>How many times longer than wide.</summary>
    public float Stretch { get; init; } = 1;

    public FloatRange Rotation { get; init; } = new(0, 360);

    /// <summary>Degrees per second.</summary>
    public FloatRange Spin { get; init; }

    /// <summary>1 is normal gravity.</summary>
    public float Gravity { get; init; }

    /// <summary>The fraction of speed lost in a second, as a rate: 1 leaves a third.</summary>
    public float Drag { get; init; }

    /// <summary>Units per second by which particles drift to and fro.</summary>
    public float Sway { get; init; }

    /// <summary>The height, relative to the emitter, at which particles bounce; null for no floor.</summary>
    public float? Floor { get; init; }

    /// <summary>Uses additive blending.</summary>
    public bool Light { get; init; }

    /// <summary>Particles move with the emitter.</summary>
    public bool Attached { get; init; }

    public ParticleScaling Scaling { get; init; }
    public int Seed { get; init; }
}
