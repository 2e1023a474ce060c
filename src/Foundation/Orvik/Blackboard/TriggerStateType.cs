namespace Orvik;

/// <summary>Why a trigger of the blackboard fires; triggers may wait for several at once.</summary>
[Flags]
public enum TriggerStateType : long
{
    ValueAdded = 1,
    ValueRemoved = 16,
    ValueChanged = 256,
    TriggerAdded = 4096,
}
