namespace Vitrail.Battle;

/// <summary>On the effects of gates: how long they take, in seconds.</summary>
public sealed class GateOpeningOrClosingDuration : Component
{
    public float duration;

    /// <summary>When the closed gate itself is seen again.</summary>
    public float waitTimeToShowIdleGate;
}
