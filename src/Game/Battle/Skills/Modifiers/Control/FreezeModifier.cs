/*
 * Starts a frame lock on the caster and one on the target, each with its own delay and duration,
 * and ends its lifetime once both have finished. A hit or another modifier can break it earlier
 * through the undo, which cancels the target's lock.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A hit stop as a crowd-control state; stronger control breaks it, and hits may.</summary>
public sealed class FreezeModifier(FreezeInfo info, ModifierContext context)
    : BaseModifier(info, context, new DurationBasedLifetime(info.TotalDuration, manuallyControlEnd: true))
{
    private readonly FreezeInfo info = info;
    private int runningLocks = 2;

    public override string Name => $"{Type}({ShowAttachType()})";
    public override bool IsBuff => false;

    public override void OnOtherModifierInterrupt(Modifier other) => Undo();

    public override void OnTargetBeHit(Skill sourceSkill, Character caster)
    {
        // Further hits of the skill that brought the freeze do not break it.
        if (info.CancelByHitTarget && !IsSourceSkill(sourceSkill))
            Break();
    }

    public override void OnModifierHitTarget(Modifier modifier, Character target, int damage)
    {
        if (info.CancelByHitTarget)
            Break();
    }

    protected override void OnDelayedAttachAsMain()
    {
        // The caster's lock always runs to its own end.
        FrameLock.Start(Context.Caster, info.DelayForCaster, info.DurationForCaster, OnLockFinished);
        UndoOnExit(FrameLock.Start(Context.Target, info.DelayForTarget, info.DurationForTarget, OnLockFinished)!.Cancel);
    }

    private void OnLockFinished()
    {
        if (--runningLocks == 0)
            Lifetime.End();
    }

    private void Break()
    {
        // The lifetime is ended directly, because the caster's lock may still be running and the
        // countdown would wait for it.
        Undo();
        Lifetime.End();
    }
}
