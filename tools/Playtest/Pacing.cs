namespace Vitrail.Playtest;

/// <summary>Measures, frame by frame, how long a battle is empty and how often its foes hide each other.</summary>
internal sealed class Pacing
{
    private const float SameSpot = 0.3f;

    private int quietFrames,
        maxQuietFrames,
        groupFrames,
        stackedFrames;

    public float QuietSeconds => (float)maxQuietFrames / BattleBot.FramesPerSecond;
    public float Stacked => (float)stackedFrames / Math.Max(1, groupFrames);

    public void Observe(List<Entity> foes)
    {
        quietFrames = foes.Count == 0 ? quietFrames + 1 : 0;
        maxQuietFrames = Math.Max(maxQuietFrames, quietFrames);
        if (foes.Count < 2)
            return;
        groupFrames++;
        if (foes.Exists(foe => foes.Exists(other => other != foe && BattleUtils.Distance(foe, other) < SameSpot)))
            stackedFrames++;
    }
}
