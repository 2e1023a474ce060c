using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Never hits. The projectile can still touch, end by contact and block.</summary>
public sealed class NoneDamageTicker : DamageTicker
{
    public bool IsMaxHitCountReached => false;

    public void Update(float dt) { }

    public void Tick(List<Character> characters, List<ProjectileComponent> projectiles)
    {
        characters.Clear();
        projectiles.Clear();
    }
}
