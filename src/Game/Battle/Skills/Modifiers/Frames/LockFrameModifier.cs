/*
 * Starts one FrameLock for the caster, one for the target and, for a global lock, one for each
 * other entity with skills. The locks report back through OnLockFinished, and the last report ends
 * the lifetime.
 */
namespace Vitrail.Battle;

/// <summary>The hit stop. Its locks release themselves, also when the modifier leaves first.</summary>
public sealed class LockFrameModifier(LockFrameInfo info, ModifierContext context)
    : BaseModifier(info, context, new DurationBasedLifetime(info.TotalDuration, manuallyControlEnd: true))
{
    private readonly LockFrameInfo info = info;
    private int runningLocks;

    public override string Name => $"{Type}({ShowAttachType()})";
    public override bool IsBuff => false;

    protected override void OnDelayedAttachAsMain()
    {
        var others = info.LockGlobally ? FindOthers() : [];
        // Set in full before the first Start, because a lock can finish inside that call. Counting
        // up one by one could reach zero early. With three others the count starts at 5.
        runningLocks = 2 + others.Count;
        FrameLock.Start(Context.Caster, info.DelayForCaster, info.DurationForCaster, OnLockFinished);
        FrameLock.Start(Context.Target, info.DelayForTarget, info.DurationForTarget, OnLockFinished);
        foreach (var other in others)
            FrameLock.Start(other, info.DelayForGlobal, info.DurationForGlobal, OnLockFinished);
    }

    /// <summary>
    /// Leaves out caster and target, which get locks with their own times.
    /// </summary>
    private List<Entity> FindOthers() =>
        [
            .. Context
                .Factory.World.GetEntities(Aspect.All(typeof(SkillComponent)))
                .Where(each => each != Context.Caster && each != Context.Target),
        ];

    private void OnLockFinished()
    {
        if (--runningLocks == 0)
            Lifetime.End();
    }
}
