namespace Vitrail.Battle;

/// <summary>Raises an event id whenever the caster has gone some way.</summary>
public class DistanceTrackerAction() : BaseAction(ActionType.DistanceTracker)
{
    /// <summary>When the tracking stops, counted from the start of the skill.</summary>
    public int endFrame;
    public float distance = 3;
    public int eventId = -1;
}
