namespace Vitrail.Audio;

/// <summary>Automatic gain riding: raises the soft passages of a loop towards the loud ones, so that none is masked by a fight.</summary>
public static class GainRider
{
    /// <summary>The fraction of the distance to the average that is corrected.</summary>
    private const double Share = 0.4;

    private const double BlockTime = 0.25;
    private const int Reach = 8;

    public static void Run(Stereo loop)
    {
        var size = Stereo.Samples(BlockTime);
        var powers = new double[loop.Length / size + 1];
        for (var i = 0; i < loop.Length; i++)
            powers[i / size] += loop.Left[i] * loop.Left[i] + loop.Right[i] * loop.Right[i];

        var average = powers.Average();
        var gains = new double[powers.Length];
        for (var i = 0; i < gains.Length; i++)
            gains[i] = Math.Pow(average / Around(powers, i), Share / 2);
        for (var i = 0; i < loop.Length; i++)
        {
            var place = (double)i / loop.Length * gains.Length;
            var block = (int)place;
            var gain = gains[block] + (gains[(block + 1) % gains.Length] - gains[block]) * (place - block);
            loop.Left[i] *= (float)gain;
            loop.Right[i] *= (float)gain;
        }
    }

    /// <summary>The average near a block; near ones count most, and the end meets the start.</summary>
    private static double Around(double[] powers, int index)
    {
        var (sum, weights) = (1e-9, 0.0);
        for (var i = -Reach; i <= Reach; i++)
        {
            var weight = 1 - Math.Abs(i) / (Reach + 1.0);
            sum += weight * powers[(index + i + powers.Length) % powers.Length];
            weights += weight;
        }
        return sum / weights;
    }
}
