namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Lets a stunned player shorten the stun by mashing.</summary>
public class StunBreakModifierConfig() : BaseModifierConfig(ModifierType.StunBreak)
{
    /// <summary>How long mashing counts.</summary>
    public float duration;

    /// <summary>Seconds off the stun for each input.</summary>
    public float reduction;
    public VibrateModifierConfig vibrate = new();

    /// <summary>Counts presses of the attack button instead of turns of the joystick.</summary>
    public bool pressAttackButton;
}
