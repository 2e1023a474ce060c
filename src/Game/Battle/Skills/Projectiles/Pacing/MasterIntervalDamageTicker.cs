/*
 * Paces hits with one HitClock shared by all targets. A step in which it doesn't fire empties both
 * lists; otherwise the characters are cut to the hits that remain.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Hits everything in contact on one clock, which starts with the projectile's first step.</summary>
public sealed class MasterIntervalDamageTicker(float interval, int maxHitCount) : DamageTicker
{
    private readonly HitClock clock = new(interval);
    private int hitCountSoFar;

    public bool IsMaxHitCountReached => hitCountSoFar >= maxHitCount;

    public void Update(float dt) => clock.Update(dt);

    public void Tick(List<Character> characters, List<ProjectileComponent> projectiles)
    {
        // TryFire comes first, so the clock advances its state even when nothing is touched.
        if (!clock.TryFire() || maxHitCount < 1)
        {
            characters.Clear();
            projectiles.Clear();
            return;
        }
        // With a maximum of 5, 3 hits so far and 4 characters, the first 2 stay. Projectiles use
        // up no hits.
        var hits = Math.Min(characters.Count, maxHitCount - hitCountSoFar);
        characters.RemoveRange(hits, characters.Count - hits);
        hitCountSoFar += hits;
    }
}
