namespace Vitrail.Foundation;

/// <summary>Counts the frames of a battle; its figures go into the report when the battle ends.</summary>
public sealed class FPSCounter : Component
{
    private readonly List<int> listFPS = [];
    private float fpsIntervalTimeTracking,
        finalValueTimeTracking,
        accum;
    private int frames;

    public int AverageFPS { get; private set; }
    public int HighestFPS { get; private set; }
    public int LowestFPS { get; private set; }

    /// <summary>Seconds between two samples.</summary>
    public float updateFPSInterval { get; set; } = 1;

    /// <summary>Seconds between two evaluations of all samples.</summary>
    public float updateFinalValueInterval { get; set; } = 5;

    public EndGameStatistics GetEndGameStatistics() => new(LowestFPS, HighestFPS, AverageFPS);

    protected override void OnStarted() => fpsIntervalTimeTracking = updateFPSInterval;

    protected override void OnFrame()
    {
        // A paused game has no frame rate.
        if (Clock.Delta <= 0)
            return;
        Count();
        finalValueTimeTracking -= Clock.Delta;
        if (finalValueTimeTracking > 0 || listFPS.Count == 0)
            return;
        finalValueTimeTracking = updateFinalValueInterval;
        (LowestFPS, HighestFPS, AverageFPS) = (listFPS.Min(), listFPS.Max(), (int)listFPS.Average());
    }

    private void Count()
    {
        fpsIntervalTimeTracking -= Clock.Delta;
        accum += Clock.Scale / Clock.Delta;
        frames++;
        if (fpsIntervalTimeTracking > 0)
            return;
        listFPS.Add(Numbers.ToInt(accum / frames));
        (fpsIntervalTimeTracking, accum, frames) = (updateFPSInterval, 0, 0);
    }
}

/// <summary>Frames per second over a whole battle.</summary>
public readonly record struct EndGameStatistics(int minFPS, int maxFPS, int avgFPS);
