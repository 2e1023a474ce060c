/*
 * Saves and loads a user's whole game as one database value. Save refreshes the heroes' power,
 * writes the data as JSON and compresses it twice. Load reverses this, but also accepts a node
 * that holds plain JSON.
 */
namespace Vitrail.Online;

/// <summary>The older cloud save: one node of the realtime database, compressed twice.</summary>
public sealed class StorageFirebase(string userId)
{
    /// <summary>
    /// For the user id "u1" the path is "userData/data/u1".
    /// </summary>
    private readonly string refToId = $"userData/data/{userId}";

    private static IRealtimeDatabase Database => Service.Get<PlatformServices>()!.Database;

    public static string Compress(string text) => GZip.Compress(GZip.Compress(text));

    /// <summary>
    /// Must undo exactly as many passes as Compress makes, or stored saves become unreadable.
    /// </summary>
    public static string Decompress(string text) => GZip.Decompress(GZip.Decompress(text));

    public async Task Save(UserData userData)
    {
        UpdatePowers(userData);
        await Database.SetValue(refToId, Compress(Json.Write(userData)));
    }

    public async Task<UserData> Load()
    {
        var raw = await Read();
        if (string.IsNullOrEmpty(raw))
            throw new StorageException(ErrorCode.NULL_OR_EMPTY_USER_DATA_RESPONSE, "Cannot read user data because null Result");
        // Plain JSON is recognised by the field name mainCharacterDatas in the raw text. Otherwise
        // the node is a JSON string, which is unquoted first and then decompressed.
        var json = raw.Contains(nameof(UserData.mainCharacterDatas)) ? raw : Decompress(Json.Read<string>(raw)!);
        return Json.Read<UserData>(json)
            ?? throw new StorageException(ErrorCode.NULL_OR_EMPTY_USER_DATA_RESPONSE, "Cannot decompress user data");
    }

    /// <summary>
    /// Changes the heroes in place. An exception is only logged, so the save goes on and the heroes
    /// not yet reached keep their old power.
    /// </summary>
    private static void UpdatePowers(UserData userData)
    {
        try
        {
            var configManager = GameContext.Latest.InjectionBinder.GetInstance<ConfigManager>();
            userData.mainCharacterDatas.ForEach(hero => hero.UpdatePower(configManager));
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }

    private async Task<string?> Read()
    {
        try
        {
            return await Database.ReadRawJson(refToId);
        }
        catch (Exception error)
        {
            throw new StorageException(ErrorCode.UNSUCCESSFULLY_READ_USER_DATA, $"Cannot read user data '{refToId}'", error);
        }
    }
}
