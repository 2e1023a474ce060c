namespace Vitrail.Engine;

/// <summary>One sound in the mixer. The game thread sets its target values; the device thread ramps to them without clicks.</summary>
/// <param name="start">The start of the source that it follows.</param>
/// <param name="from">Seconds from the beginning of the sound.</param>
internal sealed class SoundVoice(SoundSamples samples, int start, double from)
{
    /// <summary>Seconds in which the volume changes from zero to full.</summary>
    private const float RampSeconds = 0.01f;

    /// <summary>For a sound that is stopped or begins in its middle, since either would be heard as a cut.</summary>
    private const float FadeSeconds = 1 / 3f;

    /// <summary>The volume that was reached, and the fraction of it that the fade lets through.</summary>
    private float gain = -1,
        fade = from > 0 ? 0 : 1;

    private double place = from * samples.Rate;
    private volatile float volume;
    private volatile float pitch = 1;
    private volatile bool loops,
        isFadingOut,
        isOver;

    public int Start { get; } = start;

    /// <summary>Has ended by itself, or has faded out after <see cref="FadeOut"/>.</summary>
    public bool IsOver => isOver;

    public void Set(float newVolume, float newPitch, bool newLoops) => (volume, pitch, loops) = (newVolume, newPitch, newLoops);

    public void FadeOut() => isFadingOut = true;

    /// <summary>Adds the sound to what others put there, left and right in turn.</summary>
    public void AddTo(Span<float> mix, int rate)
    {
        if (isOver)
            return;
        var (target, end) = (volume, isFadingOut ? 0 : 1);
        if (gain < 0)
            gain = target;
        var (rampStep, fadeStep) = (1 / (RampSeconds * rate), 1 / (FadeSeconds * rate));
        var step = samples.Rate * (double)Math.Max(0, pitch) / rate;
        var (data, count) = (samples.Data, samples.Count);
        for (var i = 0; i < mix.Length; i += 2)
        {
            if (place >= count)
            {
                if (!loops || count == 0)
                {
                    isOver = true;
                    return;
                }
                place %= count;
            }
            gain = Approach(gain, target, rampStep);
            fade = Approach(fade, end, fadeStep);
            var heard = gain * fade / 32768;
            var index = (int)place;
            var share = (float)(place - index);
            // The last sample leads to the first one of the next round.
            var next =
                index + 1 < count ? index + 1
                : loops ? 0
                : index;
            mix[i] += heard * (data[index * 2] + (data[next * 2] - data[index * 2]) * share);
            mix[i + 1] += heard * (data[index * 2 + 1] + (data[next * 2 + 1] - data[index * 2 + 1]) * share);
            place += step;
        }
        if (isFadingOut && gain * fade == 0)
            isOver = true;
    }

    private static float Approach(float value, float target, float step) =>
        value < target ? MathF.Min(target, value + step) : MathF.Max(target, value - step);
}
