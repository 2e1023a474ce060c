using Vitrail.Engine;

namespace Vitrail.Contexts;

/// <summary>
/// Connects a view to the rest of the game and lives on the view's scene object. It usually subscribes to signals in OnRegister, with
/// <see cref="Mediator.Listen(Signal, Action)"/>.
/// </summary>
public abstract class Mediator<TView> : Mediator, IMediatorOf<TView>
    where TView : View
{
    protected TView view { get; private set; } = null!;

    void IMediatorOf<TView>.SetView(TView mediated) => view = mediated;
}

/// <summary>Lets a view's binding accept mediators of its base views.</summary>
public interface IMediatorOf<in TView>
    where TView : View
{
    internal void SetView(TView mediated);
}

public abstract class Mediator : Component
{
    private bool isRegistered;
    private Action? unsubscribe;

    /// <summary>The view exists and the mediator's members are injected.</summary>
    protected virtual void OnRegister() { }

    /// <summary>Runs once, at the latest when the view or its object is destroyed.</summary>
    protected virtual void OnRemove() { }

    public void Remove()
    {
        if (!isRegistered)
            return;
        isRegistered = false;
        unsubscribe?.Invoke();
        OnRemove();
    }

    /// <summary>Subscribes to a signal until the mediator is removed.</summary>
    protected void Listen(Signal signal, Action listener)
    {
        signal.AddListener(listener);
        unsubscribe += () => signal.RemoveListener(listener);
    }

    protected void Listen<T>(Signal<T> signal, Action<T> listener)
    {
        signal.AddListener(listener);
        unsubscribe += () => signal.RemoveListener(listener);
    }

    protected void Listen<T1, T2>(Signal<T1, T2> signal, Action<T1, T2> listener)
    {
        signal.AddListener(listener);
        unsubscribe += () => signal.RemoveListener(listener);
    }

    protected void Listen<T1, T2, T3>(Signal<T1, T2, T3> signal, Action<T1, T2, T3> listener)
    {
        signal.AddListener(listener);
        unsubscribe += () => signal.RemoveListener(listener);
    }

    protected override void OnDestroyed() => Remove();

    /// <summary>A copied view gets a mediator of its own.</summary>
    protected override bool IsCopied => false;

    internal void Register()
    {
        isRegistered = true;
        OnRegister();
    }
}
