namespace Vitrail.Battle;

/// <summary>A projectile whose hits apply their Damaged modifiers even when the target loses no health.</summary>
public class ImpactAction() : CastProjectileAction(ActionType.Impact);
