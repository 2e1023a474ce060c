/*
 * Adds what a hero has earned in his passes to what his finished but unclaimed quests would bring,
 * and reports when that sum drops. AfterFrames compares each sum from PointsOf with the one kept
 * for the same hero, pass and season, so a new season starts without a comparison.
 */
namespace Vitrail.RandomPlay;

/// <summary>A finished quest of a pass brings its points while the season lasts, also when its day ends before it is claimed.</summary>
internal sealed class PassPoints : Rule
{
    private readonly Dictionary<(int Hero, string Pass, long Season), (Moment Moment, int Points)> latest = [];

    public override IEnumerable<string> AfterFrames(Moment now)
    {
        foreach (var (pass, season, points) in PointsOf(now))
        {
            var key = (now.Hero.createId, pass, season);
            if (latest.TryGetValue(key, out var before) && now.Follows(before.Moment) && points < before.Points)
                yield return $"{before.Points - points} points of {pass} were lost, which were earned or belonged to finished quests";
            latest[key] = (now, points);
        }
    }

    /// <summary>
    /// When a claim moves points from a quest to the total, the sum stays the same: 100 earned and
    /// a finished quest of 20 give 120 before and after. If the quest goes without being paid, 100
    /// remain and 20 are reported.
    /// </summary>
    private static IEnumerable<(string Pass, long Season, int Points)> PointsOf(Moment now)
    {
        var (season, table) = (now.Hero.battlePass, now.Tables.GetConfig<BattlePassConfig>());
        if (season.IsRunning)
            yield return (
                "the battle pass",
                season.EndTimeEvent,
                season.Exp
                    + season.GetAllQuests().Where(quest => quest.CanClaim).Sum(quest => table.FindItemWithId(quest.PropertyId)?.Exp ?? 0)
            );
        var tower = new BloodTowerPass(now.Hero, now.Tables);
        if (tower.Data.IsExist)
            yield return (
                "the tower's pass",
                now.Hero.newBloodTowerData.endSeasonTime,
                tower.Data.Point
                    + tower.Data.GetAllQuests().Where(quest => quest.CanClaim).Sum(quest => tower.Table.GetQuest(quest.id)?.Exp ?? 0)
            );
    }
}
