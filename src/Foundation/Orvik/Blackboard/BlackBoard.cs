namespace Orvik;

/// <summary>Named values of any type. Triggers fire when the values that they watch are written or removed.</summary>
public sealed class BlackBoard
{
    private readonly Lock entryLock = new();
    private readonly Dictionary<string, object?> intelligence = [];
    private readonly Dictionary<string, List<Trigger>> triggers = [];

    /// <summary>The value of a name, or null. Reads take no lock; see <see cref="AtomicOperateOnEntry"/>.</summary>
    public object? GetEntry(string name) => intelligence.GetValueOrDefault(name);

    public T? GetEntry<T>(string name) => GetEntry(name) is { } value ? (T)value : default;

    public void SetEntry<T>(string name, T value)
    {
        lock (entryLock)
        {
            var cause = intelligence.ContainsKey(name) ? TriggerStateType.ValueChanged : TriggerStateType.ValueAdded;
            intelligence[name] = value;
            Fire(name, cause);
        }
    }

    public void RemoveEntry(string name)
    {
        lock (entryLock)
        {
            intelligence.Remove(name);
            Fire(name, TriggerStateType.ValueRemoved);
        }
    }

    /// <summary>Lets a trigger watch its names.</summary>
    /// <param name="evaluateNow">Fires it immediately, regardless of the values.</param>
    public void AddTrigger(Trigger trigger, bool evaluateNow = false)
    {
        lock (entryLock)
        {
            trigger.BlackBoard = this;
            foreach (var name in trigger.WorldPropertiesMonitored)
            {
                if (!triggers.TryGetValue(name, out var watching))
                    triggers.Add(name, watching = []);
                watching.Add(trigger);
            }
            if (evaluateNow && !trigger.IsFired)
                trigger.Fire(TriggerStateType.TriggerAdded);
        }
    }

    public void RemoveTrigger(Trigger trigger)
    {
        lock (entryLock)
            foreach (var name in trigger.WorldPropertiesMonitored)
                triggers[name].Remove(trigger);
    }

    /// <summary>Makes several reads and writes one step for other threads.</summary>
    public void AtomicOperateOnEntry(Action<BlackBoard> operation)
    {
        lock (entryLock)
            operation(this);
    }

    /// <summary>Removes all values and triggers.</summary>
    public void ClearEntry()
    {
        lock (entryLock)
        {
            intelligence.Clear();
            triggers.Clear();
        }
    }

    /// <summary>The triggers that watch a name.</summary>
    public List<Trigger> TriggerList(string name) => triggers[name];

    private void Fire(string name, TriggerStateType cause)
    {
        if (!triggers.TryGetValue(name, out var watching))
            return;
        // A copy, because triggers may leave when they have fired. One that writes what it watches isn't fired again.
        foreach (var trigger in watching.ToArray())
            if (!trigger.IsFired)
                trigger.Fire(cause);
    }
}
