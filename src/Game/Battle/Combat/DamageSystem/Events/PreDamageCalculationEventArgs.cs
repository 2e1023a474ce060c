/*
 * Hands listeners the caster, the target and the source history of a hit, all set at construction.
 */
namespace Vitrail.Battle;

public sealed class PreDamageCalculationEventArgs(Entity caster, Entity target, DamageFromAttack.SourceHistory dmgSourceHistory) : EventArgs
{
    public Entity Caster { get; } = caster;
    public Entity Target { get; } = target;
    public DamageFromAttack.SourceHistory DmgSourceHistory { get; } = dmgSourceHistory;
}
