namespace Vitrail.Contexts;

/// <summary>
/// An event or a request. A dispatch runs the bound commands, then the listeners in the order in which they were added, and returns when
/// all are done. Adding a listener twice counts once; removing an absent one is harmless.
/// </summary>
public class Signal : BaseSignal
{
    private Action? listeners;

    public void AddListener(Action listener) => listeners = With(listeners, listener);

    public void RemoveListener(Action listener) => listeners -= listener;

    public void Dispatch()
    {
        Commands?.Run(Payload.None);
        listeners?.Invoke();
    }

    internal override Type[] PayloadTypes => Payload.None.Types;
}

public class Signal<T> : BaseSignal
{
    private static readonly Type[] Types = [typeof(T)];
    private Action<T>? listeners;

    public void AddListener(Action<T> listener) => listeners = With(listeners, listener);

    public void RemoveListener(Action<T> listener) => listeners -= listener;

    public void Dispatch(T value)
    {
        Commands?.Run(new(Types, [value]));
        listeners?.Invoke(value);
    }

    internal override Type[] PayloadTypes => Types;
}

public class Signal<T1, T2> : BaseSignal
{
    private static readonly Type[] Types = [typeof(T1), typeof(T2)];
    private Action<T1, T2>? listeners;

    public void AddListener(Action<T1, T2> listener) => listeners = With(listeners, listener);

    public void RemoveListener(Action<T1, T2> listener) => listeners -= listener;

    public void Dispatch(T1 first, T2 second)
    {
        Commands?.Run(new(Types, [first, second]));
        listeners?.Invoke(first, second);
    }

    internal override Type[] PayloadTypes => Types;
}

public class Signal<T1, T2, T3> : BaseSignal
{
    private static readonly Type[] Types = [typeof(T1), typeof(T2), typeof(T3)];
    private Action<T1, T2, T3>? listeners;

    public void AddListener(Action<T1, T2, T3> listener) => listeners = With(listeners, listener);

    public void RemoveListener(Action<T1, T2, T3> listener) => listeners -= listener;

    public void Dispatch(T1 first, T2 second, T3 third)
    {
        Commands?.Run(new(Types, [first, second, third]));
        listeners?.Invoke(first, second, third);
    }

    internal override Type[] PayloadTypes => Types;
}

public abstract class BaseSignal
{
    /// <summary>What the signal's context runs at each dispatch.</summary>
    internal CommandBinding? Commands { get; set; }

    internal abstract Type[] PayloadTypes { get; }

    private protected static T With<T>(T? listeners, T added)
        where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            if (listener.Equals(added))
                return listeners!;
        return (T)Delegate.Combine(listeners, added);
    }
}
