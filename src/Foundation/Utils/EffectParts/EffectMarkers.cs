namespace Vitrail.Foundation;

/// <summary>Marks the template of a weapon trail.</summary>
public sealed class WeaponTrailContainer : Component;

public sealed class ParticleRenderer;
