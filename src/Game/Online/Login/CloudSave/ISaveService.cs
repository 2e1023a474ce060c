namespace Vitrail.Online;

public interface ISaveService
{
    /// <summary>Calls back once, on the main thread and never inside the call.</summary>
    void Save(string userId, UserData userData, Action<ErrorCode> callback);
}
