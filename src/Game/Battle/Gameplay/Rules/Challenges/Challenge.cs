namespace Vitrail.Battle.Dungeons;

/// <summary>One source of monsters in a wave.</summary>
public interface Challenge
{
    bool IsFinished { get; }

    /// <summary>For diagnostics.</summary>
    string UnfinishedReason { get; }

    void Update(float dt, int waveOrder);

    (CharacterId Id, int Count) ShowMonsterIdAndSpawnCount();
}
