namespace Vitrail.Online;

/// <summary>Both operations call back once, on the main thread and never inside the call.</summary>
public interface ILoadService
{
    void Load(string userId, Action<LoadResult> callback);

    /// <summary>Follows a sign-in; brings no data.</summary>
    void Check(Action<LoadResult> callback);
}

/// <param name="ErrorCode">NO_DATA if the account has no save.</param>
public sealed record LoadResult(ErrorCode ErrorCode, UserData? UserData = null);
