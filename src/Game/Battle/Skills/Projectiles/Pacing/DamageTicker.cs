using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Decides which of the things that a projectile touches it hits in a step.</summary>
public interface DamageTicker
{
    /// <summary>Only hits on characters count.</summary>
    bool IsMaxHitCountReached { get; }

    void Update(float dt);

    /// <summary>Removes from both lists what is not hit now.</summary>
    void Tick(List<Character> characters, List<ProjectileComponent> projectiles);
}
