/*
 * Converts an asset path into the forms that loading and writing need, by cutting and replacing
 * text; only CreateContainerFolder touches the disk.
 */
namespace Vitrail.Foundation;

/// <summary>A file by its path from "Assets/" on, as tools that make content write it.</summary>
public sealed class AssetFile
{
    private const string ASSETS = "Assets/";
    private const string RESOURCES = "Resources/";

    private readonly string assetPath;

    public AssetFile(string assetPath)
    {
        if (!assetPath.Contains(ASSETS))
            throw new ArgumentException($"Invalid asset path. Proper path must be start with {ASSETS}");
        this.assetPath = assetPath;
    }

    /// <summary>The folder that "Assets" refers to.</summary>
    public static string DataPath => EngineRun.Settings.ContentFolder;

    /// <summary>
    /// "Assets/Resources/UI/Icon.png" becomes "UI/Icon"; a path without a dot throws.
    /// </summary>
    public string ShowResourcePath() => Before(assetPath.Replace(ASSETS, "").Replace(RESOURCES, ""), '.');

    public string ShowResourceName() => ShowResourcePath().Split('/')[^1];

    /// <summary>
    /// Keeps the dot, as in ".png".
    /// </summary>
    public string ShowExtension() => assetPath[assetPath.LastIndexOf('.')..];

    public string ShowAbsolutePath() => $"{DataPath}/{assetPath.Replace(ASSETS, "")}";

    public string ShowAbsolutePathOfParentFolder() => $"{DataPath}/{Before(assetPath, '/').Replace(ASSETS, "")}";

    public void CreateContainerFolder() => Directory.CreateDirectory(ShowAbsolutePathOfParentFolder());

    /// <summary>
    /// Cuts at the last occurrence, so "a.b.png" keeps "a.b". Without one the index is -1 and the
    /// range throws.
    /// </summary>
    private static string Before(string text, char last) => text[..text.LastIndexOf(last)];
}
