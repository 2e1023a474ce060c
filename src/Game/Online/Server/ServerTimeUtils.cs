/*
 * Fetches the server's clock through IServerFunctions and hands it to TimeUtils, from which later
 * unforced calls are answered. A shared flag marks a request in progress: it is raised before the
 * call is awaited and lowered however the call ends.
 */
namespace Vitrail.Online;

public static class ServerTimeUtils
{
    private static readonly RunState<bool> isCheckingWithServer = new(() => false);

    extension(TimeUtils)
    {
        /// <summary>
        /// Requests the server time, once unless forced; while a request is pending, other callers get the cached value. Fails with a
        /// <see cref="NotificationException"/>.
        /// </summary>
        public static async Task<long> GetCurrentServerTimestamp(bool forceCheck = false)
        {
            const string function = "getCurrentTimestamp";
            // A forced call skips both tests, so it asks the server even while another request is
            // pending.
            if (!forceCheck && (TimeUtils.HasCheckedWithServer || isCheckingWithServer.Value))
                return TimeUtils.CurrentServerTimeInSeconds();
            if (!Utils.HasConnection())
                throw new NotificationException(ErrorCode.NO_INTERNET, "Not connected to Internet! Please connect and retry!");

            // Raised before the await, so unforced calls arriving meanwhile take the cached
            // branch.
            isCheckingWithServer.Value = true;
            try
            {
                var server = Service.Get<IServerFunctions>()!;
                DLog.Log(server.ProjectId, Magenta);
                var reply =
                    await server.Call(function, [])
                    ?? throw new NotificationException(ErrorCode.NULL_EMPTY_DATA, $"function: {function} is null");
                // A reply without data gives -1 instead of an exception and leaves the time in
                // TimeUtils unchanged.
                if (reply.Data == null)
                    return -1;
                var seconds = reply.Data.GetValue<long>();
                TimeUtils.SetServerTimeStamp(seconds);
                DLog.Log($"Synced with server time = {seconds}", Magenta);
                return seconds;
            }
            catch (Exception error)
            {
                DLog.LogError($"Error: {function}\n{error}");
                throw NotificationException.Convert(error);
            }
            finally
            {
                // Also runs after the -1 return and after failures; a flag left raised would keep
                // unforced calls on the cached value.
                isCheckingWithServer.Value = false;
            }
        }
    }

    private static Color Magenta => new(1, 0, 1);
}
