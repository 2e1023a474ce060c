/*
 * Formats trial results as lines of a text table. Row lays one result out in fixed column widths
 * that Header repeats as plain spacing, with the trace and a cut of the errors indented below it.
 * Summary groups the same results twice, by node and by style, so each battle counts once in
 * either half. A change to a column's width or order in Row needs the same change in Header.
 */
namespace Vitrail.Playtest;

internal static class Report
{
    public const string Header =
        "node                 bot          hero style seed  power  result  seconds  health  damage  stars  quiet  stacked  boss  harm  left  errors";

    private const int MaxErrorsShown = 3,
        MaxErrorLines = 4;

    public static string Row(TrialResult result)
    {
        var trial = result.Trial;
        var row =
            $"{$"{trial.Node} {trial.Trait}", -20} {BotOf(trial), -12} {trial.Hero, 4} {trial.Style, 5} {trial.Seed, 4} {result.Power, 6}  {result.Outcome, -6}"
            + $" {result.Seconds, 8} {result.HealthLeft, 7:0%} {result.DamageTaken, 7:0%} {result.Stars, 6}"
            + $" {result.QuietSeconds, 6:0.0} {result.Stacked, 8:0%}"
            + $" {result.BossSeconds, 5} {result.BossDamage, 5:0%} {result.BossHealth, 5:0%} {result.Errors.Count, 7}";
        // Repeats are dropped before the cut to three errors, and each of those keeps its first
        // four lines, so at most twelve error lines follow. The errors column still counts
        // repeats: ten copies of one message print once beside a 10.
        var errors = result.Errors.Distinct().Take(MaxErrorsShown).SelectMany(error => error.Split('\n').Take(MaxErrorLines));
        return string.Join("\n    ", [row, .. result.Trace, .. errors]);
    }

    /// <summary>A line for each node and bot, then one for each style and bot.</summary>
    public static string Summary(List<TrialResult> results) =>
        string.Concat(
            from battles in results
                .GroupBy(result => (Subject: result.Trial.Node, Bot: BotOf(result.Trial)))
                .Concat(results.GroupBy(result => (Subject: $"style {result.Trial.Style}", Bot: BotOf(result.Trial))))
            select $"\n{battles.Key.Subject, -14} {battles.Key.Bot, -12} won {battles.Count(each => each.Outcome == Outcome.Won)} of {battles.Count()}"
                + $", {battles.Count(each => each.Stars == 3)} with three stars"
                + $", {battles.Min(each => each.Seconds)} to {battles.Max(each => each.Seconds)} s"
                + $", mean damage {battles.Average(each => each.DamageTaken):0%}"
                + $", quiet up to {battles.Max(each => each.QuietSeconds):0.0} s"
                + $", stacked {battles.Average(each => each.Stacked):0%}"
        );

    private static string BotOf(Trial trial) => $"{trial.Bot}".ToLowerInvariant();
}
