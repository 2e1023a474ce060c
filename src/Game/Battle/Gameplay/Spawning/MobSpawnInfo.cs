namespace Vitrail.Battle;

/// <summary>One request to spawn a monster.</summary>
public sealed record MobSpawnInfo(
    Vector3 position,
    int groupId,
    int subId,
    int level,
    int ticketId = 0,
    SpawnSource spawnSource = SpawnSource.Dungeon_System
)
{
    public const string SPAWNER = "spawner";
}
