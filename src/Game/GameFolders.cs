namespace Vitrail;

/// <summary>Default locations of the game's files.</summary>
public static class GameFolders
{
    /// <summary>For what the game writes, one for each user of the machine.</summary>
    public static string Data
    {
        get
        {
            var folder = Environment.GetFolderPath(
                Environment.SpecialFolder.LocalApplicationData,
                Environment.SpecialFolderOption.DoNotVerify
            );
            return Path.Combine(folder == "" ? Path.GetTempPath() : folder, "Vitrail");
        }
    }

    /// <summary>The folder "content" beside the program or, in a source tree, in a folder above it.</summary>
    public static string FindContent()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(content))
                return content;
        }
        throw new DirectoryNotFoundException(
            $"There is no folder \"content\" beside the program in {AppContext.BaseDirectory}; --content names another one"
        );
    }
}
