/*
 * Turns a sound down in place around its peaks, so that they come down to the ceiling without a
 * sudden step. Run works out the gain each sample needs by itself, Lowest spreads every low gain
 * to its neighbours, and a running mean smooths the result. Both windows have the same reach, so
 * the mean at a peak holds only gains that are low enough for it.
 */
namespace Vitrail.Audio;

/// <summary>Reduces the gain shortly before a peak, to avoid clipping.</summary>
public static class Limiter
{
    private const double Reach = 0.006;

    /// <param name="loops">Whether the end meets the start again.</param>
    public static void Run(Stereo sound, double ceiling, bool loops)
    {
        if (sound.Peak <= ceiling)
            return;
        var count = sound.Length;
        var reach = Math.Min(Stereo.Samples(Reach), count / 2);
        var needed = new float[count];
        for (var i = 0; i < count; i++)
            needed[i] = (float)Math.Min(1, ceiling / Math.Max(1e-9, Math.Max(Math.Abs(sound.Left[i]), Math.Abs(sound.Right[i]))));

        var lowest = Lowest(needed, reach, loops);
        var sum = 0.0;
        for (var i = -reach; i <= reach; i++)
            sum += lowest[Place(i, count, loops)];
        for (var i = 0; i < count; i++)
        {
            var gain = (float)(sum / (2 * reach + 1));
            sound.Left[i] *= gain;
            sound.Right[i] *= gain;
            sum += lowest[Place(i + reach + 1, count, loops)] - lowest[Place(i - reach, count, loops)];
        }
    }

    /// <summary>The lowest value within reach of each place.</summary>
    private static float[] Lowest(float[] values, int reach, bool loops)
    {
        var lowest = new float[values.Length];
        var candidates = new LinkedList<int>();
        // The index is the leading edge of the window, so its result belongs to i - reach.
        // Starting at -reach fills the window before the first result.
        for (var i = -reach; i < values.Length + reach; i++)
        {
            var value = values[Place(i, values.Length, loops)];
            // A candidate no lower than the new value leaves the window sooner and can't be the
            // minimum again. What remains rises from first to last, so the first is the lowest.
            while (candidates.Last is { } last && values[Place(last.Value, values.Length, loops)] >= value)
                candidates.RemoveLast();
            candidates.AddLast(i);
            if (candidates.First!.Value < i - 2 * reach)
                candidates.RemoveFirst();
            if (i >= reach)
                lowest[i - reach] = values[Place(candidates.First!.Value, values.Length, loops)];
        }
        return lowest;
    }

    /// <summary>
    /// With a count of 10, index -1 becomes 9 in a loop and 0 otherwise.
    /// </summary>
    private static int Place(int index, int count, bool loops) => loops ? (index % count + count) % count : Math.Clamp(index, 0, count - 1);
}
