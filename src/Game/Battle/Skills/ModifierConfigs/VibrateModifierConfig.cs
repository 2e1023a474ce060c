namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Shakes the carrier's body.</summary>
public class VibrateModifierConfig() : BaseModifierConfig(ModifierType.Vibrate)
{
    /// <summary>Units to each side.</summary>
    public float xAmplitude;

    /// <summary>Turns a second.</summary>
    public int frequency;
    public float duration;
    public bool shouldDecay;
    public float decayConstant;
}
