namespace Vitrail.Battle;

/// <summary>Adds up shares and hands out whole points. The rest waits for the next share, or small ones would be lost.</summary>
public struct PartialPoints
{
    private double rest;

    public int Add(double share)
    {
        // Single precision can leave a sum of tenths just below the whole point.
        const double Noise = 1e-4;
        rest += share;
        var points = Numbers.ToInt(Math.Floor(rest + Noise));
        rest -= points;
        return points;
    }
}
