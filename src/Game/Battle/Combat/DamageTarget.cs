namespace Vitrail.Battle;

/// <summary>Whom a hit has struck.</summary>
public sealed record DamageTarget(Entity Target, bool Crit);
