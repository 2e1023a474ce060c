namespace Vitrail.Battle;

/// <summary>Lets a behaviour tree control a fighter.</summary>
/// <param name="aiTag">Names the tree.</param>
/// <param name="aggressiveValue">0 is patient, 1 attacks whenever it can.</param>
public sealed class AIComponent(string aiTag, float aggressiveValue) : PromiseComponent
{
    private bool enable = true;

    public string AITag { get; } = aiTag;
    public float AggressiveValue { get; } = aggressiveValue;

    /// <summary>Off for a hero that a player controls.</summary>
    public bool manualEnable { get; set; }

    public bool Enable => manualEnable && enable;

    /// <summary>The fighter doesn't wait for its tree.</summary>
    public Promise GetCreationPromise() => Promise.Resolved();

    public void SetEnable(bool value) => enable = value;
}
