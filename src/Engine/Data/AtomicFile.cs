using System.Text;

namespace Vitrail.Engine;

/// <summary>Writes whole files: after a crash in mid-write the old content is still there.</summary>
public static class AtomicFile
{
    /// <summary>A virus scanner or a backup holds files open for moments.</summary>
    private const int MaxMoves = 30,
        MillisecondsBetweenMoves = 100;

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
            Move(temporary, path);
        }
        catch
        {
            // Half a file would only take room on a full disk.
            File.Delete(temporary);
            throw;
        }
    }

    private static void Move(string temporary, string path)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                File.Move(temporary, path, overwrite: true);
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException && attempt < MaxMoves)
            {
                Thread.Sleep(MillisecondsBetweenMoves);
            }
        }
    }
}
