namespace Vitrail.Foundation;

/// <summary>A full path of the machine, as tools that make content are given it.</summary>
public sealed class AbsoluteFile
{
    private readonly string path;

    public AbsoluteFile(string path)
    {
        if (!IsFullPath(path))
            throw new ArgumentException("Not an absolute path");
        this.path = path.Replace('\\', '/');
    }

    public static bool IsFullPath(string path) =>
        !string.IsNullOrWhiteSpace(path) && path.IndexOfAny(Path.GetInvalidPathChars()) < 0 && Path.IsPathFullyQualified(path);

    public string ShowRelativePathAsAsset() => path[path.IndexOf("Assets", StringComparison.Ordinal)..];

    public string ShowNameWithoutExtension() => path[..path.LastIndexOf('.')].Split('/')[^1];
}
