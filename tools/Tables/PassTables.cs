namespace Vitrail.Tables;

/// <summary>The passes of the season, of the tower and of the hero's own levels.</summary>
public sealed class PassTables : ITableGenerator
{
    private const int FirstFormerDaily = 1, FirstDaily = 11, FirstFormerWeekly = 101, FirstWeekly = 111;
    private const int SeasonLevels = 12, ExpOfLevel = 500;
    private const int BloodTowerLevels = 20, PointsOfLevel = 200;
    private const int HeroLevelsBetweenMarkers = 10;
    private const int DailyExp = 25, WeeklyExp = 150;

    /// <summary>
    /// The pass asks for duels, the tower and clean fighting, and for nothing that a day's own quests ask. Each can be done as soon as there is
    /// a pass, and in a battle of any strength.
    /// </summary>
    private static readonly AchievementSpec[] Daily =
    [
        new(MetricName.ENTER_A_ARENA, 2),
        new(MetricName.WIN_PVP, 1),
        new(MetricName.HEALING_IN_DUNGEON, 1),
        new(MetricName.CLEAR_A_DUNGEON_WITHOUT_SKILL, 1),
        HardlyHurt(2),
    ];

    private static readonly AchievementSpec[] Weekly =
    [
        new(MetricName.FIGHTING_A_BLOOD_TOWER, 10),
        new(MetricName.ENTER_A_ARENA, 10),
        new(MetricName.WIN_PVP, 5),
        new(MetricName.HEALING_IN_DUNGEON, 5),
        new(MetricName.CLEAR_A_DUNGEON_WITHOUT_SKILL, 5),
        HardlyHurt(10),
    ];

    /// <summary>Seasons that began with these quests keep them, and know them by their ids.</summary>
    private static readonly AchievementSpec[] FormerDaily =
    [
        new(MetricName.PLAY_ADVENTURE, 5) { Title = "QUEST_CLEAR_A_DUNGEON_NAME" },
        new(MetricName.KILL_A_MONSTER, 100),
        new(MetricName.HEALING_IN_DUNGEON, 1),
        new(MetricName.CONSUME_STAMINA, 50),
        new(MetricName.ENTER_A_ARENA, 2),
    ];

    private static readonly AchievementSpec[] FormerWeekly =
    [
        new(MetricName.CLEAR_A_DUNGEON, 30),
        new(MetricName.KILL_A_BOSS, 8),
        new(MetricName.CLEAR_A_DUNGEON_WITHOUT_HEALING_RESURRECT, 10),
        new(MetricName.FIGHTING_A_BLOOD_TOWER, 10),
        new(MetricName.UPGRADE_AN_EQUIPMENT, 15),
        new(MetricName.OPEN_A_SHOPCARD, 8),
    ];

    /// <summary>Every player reaches the first level at once, so it is only a greeting.</summary>
    private static readonly ShopItem FirstFree = ShopItems.Soul(50);

    /// <summary>
    /// The repeating rewards of the free track and of the paid one, which costs nothing either. Levels are sold for souls, so each has to
    /// be worth its price on the free track alone, and neither track pays souls back for them.
    /// </summary>
    private static readonly ShopItem[]
        Free = [ShopItems.VantleTicket(8), ShopItems.Nectar(1500), ShopItems.StaminaKey(150)],
        Premium = [ShopItems.Nectar(600), ShopItems.GoldenCard(2), ShopItems.VantleTicket(3)];

    private static readonly (PassQuestType Type, string Value, string Text, int Count, int Points)[] BloodTowerQuests =
    [
        (PassQuestType.FightingBloodTower, "any", "SPIRE_QUEST_FIGHT", 2, 20),
        (PassQuestType.FightingBloodTower, "any", "SPIRE_QUEST_FIGHT", 5, 30),
        (PassQuestType.ClearBloodTowerRoom, "any", "SPIRE_QUEST_CLEAR_ROOM", 3, 20),
        (PassQuestType.ClearBloodTowerRoom, "any", "SPIRE_QUEST_CLEAR_ROOM", 10, 40),
        (PassQuestType.ClearBloodTowerFloor, "any", "SPIRE_QUEST_CLEAR_FLOOR", 1, 40),
        (PassQuestType.RaidBloodTower, "any", "SPIRE_QUEST_RAID", 1, 20),
    ];

    public IEnumerable<(string Name, object Table)> Generate() => [("BattlePassConfig", OfSeason()), ("BloodTowerPassConfig", OfBloodTower()), ("GrowthPassConfig", OfHero())];

    private static object OfSeason() => new
    {
        info = new { a = new { bigId = 1, mainId = 1 } },
        dailyQuest = Quests(FirstDaily, Daily, DailyExp),
        weeklyQuest = Quests(FirstWeekly, Weekly, WeeklyExp),
        formerQuest = Quests(FirstFormerDaily, FormerDaily, DailyExp).Concat(Quests(FirstFormerWeekly, FormerWeekly, WeeklyExp)).ToDictionary(),
        freeReward = Enumerable.Range(1, SeasonLevels).ToDictionary(level => $"{level}", level => Pays(level, FreeOf(level, ShopItems.GoldenCard(5)))),
        premiumReward = Enumerable.Range(1, SeasonLevels).ToDictionary(level => $"{level}", level => Pays(level, OfLevel(Premium, level, ShopItems.GoldenCard(2)), IsMarker(level) ? ShopItems.WingToken(1) : null)),
        battlePassExp = Enumerable.Range(1, SeasonLevels).ToDictionary(level => $"{level}", level => new { exp = ExpOfLevel * (level - 1), level, mask = IsMarker(level) }),
    };

    private static Dictionary<string, object> Quests(int firstId, AchievementSpec[] quests, int exp) =>
        AchievementRows.Steps(firstId, quests).ToDictionary(row => $"{row.Id}", row => AchievementRows.Row(row.Id, row.Deed, row.Step, null, exp));

    private static AchievementSpec HardlyHurt(int battles) => new(MetricName.CLEAR_A_DUNGEON_HP_LOSS, battles) { Cookies = ["", "", "", "20"], Detail = "20" };

    private static object OfBloodTower()
    {
        var rewards = new RewardList();
        var levels = Enumerable.Range(1, BloodTowerLevels).ToArray();
        var free = levels.ToDictionary(level => $"{level}", level => new { id = level, rewardIds = rewards.IdsOf(FreeOf(level, ShopItems.Oculus(4))) });
        var premium = levels.ToDictionary(level => $"{level}", level => new { id = level, rewardIds = rewards.IdsOf(OfLevel(Premium, level, ShopItems.Oculus(2))) });
        return new
        {
            rewards = rewards.Rows(Row),
            free,
            premium,
            prices = new { Normal = new { price = 2.99, sku = "tower_pass" }, Premium = new { price = 3.99, sku = "tower_pass_premium" } },
            quests = BloodTowerQuests.Index().ToDictionary(quest => $"{quest.Index + 1}", quest => new
            {
                id = quest.Index + 1,
                questType = quest.Item.Type,
                questValue = quest.Item.Value,
                localize = quest.Item.Text,
                count = quest.Item.Count,
                exp = quest.Item.Points,
            }),
            exps = levels.ToDictionary(level => $"{level}", level => new { level, expRequire = PointsOfLevel * (level - 1) }),
            premiumBonus = new[] { ShopItems.Soul(10), ShopItems.GoldenCard(1) }.Index().ToDictionary(good => $"{good.Index + 1}",
                good => Row(good.Index + 1, good.Item.Type, good.Item.Value, good.Item.Quantity)),
        };

        static object Row(int id, ItemType itemType, int value, int quantity) => new { id, value, quantity, itemType };
    }

    private static object OfHero()
    {
        var rewards = new RewardList();
        var progress = Enumerable.Range(1, ProgressionCurve.MaxLevel).ToDictionary(level => $"{level}",
            level => new { level, normalReward = rewards.IdOf(ShopItems.Soul(level % HeroLevelsBetweenMarkers == 0 ? 10 : 3)), premiumReward = rewards.IdOf(ShopItems.Soul(level % HeroLevelsBetweenMarkers == 0 ? 20 : 6)) });
        return new
        {
            rewards = rewards.Rows((id, rewardType, value, quantity) => new { id, value, quantity, rewardType }),
            progress,
            prices = (from track in Enum.GetValues<PassType>() from tier in Enumerable.Range(0, 3) select (track, tier)).ToDictionary(pass => $"{pass.track}{pass.tier}", pass => new
            {
                price = 0.99 + pass.tier + (pass.track == PassType.Premium ? 2 : 0),
                sku = $"level_pass_{pass.track}_{pass.tier + 1}".ToLowerInvariant(),
            }),
        };
    }

    /// <summary>Each round of rewards ends with a special one.</summary>
    private static bool IsMarker(int level) => level % (Free.Length + 1) == 0;

    private static ShopItem FreeOf(int level, ShopItem atMarkers) => level == 1 ? FirstFree : OfLevel(Free, level, atMarkers);

    private static ShopItem OfLevel(ShopItem[] round, int level, ShopItem atMarkers) => IsMarker(level) ? atMarkers : round[level % (round.Length + 1) - 1];

    private static object Pays(int level, ShopItem first, ShopItem? second = null) => new { day = level, data1 = Slot(first), data2 = Slot(second) };

    private static object? Slot(ShopItem? good) => good == null ? null : new { enable = true, rewardType = good.Type, value = good.Value, quantity = good.Quantity };
}
