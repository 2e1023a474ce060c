namespace Vitrail.Foundation;

/// <summary>Skills and clips are timed in frames, the game in seconds, which are rounded to thousandths.</summary>
public sealed class FrameAndSecondsConverter(int fps)
{
    /// <summary>The pace in which all skills are written.</summary>
    public static FrameAndSecondsConverter _30Fps { get; } = new(30);

    public int SecondsToFrames(float seconds) => Numbers.Round(fps * seconds);

    public float FramesToSeconds(int frame) => FloatFramesToSeconds(frame);

    public float FloatFramesToSeconds(float frame)
    {
        double seconds = frame / fps;
        return (float)(Math.Round(seconds * 1000, MidpointRounding.ToEven) / 1000);
    }
}
