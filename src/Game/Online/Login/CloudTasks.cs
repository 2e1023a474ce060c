namespace Vitrail.Online;

/// <summary>How the account's services answer, and how commands wait for them.</summary>
internal static class CloudTasks
{
    /// <summary>Hands a task's result to a callback through the main thread's queue. The task must not fail.</summary>
    public static void Deliver<T>(Task<T> task, Action<T> callback)
    {
        _ = Run();

        async Task Run()
        {
            var result = await task;
            MainThread.Enqueue(() => callback(result));
        }
    }

    /// <summary>
    /// Covers the screen until a service answers or times out, and calls back exactly once. A late answer is dropped: the
    /// player has gone on by then, and acting on it could replace or delete newer progress.
    /// </summary>
    /// <param name="timedOut">Stands in for the answer that didn't come.</param>
    public static void Await<T>(this WaitResponseManager manager, string id, Action<Action<T>> request, T timedOut, Action<T> callback)
    {
        var isOver = false;
        manager.OnSendRequestWithTimeOut(id, (_, _) => Finish(timedOut));
        request(Finish);

        void Finish(T result)
        {
            if (isOver)
                return;
            isOver = true;
            manager.OnServerResponseWithTimeout(id);
            callback(result);
        }
    }

    /// <summary>Signs in under the waiting cover.</summary>
    public static void AwaitLogin(this WaitResponseManager manager, ILoginService service, Action<LoginResult> callback) =>
        manager.Await(WaitResponseManager.LOGIN, service.Login, LoginResult.Failure(ErrorCode.TIMEOUT_G, service.LoginMethod), callback);
}
