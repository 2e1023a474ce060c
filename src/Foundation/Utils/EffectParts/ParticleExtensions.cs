namespace Vitrail.Foundation;

/// <summary>Makes particle effects larger or smaller permanently.</summary>
public static class ParticleExtensions
{
    /// <summary>The particles fly faster and farther; emitters below also move away.</summary>
    public static void Scale(this ParticleEmitter particles, float scale, bool includeChildren = false)
    {
        particles.Scale(scale);
        foreach (var below in includeChildren ? Below(particles) : [])
        {
            below.Scale(scale);
            below.Transform.LocalPosition *= scale;
        }
    }

    /// <summary>The emitter's own object grows, and its particles with it.</summary>
    public static void ScaleByTransform(this ParticleEmitter particles, float scale, bool includeChildren = false)
    {
        foreach (var each in includeChildren ? [particles, .. Below(particles)] : new[] { particles })
        {
            each.Scaling = ParticleScaling.Local;
            each.Transform.LocalScale *= scale;
            each.Gravity *= scale;
        }
    }

    private static IEnumerable<ParticleEmitter> Below(ParticleEmitter particles) =>
        particles.Owner.GetAllInChildren<ParticleEmitter>(includeInactive: true).Where(each => each != particles);
}
