namespace Vitrail.Economy;

public static class LevelPassUtils
{
    /// <summary>The last levels that the first and the second pass pay for.</summary>
    private const int FirstPass = 30,
        SecondPass = 60;

    /// <summary>Which of the three passes a level belongs to, counted from 0.</summary>
    public static int GetPackIndex(int level) =>
        level > SecondPass ? 2
        : level > FirstPass ? 1
        : 0;
}
