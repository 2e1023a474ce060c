/*
 * Interrupts the target's skill, plays the shackle animation and, if configured, keeps placing the
 * target at an offset from the caster.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Binds the target, optionally at a point beside the caster.</summary>
public sealed class ShackleModifier(ShackleInfo info, ModifierContext context) : BaseModifier(info, context, info.Config.durationInSeconds)
{
    private readonly ShackleModifierConfig config = info.Config;

    public override bool IsBuff => false;

    public override void OnDetach(Character target)
    {
        // Read before the base call, after which IsApplied may no longer tell whether the shackle
        // took effect. One that is detached within its delay has no animation to end.
        var wasBound = IsApplied;
        base.OnDetach(target);
        if (wasBound && TargetHealth.IsAlive)
            target.PlayAnimation(AnimationName.IDLE);
    }

    protected override void OnDelayedAttachAsMain()
    {
        Carrier.InterruptChannelingSkill();
        Carrier.PlayAnimation(AnimationName.SHACKLE);
    }

    protected override void OnUpdate(float dt)
    {
        if (IsApplied && !IsFinish && config.followCasterPosition)
            Carrier.SetPosition((Vector2)Caster.Position + Caster.Mirrored(config.offsetPosition));
    }
}
