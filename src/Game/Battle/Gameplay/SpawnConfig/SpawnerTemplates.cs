namespace Vitrail.Battle;

/// <summary>Makes spawner files such as "Maps/Map4/Spawner/Node1" available as templates.</summary>
public static class SpawnerTemplates
{
    private const string Folder = "/Spawner/";

    public static SceneObject? Build(string path) =>
        path.Contains(Folder, StringComparison.OrdinalIgnoreCase) && Resources.Text(path) is { } text
            ? new SceneObject("Spawner", new DungeonSpawnConfig { config = [text] })
            : null;
}
