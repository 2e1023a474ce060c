/*
 * Turns lists of chains into the rows of AchievementConfig, followed by one icon for each group of
 * chains. Generate hands each list, with its own first id, to AchievementRows.Rows, which numbers
 * the steps in order and asks a callback for each reward. IdOf runs the same numbering over
 * Lasting and then Challenges, so its ids match the rows; it throws when no chain has that metric
 * and step. Static fields are initialised from top to bottom, so Milestones has to stay above
 * Lasting, which reads it.
 */
namespace Vitrail.Tables;

/// <summary>Achievements, challenges and the quests of a day, a week and a month.</summary>
public sealed class AchievementTables : ITableGenerator
{
    /// <summary>Ids by list. They count through its steps and saves know what was claimed by them, so add new chains at the end of a list, and no steps to the others.</summary>
    private const int FirstAchievement = 1001, FirstChallenge = 2001, FirstDaily = 3001, FirstWeekly = 4001, FirstMonthly = 5001;

    /// <summary>Battles after which a hero's stats are worth an entry.</summary>
    private static readonly int[] Milestones = [20, 50, 100, 200, ProgressionCurve.LastBattle];

    /// <summary>
    /// The five steps of CLEAR_A_DUNGEON take the ids 1001 to 1005, so KILL_A_MONSTER starts at
    /// 1006. One more entry in Milestones would lengthen three chains and shift the ids behind
    /// them. A "#" in Cookies becomes the count of the row: the first step of REACH_HERO_LEVEL has
    /// null as cookie1 and "10" as cookie2.
    /// </summary>
    private static readonly AchievementSpec[] Lasting =
    [
        new(MetricName.CLEAR_A_DUNGEON, 5, 20, 60, 200, 600),
        new(MetricName.KILL_A_MONSTER, 100, 500, 2500, 10_000, 50_000),
        new(MetricName.KILL_A_BOSS, 1, 5, 25, 100, 400),
        new(MetricName.REACH_HERO_LEVEL, 10, 25, 50, 75, 100) { Cookies = ["", "#"] },
        new(MetricName.REACH_ATK_LEVEL, [.. Milestones.Select(battle => ProgressionCurve.Round(ProgressionCurve.Attack(battle)))]) { Cookies = ["Atk", "#"] },
        new(MetricName.REACH_DEF_LEVEL, [.. Milestones.Select(battle => ProgressionCurve.Round(ProgressionCurve.Defence(battle)))]) { Cookies = ["Def", "#"] },
        new(MetricName.REACH_HP_LEVEL, [.. Milestones.Select(battle => ProgressionCurve.Round(ProgressionCurve.Health(battle)))]) { Cookies = ["Hp", "#"] },
        new(MetricName.UPGRADE_AN_EQUIPMENT, 3, 20, 100, 400, 1000),
        new(MetricName.EVOLVE_AN_EQUIPMENT, 1, 5, 20, 60, 150),
        new(MetricName.ASCEND_AN_EQUIPMENT, 1, 10, 40, 120, 300),
        new(MetricName.MERGE_EQUIPMENT, 1, 10, 50, 200, 500),
        new(MetricName.RECYCLE_EQUIPMENT, 5, 50, 200, 800, 2000),
        new(MetricName.UPGRADE_AN_AEON, 3, 15, 50, 150, 400),
        new(MetricName.CLEAR_A_DUNGEON_EQUIP_AEON, 5, 30, 100, 300, 800),
        new(MetricName.CLEAR_A_BLOOD_TOWER, 1, 10, 30, 100, 300),
        new(MetricName.CLEAR_A_BOSSMODE, 1, 10, 40, 100, 250),
        new(MetricName.ENTER_A_ARENA, 3, 20, 100, 300, 1000),
        new(MetricName.WIN_PVP, 1, 10, 50, 200, 600),
        new(MetricName.OPEN_A_SHOPCARD, 3, 30, 100, 300, 1000),
        // Until the lobby lost its way to the Caravan, these ids counted trades with it. What was done or claimed then stays so.
        new(MetricName.HEALING_IN_DUNGEON, 1, 10, 40, 120, 300),
        new(MetricName.LOGIN, 3, 7, 30, 100, 365),
        new(MetricName.FINISH_A_QUEST, 1, 10, 30, 100, 300),
        new(MetricName.CONSUME_BLOOD, 10_000, 100_000, 1_000_000, 5_000_000, 15_000_000),
        new(MetricName.CONSUME_SOUL, 100, 400, 1500, 4000, 10_000),
        new(MetricName.REACH_BLOOD, 20_000, 100_000, 500_000, 2_000_000) { Cookies = ["#"] },
        new(MetricName.REACH_SOUL, 200, 500, 1500, 4000) { Cookies = ["#"] },
        new(MetricName.DIE, 1, 10, 50),
    ];

    /// <summary>
    /// The rows made from maps and difficulties come first, so a new map or difficulty moves the
    /// ids of the challenges after it.
    /// </summary>
    private static readonly AchievementSpec[] Challenges =
    [
        .. from map in ProgressionCurve.Maps
           from difficulty in Enum.GetValues<Difficulty>()
           select new AchievementSpec(MetricName.COMPLETE_A_MAP_3_STARS, 1)
           {
               // Each difficulty is a spec of its own because its cookie differs, but all those of
               // a map share a Branch and so a Group, which makes them one chain. StepsBefore
               // carries the numbering on: a difficulty with the value 1 becomes step 2, named
               // QUEST_STEP_NAME with this title in value3. Number has no "#" here, so the key of
               // the map's name reaches value1 unchanged.
               Branch = map,
               Cookies = ["", $"{map}", $"{difficulty}"],
               Text = "QUEST_MAP_3_STARS",
               Title = $"QUEST_MAP_{map}_STARS_NAME",
               StepsBefore = (int)difficulty,
               Number = $"MAP_{map}_NAME",
               Detail = $"{difficulty}".ToUpperInvariant(),
           },
        .. from difficulty in Enum.GetValues<Difficulty>()
           where difficulty > Difficulty.Normal
           select new AchievementSpec(MetricName.CLEAR_A_DUNGEON, 20, ProgressionCurve.BattlesInDifficulty)
           {
               // Keeps these chains out of the group of CLEAR_A_DUNGEON in Lasting, whose Branch
               // is 0. They need their own title for the same reason, as the default one would be
               // shared. Number stays "#", so value1 of the first step is "20".
               Branch = (int)difficulty,
               Cookies = ["", "", $"{difficulty}"],
               Title = $"QUEST_{difficulty}_NAME".ToUpperInvariant(),
               Text = "QUEST_CLEAR_DIFFICULTY",
               Detail = $"{difficulty}".ToUpperInvariant(),
           },
        new(MetricName.CLEAR_A_DUNGEON_FIRST_TRY, 10, 40, 100, 200),
        new(MetricName.CLEAR_A_DUNGEON_WITHOUT_HIT, 1, 10, 50, 150),
        new(MetricName.CLEAR_A_DUNGEON_WITHOUT_SKILL, 1, 10, 40),
        new(MetricName.CLEAR_A_DUNGEON_WITHOUT_HEALING_RESURRECT, 10, 50, 200),
        new(MetricName.CLEAR_A_DUNGEON_WITH_1_WEAPON, 1, 10, 40),
        new(MetricName.CLEAR_A_DUNGEON_COMBO, 20, 50, 100, 200) { Cookies = ["", "", "", "#"] },
        new(MetricName.CLEAR_A_DUNGEON_HP_LOSS, 5, 30, 100) { Cookies = ["", "", "", "20"], Detail = "20" },
        new(MetricName.CLEAR_A_DUNGEON_TIMER, 5, 30, 100) { Cookies = ["", "", "", "60"], Detail = "60" },
    ];

    /// <summary>All of them can be done as soon as there are quests, with the free card of the day.</summary>
    private static readonly AchievementSpec[] Daily =
    [
        new(MetricName.CLEAR_A_DUNGEON, 5),
        new(MetricName.KILL_A_MONSTER, 80),
        new(MetricName.UPGRADE_AN_EQUIPMENT, 2),
        new(MetricName.OPEN_A_SHOPCARD, 1),
        new(MetricName.CONSUME_STAMINA, 40),
    ];

    /// <summary>
    /// With a single count each, every entry is one row, and its place in the list decides its id:
    /// 4001 to 4006.
    /// </summary>
    private static readonly AchievementSpec[] Weekly =
    [
        new(MetricName.CLEAR_A_DUNGEON, 30),
        new(MetricName.KILL_A_BOSS, 5),
        new(MetricName.MERGE_EQUIPMENT, 3),
        new(MetricName.UPGRADE_AN_AEON, 5),
        new(MetricName.ENTER_A_ARENA, 5),
        new(MetricName.LOGIN, 4),
    ];

    private static readonly AchievementSpec[] Monthly =
    [
        new(MetricName.CLEAR_A_DUNGEON, 120),
        new(MetricName.KILL_A_MONSTER, 2500),
        new(MetricName.EVOLVE_AN_EQUIPMENT, 5),
        new(MetricName.FIGHTING_A_BLOOD_TOWER, 30),
        new(MetricName.FIGHTING_A_BOSSMODE, 15),
        new(MetricName.WIN_PVP, 20),
        new(MetricName.OPEN_A_SHOPCARD, 40),
        new(MetricName.LOGIN, 15),
    ];

    /// <summary>The id of an achievement or a challenge, by its step in the first chain of its metric.</summary>
    public static int IdOf(MetricName metric, int step) =>
        AchievementRows.Steps(FirstAchievement, Lasting).Concat(AchievementRows.Steps(FirstChallenge, Challenges)).First(row => row.Deed.Metric == metric && row.Step == step).Id;

    public IEnumerable<(string Name, object Table)> Generate()
    {
        // The step given to a reward callback counts from 0 within its own spec and ignores
        // StepsBefore. So a map's stars bring one Oculus on each difficulty, while the fourth step
        // of CLEAR_A_DUNGEON_FIRST_TRY brings four.
        yield return ("AchievementConfig", new
        {
            questRewards = new { day = Chest(ShopItems.Soul(30)), week = Chest(ShopItems.GoldenCard(5)), month = Chest(ShopItems.Piece(Rarity.Rare)) },
            dailyQuest = AchievementRows.Rows(FirstDaily, Daily, (_, _) => ShopItems.Soul(5)),
            weeklyQuest = AchievementRows.Rows(FirstWeekly, Weekly, (_, _) => ShopItems.VantleTicket(1)),
            monthlyQuest = AchievementRows.Rows(FirstMonthly, Monthly, (_, _) => ShopItems.WingToken(2)),
            achievements = AchievementRows.Rows(FirstAchievement, Lasting, RewardOfStep),
            challenges = AchievementRows.Rows(FirstChallenge, Challenges, (_, step) => ShopItems.Oculus(1 + step)),
            metrics = Enum.GetValues<MetricName>().ToDictionary(metric => $"{(int)metric}", metric => new { id = (int)metric }),
        });
        // All lists go in together because a picture belongs to a group, not to a list:
        // CLEAR_A_DUNGEON stands in four of them with Branch 0 and gets one picture. A metric used
        // in any list has to be in exactly one entry of AchievementRows.Icons, or Single throws
        // here.
        foreach (var picture in AchievementRows.Pictures([.. Lasting, .. Challenges, .. Daily, .. Weekly, .. Monthly])) yield return picture;
    }

    /// <summary>
    /// Pays by position in the chain, whatever the deed. A chain of five steps brings 190 Soul in
    /// all, a ticket and a card; DIE, with three steps, ends at the card. Steps beyond the fifth
    /// would repeat its reward.
    /// </summary>
    private static ShopItem RewardOfStep(AchievementSpec deed, int step) => step switch
    {
        0 => ShopItems.Soul(10),
        1 => ShopItems.VantleTicket(1),
        2 => ShopItems.GoldenCard(1),
        3 => ShopItems.Soul(60),
        _ => ShopItems.Soul(120),
    };

    private static object Chest(ShopItem good) => new { rewardType1 = good.Type, rewardValue1 = good.Value, rewardQuantity1 = good.Quantity };
}
