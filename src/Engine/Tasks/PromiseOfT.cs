/*
 * Adds a result to the base promise, which still does the settling and calls the handlers. Resolve
 * stores the value and then settles; the Then overloads wrap their handlers in closures that read
 * the value only when the base runs them after success.
 */
namespace Vitrail.Engine;

/// <summary>A promise with a value.</summary>
public sealed class Promise<T> : Promise
{
    private T value = default!;

    /// <summary>The value of a resolved promise.</summary>
    public T Value => IsResolved ? value : throw new InvalidOperationException($"The promise has no value: it is {State}");

    public static Promise<T> Resolved(T value)
    {
        var promise = new Promise<T>();
        promise.Resolve(value);
        return promise;
    }

    public static new Promise<T> Rejected(Exception reason)
    {
        var promise = new Promise<T>();
        promise.Reject(reason);
        return promise;
    }

    public void Resolve(T result)
    {
        if (!IsPending)
            return;
        // Stored before settling, because Settle runs the waiting handlers at once and they read
        // this field.
        value = result;
        Settle(PromiseState.Resolved, null);
    }

    public Promise Then(Action<T> onResolved, Action<Exception>? onRejected = null) => Then(() => onResolved(value), onRejected);

    public Promise Then(Func<T, Promise> onResolved) => Then(() => onResolved(value));

    public Promise<TNext> Then<TNext>(Func<T, Promise<TNext>> onResolved) => Then(() => onResolved(value));

    /// <summary>
    /// The resolved promise lets Follow pass the result on; if the handler throws, the returned
    /// promise is rejected.
    /// </summary>
    public Promise<TNext> Then<TNext>(Func<T, TNext> onResolved) => Then(() => Promise<TNext>.Resolved(onResolved(value)));

    /// <summary>All values in the order of the promises.</summary>
    public static Promise<T[]> All(IEnumerable<Promise<T>> promises)
    {
        var all = promises.ToArray();
        // Values are read only after all have resolved; an empty input gives an empty array at
        // once.
        return Promise.All(all).Then(() => Promise<T[]>.Resolved(Array.ConvertAll(all, promise => promise.Value)));
    }

    public Task<T> AsTask()
    {
        var source = new TaskCompletionSource<T>();
        // Counts as a handler, so a rejection faults the task and is not logged as unhandled.
        Attach(() => source.SetResult(value), source.SetException);
        return source.Task;
    }

    /// <summary>
    /// Follow passes an inner promise of the same type as this one, so the cast holds.
    /// </summary>
    private protected override void ResolveLike(Promise other) => Resolve(((Promise<T>)other).Value);
}
