namespace Vitrail.Battle;

/// <summary>The events of one phase of a skill.</summary>
public class EventCollection
{
    public List<BaseEvent> events = [];

    /// <summary>Part of the format but without effect: each trigger says whether it is relative.</summary>
    public bool isRelative;

    public List<BaseEvent> FindEvents(ActionType type) => events.FindAll(each => each.action.ShowActionType() == type);

    public List<BaseEvent> FindEvents(TriggerType type, int eventId) =>
        events.FindAll(each =>
            each.trigger.ShowTriggerType() == type && each.trigger is EventBasedTrigger trigger && trigger.id == eventId
        );

    /// <summary>The nearest earlier event with the same kind of action; null if there is none.</summary>
    public BaseEvent? FindUpperEvent(BaseEvent skillEvent) => EventsLike(skillEvent).TakeWhile(each => each != skillEvent).LastOrDefault();

    /// <summary>The nearest later event with the same kind of action; null if there is none.</summary>
    public BaseEvent? FindLowerEvent(BaseEvent skillEvent) =>
        EventsLike(skillEvent).SkipWhile(each => each != skillEvent).ElementAtOrDefault(1);

    private List<BaseEvent> EventsLike(BaseEvent skillEvent) => FindEvents(skillEvent.action.ShowActionType());
}
