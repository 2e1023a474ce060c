namespace Vitrail.Engine;

/// <summary>Keeps a second game out of a data folder: the two would overwrite each other's saves.</summary>
public static class DataFolderLock
{
    /// <summary>The error codes of Windows, Linux and macOS for a file that is locked.</summary>
    private static readonly int[] InUse = [unchecked((int)0x80070020), 11, 35];

    /// <summary>Throws an <see cref="IOException"/> with a message for the player if the folder is taken or not writable.</summary>
    public static IDisposable Acquire(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new FileStream(
                Path.Combine(folder, "running"),
                FileMode.Create,
                FileAccess.Write,
                FileShare.None,
                1,
                FileOptions.DeleteOnClose
            );
        }
        catch (IOException error) when (InUse.Contains(error.HResult))
        {
            throw new IOException("the game is running already");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"it can't write to its folder {folder}. The option --data names another one.\n{error.Message}");
        }
    }
}
