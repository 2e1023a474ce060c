namespace Vitrail.Engine;

/// <summary>
/// Makes place files known as templates: "Maps/Map4/Terrain/Street" is the place of that file, and
/// "Maps/Map4/Camera/Street" the camera that shows it.
/// </summary>
internal static class PlaceFiles
{
    private const string Terrain = "/Terrain/";
    private const string Camera = "/Camera/";

    public static SceneObject? Build(string path)
    {
        var file = path.Replace(Camera, Terrain, StringComparison.OrdinalIgnoreCase);
        if (!file.Contains(Terrain, StringComparison.OrdinalIgnoreCase))
            return null;
        return ContentFile.Build<PlaceFile>(
            file,
            (place, name) => file == path ? new PlaceBuilder(place).Build(name) : new PlaceBuilder(place).BuildCamera(name)
        );
    }
}
