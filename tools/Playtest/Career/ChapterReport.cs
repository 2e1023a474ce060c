/*
 * Collects the battles and waiting time of one chapter and formats them as a table row under
 * Header. CareerRun fills Battles and Waited, prints Row at the chapter's end and then starts a
 * new report. Row splits the battles by DungeonId: adventure nodes give the averages and counts,
 * while Score sums up the other modes. Level, power and goods are read from the live hero, so Row
 * must be called before he plays on.
 */
using static Vitrail.Playtest.CareerGame;

namespace Vitrail.Playtest;

/// <summary>What a chapter took, and how the hero stands at its end.</summary>
internal sealed class ChapterReport
{
    /// <summary>
    /// The column widths are matched by hand to the alignments in Row, so a change to one needs the
    /// other.
    /// </summary>
    public const string Header =
        "chapter  battles  time  lost  repeats  waited  level (curve)  power (recommended)  lowest   tower  trial  arena    dust  sapphires  worn; goods";

    public List<BattleRecord> Battles { get; } = [];
    public TimeSpan Waited { get; set; }

    public static string Describe(BattleRecord battle) =>
        $"  {battle.Id, -18} {(battle.IsWon ? "won" : "lost"), -4} {battle.Seconds, 4:0} s  power {battle.Power} of {NodeOf(battle.Id).recommendedCP}";

    /// <param name="lastBattle">The chapter's last, counted through the adventure.</param>
    public string Row(int lastBattle)
    {
        var last = Tables.ProgressionCurve.PlaceOf(lastBattle);
        // At least one adventure battle is required, because Average throws on an empty list.
        // PlayChapter meets this by skipping chapters whose last battle is already won.
        var nodes = Battles.FindAll(battle => Tables.ProgressionCurve.Maps.Contains(battle.Id.MapId));
        // The cast comes before the division to keep the fraction: power 900 against 1200 gives
        // 0.75, shown as 75%.
        var lowest = nodes.Min(battle => (double?)battle.Power / NodeOf(battle.Id).recommendedCP);
        // A piece is shown by the first two letters of its rarity and its enhance level: a rarity
        // printed as Epic at level 3 gives Ep3.
        var worn = Chores.WornPieces().Select(piece => $"{$"{piece.equipmentConfigId.rarity}"[..2]}{piece.enhanceLevel}");
        return $"{$"to {last.MapId}-{last.NodeId}", -7}  {nodes.Count, 7}  {nodes.Average(battle => battle.Seconds), 4:0}  {nodes.Count(battle => !battle.IsWon), 4}  "
            + $"{nodes.Count(battle => battle.IsRepeat), 7}  {Waited.TotalHours, 4:0.0} h  "
            + $"{(int)PlayedHero.level, 5} {$"({(int)Tables.ProgressionCurve.HeroLevel(lastBattle)})", -7}  "
            + $"{nodes.LastOrDefault()?.Power, 5} {$"({NodeOf(last).recommendedCP})", -13}  {lowest, 6:0%}  "
            + $"{Score(id => id.IsBloodTowerMode()), 6} {Score(id => id.IsBossMode()), 6} {Score(id => id.IsPvpMode()), 6}  "
            + $"{PlayedHero.GetBlood(), 6}  {PlayedHero.GetSoul(), 9}  {string.Join(' ', worn)}; {Goods()}";
    }

    /// <summary>What else there is to spend.</summary>
    private static string Goods()
    {
        var bag = PlayedHero.inventoryData;
        (string Name, int Count)[] goods =
        [
            ("Honey", PlayedHero.GetNectar()),
            ("Oculus", PlayedHero.GetOculus()),
            ("Laurels", PlayedHero.GetArenaCoin()),
            ("Cards", PlayedHero.GetGoldenCard()),
            ("Feathers", PlayedHero.GetWingToken()),
            ("Tickets", PlayedHero.GetVantleToken()),
            ("Shards", bag.equipmentFragmentCollectDatas.Values.Sum(stack => stack.Quantity)),
            ("Essence", bag.equipmentEssenceCollectDatas.Values.Sum(stack => stack.Quantity)),
            ("Flux", bag.equipmentCatalystCollectDatas.Values.Sum(stack => stack.Quantity)),
        ];
        // Goods the hero has none of are left out, so the list may be empty.
        return string.Join(", ", goods.Where(good => good.Count > 0).Select(good => $"{good.Count} {good.Name}"));
    }

    private string Score(Func<DungeonId, bool> isOfMode)
    {
        var battles = Battles.FindAll(battle => isOfMode(battle.Id));
        // A dash means the mode was not played, unlike 0/2 for two losses; two wins in three
        // fights give 2/3.
        return battles.Count == 0 ? "-" : $"{battles.Count(battle => battle.IsWon)}/{battles.Count}";
    }
}
