/*
 * Runs two phases in turn: Update feeds the trigger until it is finished and from then on feeds
 * the spawner. The phase is not stored but read from the trigger on each call, so a trigger must
 * stay finished once it has been.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Waits for its trigger, then spawns.</summary>
public sealed class DefaultChallenge(Trigger startTrigger, SpawnOverTime spawnOverTime) : Challenge
{
    private readonly Trigger startTrigger = NotNullReference.Require(startTrigger);
    private readonly SpawnOverTime spawnOverTime = NotNullReference.Require(spawnOverTime);

    public bool IsFinished => startTrigger.IsFinished && spawnOverTime.IsFinished;
    public string UnfinishedReason => startTrigger.IsFinished ? spawnOverTime.UnfinishedReason : startTrigger.UnfinishedReason;

    /// <summary>
    /// A timer that runs out during this tick uses up the whole tick; the spawner gets its first dt
    /// on the next one.
    /// </summary>
    public void Update(float dt, int waveOrder)
    {
        if (startTrigger.IsFinished)
            spawnOverTime.Update(dt);
        else
            startTrigger.Update(dt, waveOrder);
    }

    public (CharacterId Id, int Count) ShowMonsterIdAndSpawnCount() => spawnOverTime.ShowMonsterIdAndSpawnCount();

    public override string ToString() =>
        $"{nameof(DefaultChallenge)}\n\t\t\tStartTrigger: \n\t\t\t\t{startTrigger}, \n\t\t\tMainTrigger: \n\t\t\t\t{spawnOverTime}";
}
