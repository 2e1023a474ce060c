namespace Vitrail.Battle;

/// <summary>Raises an event id after a time, and again if wanted.</summary>
public class TimerAction() : BaseAction(ActionType.Timer)
{
    /// <summary>The frame of the first call.</summary>
    public int frame;
    public int eventId = -1;
    public bool repeat;

    /// <summary>Frames between two calls.</summary>
    public int interval;

    /// <summary>How many calls follow the first.</summary>
    public int count;
}
