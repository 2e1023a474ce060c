namespace Vitrail.Battle;

/// <summary>What fires an event of a skill.</summary>
public enum TriggerType
{
    Frame = 0,
    Event = 1,
    Manual = 2,
}
