namespace Vitrail.Battle;

/// <summary>Moves one projectile.</summary>
public interface Trajectory
{
    /// <summary>A unit vector, or zero at rest. Shields and destroy effects read it.</summary>
    Vector2 Direction { get; }

    /// <param name="dt">Already multiplied by the caster's time scale.</param>
    void Update(float dt);
}
