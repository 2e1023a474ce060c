/*
 * Pairs the caster of a hit with the target immune to it.
 */
namespace Vitrail.Battle;

public sealed class EntityImmuneToHitEventArgs(Entity caster, Entity target) : EventArgs
{
    public Entity Caster { get; } = caster;
    public Entity Target { get; } = target;
}
