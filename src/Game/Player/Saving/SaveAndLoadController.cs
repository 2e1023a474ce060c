namespace Vitrail.Player;

/// <summary>
/// Persists the user data. Save requests are debounced and written to two files, together with all that their frame changes; two older
/// backups follow at longer intervals. Writes run in the background.
/// </summary>
public sealed class SaveAndLoadController : SimTimeObserver
{
    /// <summary>Seconds from the last request to the write.</summary>
    public const float DELAY_SAVE = 10;

    /// <summary>The maximum seconds that requests put off the write, however fast they follow one another.</summary>
    private const float MaxDelay = 60;

    internal const string FOLDER_PARENT = "dataProduction3",
        FOLDER_BACKUP = "backup";

    /// <summary>Seconds from one write of a copy to the next, for each copy.</summary>
    private static readonly float[] TIME_BACKUP = [300, 1800];

    private readonly OldSaveAndLoad oldSaveAndLoad = new();

    /// <summary>A copy of the save, in case that file is corrupted.</summary>
    private readonly string twin = PathOf(FOLDER_BACKUP, "playerInfo.data");
    private readonly string[] pathFileBackup = [PathOf(FOLDER_BACKUP, "playerInfo3.data"), PathOf(FOLDER_BACKUP, "playerInfo4.data")];

    /// <summary>Seconds left for each copy; below 0 it waits for the next write of the save itself.</summary>
    private readonly float[] timeBackup = [.. TIME_BACKUP];

    /// <summary>Seconds left until the save is written; 0 or less if no save was requested.</summary>
    private float time;

    /// <summary>Seconds since the first request that is not written yet.</summary>
    private float requestedFor;

    /// <summary>The save is written at the end of this frame.</summary>
    private bool isDue;

    /// <summary>The last write failed, so the current data exists only in memory.</summary>
    private volatile bool isOnlyInMemory;

    /// <summary>Files that could be read, but with which the game failed to start.</summary>
    private readonly List<string> rejectedPaths = [];

    /// <summary>The file of the last load, until the game has started with it.</summary>
    private string? unconfirmedPath;

    public SaveAndLoadController() => Application.FrameEnded += SaveIfDue;

    /// <summary>The save could not be written; another attempt follows.</summary>
    public event Action? Failed;

    /// <summary>What is saved; null until a game has been loaded or begun.</summary>
    public UserData? target { get; private set; }

    public string FilePath { get; } = PathOf(FOLDER_PARENT, "playerInfo.data");

    /// <summary>The last load had to use a backup, so recent progress may be missing.</summary>
    public bool IsFromOlderCopy { get; private set; }

    /// <summary>
    /// The first serialization of these records takes a third of a second, which must not happen inside a frame. Nothing before the title
    /// needs it, and beside the start it would delay the title.
    /// </summary>
    public void WarmUpSerializer() => Task.Run(UseSerializer);

    public void SetTarget(UserData? userData) => target = userData;

    /// <summary>Requests a save, which is written some seconds after the last request.</summary>
    public void Save()
    {
        time = DELAY_SAVE;
        HoldPreferences();
    }

    /// <summary>
    /// Saves all that this frame changes, also after the call. So a payment and its goods are never written apart.
    /// </summary>
    public void SaveFrame()
    {
        isDue = true;
        HoldPreferences();
    }

    /// <summary>
    /// Saves the current state, for the end of a run and before the save is copied or replaced. The file is written in the
    /// background; the end of the run waits for it.
    /// </summary>
    public void ForceSave()
    {
        isDue = false;
        try
        {
            SaveFile(target, FilePath, backUp: true);
        }
        catch (Exception error)
        {
            Refuse(error);
        }
    }

    public void SaveFile(UserData? userData, string filePath, bool backUp)
    {
        if (userData == null)
            return;
        userData.lastTimePlayed = TimeUtils.CurrentTimeInSecond();
        var text = Json.Write(userData);
        if (!backUp)
        {
            FileWriteQueue.Enqueue(() => TryWrite(text, filePath));
            return;
        }
        FileCopies?[] companions = [Service.Get<ISaveCompanion>()?.Capture(), Preferences.TakeChanges()];
        FileWriteQueue.EnqueueSave(() => WriteMain(text, filePath, companions.OfType<FileCopies>()));
        for (var i = 0; i < timeBackup.Length; i++)
            if (timeBackup[i] < 0)
                timeBackup[i] = TIME_BACKUP[i];
    }

    public void OnSimTime(float dt)
    {
        if (time > 0)
            CountDown(dt);
        for (var i = 0; i < timeBackup.Length; i++)
            if (timeBackup[i] >= 0 && (timeBackup[i] -= dt) < 0)
                SaveFile(target, pathFileBackup[i], backUp: false);
    }

    /// <summary>A backup counts too: a player who lost the main file must not be offered only a new game.</summary>
    public bool HasUserData()
    {
        Flush();
        return HasUnwrittenData || Candidates.Any(File.Exists);
    }

    /// <summary>
    /// Loads the first readable file: an old save, the save itself, its copies. Unreadable ones before it are renamed so that no later save
    /// overwrites them; if that fails, the load fails. Data that could not be written takes precedence over all files.
    /// </summary>
    public UserData LoadUserData()
    {
        Flush();
        unconfirmedPath = null;
        IsFromOlderCopy = false;
        if (HasUnwrittenData)
            return target!;
        List<(string Path, Exception Error)> failures = [];
        foreach (var path in Candidates.Except(rejectedPaths).Where(File.Exists))
        {
            if (TryLoad(path, failures) is not { } userData)
                continue;
            foreach (var failure in failures)
                Quarantine(failure.Path);
            if (path == oldSaveAndLoad.FilePath)
                Migrate(oldSaveAndLoad);
            else if (IsFromNewerGame(userData))
                File.Copy(path, QuarantineName(path), overwrite: true);
            unconfirmedPath = path == oldSaveAndLoad.FilePath ? FilePath : path;
            IsFromOlderCopy = pathFileBackup.Contains(path);
            PutBackMemory(userData);
            return userData;
        }
        // A file that is only locked or forbidden may be read next time.
        foreach (var (path, error) in failures)
            if (error is InvalidDataException)
                Quarantine(path);
        throw failures.Count > 0 ? failures[0].Error : new FileNotFoundException("Not found file data");
    }

    /// <summary>The open game, or else the one on the disk; null if there is neither. Throws if the files can't be read.</summary>
    public UserData? FindUserData() => target ?? (HasUserData() ? LoadUserData() : null);

    /// <summary>
    /// Makes other data the save and ends the open game. The replaced game becomes the first older copy, so the next start
    /// falls back to it if it fails with the new data. Throws, and replaces nothing, if that copy can't be written.
    /// </summary>
    public void Replace(UserData userData)
    {
        KeepCopy(pathFileBackup[0]);
        PutBackMemory(userData);
        SetTarget(userData);
        ForceSave();
        FileWriteQueue.Flush();
        // No game has started with the new data yet, so the timers must not spread it to the older copies.
        if (!isOnlyInMemory)
            SetTarget(null);
    }

    /// <summary>Writes the game to a file outside the save folders, which the game never loads or deletes. Throws if it can't.</summary>
    public void KeepCopy() => KeepCopy(QuarantineName(Path.Combine(Application.DataFolder, Path.GetFileName(FilePath))));

    /// <summary>The game has started with the data: rejected files are kept under other names, and saving begins.</summary>
    public void ConfirmLoaded(UserData userData)
    {
        unconfirmedPath = null;
        foreach (var path in rejectedPaths.Where(File.Exists))
            Quarantine(path);
        rejectedPaths.Clear();
        SetTarget(userData);
    }

    /// <summary>
    /// The game failed to start with the last load. Returns true if another copy remains, which the next load then
    /// uses. Otherwise the fault may not lie in the files: they stay as they are, and the next load starts over.
    /// </summary>
    public bool RejectLoaded()
    {
        var rejected = unconfirmedPath;
        unconfirmedPath = null;
        if (rejected != null)
        {
            rejectedPaths.Add(rejected);
            if (Candidates.Except(rejectedPaths).Any(File.Exists))
                return true;
        }
        rejectedPaths.Clear();
        return false;
    }

    /// <summary>Fails with an <see cref="InvalidDataException"/> when the file is damaged or not ours.</summary>
    public UserData Load(string path)
    {
        var content = File.ReadAllBytes(path);
        return Parse(
            OldSaveAndLoad.IsOld(content) ? OldSaveAndLoad.ReadText(content) : EncryptedText.Decrypt(content, Application.Identifier)
        );
    }

    private void KeepCopy(string path)
    {
        FileWriteQueue.Flush();
        if (FindUserData() is not { } userData)
            return;
        if (!TryWrite(WriteCopy(userData), path))
            throw new IOException($"{path} can't be written");
    }

    private UserData? TryLoad(string path, List<(string Path, Exception Error)> failures)
    {
        try
        {
            return Load(path);
        }
        catch (Exception error)
        {
            Log.Error($"{path} can't be read", error);
            failures.Add((path, error));
            return null;
        }
    }

    /// <summary>The old save replaces a newer one.</summary>
    private void Migrate(OldSaveAndLoad old)
    {
        if (File.Exists(FilePath))
            Quarantine(FilePath);
        old.MoveTo(FilePath);
    }

    /// <summary>
    /// For a copy that may replace a later state of the game. The server then has to forget what it has booked since, or claims would be
    /// lost and purchases free.
    /// </summary>
    internal static string WriteCopy(UserData userData)
    {
        try
        {
            userData.serverMemory = Service.Get<ISaveCompanion>()?.CaptureHeroes(userData.mainCharacterDatas.Select(ServerAPI.UserId));
            return Json.Write(userData);
        }
        finally
        {
            userData.serverMemory = null;
        }
    }

    /// <summary>Copies of earlier versions have none; what the server remembers then stays.</summary>
    private static void PutBackMemory(UserData userData)
    {
        if (userData.serverMemory is { } memory)
            Log.Guard(() => Service.Get<ISaveCompanion>()?.PutBack(memory));
        userData.serverMemory = null;
    }

    /// <summary>Fails with an <see cref="InvalidDataException"/> unless the text is a complete save.</summary>
    internal static UserData Parse(string text)
    {
        UserData? userData;
        try
        {
            userData = Json.Read<UserData>(text);
        }
        catch (Exception error)
        {
            throw new InvalidDataException("The save holds something else", error);
        }
        if (userData is not { mainCharacterDatas.Count: > 0 })
            throw new InvalidDataException("The save has no hero");
        SaveRepair.Repair(userData);
        return NullCheck.FindViolation(userData) is { } path
            ? throw new InvalidDataException($"{nameof(UserData)}{path} is null")
            : userData;
    }

    private bool HasUnwrittenData => isOnlyInMemory && target != null;

    private IEnumerable<string> Candidates => [oldSaveAndLoad.FilePath, FilePath, twin, .. pathFileBackup];

    /// <summary>It may hold data that this version would drop on saving.</summary>
    private static bool IsFromNewerGame(UserData userData) =>
        Version.TryParse(userData.lastVersionPlayed, out var last) && last > Version.Parse(Application.Version);

    private static string PathOf(string folder, string file) => Path.Combine(Application.DataFolder, folder, file);

    private void UseSerializer()
    {
        var player = new UserData();
        player.AddNewChar(new());
        Parse(Json.Write(player));
        try
        {
            if (File.Exists(FilePath))
                Json.Write(Load(FilePath));
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            // The real load reports it. Unobserved, it would be logged when the task is collected, perhaps in a later run.
        }
    }

    private void HoldPreferences()
    {
        if (target != null)
            Preferences.WaitForSave();
    }

    private void CountDown(float dt)
    {
        time -= dt;
        requestedFor += dt;
        if (time > 0 && requestedFor < MaxDelay)
            return;
        isDue = true;
    }

    /// <summary>A slow disk gets one save at a time; what changes meanwhile is in the next one.</summary>
    private void SaveIfDue()
    {
        if (!isDue || FileWriteQueue.IsSaving)
            return;
        // This write is what later ones were requested for, too.
        time = requestedFor = 0;
        ForceSave();
    }

    /// <summary>Ends with everything on the disk that was due in this frame.</summary>
    private void Flush()
    {
        if (isDue)
            ForceSave();
        FileWriteQueue.Flush();
    }

    private void WriteMain(string text, string path, IEnumerable<FileCopies> companions)
    {
        try
        {
            string[] paths = [.. new[] { path, twin }.Select(file => Path.GetRelativePath(Application.DataFolder, file))];
            AtomicFile.WriteGroup([new(Encode(text), paths), .. companions]);
            isOnlyInMemory = false;
        }
        catch (Exception error)
        {
            Refuse(error);
        }
    }

    private static bool TryWrite(string text, string path)
    {
        try
        {
            AtomicFile.Write(path, Encode(text));
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"{path} can't be written", error);
            return false;
        }
    }

    /// <summary>Throws if the save could not be loaded again, so that it replaces no good one.</summary>
    private static byte[] Encode(string text)
    {
        Parse(text);
        return EncryptedText.Encrypt(text, Application.Identifier);
    }

    private void Refuse(Exception error)
    {
        Log.Error($"{FilePath} can't be written", error);
        isOnlyInMemory = true;
        MainThread.Enqueue(() =>
        {
            Save();
            Preferences.Touch();
            Failed?.Invoke();
        });
    }

    private static void Quarantine(string path) => File.Move(path, QuarantineName(path), overwrite: true);

    /// <summary>A name that no save is written to.</summary>
    private static string QuarantineName(string path) => $"{path}.{Clock.UtcNow:yyyyMMdd-HHmmss}.kept";
}
