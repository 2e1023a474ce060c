using System.Runtime.CompilerServices;

namespace Vitrail.Engine;

/// <summary>Queries and operations on a whole effect object.</summary>
public static class Effects
{
    private static readonly RunState<RandomSource> Source = new(() => new(EngineRun.Settings.Seed));

    /// <summary>Sampling walks every triangle, which is too slow for each hit.</summary>
    private static readonly ConditionalWeakTable<SceneObject, Color[]> ColorsByTarget = [];

    private static readonly RunState<bool> Visible = new(() => true);

    /// <summary>While false, effects run but are not drawn.</summary>
    public static bool AreVisible
    {
        get => Visible.Value;
        set => Visible.Value = value;
    }

    /// <summary>Random numbers for visuals only, so that the gameplay sequence is unaffected.</summary>
    internal static RandomSource Random => Source.Value;

    /// <summary>Seconds until everything that does not loop is gone; 0 when all of it loops, and for no effect.</summary>
    public static float GetFxDuration(this SceneObject? effect)
    {
        if (effect == null)
            return 0;
        var max = 0f;
        foreach (var part in effect.GetAllInChildren<EffectPart>(includeInactive: true))
            if (!part.Loop)
                max = MathF.Max(max, part.Length);
        return max;
    }

    /// <summary>Gives an effect's shards the colours of what they break off from.</summary>
    public static void TakeColors(SceneObject effect, SceneObject target)
    {
        foreach (var emitter in effect.GetAllInChildren<ParticleEmitter>(includeInactive: true))
            if (emitter.Settings.TargetColors)
                emitter.SetColors(ColorsByTarget.GetValue(target, static drawn => ColorSampler.Sample(drawn, 5)));
    }
}
