namespace Vitrail.Battle;

/// <summary>How many targets a fighter has hit without a long pause.</summary>
public sealed class ComboCounterComponent : IComponent
{
    public int comboCounter { get; set; }
    public int highestCombo { get; set; }

    /// <summary>Seconds until the count starts again.</summary>
    public float delayToReset { get; set; }
}
