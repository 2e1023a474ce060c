namespace Vitrail.Tables;

/// <summary>A plain name means the common folder; a name with a slash is a path below "Effect" or "Audio".</summary>
public static class AssetPaths
{
    public static string Effect(string name) => name.Contains('/') ? $"Effect/{name}" : $"Effect/Effect Common/{name}";

    public static string Sound(string name) => name.Contains('/') ? $"Audio/{name}" : $"Audio/Battle/{name}";
}
