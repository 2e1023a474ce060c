namespace Vitrail.Backend;

/// <summary>Completes like a remote call: never synchronously, always in a later frame.</summary>
internal static class Deferred
{
    public static Promise<T> Resolve<T>(Func<T> find)
    {
        var promise = new Promise<T>();
        _ = Settle();
        return promise;

        async Task Settle()
        {
            await Task.Yield();
            try
            {
                promise.Resolve(find());
            }
            catch (Exception error)
            {
                promise.Reject(error);
            }
        }
    }
}
