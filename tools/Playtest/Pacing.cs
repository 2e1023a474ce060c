namespace Vitrail.Playtest;

/// <summary>Measures, frame by frame, how long a battle is empty and how often its foes hide each other.</summary>
internal sealed class Pacing
{
    private const float SameSpot = 0.3f;

    private int deaths,
        quietFrames,
        maxQuietFrames,
        foeFrames,
        stackedFrames;

    public float QuietSeconds => (float)maxQuietFrames / BattleBot.FramesPerSecond;
    public float Stacked => (float)stackedFrames / Math.Max(1, foeFrames);

    /// <param name="deathsSoFar">Includes the runes that were collected.</param>
    public void Observe(List<Entity> foes, int deathsSoFar)
    {
        quietFrames = foes.Count == 0 && deathsSoFar == deaths ? quietFrames + 1 : 0;
        deaths = deathsSoFar;
        maxQuietFrames = Math.Max(maxQuietFrames, quietFrames);
        foeFrames += foes.Count;
        stackedFrames += foes.Where((foe, index) => foes.Take(index).Any(other => BattleUtils.Distance(foe, other) < SameSpot)).Count();
    }
}
