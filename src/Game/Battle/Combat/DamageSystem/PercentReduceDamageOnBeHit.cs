namespace Vitrail.Battle;

/// <summary>A chance to reduce each hit on one entity.</summary>
/// <param name="value">The share of the damage that is removed, 0 to 1.</param>
/// <param name="rate">The chance per hit, 0 to 1.</param>
public sealed class PercentReduceDamageOnBeHit(Entity entity, float value, PercentReduceDamageOnBeHit.ReduceType reduceType, float rate)
{
    private readonly long uniqueId = entity.UniqueId;

    /// <summary>How the value combines with the entries before it.</summary>
    public enum ReduceType
    {
        Addition = 0,
        Replace = 1,
    }

    public Entity Entity { get; } = entity;
    public float Value { get; } = value;
    public ReduceType GetReduceType { get; } = reduceType;
    public float Rate { get; } = rate;

    public bool Protects(Entity target) => target.UniqueId == uniqueId;
}
