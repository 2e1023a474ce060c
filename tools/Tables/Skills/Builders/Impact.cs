namespace Vitrail.Tables;

/// <summary>
/// What a hit does besides its damage. The feel of all fights is tuned in the four presets; a skill varies only the
/// victim's reaction. The damage system adds the victim's flash and the sound of its material.
/// </summary>
/// <param name="HitStop">Seconds for which caster and victim stand still.</param>
/// <param name="Shake">Units by which the camera gives.</param>
/// <param name="Weight">Only lighter victims react; see <see cref="MonsterSpec.Weight"/>.</param>
public sealed record Impact(double HitStop, string? Shards, double Shake, string? Sound, WeightLevel Weight, Func<WeightLevel, BaseModifierConfig>? Reaction)
{
    public static readonly Impact Light = new(0.04, "Hit", 0, null, WeightLevel.Medium_3, Reactions.Stagger(distance: 0.35, seconds: 0.36, isHard: false));
    public static readonly Impact Heavy = new(0.08, "HitHeavy", 0.1, "LandHeavy1", WeightLevel.Heavy, Reactions.Stagger(distance: 0.9, seconds: 0.6, isHard: true));
    public static readonly Impact Launch = new(0.08, "HitLaunch", 0.1, "HitCritical1", WeightLevel.Medium_5, Reactions.Launch(height: 2.7));
    public static readonly Impact Blast = new(0.13, "HitBlast", 0.24, "HitCritical2", WeightLevel.Super, Reactions.Blast(distance: 4.5));

    /// <summary>Damage alone, for zones and auras.</summary>
    public static readonly Impact None = new(0, null, 0, null, WeightLevel.Light, null);

    /// <summary>Shows shards, but stops neither side.</summary>
    public static readonly Impact Graze = None with { Shards = "Hit" };

    private BaseModifierConfig[] Extras { get; init; } = [];

    public Impact Pushing(double distance) => this with { Reaction = Reactions.Stagger(distance, seconds: 0.6, isHard: true) };

    /// <summary>Throws the victim off its feet, away from the caster on either side.</summary>
    public Impact KnockingDown(double distance = 1.6) => this with { Reaction = Reactions.Knockdown(distance) };

    /// <summary>Drives a victim in the air to the ground.</summary>
    public Impact Slamming() => this with { Reaction = Reactions.Slam() };

    public Impact Stunning(double seconds) => this with { Reaction = Reactions.Stun(seconds) };

    /// <summary>Holds the victim where it stands, with an effect at its feet.</summary>
    public Impact Binding(float seconds, string effect) =>
        this with { Reaction = weight => new ShackleModifierConfig { weightLevel = $"{weight}", durationInSeconds = seconds }.Showing(effect, seconds) };

    /// <summary>Adds modifiers for the victim, such as bleeding or slowness.</summary>
    public Impact Plus(params BaseModifierConfig[] modifiers) => this with { Extras = [.. Extras, .. modifiers] };

    public IEnumerable<BaseModifierConfig> Modifiers()
    {
        var stop = Units.Number(HitStop * Units.FramesPerSecond);
        if (stop > 0) yield return new LockFrameModifierConfig { durationInFramesForCaster = stop, durationInFramesForTarget = stop };
        if (Shards != null) yield return new ImpactVfxModifierConfig { vfxTemplatePath = AssetPaths.Effect(Shards), timeToLiveInSeconds = 1 };
        if (Shake > 0) yield return new CameraShakeFxConfig { strength = Units.Point(Shake, Shake * 0.6), duration = Units.Number(0.12 + Shake / 2), vibrato = 24, smoothness = 0.1f, randomness = 0.1f };
        if (Sound != null) yield return new SfxModifierConfig { interval = 0.08f, audioClips = [new() { audioPath = AssetPaths.Sound(Sound), volume = 0.7f }] };
        if (Reaction != null) yield return Reaction(Weight);
        foreach (var extra in Extras) yield return extra;
    }
}
