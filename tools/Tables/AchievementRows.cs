namespace Vitrail.Tables;

/// <summary>What achievements, quests and passes ask for. Each is a chain: lists show the first step that is still open.</summary>
public sealed record AchievementSpec(MetricName Metric, params int[] Counts)
{
    /// <summary>The value that each column of the metric has to have, from the first on; "#" means the step's number.</summary>
    public string[] Cookies { get; init; } = [];

    /// <summary>The text, where it isn't that of the metric, and what its places take; "#" as above.</summary>
    public string? Text { get; init; }
    public string Number { get; init; } = "#";
    public string Detail { get; init; } = "";

    /// <summary>Chains of one metric that continue side by side.</summary>
    public int Branch { get; init; }

    public int Group => (int)Metric + 1000 * Branch;
    public string Desc => Text ?? $"QUEST_{Metric}";
}

/// <summary>Writes deeds as rows.</summary>
public static class AchievementRows
{
    /// <summary>The name and icon of an achievement list.</summary>
    private static readonly (string Theme, string Icon, MetricName[] Metrics)[] Themes =
    [
        ("BATTLES", "swords", [MetricName.CLEAR_A_DUNGEON, MetricName.PLAY_ADVENTURE, MetricName.CLEAR_A_DUNGEON_FIRST_TRY]),
        ("FOES", "skull", [MetricName.KILL_A_MONSTER]),
        ("BOSSES", "crown", [MetricName.KILL_A_BOSS]),
        ("STARS", "star", [MetricName.COMPLETE_A_MAP_3_STARS]),
        ("HERO", "user", [MetricName.REACH_HERO_LEVEL, MetricName.REACH_ATK_LEVEL, MetricName.REACH_DEF_LEVEL, MetricName.REACH_HP_LEVEL]),
        ("EQUIPMENT", "hammer", [MetricName.UPGRADE_AN_EQUIPMENT, MetricName.EVOLVE_AN_EQUIPMENT, MetricName.ASCEND_AN_EQUIPMENT, MetricName.RECYCLE_EQUIPMENT, MetricName.MERGE_EQUIPMENT]),
        ("COMPANION", "companion", [MetricName.UPGRADE_AN_AEON, MetricName.CLEAR_A_DUNGEON_EQUIP_AEON]),
        ("SPIRE", "tower", [MetricName.CLEAR_A_BLOOD_TOWER, MetricName.FIGHTING_A_BLOOD_TOWER, MetricName.CONSUME_BLOOD_TOWER_KEY]),
        ("CHAPELS", "chapel-seal", [MetricName.CLEAR_A_BOSSMODE, MetricName.FIGHTING_A_BOSSMODE]),
        ("ARENA", "trophy", [MetricName.ENTER_A_ARENA, MetricName.WIN_PVP]),
        ("SHOP", "shop", [MetricName.TRADE_A_VENDOR, MetricName.OPEN_A_SHOPCARD]),
        ("SKILL", "lightning",
        [
            MetricName.CLEAR_A_DUNGEON_WITHOUT_HIT, MetricName.CLEAR_A_DUNGEON_WITHOUT_SKILL, MetricName.CLEAR_A_DUNGEON_COMBO, MetricName.CLEAR_A_DUNGEON_HP_LOSS,
            MetricName.CLEAR_A_DUNGEON_TIMER, MetricName.CLEAR_A_DUNGEON_WITHOUT_HEALING_RESURRECT, MetricName.CLEAR_A_DUNGEON_WITH_1_WEAPON,
        ]),
        ("FALLS", "heart", [MetricName.DIE, MetricName.RESURRECT_IN_DUNGEON, MetricName.HEALING_IN_DUNGEON]),
        ("VISIT", "calendar", [MetricName.LOGIN, MetricName.FINISH_A_QUEST, MetricName.COMPLETE_ALL_DAILY_QUEST, MetricName.VIEW_A_ADS]),
        ("SPENDING", "coin",
        [
            MetricName.REACH_SOUL, MetricName.REACH_BLOOD, MetricName.CONSUME_SOUL, MetricName.CONSUME_STAMINA, MetricName.CONSUME_BLOOD,
            MetricName.CONSUME_NECTAR, MetricName.CONSUME_ESSENCE, MetricName.CONSUME_CATALYST, MetricName.CONSUME_OCULUS, MetricName.IAP_PURCHASE,
        ]),
    ];

    private static (string Theme, string Icon) ThemeOf(MetricName metric) => Themes.Where(theme => theme.Metrics.Contains(metric)).Select(theme => (theme.Theme, theme.Icon)).Single();

    /// <summary>Numbers the steps of all chains from a first id on.</summary>
    public static IEnumerable<(int Id, AchievementSpec Deed, int Step)> Steps(int firstId, IEnumerable<AchievementSpec> deeds) =>
        deeds.SelectMany(deed => deed.Counts.Index().Select(step => (deed, step.Index))).Index().Select(row => (firstId + row.Index, row.Item.deed, row.Item.Index));

    public static Dictionary<string, object> Rows(int firstId, IEnumerable<AchievementSpec> deeds, Func<AchievementSpec, int, ShopItem> reward) =>
        Steps(firstId, deeds).ToDictionary(row => $"{row.Id}", row => Row(row.Id, row.Deed, row.Step, reward(row.Deed, row.Step), null));

    /// <param name="exp">What a pass gets for it.</param>
    public static object Row(int id, AchievementSpec deed, int step, ShopItem? reward, int? exp)
    {
        var count = deed.Counts[step];
        return new
        {
            id,
            group = deed.Group,
            display = true,
            name = $"QUEST_{ThemeOf(deed.Metric).Theme}_NAME",
            desc = deed.Desc,
            metricId = (int)deed.Metric,
            cookie1 = Cookie(0),
            cookie2 = Cookie(1),
            cookie3 = Cookie(2),
            cookie4 = Cookie(3),
            value1 = Filled(deed.Number),
            value2 = Filled(deed.Detail),
            count,
            initialValue = 0,
            rewardType = reward?.Type,
            rewardValue = reward?.Value,
            rewardQuantity = reward?.Quantity,
            icon = IconOf(deed),
            enable = true,
            exp,
        };

        string? Cookie(int column) => column < deed.Cookies.Length ? Filled(deed.Cookies[column]) : null;
        string? Filled(string text) => text == "" ? null : text.Replace("#", $"{count}");
    }

    public static IEnumerable<(string Path, object Picture)> Pictures(IEnumerable<AchievementSpec> deeds) =>
        deeds.DistinctBy(deed => deed.Group).Select(deed => ($"Pictures/IconAtlas/{IconOf(deed)}", (object)EquipmentIcons.Recoloured(ThemeOf(deed.Metric).Icon)));

    private static string IconOf(AchievementSpec deed) => $"icon_achievement_group_{deed.Group}";
}
