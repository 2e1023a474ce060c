namespace Vitrail.Battle.AI;

public sealed class AIBlackboard : IBlackboard
{
    /// <summary>For each type T a dictionary from key to T, so that numbers are never boxed. Most nodes never need one.</summary>
    private Dictionary<Type, object>? valuesByType;

    public void SetValue<T>(T value, string key)
    {
        valuesByType ??= [];
        if (!valuesByType.TryGetValue(typeof(T), out var values))
            valuesByType[typeof(T)] = values = new Dictionary<string, T>();
        ((Dictionary<string, T>)values)[key] = value;
    }

    public T? GetValue<T>(string key) =>
        valuesByType != null
        && valuesByType.TryGetValue(typeof(T), out var values)
        && ((Dictionary<string, T>)values).TryGetValue(key, out var value)
            ? value
            : default;

    public void Clear() => valuesByType = null;
}
