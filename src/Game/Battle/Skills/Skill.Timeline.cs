namespace Vitrail.Battle;

public abstract partial class Skill
{
    private readonly StepList<BaseEvent> pendingEventFrames = new();

    /// <summary>The phases that haven't begun.</summary>
    private readonly Queue<List<BaseEvent>> pendingEventFramesByPhases = [];
    private readonly Dictionary<BaseEvent, float> offsetByEvent = [];
    private double phaseElapsed;

    /// <summary>What may still fire in this phase.</summary>
    public IReadOnlyList<BaseEvent> PendingEventFrames => pendingEventFrames.Items;

    /// <summary>Seconds since the phase began, pauses not counted.</summary>
    protected float PhaseElapsed => (float)phaseElapsed;

    /// <summary>Phases are filled in order: an event that is further ahead than the next new phase is dropped.</summary>
    public virtual void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        if (skillEvent == null)
            throw new ArgumentNullException(nameof(skillEvent), "Event frame is null");
        if (phase >= pendingEventFramesByPhases.Count)
            pendingEventFramesByPhases.Enqueue([]);
        pendingEventFramesByPhases.ElementAtOrDefault(phase)?.Add(skillEvent);
    }

    public void AddPendingEventFrame(BaseEvent skillEvent) => pendingEventFrames.Add(skillEvent);

    /// <summary>Lets an event fire some seconds later than its frame.</summary>
    public void OffsetEvent(BaseEvent skillEvent, float seconds) => offsetByEvent[skillEvent] = seconds;

    /// <summary>What hasn't fired in the old phase never will.</summary>
    public void SwitchToNextPhase()
    {
        if (!pendingEventFramesByPhases.TryDequeue(out var next))
            return;
        phaseElapsed = 0;
        pendingEventFrames.Clear();
        next.ForEach(pendingEventFrames.Add);
        OnPhaseSwitched();
    }

    /// <summary>Fires the timed events that are due, the last in the list first.</summary>
    public void TriggerEventFrame()
    {
        foreach (var skillEvent in pendingEventFrames.Backward())
        {
            if (IsInterrupted)
                return;
            if (skillEvent.trigger is not TimelineTrigger trigger || !IsDue(skillEvent, trigger))
                continue;
            pendingEventFrames.Remove(skillEvent);
            Trigger(skillEvent);
        }
    }

    /// <summary>Fires the events that wait for an id. They continue waiting.</summary>
    public void TriggerEventWithId(int eventId, TemplateArgs? templateArgs = null)
    {
        foreach (var skillEvent in pendingEventFrames.Backward())
            if (skillEvent.trigger is EventBasedTrigger trigger && trigger.id == eventId)
                Trigger(skillEvent, templateArgs);
    }

    /// <summary>Executes an event's action. A failure is logged and the timeline continues.</summary>
    public void Trigger(BaseEvent skillEvent, TemplateArgs? templateArgs = null)
    {
        try
        {
            // An interrupted skill would never update or clean up what it started.
            if (IsInterrupted || !IsEventTriggerable(skillEvent))
                return;
            if (skillEvent.action.ShowActionType() is ActionType.CastProjectile or ActionType.Impact)
                projectiles.AddRange(LaunchProjectiles(skillEvent));
            else
                StartElement(skillEvent, templateArgs);
        }
        catch (Exception error)
        {
            var text =
                $"Error trigger event of skill id {config.ShowSkillId()}\nAction:: {skillEvent.action?.actionType}, Trigger:: {skillEvent.trigger?.triggerType}\n";
            DLog.LogException(new InvalidOperationException(text, error));
        }
    }

    /// <summary>The events of a phase that has not begun; 0 is the next one.</summary>
    protected IReadOnlyList<BaseEvent> QueuedPhase(int index) => pendingEventFramesByPhases.ElementAtOrDefault(index) ?? [];

    private void StartElement(BaseEvent skillEvent, TemplateArgs? templateArgs)
    {
        var element = loopableElementFactory.Produce(
            Caster,
            this,
            config.ShowSkillId(),
            skillEvent,
            config.ShowSkillCastingSource(),
            templateArgs
        );
        if (element == null)
            return;
        if (element is ModifierLoopable { Modifier: { } modifier })
            modifiers.Add(modifier);
        loopableElements.AddFirst(element);
        OnLoopableElementProduction(skillEvent, element);
    }

    private bool IsDue(BaseEvent skillEvent, TimelineTrigger trigger)
    {
        var due = trigger.ShowScaledFrameInSeconds() / config.AttackSpeed + offsetByEvent.GetValueOrDefault(skillEvent);
        return (trigger.relative ? phaseElapsed : elapsed) >= due;
    }
}
