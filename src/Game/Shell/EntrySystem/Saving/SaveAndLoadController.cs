using System.Text.Json;

namespace Vitrail.Shell;

/// <summary>
/// Keeps the player on the disk. Requests to save wait for one another and are written once; two older copies follow at
/// longer intervals. No frame waits for the disk, and only a whole new file takes the place of an old one.
/// </summary>
public sealed class SaveAndLoadController : SimTimeObserver
{
    /// <summary>Seconds from the last request to the write.</summary>
    public const float DELAY_SAVE = 10;

    internal const string FOLDER_PARENT = "dataProduction3", FOLDER_BACKUP = "backup";

    /// <summary>Seconds from one write of a copy to the next, for each copy.</summary>
    private static readonly float[] TIME_BACKUP = [300, 1800];

    private readonly OldSaveAndLoad oldSaveAndLoad = new();
    private readonly string[] pathFileBackup = [PathOf(FOLDER_BACKUP, "playerInfo3.data"), PathOf(FOLDER_BACKUP, "playerInfo4.data")];

    /// <summary>Seconds left for each copy; below 0 it waits for the next write of the save itself.</summary>
    private readonly float[] timeBackup = [.. TIME_BACKUP];

    /// <summary>Seconds left until the save is written; 0 or less when nobody asked.</summary>
    private float time;

    public SaveAndLoadController() => Task.Run(Rehearse);

    /// <summary>What is saved; nothing until a game has been loaded or begun.</summary>
    public UserData? target { get; private set; }

    public string FilePath { get; } = PathOf(FOLDER_PARENT, "playerInfo.data");

    public void SetTarget(UserData? userData) => target = userData;

    /// <summary>Asks for a save some seconds after the last such request.</summary>
    public void Save() => time = DELAY_SAVE;

    /// <summary>Saves what the player has now. The file is written while the game goes on; the end of the run waits for it.</summary>
    public void ForceSave()
    {
        try
        {
            SaveFile(target, FilePath, backUp: true);
        }
        catch (Exception error)
        {
            Log.Error("The game can't be saved", error);
        }
    }

    public void SaveFile(UserData? userData, string filePath, bool backUp)
    {
        if (userData == null) return;
        userData.lastTimePlayed = TimeUtils.CurrentTimeInSecond();
        var text = Json.Write(userData);
        FileWork.Enqueue(() => Write(text, filePath, retry: backUp));
        if (!backUp) return;
        for (var i = 0; i < timeBackup.Length; i++)
            if (timeBackup[i] < 0) timeBackup[i] = TIME_BACKUP[i];
    }

    public void OnSimTime(float dt)
    {
        if (time > 0 && (time -= dt) <= 0) ForceSave();
        for (var i = 0; i < timeBackup.Length; i++)
            if (timeBackup[i] >= 0 && (timeBackup[i] -= dt) < 0) SaveFile(target, pathFileBackup[i], backUp: false);
    }

    /// <summary>A copy counts too: whoever has lost the save itself must not be offered a new game alone.</summary>
    public bool HasUserData()
    {
        FileWork.Finish();
        return Candidates.Any(File.Exists);
    }

    /// <summary>
    /// The first file that can be read: an old save, the save itself, its copies. What can't be read is kept under
    /// another name, so that no later save overwrites it.
    /// </summary>
    public UserData LoadUserData()
    {
        FileWork.Finish();
        List<(string Path, Exception Error)> failures = [];
        UserData? loaded = null;
        foreach (var path in Candidates.Where(File.Exists))
        {
            try
            {
                loaded = path == oldSaveAndLoad.FilePath ? MoveOldSave() : Load(path);
                break;
            }
            catch (Exception error)
            {
                Log.Error($"{path} can't be read", error);
                failures.Add((path, error));
            }
        }
        foreach (var (path, error) in failures)
            if (loaded != null || error is InvalidDataException) SetAside(path);
        return loaded ?? throw (failures.Count > 0 ? failures[0].Error : new FileNotFoundException("Not found file data"));
    }

    /// <summary>Fails with an <see cref="InvalidDataException"/> when the file is damaged or not ours.</summary>
    public UserData Load(string path) => Parse(SealedText.Unseal(File.ReadAllBytes(path), Application.Identifier));

    internal static UserData Parse(string text)
    {
        try
        {
            return Json.Read<UserData>(text) ?? throw new InvalidDataException("The save is empty");
        }
        catch (JsonException error)
        {
            throw new InvalidDataException("The save holds something else", error);
        }
    }

    private IEnumerable<string> Candidates => [oldSaveAndLoad.FilePath, FilePath, .. pathFileBackup];

    private static string PathOf(string folder, string file) => Path.Combine(Application.DataFolder, folder, file);

    /// <summary>Whoever reads and writes so many records for the first time needs a third of a second; no frame may be that one.</summary>
    private void Rehearse()
    {
        var player = new UserData();
        player.AddNewChar(new());
        Json.Write(File.Exists(FilePath) ? Load(FilePath) : player);
    }

    /// <summary>The old file goes only when the new one stands.</summary>
    private UserData MoveOldSave()
    {
        var userData = oldSaveAndLoad.Load(oldSaveAndLoad.FilePath);
        AtomicFile.Write(FilePath, SealedText.Seal(Json.Write(userData), Application.Identifier));
        oldSaveAndLoad.Clear();
        return userData;
    }

    private void Write(string text, string path, bool retry)
    {
        try
        {
            AtomicFile.Write(path, SealedText.Seal(text, Application.Identifier));
        }
        catch (Exception error)
        {
            Log.Error($"{path} can't be written", error);
            if (retry) MainThread.Enqueue(Save);
        }
    }

    private static void SetAside(string path)
    {
        try
        {
            File.Move(path, $"{path}.{Clock.UtcNow:yyyyMMdd-HHmmss}.unreadable", overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be set aside", error);
        }
    }
}
