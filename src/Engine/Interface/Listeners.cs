namespace Vitrail.Engine;

/// <summary>Whoever wants to hear of something. A copied object starts with nobody listening.</summary>
public abstract class Listeners
{
    private Delegate[] all = [];

    /// <summary>How many at the front are the widget's own.</summary>
    private int own;

    public bool Any => all.Length > 0;

    /// <summary>Removes everybody; a widget still answers by itself.</summary>
    public void Clear() => all = all[..own];

    protected void AddListener(Delegate listener) => all = [.. all, listener];

    protected void AddBuiltInListener(Delegate answer)
    {
        all = [.. all[..own], answer, .. all[own..]];
        own++;
    }

    /// <summary>Takes off the latest of equal listeners; one that never listened is passed over.</summary>
    protected void RemoveListener(Delegate listener)
    {
        var index = Array.LastIndexOf(all, listener);
        if (index >= own)
            all = [.. all[..index], .. all[(index + 1)..]];
    }

    /// <summary>Those who listen now, in the order in which they came; listeners may come and go meanwhile.</summary>
    protected ReadOnlySpan<Delegate> Snapshot => all;
}

/// <summary>
/// Listeners that are handed a value; those who don't need it leave it out. Use it like an event:
/// <c>button.Clicked += Close</c>. Unlike an event it can be replaced, emptied and raised from outside.
/// </summary>
public sealed class Listeners<T> : Listeners
{
    public void Add(Action<T> listener) => AddListener(listener);

    public void Add(Action listener) => AddListener(listener);

    public void Remove(Action<T> listener) => RemoveListener(listener);

    public void Remove(Action listener) => RemoveListener(listener);

    /// <summary>How a widget itself answers: before the others, and also when those are replaced.</summary>
    internal void AddBuiltIn(Action<T> answer) => AddBuiltInListener(answer);

    internal void AddBuiltIn(Action answer) => AddBuiltInListener(answer);

    /// <summary>Replaces all listeners by one.</summary>
    public void Set(Action<T> listener)
    {
        Clear();
        Add(listener);
    }

    public void Set(Action listener)
    {
        Clear();
        Add(listener);
    }

    /// <summary>Calls everybody in turn; one that throws is logged and holds up nobody.</summary>
    public void Raise(T value)
    {
        foreach (var listener in Snapshot)
        {
            try
            {
                if (listener is Action plain)
                    plain();
                else
                    ((Action<T>)listener)(value);
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
    }

    public static Listeners<T> operator +(Listeners<T> listeners, Action<T> listener)
    {
        listeners.Add(listener);
        return listeners;
    }

    public static Listeners<T> operator +(Listeners<T> listeners, Action listener)
    {
        listeners.Add(listener);
        return listeners;
    }

    public static Listeners<T> operator -(Listeners<T> listeners, Action<T> listener)
    {
        listeners.Remove(listener);
        return listeners;
    }

    public static Listeners<T> operator -(Listeners<T> listeners, Action listener)
    {
        listeners.Remove(listener);
        return listeners;
    }
}
