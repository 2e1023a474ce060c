namespace Orvik;

/// <summary>Reacts to changes of some named values of a blackboard, if its condition holds.</summary>
public class Trigger(params string[] propertyNames)
{
    /// <summary>Raised after the trigger's own reaction.</summary>
    public event Action<Trigger>? OnFire;

    /// <summary>The blackboard that the trigger was last added to.</summary>
    public BlackBoard? BlackBoard { get; internal set; }

    /// <summary>Why the trigger fired last.</summary>
    public TriggerStateType TriggerStateType { get; private set; }

    public IReadOnlyList<string> WorldPropertiesMonitored { get; } = [.. propertyNames];

    /// <summary>Is firing at this moment.</summary>
    public bool IsFired { get; private set; }

    public void RemoveThisTrigger() => BlackBoard?.RemoveTrigger(this);

    internal void Fire(TriggerStateType cause)
    {
        TriggerStateType = cause;
        IsFired = true;
        if (CheckConditionToFire())
        {
            CalledOnFire(cause);
            OnFire?.Invoke(this);
        }
        IsFired = false;
    }

    protected virtual void CalledOnFire(TriggerStateType cause) { }

    protected virtual bool CheckConditionToFire() => true;
}

/// <summary>A trigger put together from two functions.</summary>
public class TriggerMultiCondition(
    Func<BlackBoard, TriggerStateType, bool> condition,
    Action<TriggerStateType>? onFire = null,
    params string[] names
) : Trigger(names)
{
    protected override bool CheckConditionToFire() => condition(BlackBoard!, TriggerStateType);

    protected override void CalledOnFire(TriggerStateType cause) => onFire?.Invoke(cause);
}

/// <summary>A trigger for one name.</summary>
public sealed class SimpleTrigger(string name, Func<BlackBoard, TriggerStateType, bool> condition, Action<TriggerStateType>? onFire = null)
    : TriggerMultiCondition(condition, onFire, name);
