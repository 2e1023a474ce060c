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
        var signal = Current(this);
        signal.Commands?.Run(Payload.None);
        signal.listeners?.Invoke();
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
        var signal = Current(this);
        signal.Commands?.Run(new(Types, [value]));
        signal.listeners?.Invoke(value);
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
        var signal = Current(this);
        signal.Commands?.Run(new(Types, [first, second]));
        signal.listeners?.Invoke(first, second);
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
        var signal = Current(this);
        signal.Commands?.Run(new(Types, [first, second, third]));
        signal.listeners?.Invoke(first, second, third);
    }

    internal override Type[] PayloadTypes => Types;
}

public abstract class BaseSignal
{
    /// <summary>What the signal's context runs at each dispatch.</summary>
    internal CommandBinding? Commands { get; set; }

    /// <summary>The binder that created it; null for a shared signal and for one made by hand.</summary>
    internal InjectionBinder? Home { get; set; }

    internal abstract Type[] PayloadTypes { get; }

    /// <summary>
    /// A callback may dispatch after its scene has gone. A signal that every context binds then runs in the current one; a
    /// signal of that scene alone, such as a battle's, never reaches the next scene.
    /// </summary>
    private protected static T Current<T>(T signal)
        where T : BaseSignal
    {
        if (signal.Home is not { IsClosed: true } || GameContext.Active is not [var first, ..])
            return signal;
        var (type, latest) = (signal.GetType(), GameContext.Latest.InjectionBinder);
        return first.InjectionBinder.Has(type) && latest.Has(type) ? (T)latest.GetInstance(type)! : signal;
    }

    private protected static T With<T>(T? listeners, T added)
        where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            if (listener.Equals(added))
                return listeners!;
        return (T)Delegate.Combine(listeners, added);
    }
}
