/*
 * Interrupts and hides the target on attach, then moves it toward the caster on each update.
 */
namespace Vitrail.Battle;

/// <summary>Hides the target and pulls it into the caster.</summary>
public sealed class VanishModifier(VanishInfo info, ModifierContext context) : BaseModifier(info, context, info.Config.durationInSeconds)
{
    private readonly float translationDuration = info.Config.translationDuration;
    private float elapsed;

    public override bool IsBuff => false;

    protected override void OnDelayedAttachAsMain()
    {
        Carrier.InterruptChannelingSkill();
        RaiseFlag(StatsType.Vanish);
        TargetBody.DisableRendererObject();
        UndoOnExit(TargetBody.EnableRendererObject);
    }

    protected override void OnUpdate(float dt)
    {
        if (!IsApplied || IsFinish)
            return;
        elapsed += dt;
        // This is a share of the gap that is left, not of the first one. From translationDuration
        // on it is 1, which keeps the target on the caster; a duration of zero never reaches the
        // division.
        var share = elapsed >= translationDuration ? 1 : elapsed / translationDuration;
        Carrier.DisplaceBy((Caster.Position - Carrier.Position) * share);
    }
}
