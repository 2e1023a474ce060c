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

    /// <summary>The key of its title, which no other chain of a list has. From the second step on, the step's number follows it.</summary>
    public string Title { get; init; } = $"QUEST_{Metric}_NAME";

    /// <summary>Steps of the chain that other rows declare before these.</summary>
    public int StepsBefore { get; init; }

    /// <summary>Chains of one metric that continue side by side.</summary>
    public int Branch { get; init; }

    public int Group => (int)Metric + 1000 * Branch;
    public string Desc => Text ?? $"QUEST_{Metric}";
}

/// <summary>Writes deeds as rows.</summary>
public static class AchievementRows
{
    /// <summary>The icon of each metric.</summary>
    private static readonly (string Icon, MetricName[] Metrics)[] Icons =
    [
        ("swords", [MetricName.CLEAR_A_DUNGEON, MetricName.PLAY_ADVENTURE, MetricName.CLEAR_A_DUNGEON_FIRST_TRY]),
        ("skull", [MetricName.KILL_A_MONSTER]),
        ("crown", [MetricName.KILL_A_BOSS]),
        ("star", [MetricName.COMPLETE_A_MAP_3_STARS]),
        ("user", [MetricName.REACH_HERO_LEVEL, MetricName.REACH_ATK_LEVEL, MetricName.REACH_DEF_LEVEL, MetricName.REACH_HP_LEVEL]),
        ("hammer", [MetricName.UPGRADE_AN_EQUIPMENT, MetricName.EVOLVE_AN_EQUIPMENT, MetricName.ASCEND_AN_EQUIPMENT, MetricName.RECYCLE_EQUIPMENT, MetricName.MERGE_EQUIPMENT]),
        ("companion", [MetricName.UPGRADE_AN_AEON, MetricName.CLEAR_A_DUNGEON_EQUIP_AEON]),
        ("tower", [MetricName.CLEAR_A_BLOOD_TOWER, MetricName.FIGHTING_A_BLOOD_TOWER, MetricName.CONSUME_BLOOD_TOWER_KEY]),
        ("chapel-seal", [MetricName.CLEAR_A_BOSSMODE, MetricName.FIGHTING_A_BOSSMODE]),
        ("trophy", [MetricName.ENTER_A_ARENA, MetricName.WIN_PVP]),
        ("shop", [MetricName.TRADE_A_VENDOR, MetricName.OPEN_A_SHOPCARD]),
        ("lightning",
        [
            MetricName.CLEAR_A_DUNGEON_WITHOUT_HIT, MetricName.CLEAR_A_DUNGEON_WITHOUT_SKILL, MetricName.CLEAR_A_DUNGEON_COMBO, MetricName.CLEAR_A_DUNGEON_HP_LOSS,
            MetricName.CLEAR_A_DUNGEON_TIMER, MetricName.CLEAR_A_DUNGEON_WITHOUT_HEALING_RESURRECT, MetricName.CLEAR_A_DUNGEON_WITH_1_WEAPON,
        ]),
        ("heart", [MetricName.DIE, MetricName.RESURRECT_IN_DUNGEON, MetricName.HEALING_IN_DUNGEON]),
        ("calendar", [MetricName.LOGIN, MetricName.FINISH_A_QUEST, MetricName.COMPLETE_ALL_DAILY_QUEST, MetricName.VIEW_A_ADS]),
        ("coin",
        [
            MetricName.REACH_SOUL, MetricName.REACH_BLOOD, MetricName.CONSUME_SOUL, MetricName.CONSUME_STAMINA, MetricName.CONSUME_BLOOD,
            MetricName.CONSUME_NECTAR, MetricName.CONSUME_ESSENCE, MetricName.CONSUME_CATALYST, MetricName.CONSUME_OCULUS, MetricName.IAP_PURCHASE,
        ]),
    ];

    /// <summary>Numbers the steps of all chains from a first id on.</summary>
    public static IEnumerable<(int Id, AchievementSpec Deed, int Step)> Steps(int firstId, IEnumerable<AchievementSpec> deeds) =>
        deeds.SelectMany(deed => deed.Counts.Index().Select(step => (deed, step.Index))).Index().Select(row => (firstId + row.Index, row.Item.deed, row.Item.Index));

    public static Dictionary<string, object> Rows(int firstId, IEnumerable<AchievementSpec> deeds, Func<AchievementSpec, int, ShopItem> reward) =>
        Steps(firstId, deeds).ToDictionary(row => $"{row.Id}", row => Row(row.Id, row.Deed, row.Step, reward(row.Deed, row.Step), null));

    /// <param name="exp">What a pass gets for it.</param>
    public static object Row(int id, AchievementSpec deed, int step, ShopItem? reward, int? exp)
    {
        var count = deed.Counts[step];
        var number = deed.StepsBefore + step + 1;
        return new
        {
            id,
            group = deed.Group,
            display = true,
            name = number == 1 ? deed.Title : "QUEST_STEP_NAME",
            desc = deed.Desc,
            metricId = (int)deed.Metric,
            cookie1 = Cookie(0),
            cookie2 = Cookie(1),
            cookie3 = Cookie(2),
            cookie4 = Cookie(3),
            value1 = Filled(deed.Number),
            value2 = Filled(deed.Detail),
            value3 = number == 1 ? null : deed.Title,
            value4 = number == 1 ? null : $"{number}",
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
        deeds.DistinctBy(deed => deed.Group).Select(deed => ($"Pictures/IconAtlas/{IconOf(deed)}", (object)EquipmentIcons.Recoloured(Icons.Single(icon => icon.Metrics.Contains(deed.Metric)).Icon)));

    private static string IconOf(AchievementSpec deed) => $"icon_achievement_group_{deed.Group}";
}
