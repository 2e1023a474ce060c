/*
 * Stores a save for an account and answers with an error code. Save awaits Store inside its try,
 * because Deliver needs a task that doesn't fail.
 */
namespace Vitrail.Online;

public class FirebaseSaveService : ISaveService
{
    public void Save(string userId, UserData userData, Action<ErrorCode> callback) => CloudTasks.Deliver(Save(userId, userData), callback);

    /// <summary>
    /// An override can change where the data goes and keep the error handling. It must throw on
    /// failure, since a normal return counts as success.
    /// </summary>
    protected virtual Task Store(string userId, UserData userData) => new StorageFirestore(userId).Save(userData);

    private async Task<ErrorCode> Save(string userId, UserData userData)
    {
        DLog.Log("FirebaseSaveService:Save()");
        try
        {
            await Store(userId, userData);
            DLog.Log("FirebaseSaveService:Save() success");
            return ErrorCode.NONE;
        }
        catch (NotificationException failure) when (failure.errorCode == ErrorCode.NO_INTERNET)
        {
            // Keeps its own code, so that callers can tell a lost connection from the other
            // failures.
            return failure.errorCode;
        }
        catch (Exception error)
        {
            Log.Error("FirebaseSaveService:Save() failed", error);
            return ErrorCode.UNKNOWN_FSL;
        }
    }
}
