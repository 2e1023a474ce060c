namespace Vitrail.Battle.Dungeons;

/// <summary>The battle as goals, triggers and gates see it.</summary>
public interface Environment
{
    bool IsIdle { get; }

    /// <summary>The controlled hero; null until it has been created.</summary>
    Character? Character { get; }

    /// <summary>The arena opponent; null in other battles.</summary>
    Character? Player2 { get; }

    /// <summary>In order of death.</summary>
    IReadOnlyList<Monster> DeadMonstersSoFar { get; }
    IReadOnlyList<Monster> DeadMonstersSoFarIncludingOnesSpawnedByOthers { get; }

    /// <summary>Seconds for which the dungeon logic has run.</summary>
    float ElapsedTime { get; }
    Spawner Spawner { get; }
    bool AreAllBeatableMonstersFromCurrentStageDead { get; }

    SceneObject GetGateById(int id);
}
