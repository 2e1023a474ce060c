/*
 * Turns map ids and part names into resource paths and loads the templates behind them. Camera,
 * terrain, collider and default spawner go through Load, which makes a missing file readable in
 * the error. The tower and boss modes have no spawner template: their spawn configs are computed
 * from configuration and wrapped in resolved promises, so callers treat every mode alike.
 */
namespace Vitrail.Battle;

/// <summary>Loads the parts of a map by the names that a node gives them. A missing or broken part rejects.</summary>
public static class DungeonTemplateConfigLoader
{
    /// <summary>
    /// A name "a" gives "Maps/Map…/Spawner/a", where the part after "Map" comes from
    /// GetPathToConfigMapId and not from the bare number.
    /// </summary>
    public static string SpawnerPath(int mapId, string name) => PathOf(mapId, "Spawner", name);

    public static Promise<SceneObject> LoadCameraTemplate(int mapId, string name) => Load(PathOf(mapId, "Camera", name), "Camera", name);

    public static Promise<SceneObject> LoadTerrainTemplate(int mapId, string name) => Load(PathOf(mapId, "Terrain", name), "Terrain", name);

    public static Promise<SceneObject> LoadTerrainColliderTemplate(int mapId, string name) =>
        Load(PathOf(mapId, "TerrainCollider", name), "Terrain collider", name);

    /// <summary>The component belongs to the template, and is read again at every load.</summary>
    public static Promise<DungeonSpawnConfig> LoadSpawnDefault(int mapId, string name) =>
        Load(SpawnerPath(mapId, name), "Spawner", name)
            .Then(template =>
            {
                var spawner = template.Get<DungeonSpawnConfig>()!;
                // Deserialize has to come first, as the next line walks the stages of configObject
                // to update their children's world positions.
                spawner.Deserialize();
                spawner.configObject.stages.ForEach(stage => stage.UpdateWorldPositionOfChildren());
                return spawner;
            });

    /// <summary>
    /// Nothing is loaded here; the waves are converted at once, before the promise is returned.
    /// </summary>
    public static Promise<DungeonSpawnConfig> LoadSpawnBloodTower(
        List<NewBloodTowerConfig.FloorRoomSpawnInfo> waves,
        ConfigManager configManager
    ) => Promise<DungeonSpawnConfig>.Resolved(new BloodTowerSpawnConfig(waves, configManager).DungeonSpawnConfig);

    public static Promise<DungeonSpawnConfig> LoadSpawnBossMode(string monsterId, int level, ConfigManager configManager) =>
        Promise<DungeonSpawnConfig>.Resolved(
            new BossModeSpawnConfig(configManager.GetConfig<NewBossModeConfig>().GetSpawn(monsterId), level).DungeonSpawnConfig
        );

    private static string PathOf(int mapId, string folder, string name) => $"Maps/Map{mapId.GetPathToConfigMapId()}/{folder}/{name}";

    /// <summary>
    /// Wraps the loader's promise to change one kind of failure: a missing file is reported by part
    /// and name, such as "Camera of name 'a' not found", with the first error kept inside. Other
    /// errors pass through unchanged.
    /// </summary>
    private static Promise<SceneObject> Load(string path, string kind, string name)
    {
        var template = new Promise<SceneObject>();
        ResourceLoaderPromise
            .Load<SceneObject>(path, ResourceContext.Dungeon, ResourceLoadMode.Async)
            .Then(
                loaded => template.Resolve(loaded!),
                error =>
                    template.Reject(
                        error is FileNotFoundException ? new FileNotFoundException($"{kind} of name '{name}' not found", error) : error
                    )
            );
        return template;
    }
}
