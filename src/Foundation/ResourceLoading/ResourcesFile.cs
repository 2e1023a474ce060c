namespace Vitrail.Foundation;

/// <summary>A file to be written below the resources, by tools that make content.</summary>
public sealed class ResourcesFile(string relativePathToFile)
{
    private const string ASSETS = "Assets";
    private const string RESOURCES = "Resources";

    private readonly string relativePathToContainerDirectory = relativePathToFile[..relativePathToFile.LastIndexOf('/')];
    private string absolutePathToFile = "";

    public void CreateContainerFolder()
    {
        Directory.CreateDirectory($"{AssetFile.DataPath}/{RESOURCES}/{relativePathToContainerDirectory}");
        absolutePathToFile = $"{AssetFile.DataPath}/{RESOURCES}/{relativePathToFile}";
    }

    public string ShowAssetsPath() => $"{ASSETS}/{RESOURCES}/{relativePathToFile}";

    /// <summary>Only known once the folder has been made.</summary>
    public bool IsFileExisted() => File.Exists(absolutePathToFile);
}
