/*
 * Answers a binding lookup from the values of one signal dispatch.
 */
namespace Vitrail.Contexts;

/// <summary>The values of one dispatch with their declared types.</summary>
internal readonly record struct Payload(Type[] Types, object?[] Values)
{
    public static readonly Payload None = new([], []);

    public bool TryGet(BindingKey key, out object? value)
    {
        value = null;
        if (key.Name != null)
            return false;
        // The first exact type match wins: for Signal<int, int>, the key int yields the first
        // value.
        var index = Array.IndexOf(Types, key.Type);
        if (index < 0)
            return false;
        value = Values[index];
        return true;
    }
}
