namespace Vitrail.Online;

/// <summary>An account's cloud save, kept by two server functions.</summary>
public sealed class StorageFirestore(string userId)
{
    public async Task Save(UserData userData)
    {
        var request = CreateRequest();
        var json = SaveAndLoadController.WriteCopy(userData);
        // Data that could not be loaded again must not replace a good save.
        SaveAndLoadController.Parse(json);
        request["userData"] = GZip.Compress(json);
        await ServerAPI.Call("updateUserDataNew", request);
    }

    /// <exception cref="StorageException">NO_DATA: the server says that the account has no save. No other failure means that.</exception>
    public async Task<UserData> Load()
    {
        try
        {
            var quoted = $"{await ServerAPI.Call("getUserDataNew", CreateRequest())}";
            return SaveAndLoadController.Parse(GZip.Decompress(quoted[1..^1]));
        }
        catch (NotificationException refusal) when (refusal.errorCode == ErrorCode.NO_DATA)
        {
            throw new StorageException(ErrorCode.NO_DATA, "The account has no cloud save", refusal);
        }
    }

    private Dictionary<string, object?> CreateRequest() =>
        string.IsNullOrEmpty(userId)
            ? throw new InvalidOperationException("UserId null or empty, must login firebase before")
            : new() { ["userId"] = userId, ["currentDeviceId"] = Application.DeviceId };
}
