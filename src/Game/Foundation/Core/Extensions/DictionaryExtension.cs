namespace Vitrail.Foundation;

public static class DictionaryExtension
{
    /// <summary>The value of a key, made when it is asked for the first time.</summary>
    public static TValue GetOrAdd<TValue>(this Dictionary<int, TValue> values, int key) where TValue : class, new()
    {
        if (!values.TryGetValue(key, out var value)) values[key] = value = new();
        return value;
    }
}
