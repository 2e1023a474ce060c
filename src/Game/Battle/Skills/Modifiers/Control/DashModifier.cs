namespace Vitrail.Battle;

/// <summary>The push of a stagger, without its state and without interrupting the target.</summary>
public sealed class DashModifier(DashInfo info, ModifierContext context) : StaggerModifier(info, context)
{
    protected override bool ShouldInterruptTargetSkill => false;
    protected override bool ShouldPlayAnimation { get; } = info.EnableAnim;
}
