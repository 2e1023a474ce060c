namespace Vitrail.Foundation;

/// <summary>Timings are authored in frames; the game runs on seconds, to the thousandth.</summary>
public sealed class FrameAndSecondsConverter(int fps)
{
    /// <summary>The rate of all authored timings.</summary>
    public static FrameAndSecondsConverter _30Fps { get; } = new(30);

    public int SecondsToFrames(float seconds) => Numbers.Round((float)fps * seconds);

    public float FramesToSeconds(int frame) => FloatFramesToSeconds(frame);

    public float FloatFramesToSeconds(float frame) => (float)(Math.Round((double)(frame / fps) * 1000, MidpointRounding.ToEven) / 1000);
}
