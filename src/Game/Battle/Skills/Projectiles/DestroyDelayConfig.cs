namespace Vitrail.Battle;

/// <summary>Keeps a part of a projectile for a while when the projectile itself is gone.</summary>
public sealed class DestroyDelayConfig : Component
{
    /// <summary>Seconds.</summary>
    public float delay;
}
