namespace Vitrail.Battle;

public sealed class EntityBeHitEventArgs(
    Entity caster,
    Entity target,
    float healthDrop,
    float damage,
    bool isCritical,
    bool triggerHud = false
) : EventArgs
{
    public Entity Caster { get; } = caster;
    public Entity Target { get; } = target;

    /// <summary>The health actually lost in the summary event; equal to <see cref="Damage"/> in the per-hit event.</summary>
    public float HealthDrop { get; } = healthDrop;
    public float Damage { get; } = damage;

    /// <summary>This hit, or an earlier one on the target in the same step, was critical.</summary>
    public bool IsCritical { get; } = isCritical;
    public bool TriggerHud { get; } = triggerHud;
}
