namespace Vitrail.Battle;

/// <summary>One entry of a skill's timeline: when something happens, and what. All casts of a skill share it.</summary>
public class BaseEvent
{
    public bool enable = true;

    /// <summary>A label for authors; some skill classes find their events by it.</summary>
    public string tag = "";
    public BaseTrigger trigger = new TimelineTrigger();
    public BaseAction action = new CastProjectileAction();
}
