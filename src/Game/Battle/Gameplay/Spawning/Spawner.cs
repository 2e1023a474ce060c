namespace Vitrail.Battle;

/// <summary>Brings characters into a battle.</summary>
public abstract class Spawner
{
    /// <param name="pool">The levels of the entrance skills that the character may use.</param>
    /// <returns>The entity, once it is ready.</returns>
    public abstract Promise<Entity> SpawnEntity(
        CharacterId id,
        int level,
        float spawnX,
        float spawnY,
        SpawnSource source,
        Direction facing,
        int[] pool,
        string entityGroup
    );
}
