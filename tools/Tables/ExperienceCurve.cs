namespace Vitrail.Tables;

/// <summary>Experience gained from battles and required for levels.</summary>
public static class ExperienceCurve
{
    /// <summary>How often each battle has to be won to keep up with what the next ones expect.</summary>
    private const double WinsOfEachBattle = 1.05;

    public static int OfBattle(int battle) => 20 + 3 * battle;

    /// <summary>What it takes to get from one level to the next.</summary>
    public static int ToLeave(int level) =>
        ProgressionCurve.Round(WinsOfEachBattle * (OfAllUpTo(ProgressionCurve.BattleOfLevel(level + 1)) - OfAllUpTo(ProgressionCurve.BattleOfLevel(level))));

    private static double OfAllUpTo(double battle) => 20 * battle + 1.5 * battle * battle;
}
