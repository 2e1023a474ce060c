/*
 * Groups the challenges of one wave and passes each the time step and the wave's order. The wave
 * is finished when no challenge is unfinished, which also holds for a wave without challenges;
 * DefaultStage then moves on to the next.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Runs its challenges side by side.</summary>
public sealed class DefaultWaveLogic(int waveOrder) : WaveLogic
{
    private readonly List<Challenge> challenges = [];

    public bool IsFinished => challenges.TrueForAll(static challenge => challenge.IsFinished);
    public string UnfinishedReason => challenges.Find(challenge => !challenge.IsFinished)?.UnfinishedReason ?? "Unknown";

    public void AddChallenge(Challenge challenge) => challenges.Add(NotNullReference.Require(challenge));

    public void Update(float dt)
    {
        foreach (var challenge in challenges)
            challenge.Update(dt, waveOrder);
    }

    public IEnumerable<(CharacterId Id, int Count)> ShowMonsterIdAndSpawnCount() =>
        challenges.Select(challenge => challenge.ShowMonsterIdAndSpawnCount());
}
