/*
 * Writes DailyLoginConfig, the gifts of 28 days, and Event7DayConfig, the quests, chests and deals
 * of the first week, then an icon for each chest. Gift works out a single day from Blood, Week and
 * LastOfWeek. In the event, quests, chests and deals refer to their rewards by ids from one shared
 * RewardList, so its rows are written only after they have asked for theirs.
 */
namespace Vitrail.Tables;

/// <summary>Daily login gifts, and the event of a hero's first seven days.</summary>
public sealed class DailyLoginTables : ITableGenerator
{
    /// <summary>
    /// Blood and LastOfWeek need an entry for each of the four weeks, and Week one for each of the
    /// five days between a week's first and last.
    /// </summary>
    private const int Weeks = 4, DaysOfWeek = 7;

    /// <summary>Points that a quest is worth.</summary>
    private const int PointsOfQuest = 1;

    /// <summary>On the first day of each week about as much as four battles of who plays every evening.</summary>
    private static readonly int[] Blood = [5_000, 20_000, 50_000, 100_000];

    /// <summary>The gifts of a week's other days; each later week brings as much again on top. The last day has one of its own.</summary>
    private static readonly ShopItem[] Week = [ShopItems.Soul(10), ShopItems.StaminaKey(20), ShopItems.VantleTicket(1), ShopItems.Nectar(100), ShopItems.Soul(20)];

    private static readonly ShopItem[] LastOfWeek = [ShopItems.Pet(Rarity.Uncommon), ShopItems.Piece(Rarity.Magic), ShopItems.GoldenCard(5), ShopItems.Piece(Rarity.Rare)];

    /// <summary>
    /// By day: the achievements and challenges that count as its quests, as metric and step, none before it can be done at nine battles a day.
    /// They ask how a new hero grows and how well he fights, and for nothing that the quests of a day, the pass or a festival ask.
    /// </summary>
    private static readonly (MetricName Metric, int Step)[][] Days =
    [
        [(MetricName.REACH_ATK_LEVEL, 0), (MetricName.REACH_HP_LEVEL, 0), (MetricName.CONSUME_BLOOD, 0), (MetricName.MERGE_EQUIPMENT, 0)],
        [(MetricName.CLEAR_A_DUNGEON_FIRST_TRY, 0), (MetricName.REACH_DEF_LEVEL, 0), (MetricName.REACH_BLOOD, 0), (MetricName.REACH_SOUL, 0)],
        [(MetricName.CLEAR_A_DUNGEON_COMBO, 0), (MetricName.REACH_HERO_LEVEL, 0), (MetricName.UPGRADE_AN_AEON, 0), (MetricName.LOGIN, 0)],
        [(MetricName.CLEAR_A_DUNGEON_WITHOUT_HIT, 0), (MetricName.CLEAR_A_BOSSMODE, 0), (MetricName.CONSUME_SOUL, 0), (MetricName.FINISH_A_QUEST, 0)],
        [(MetricName.CLEAR_A_DUNGEON_COMBO, 1), (MetricName.CLEAR_A_DUNGEON_WITH_1_WEAPON, 0), (MetricName.CONSUME_BLOOD, 1), (MetricName.REACH_SOUL, 1)],
        [(MetricName.CLEAR_A_DUNGEON_FIRST_TRY, 1), (MetricName.CLEAR_A_DUNGEON_TIMER, 0), (MetricName.COMPLETE_A_MAP_3_STARS, 0), (MetricName.CONSUME_SOUL, 1)],
        [(MetricName.CLEAR_A_DUNGEON_COMBO, 2), (MetricName.CLEAR_A_DUNGEON_WITHOUT_HIT, 1), (MetricName.UPGRADE_AN_AEON, 1), (MetricName.LOGIN, 1)],
    ];

    /// <summary>What the days asked before. Weeks that began with these quests keep them.</summary>
    private static readonly (MetricName Metric, int Step)[][] FormerDays =
    [
        [(MetricName.CLEAR_A_DUNGEON, 0), (MetricName.KILL_A_MONSTER, 0), (MetricName.UPGRADE_AN_EQUIPMENT, 0), (MetricName.OPEN_A_SHOPCARD, 0)],
        [(MetricName.KILL_A_BOSS, 0), (MetricName.CONSUME_BLOOD, 0), (MetricName.UPGRADE_AN_AEON, 0), (MetricName.MERGE_EQUIPMENT, 0)],
        [(MetricName.CLEAR_A_DUNGEON, 1), (MetricName.CLEAR_A_DUNGEON_EQUIP_AEON, 0), (MetricName.ENTER_A_ARENA, 0), (MetricName.RECYCLE_EQUIPMENT, 0)],
        [(MetricName.KILL_A_MONSTER, 1), (MetricName.WIN_PVP, 0), (MetricName.EVOLVE_AN_EQUIPMENT, 0), (MetricName.CONSUME_SOUL, 0)],
        [(MetricName.UPGRADE_AN_EQUIPMENT, 1), (MetricName.CLEAR_A_BLOOD_TOWER, 0), (MetricName.CONSUME_BLOOD, 1), (MetricName.UPGRADE_AN_AEON, 1)],
        [(MetricName.KILL_A_BOSS, 1), (MetricName.MERGE_EQUIPMENT, 1), (MetricName.OPEN_A_SHOPCARD, 1), (MetricName.CLEAR_A_DUNGEON_EQUIP_AEON, 1)],
        [(MetricName.CLEAR_A_DUNGEON, 2), (MetricName.KILL_A_MONSTER, 2), (MetricName.CLEAR_A_BOSSMODE, 0), (MetricName.ENTER_A_ARENA, 1)],
    ];

    /// <summary>
    /// Seven days of four quests give 28 points, and the seven deals 7 more. The last chest asks
    /// for 26, so it can be reached without a deal even if two quests are missed.
    /// </summary>
    private static readonly (int Points, ShopItem[] Goods)[] Chests =
    [
        (4, [ShopItems.Soul(30), ShopItems.Blood(20_000)]),
        (9, [ShopItems.VantleTicket(3), ShopItems.Nectar(200)]),
        (14, [ShopItems.GoldenCard(3), ShopItems.Catalyst(5)]),
        (20, [ShopItems.Soul(100), ShopItems.WingToken(3)]),
        (26, [ShopItems.Piece(Rarity.Rare), ShopItems.Pet(Rarity.Magic), ShopItems.Soul(200)]),
    ];

    /// <summary>
    /// One for each chest, by the same index; a chest without a colour would make Generate fail.
    /// </summary>
    private static readonly string[] ChestMetals = ["b98a5a", "c9d2da", "f0b043", "5fc9e8", "ff8fb0"];

    /// <summary>One a day, with a point of the event on top.</summary>
    private static readonly (int Discount, ShopItem[] Goods)[] Deals =
    [
        (50, [ShopItems.StaminaKey(40), ShopItems.HealthPotion(1, 5)]),
        (40, [ShopItems.VantleTicket(3)]),
        (40, [ShopItems.Essence(Rarity.Common, 20), ShopItems.Fragments(Rarity.Common, 10)]),
        (50, [ShopItems.GoldenCard(3)]),
        (40, [ShopItems.Nectar(500), ShopItems.Oculus(1)]),
        (40, [ShopItems.Catalyst(10)]),
        (60, [ShopItems.WingToken(5), ShopItems.GoldenCard(3)]),
    ];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        yield return ("DailyLoginConfig", new { item = Enumerable.Range(1, Weeks * DaysOfWeek).ToDictionary(day => $"{day}", Gift) });

        // Gives out ids as goods are named. ToDictionary runs at once, so quests, chests and deals
        // have theirs by the time the table below asks for the rows; a lazy query in its place
        // could come too late.
        var rewards = new RewardList();
        var dependencies = Rows(Quests(Days));
        // A quest drops out only if day, id and metric are all the same. CONSUME_SOUL on day 4 and
        // CONSUME_BLOOD on day 5 are in both lists, so 26 of the 28 former quests remain.
        var formerDependencies = Rows(Quests(FormerDays).Except(Quests(Days)));
        var treasures = Chests.Index().ToDictionary(chest => $"{chest.Index + 1}", chest => new
        {
            point = chest.Item.Points,
            bigTreause = chest.Index == Chests.Length - 1,
            rewards = string.Join(';', rewards.IdsOf(chest.Item.Goods)),
            icon = IconOf(chest.Index),
        });
        var deals = Deals.Index().ToDictionary(deal => $"{deal.Index + 1}", deal =>
        {
            // Goods worth 200 at a discount of 50 come to 100 before rounding. hotDeal is worked
            // out from the rounded price, so it may differ a little from Discount.
            var worth = deal.Item.Goods.Sum(good => good.Soul);
            var soulPrice = ProgressionCurve.Round((1 - deal.Item.Discount / 100.0) * worth);
            return new
            {
                id = deal.Index + 1,
                day = deal.Index + 1,
                bundleId = string.Join(';', rewards.IdsOf(deal.Item.Goods)),
                expBonus = 1,
                soulPrice,
                hotDeal = ShopItems.Saving(soulPrice, worth),
                name = "7_DAY_EVENT_DEAL",
            };
        });
        yield return ("Event7DayConfig", new
        {
            info = new { a = new { bigId = 1, mainId = 1 } },
            rewards = rewards.Rows((id, rewardType, value, quantity) => new { id, exp = PointsOfQuest, rewardType, value, quantity }),
            treasures,
            deals,
            dependencies,
            formerDependencies,
        });
        for (var chest = 0; chest < Chests.Length; chest++) yield return ($"Pictures/IconAtlas/{IconOf(chest)}", EquipmentIcons.Recoloured("chest", ("gold", ChestMetals[chest])));

        // Row numbers start from 1 in each of the two tables, while reward ids come from the
        // shared list. The reward grows from 6 soul on day 1 to 12 on day 7. OtherPathOf is asked
        // only when the adapter returns None for the metric.
        Dictionary<string, object> Rows(IEnumerable<(int Day, int Id, MetricName Metric)> quests) => quests.Index().ToDictionary(quest => $"{quest.Index + 1}", object (quest) => new
        {
            day = quest.Item.Day,
            questId = quest.Item.Id,
            rewardId = rewards.IdOf(ShopItems.Soul(5 + quest.Item.Day)),
            path = Utils.AdapterAchievementMetricToQuickPath(quest.Item.Metric) is var path and not QuickPathName.None ? path : OtherPathOf(quest.Item.Metric),
        });
    }

    /// <summary>
    /// Counts from 1 for rows and pictures alike, so that a chest's row finds its icon.
    /// </summary>
    private static string IconOf(int chest) => $"icon_event7day_chest_{chest + 1}";

    private static object Gift(int day)
    {
        // Days count from 1, but weeks and days of the week from 0. Day 15 opens week 2 and brings
        // 50,000 blood; day 16 takes Week[0], 10 soul, three times, so 30; day 21 is the last of
        // that week and takes LastOfWeek[2], the golden cards.
        var (week, ofWeek) = ((day - 1) / DaysOfWeek, (day - 1) % DaysOfWeek);
        var isLast = ofWeek == DaysOfWeek - 1;
        // The with expression makes a copy, so the goods in Week keep their own quantity for the
        // other weeks.
        var good =
            ofWeek == 0 ? ShopItems.Blood(Blood[week])
            : isLast ? LastOfWeek[week]
            : Week[ofWeek - 1] with { Quantity = Week[ofWeek - 1].Quantity * (week + 1) };
        // Each day carries this same second reward, whatever the first one is.
        var instead = ShopItems.Soul(50);
        return new
        {
            day,
            rewardType = good.Type,
            rewardType2 = instead.Type,
            rarity = isLast ? Rarity.Rare : Rarity.Common,
            value = good.Value,
            value2 = instead.Value,
            quantity = good.Quantity,
            quantity2 = instead.Quantity,
            enableAds = !isLast,
        };
    }

    /// <summary>
    /// The day is the place in the outer array plus one, so moving a line moves its quests to
    /// another day.
    /// </summary>
    private static IEnumerable<(int Day, int Id, MetricName Metric)> Quests((MetricName Metric, int Step)[][] days) =>
        from day in days.Index()
        from quest in day.Item
        select (day.Index + 1, AchievementTables.IdOf(quest.Metric, quest.Step), quest.Metric);

    /// <summary>
    /// A metric that has neither a path from the adapter nor a line here leads to the shop.
    /// </summary>
    private static QuickPathName OtherPathOf(MetricName metric) => metric switch
    {
        MetricName.UPGRADE_AN_AEON => QuickPathName.Aeon,
        MetricName.CONSUME_BLOOD => QuickPathName.Inventory,
        _ => QuickPathName.Shop,
    };
}
