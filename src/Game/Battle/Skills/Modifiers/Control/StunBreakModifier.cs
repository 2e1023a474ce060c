/*
 * Checks the carrier's input on each update and, for each press or flick that counts, lowers the
 * target's ExtraStunDuration stat and shakes the carrier. StunModifier attaches this to heroes and
 * reads the same stat, which is how the input shortens the stun.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Lets a stunned player shorten the stun by mashing the attack button or flicking the joystick.</summary>
public sealed class StunBreakModifier(StunBreakInfo info, ModifierContext context) : BaseModifier(info, context, info.Config.duration)
{
    private readonly StunBreakModifierConfig config = info.Config;
    private VibrateModifier? vibrateModifier;

    // Starts false, so a button that is already held does not count.
    private bool wasAttackReleased;

    public override bool IsBuff => true;

    protected override void OnDelayedAttachAsMain() => UndoOnExit(StopVibration);

    protected override void OnUpdate(float dt)
    {
        var input = Carrier.UserInput;
        // A press counts only if the button was up at the previous update, so holding it counts
        // once. That is why wasAttackReleased is updated after this check.
        if (config.pressAttackButton ? input.IsInputAttack() && wasAttackReleased : input.IsJoyStickDirectionJustChanged())
            DecreaseStunDuration();
        wasAttackReleased = !input.IsInputAttack();
    }

    private void DecreaseStunDuration()
    {
        ChangeStats(FindTargetStats(StatsType.ExtraStunDuration), -config.reduction);
        var shake = new VibrateModifierConfig
        {
            xAmplitude = config.vibrate.xAmplitude,
            frequency = config.vibrate.frequency,
            duration = config.vibrate.duration,
            shouldDecay = config.vibrate.shouldDecay,
            decayConstant = config.vibrate.decayConstant,
        };
        // Each counted input starts a new shake, and the field holds the newest, which
        // StopVibration removes.
        vibrateModifier = new(new(shake), Context);
        Carrier.AddModifier(vibrateModifier);
    }

    private void StopVibration()
    {
        if (vibrateModifier != null)
            Carrier.RemoveModifier(vibrateModifier);
    }
}
