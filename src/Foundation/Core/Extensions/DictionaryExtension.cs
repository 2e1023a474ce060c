namespace Vitrail.Foundation;

public static class DictionaryExtension
{
    /// <summary>The value for a key, created on first access.</summary>
    public static TValue GetOrAdd<TKey, TValue>(this Dictionary<TKey, TValue> values, TKey key)
        where TKey : notnull
        where TValue : class, new()
    {
        if (!values.TryGetValue(key, out var value))
            values[key] = value = new();
        return value;
    }
}
