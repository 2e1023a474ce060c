/*
 * Lets DefaultStage drive a wave, learn when it ends and list its monsters.
 */
namespace Vitrail.Battle.Dungeons;

public interface WaveLogic
{
    bool IsFinished { get; }

    /// <summary>For diagnostics.</summary>
    string UnfinishedReason { get; }

    void Update(float dt);

    IEnumerable<(CharacterId Id, int Count)> ShowMonsterIdAndSpawnCount();
}
