namespace Vitrail.Battle.AI;

/// <summary>Shifts a parameter for less aggressive trees: fully at aggressiveness 0, not at all at 1.</summary>
[WritableMembersOnly]
public sealed class AggressiveConfig
{
    [BeginGroup(hideWhileOff: true)]
    public bool enable;

    [EndGroup]
    public float influencyValue;

    public bool Enable
    {
        get => enable;
        set => enable = value;
    }

    public float GetInfluencyValue(float aggressiveValue) => enable ? (1 - Math.Clamp(aggressiveValue, 0, 1)) * influencyValue : 0;
}
