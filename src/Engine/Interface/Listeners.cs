namespace Vitrail.Engine;

/// <summary>A list of event listeners. A copied object starts with none.</summary>
public abstract class Listeners
{
    private Delegate[] all = [];

    /// <summary>The number of built-in listeners at the front.</summary>
    private int own;

    public bool Any => all.Length > 0;

    /// <summary>Removes all listeners except the widget's built-in ones.</summary>
    public void Clear() => all = all[..own];

    protected void AddListener(Delegate listener) => all = [.. all, listener];

    protected void AddBuiltInListener(Delegate answer)
    {
        all = [.. all[..own], answer, .. all[own..]];
        own++;
    }

    /// <summary>Removes the latest of equal listeners; an unknown one is ignored.</summary>
    protected void RemoveListener(Delegate listener)
    {
        var index = Array.LastIndexOf(all, listener);
        if (index >= own)
            all = [.. all[..index], .. all[(index + 1)..]];
    }

    /// <summary>The current listeners in subscription order; safe against changes during iteration.</summary>
    protected ReadOnlySpan<Delegate> Snapshot => all;
}

/// <summary>
/// Listeners that receive a value, which they may omit. Use it like an event: <c>button.Clicked += Close</c>. Unlike an event it can be
/// replaced, cleared and raised from outside.
/// </summary>
public sealed class Listeners<T> : Listeners
{
    public void Add(Action<T> listener) => AddListener(listener);

    public void Add(Action listener) => AddListener(listener);

    public void Remove(Action<T> listener) => RemoveListener(listener);

    public void Remove(Action listener) => RemoveListener(listener);

    /// <summary>Adds the widget's own handler, which runs first and survives when the listeners are replaced.</summary>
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

    /// <summary>Calls each listener in turn; an exception is logged and does not stop the others.</summary>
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
