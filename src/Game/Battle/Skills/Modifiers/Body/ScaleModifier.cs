/*
 * Turns both modes into one difference, which is added to the target's scale on attach and
 * subtracted on exit.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Sets or adds to the size of the target.</summary>
public sealed class ScaleModifier(ScaleInfo info, ModifierContext context) : BaseModifier(info, context, info.Config.duration)
{
    private readonly ScaleModifierConfig config = info.Config;

    public override bool IsBuff => true;

    protected override void OnDelayedAttachAsMain()
    {
        var movement = TargetMovement;
        // Assigning 2 at a scale of 1.5 gives 0.5. Undoing by difference keeps changes that others
        // make to the scale meanwhile.
        var increase = config.ShowMode() switch
        {
            ScaleModifierConfig.Mode.Increment => config.scaleValue,
            ScaleModifierConfig.Mode.Assignment => config.scaleValue - movement.Scale,
            var mode => throw new InvalidOperationException($"Missing logic to handle scale mode of {mode}"),
        };
        movement.Scale += increase;
        UndoOnExit(() => movement.Scale -= increase);
    }
}
