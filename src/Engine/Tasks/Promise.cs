namespace Vitrail.Engine;

public enum PromiseState
{
    Pending,
    Resolved,
    Rejected,
}

/// <summary>
/// The outcome of work that may end later. Handlers run at once and in order: inside <see cref="Resolve"/>
/// or <see cref="Reject"/>, or inside <c>Then</c> when the promise has already settled.
/// </summary>
public class Promise
{
    private List<(Action Resolved, Action<Exception> Rejected)>? handlers;
    private bool handled;

    public PromiseState State { get; private set; }
    public bool IsPending => State == PromiseState.Pending;
    public bool IsResolved => State == PromiseState.Resolved;
    public bool IsRejected => State == PromiseState.Rejected;

    /// <summary>Why the promise was rejected.</summary>
    public Exception? Reason { get; private set; }

    public static Promise Resolved()
    {
        var promise = new Promise();
        promise.Resolve();
        return promise;
    }

    public static Promise Rejected(Exception reason)
    {
        var promise = new Promise();
        promise.Reject(reason);
        return promise;
    }

    /// <summary>Settles the promise; a settled one stays as it is.</summary>
    public void Resolve()
    {
        if (IsPending)
            Settle(PromiseState.Resolved, null);
    }

    public void Reject(Exception reason)
    {
        if (IsPending)
            Settle(PromiseState.Rejected, reason);
    }

    /// <summary>Continues after success; the returned promise is rejected if the handler throws.</summary>
    public Promise Then(Action onResolved, Action<Exception>? onRejected = null)
    {
        var next = new Promise();
        Attach(() => Run(onResolved, next), Rejection(next, onRejected, next.Resolve));
        return next;
    }

    public Promise Then(Func<Promise> onResolved)
    {
        var next = new Promise();
        Attach(() => Follow(onResolved, next), next.Reject);
        return next;
    }

    public Promise<T> Then<T>(Func<Promise<T>> onResolved)
    {
        var next = new Promise<T>();
        Attach(() => Follow(onResolved, next), next.Reject);
        return next;
    }

    /// <summary>Handles a failure; the promise returned then counts as resolved.</summary>
    public Promise Catch(Action<Exception> onRejected)
    {
        var next = new Promise();
        Attach(next.Resolve, Rejection(next, onRejected, next.Resolve));
        return next;
    }

    /// <summary>Ends a chain: what still fails here is logged.</summary>
    public void Done(Action? onResolved = null) => Then(() => onResolved?.Invoke()).Attach(() => { }, Log.Error);

    /// <summary>Resolved when all are, rejected at the first rejection.</summary>
    public static Promise All(IEnumerable<Promise> promises)
    {
        var all = promises.ToArray();
        var result = new Promise();
        var left = all.Length;
        if (left == 0)
            result.Resolve();
        foreach (var promise in all)
            promise.Attach(
                () =>
                {
                    if (--left == 0)
                        result.Resolve();
                },
                result.Reject
            );
        return result;
    }

    public static Promise All(params Promise[] promises) => All(promises.AsEnumerable());

    /// <summary>Runs each step when the one before has resolved.</summary>
    public static Promise Sequence(IEnumerable<Func<Promise>> steps) => steps.Aggregate(Resolved(), (before, step) => before.Then(step));

    /// <summary>Adds a pair of handlers without a promise behind them.</summary>
    private protected void Attach(Action onResolved, Action<Exception> onRejected)
    {
        handled = true;
        if (IsPending)
            (handlers ??= []).Add((onResolved, onRejected));
        else if (IsResolved)
            onResolved();
        else
            onRejected(Reason!);
    }

    private protected void Settle(PromiseState state, Exception? reason)
    {
        State = state;
        Reason = reason;
        var waiting = handlers;
        handlers = null;
        if (state == PromiseState.Rejected && !handled)
            MainThread.Enqueue(() =>
            {
                if (!handled)
                    Log.Error("A promise was rejected without a handler", reason!);
            });
        if (waiting == null)
            return;
        foreach (var (resolved, rejected) in waiting)
        {
            try
            {
                if (state == PromiseState.Resolved)
                    resolved();
                else
                    rejected(reason!);
            }
            catch (Exception error)
            {
                // Only an end handler can throw here: the others turn a throw into a rejection.
                Log.Error(error);
            }
        }
    }

    private protected static void Run(Action action, Promise next)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            next.Reject(error);
            return;
        }
        next.Resolve();
    }

    private protected static void Follow<TPromise>(Func<TPromise> start, TPromise next)
        where TPromise : Promise
    {
        TPromise inner;
        try
        {
            inner = start();
        }
        catch (Exception error)
        {
            next.Reject(error);
            return;
        }
        inner.Attach(() => next.ResolveLike(inner), next.Reject);
    }

    private protected virtual void ResolveLike(Promise other) => Resolve();

    private protected static Action<Exception> Rejection(Promise next, Action<Exception>? handler, Action after)
    {
        if (handler == null)
            return next.Reject;
        return reason =>
        {
            try
            {
                handler(reason);
            }
            catch (Exception error)
            {
                next.Reject(error);
                return;
            }
            after();
        };
    }
}
