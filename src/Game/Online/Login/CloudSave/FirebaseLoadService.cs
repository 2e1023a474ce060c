/*
 * Reads an account's cloud save and turns failures into error codes, so that the task handed to
 * CloudTasks.Deliver ends with a LoadResult and the callback gets an answer.
 */
namespace Vitrail.Online;

public sealed class FirebaseLoadService : ILoadService
{
    public void Load(string userId, Action<LoadResult> callback) => CloudTasks.Deliver(Load(userId), callback);

    /// <summary>
    /// Answers NONE without asking a server, but through the queue, so that the callback doesn't
    /// run inside the call.
    /// </summary>
    public void Check(Action<LoadResult> callback) => MainThread.Enqueue(() => callback(new(ErrorCode.NONE)));

    private static async Task<LoadResult> Load(string userId)
    {
        DLog.Log("FirebaseLoadService:Load():");
        try
        {
            var userData = await new StorageFirestore(userId).Load();
            DLog.Log("FirebaseLoadService:Load(): success");
            return new(ErrorCode.NONE, userData);
        }
        catch (StorageException error)
        {
            DLog.Log($"FirebaseLoadService:Load(): failed {error.Message}");
            // An absent save arrives here as NO_DATA. SaveDataToCloudCmd uploads without a
            // comparison on that code, so a failed read must not return it.
            return new(error.errorCode);
        }
        catch (NotificationException failure) when (failure.errorCode == ErrorCode.NO_INTERNET)
        {
            return new(failure.errorCode);
        }
        catch (Exception error)
        {
            Log.Error("FirebaseLoadService:Load(): failed", error);
            return new(ErrorCode.NULL_OR_EMPTY_USER_DATA_RESPONSE);
        }
    }
}
