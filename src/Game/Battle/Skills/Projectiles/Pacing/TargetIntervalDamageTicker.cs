/*
 * Paces hits with a separate HitClock per target, made at first contact. Update advances the known
 * clocks, and Tick then keeps the targets whose clock fires, so Update has to run first in each
 * step.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Hits each target at first contact and then on the target's own clock, which also runs while it is out of contact.</summary>
public sealed class TargetIntervalDamageTicker(float interval, int maxHitCount) : DamageTicker
{
    private readonly Dictionary<object, HitClock> clockByTarget = [];
    private float lastDt;
    private int hitCountSoFar;

    public bool IsMaxHitCountReached => hitCountSoFar >= maxHitCount;

    public void Update(float dt)
    {
        lastDt = dt;
        foreach (var clock in clockByTarget.Values)
            clock.Update(dt);
    }

    public void Tick(List<Character> characters, List<ProjectileComponent> projectiles)
    {
        KeepDue(characters, maxHitCount - hitCountSoFar);
        hitCountSoFar += characters.Count;
        // Projectiles don't count as hits and are only held back when the maximum is below 1.
        KeepDue(projectiles, maxHitCount < 1 ? 0 : int.MaxValue);
    }

    private void KeepDue<T>(List<T> targets, int limit)
        where T : class
    {
        var kept = 0;
        // Moves kept targets to the front in place. The loop stops at the limit before asking
        // further clocks, so targets cut off there remain due.
        for (var i = 0; i < targets.Count && kept < limit; i++)
            if (ClockOf(targets[i]).TryFire())
                targets[kept++] = targets[i];
        targets.RemoveRange(kept, targets.Count - kept);
    }

    private HitClock ClockOf(object target)
    {
        if (clockByTarget.TryGetValue(target, out var clock))
            return clock;
        clock = clockByTarget[target] = new(interval);
        // This clock missed the current step's Update, so it catches up. With an interval of 1 and
        // steps of 0.25, the second hit comes three steps after the first.
        clock.Update(lastDt);
        return clock;
    }
}
