/*
 * Draws one id from the action's list on construction and triggers it on the skill.
 */
namespace Vitrail.Battle;

/// <summary>Fires one of several events.</summary>
public sealed class EventRandom : ImmediatelyFinishedLoopable
{
    public EventRandom(EventRandomAction action, Skill skill) =>
        skill.TriggerEventWithId(action.eventList[SharedRandom.Range(0, action.eventList.Count)]);
}
