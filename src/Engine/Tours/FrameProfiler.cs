/*
 * Plays frames on a stage and sums up what they cost in one printable report. Measure drives it:
 * Frame runs once per requested frame and records the player's last cost, then Describe averages
 * those records and names the highest time of each part. The garbage collection count is the
 * difference since construction, so an instance covers one run.
 */
using System.Globalization;

namespace Vitrail.Engine;

/// <summary>Plays frames and reports what they cost.</summary>
public sealed class FrameProfiler(TourStage stage)
{
    private readonly List<FrameCost> costs = [];
    private readonly int collectionsBefore = GC.CollectionCount(0);

    public static string Measure(TourStage stage, int frames)
    {
        var profiler = new FrameProfiler(stage);
        for (var i = 0; i < frames; i++)
            profiler.Frame();
        return profiler.Describe();
    }

    public void Frame()
    {
        // Shows the frame even where the stage would skip it; the cost must be read before another
        // frame replaces it.
        stage.Frame(isShown: true);
        costs.Add(stage.Player.LastCost);
    }

    public string Describe()
    {
        // Average and Max throw on an empty list.
        if (costs.Count == 0)
            return "0 frames";
        var frame = stage.Player.LastFrame!;
        var device = stage.Player.Device == null ? "none" : Times(cost => cost.Device);
        var collections = GC.CollectionCount(0) - collectionsBefore;
        return string.Create(
            CultureInfo.InvariantCulture,
            $"""
            {costs.Count} frames of {Screen.Width} x {Screen.Height}, the last with {frame.Vertices.Length
                / 3} triangles in {frame.Batches.Count} calls
              step {Times(cost => cost.Step)}, drawing list {Times(cost => cost.List)}, device {device}
              garbage {costs.Average(cost => cost.Garbage) / 1024:0.0} kB a frame, collected {collections} times
            """
        );
    }

    private string Times(Func<FrameCost, double> part) =>
        string.Create(CultureInfo.InvariantCulture, $"{costs.Average(part):0.00} ms (most {costs.Max(part):0.00})");
}
