using System.Text;

namespace Vitrail.Engine;

/// <summary>Writes whole files: after a crash in mid-write the old content is still there.</summary>
public static class AtomicFile
{
    /// <summary>A virus scanner or a backup holds files open for moments.</summary>
    private const int MaxAttempts = 30,
        MillisecondsBetweenAttempts = 100;

    /// <summary>Raised before each file is replaced. A test that ends the game between two files throws here.</summary>
    public static event Action<string>? Replacing;

    /// <summary>The group of files that is being written; what a crash has left is finished by the next run.</summary>
    private static string JournalPath => Path.Combine(Application.DataFolder, "unfinished.json");

    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static void Write(string path, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var temporary = path + ".new";
        try
        {
            using (var file = new FileStream(temporary, FileMode.Create, FileAccess.Write, FileShare.None))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            Replacing?.Invoke(path);
            Repeat(() => File.Move(temporary, path, overwrite: true));
        }
        catch
        {
            // Half a file would only take room on a full disk.
            File.Delete(temporary);
            throw;
        }
    }

    /// <summary>Writes files in the data folder that belong together: after a crash all are new, or none is.</summary>
    public static void WriteGroup(IReadOnlyList<FileCopies> group)
    {
        Write(JournalPath, Json.Write(group));
        WriteEach(group);
        DiscardGroup();
    }

    /// <summary>Gives up a group that could not be written, so that the next run doesn't finish it.</summary>
    public static void DiscardGroup() => Repeat(() => File.Delete(JournalPath));

    /// <summary>Writes the rest of a group that the end of the last run has interrupted.</summary>
    internal static void FinishGroup()
    {
        if (!File.Exists(JournalPath))
            return;
        try
        {
            WriteEach(Json.Read<FileCopies[]>(File.ReadAllText(JournalPath))!);
        }
        catch (Exception error)
        {
            Log.Error($"{JournalPath} can't be finished", error);
        }
        DiscardGroup();
    }

    private static void WriteEach(IEnumerable<FileCopies> group)
    {
        foreach (var (content, paths) in group)
        foreach (var path in paths)
            Write(Path.Combine(Application.DataFolder, path), content);
    }

    private static void Repeat(Action operation)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                operation();
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException && attempt < MaxAttempts)
            {
                Thread.Sleep(MillisecondsBetweenAttempts);
            }
        }
    }
}

/// <param name="Paths">Relative to the data folder.</param>
public sealed record FileCopies(byte[] Content, params string[] Paths)
{
    public string Text => Encoding.UTF8.GetString(Content);

    public static FileCopies Of(string text, params string[] paths) => new(Encoding.UTF8.GetBytes(text), paths);
}
