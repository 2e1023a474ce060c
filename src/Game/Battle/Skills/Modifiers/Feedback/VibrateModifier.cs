/*
 * Shakes the target's body through a BodyVibration and ends once that reports completion.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

public sealed class VibrateModifier(VibrateInfo info, ModifierContext context)
    : BaseModifier(info, context, new DurationBasedLifetime(info.Config.duration, manuallyControlEnd: true))
{
    private readonly VibrateModifierConfig config = info.Config;
    private BodyVibration? vibration;

    public override bool IsBuff => false;

    /// <summary>
    /// Stops the shake at once on a death instead of letting it run out.
    /// </summary>
    public override void OnCharacterDeath(Character deadCharacter) => Undo();

    protected override void OnDelayedAttachAsMain()
    {
        vibration = new(
            TargetBody.SceneObject!,
            config.xAmplitude,
            config.duration,
            config.frequency,
            config.shouldDecay,
            config.decayConstant
        );
        UndoOnExit(vibration.Stop);
    }

    protected override void OnUpdate(float dt)
    {
        // The lifetime leaves its end to this class, so without this check nothing here would end
        // it. Before the delayed attach vibration is null and the check fails harmlessly.
        if (vibration is { IsCompleted: true })
            Lifetime.End();
    }
}
