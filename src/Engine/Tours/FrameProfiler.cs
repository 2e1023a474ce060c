using System.Globalization;

namespace Vitrail.Engine;

/// <summary>Plays frames and says what they cost.</summary>
internal static class FrameProfiler
{
    public static string Measure(TourStage stage, int frames)
    {
        var costs = new List<FrameCost>(frames);
        var collections = GC.CollectionCount(0);
        for (var i = 0; i < frames; i++)
        {
            stage.Frame(isShown: true);
            costs.Add(stage.Player.LastCost);
        }
        collections = GC.CollectionCount(0) - collections;
        var frame = stage.Player.LastFrame!;
        return string.Create(
            CultureInfo.InvariantCulture,
            $"""
            {frames} frames of {Screen.Width} x {Screen.Height}, the last with {frame.Vertices.Length
                / 3} triangles in {frame.Batches.Count} calls
              step {Times(cost => cost.Step)}, drawing list {Times(cost => cost.List)}, device {(
                stage.Player.Device == null ? "none" : Times(cost => cost.Device)
            )}
              garbage {costs.Average(cost => cost.Garbage) / 1024:0.0} kB a frame, collected {collections} times
            """
        );

        string Times(Func<FrameCost, double> part) =>
            string.Create(CultureInfo.InvariantCulture, $"{costs.Average(part):0.00} ms (most {costs.Max(part):0.00})");
    }
}
