namespace Vitrail.Engine;

/// <summary>
/// Makes place files known as templates: "Maps/Map4/Terrain/KilnStreet" is the place of that file, and
/// "Maps/Map4/Camera/KilnStreet" the camera that shows it.
/// </summary>
internal static class PlaceFiles
{
    private const string Terrain = "/Terrain/";
    private const string Camera = "/Camera/";

    public static SceneObject? Build(string path)
    {
        var name = System.IO.Path.GetFileName(path);
        if (path.Contains(Terrain, StringComparison.OrdinalIgnoreCase)) return Read(path)?.Build(name);
        return path.Contains(Camera, StringComparison.OrdinalIgnoreCase) ? Read(path.Replace(Camera, Terrain, StringComparison.OrdinalIgnoreCase))?.BuildCamera(name) : null;
    }

    private static PlaceBuilder? Read(string path) => ContentFile.Read<PlaceFile>(path) is { } file ? new(file) : null;
}
