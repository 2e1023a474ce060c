/*
 * Decides whether the cookies reported with a metric meet the required ones. Match compares the
 * counts and then takes one of two ways, depending on whether the metric has an entry in the
 * operator table. Without one, cookies must be equal or hit a list of choices; with one, each name
 * is compared by its operator. Either way each required cookie needs a reported one that suits it,
 * while the order and any extra reported cookies don't matter. Match changes no state and doesn't
 * consult cookieNamesByMetricName.
 */
using System.Globalization;
using Vitrail.Progress.Unlockables;
using Name = Vitrail.Progress.CookieName;

namespace Vitrail.Progress;

/// <summary>
/// Matches when every required cookie is reported with an equal value, with one of its choices ("4;5;6") or, for a
/// few metrics, with a number on the right side of the required one.
/// </summary>
public sealed class GenericCookiesMatcher : CookiesMatcher
{
    /// <summary>
    /// Indexed by <see cref="MetricName"/>: the cookies reported with the metric, in the order of the tables' cookie columns. Undefined
    /// columns are not filled.
    /// </summary>
    public static readonly Dictionary<int, CookieName[]> cookieNamesByMetricName = new()
    {
        [(int)MetricName.DIE] = [Name.MonsterId, Name.PlayMode, Name.Difficulty],
        [(int)MetricName.CLEAR_A_DUNGEON] = [Name.DungeonId, Name.MapId, Name.Difficulty, Name.WeaponStyle],
        [(int)MetricName.KILL_A_MONSTER] = [Name.MonsterId, Name.PlayMode, Name.Difficulty, Name.WeaponStyle],
        [(int)MetricName.COMPLETE_A_MAP_3_STARS] = [Name.Undefined, Name.MapId, Name.Difficulty],
        [(int)MetricName.REACH_ATK_LEVEL] = [Name.StatType, Name.StatValue],
        [(int)MetricName.REACH_HP_LEVEL] = [Name.StatType, Name.StatValue],
        [(int)MetricName.REACH_DEF_LEVEL] = [Name.StatType, Name.StatValue],
        [(int)MetricName.UPGRADE_AN_EQUIPMENT] = [Name.EquipmentType, Name.UpgradeNumber, Name.Rarity],
        [(int)MetricName.REACH_SOUL] = [Name.Number],
        [(int)MetricName.REACH_BLOOD] = [Name.Number],
        [(int)MetricName.REACH_HERO_LEVEL] = [Name.Undefined, Name.Number],
        [(int)MetricName.EVOLVE_AN_EQUIPMENT] = [Name.EquipmentType, Name.UpgradeNumber, Name.Rarity],
        [(int)MetricName.RECYCLE_EQUIPMENT] = [Name.EquipmentType, Name.Rarity, Name.Count],
        [(int)MetricName.ASCEND_AN_EQUIPMENT] = [Name.EquipmentType, Name.UpgradeNumber, Name.Rarity],
        [(int)MetricName.CLEAR_A_BLOOD_TOWER] = [Name.FloorId],
        [(int)MetricName.CLEAR_A_DUNGEON_WITHOUT_HIT] = [Name.DungeonId, Name.MapId, Name.Difficulty],
        [(int)MetricName.CLEAR_A_DUNGEON_WITHOUT_SKILL] = [Name.DungeonId, Name.MapId, Name.Difficulty],
        [(int)MetricName.CLEAR_A_DUNGEON_COMBO] = [Name.DungeonId, Name.MapId, Name.Difficulty, Name.Count],
        [(int)MetricName.CLEAR_A_DUNGEON_HP_LOSS] = [Name.DungeonId, Name.MapId, Name.Difficulty, Name.Count],
        [(int)MetricName.CLEAR_A_DUNGEON_TIMER] = [Name.DungeonId, Name.MapId, Name.Difficulty, Name.Count],
        [(int)MetricName.UPGRADE_AN_AEON] = [Name.Undefined, Name.Undefined, Name.UpgradeNumber, Name.AeonId],
        [(int)MetricName.CLEAR_A_DUNGEON_EQUIP_AEON] = [Name.DungeonId, Name.MapId, Name.Difficulty, Name.AeonId],
        [(int)MetricName.CLEAR_A_DUNGEON_FIRST_TRY] = [Name.DungeonId, Name.MapId, Name.Difficulty],
        [(int)MetricName.CLEAR_A_DUNGEON_WITHOUT_HEALING_RESURRECT] = [Name.DungeonId, Name.MapId, Name.Difficulty],
        [(int)MetricName.CLEAR_A_DUNGEON_WITH_1_WEAPON] = [Name.DungeonId, Name.MapId, Name.Difficulty, Name.WeaponStyle],
        [(int)MetricName.ENTER_A_ARENA] = [Name.WeaponStyle],
        [(int)MetricName.TRADE_A_VENDOR] = [Name.Undefined],
        [(int)MetricName.CLEAR_A_BOSSMODE] = [Name.Number, Name.WeaponStyle],
        [(int)MetricName.VIEW_A_ADS] = [Name.Count],
        [(int)MetricName.OPEN_A_SHOPCARD] = [Name.ShopCardPack],
        [(int)MetricName.FINISH_A_QUEST] = [Name.QuestType],
        [(int)MetricName.MERGE_EQUIPMENT] = [Name.EquipmentType, Name.Rarity],
        [(int)MetricName.KILL_A_BOSS] = [Name.MonsterId, Name.PlayMode, Name.Difficulty, Name.WeaponStyle],
        [(int)MetricName.RESURRECT_IN_DUNGEON] = [Name.Count, Name.DungeonId, Name.MapId, Name.Difficulty],
        [(int)MetricName.HEALING_IN_DUNGEON] = [Name.Count, Name.DungeonId, Name.MapId, Name.Difficulty],
        [(int)MetricName.LOGIN] = [Name.Count],
        [(int)MetricName.FIGHTING_A_BLOOD_TOWER] = [Name.FloorId],
        [(int)MetricName.FIGHTING_A_BOSSMODE] = [Name.Number, Name.WeaponStyle],
        [(int)MetricName.CONSUME_BLOOD_TOWER_KEY] = [],
        [(int)MetricName.CONSUME_SOUL] = [Name.Number],
        [(int)MetricName.CONSUME_STAMINA] = [Name.Number],
        [(int)MetricName.WIN_PVP] = [],
        [(int)MetricName.PLAY_ADVENTURE] = [],
        [(int)MetricName.COMPLETE_ALL_DAILY_QUEST] = [],
        [(int)MetricName.CONSUME_BLOOD] = [Name.Number],
        [(int)MetricName.CONSUME_NECTAR] = [Name.Number],
        [(int)MetricName.CONSUME_ESSENCE] = [Name.Number, Name.Number],
        [(int)MetricName.CONSUME_CATALYST] = [Name.Number, Name.Number],
        [(int)MetricName.CONSUME_OCULUS] = [Name.Number],
        [(int)MetricName.IAP_PURCHASE] = [Name.Number],
    };

    /// <summary>
    /// The outer key is the metric and the inner one the cookie whose value is compared as a
    /// number. A combo must reach the required count; HP loss and timer must not exceed it. Names
    /// left out, such as MapId, have to be equal. Adding a metric here also takes it off the path
    /// that understands choices like "4;5;6".
    /// </summary>
    private static readonly Dictionary<int, Dictionary<CookieName, Operator>> operatorByCookieNameByMetricName = new()
    {
        [(int)MetricName.CLEAR_A_DUNGEON_COMBO] = new() { [Name.Count] = Operator.gte },
        [(int)MetricName.CLEAR_A_DUNGEON_HP_LOSS] = new() { [Name.Count] = Operator.lte },
        [(int)MetricName.CLEAR_A_DUNGEON_TIMER] = new() { [Name.Count] = Operator.lte },
    };

    /// <summary>
    /// Read with the reported value on the left: gte means reported at least required, lte at most,
    /// e the same text, and any accepts whatever was reported.
    /// </summary>
    public enum Operator
    {
        gte = 0,
        any = 1,
        lte = 2,
        e = 3,
    }

    /// <summary>
    /// An empty list of required cookies matches every report. For CLEAR_A_DUNGEON, a required
    /// "MapId:4;5;6" is met by a report of DungeonId 2, MapId 5 and Difficulty 1.
    /// </summary>
    public bool Match(int propertyId, Cookie[] propertyCookies, int metricId, Cookie[] metricCookies)
    {
        // A shorter report is refused even where one reported cookie could meet two required ones.
        if (metricCookies.Length < propertyCookies.Length)
            return false;
        // Equality covers name and text, so "04" and "4" differ on this path.
        if (!operatorByCookieNameByMetricName.TryGetValue(metricId, out var operators))
            return propertyCookies.All(required =>
                metricCookies.Any(reported => required == reported || MultipleCompare(required, reported))
            );
        // For CLEAR_A_DUNGEON_TIMER with a required Count of 30, a reported 25 passes and 31
        // fails. The fallback to e must be spelled out, because the enum's default value is gte.
        return propertyCookies.All(required =>
            metricCookies.Any(reported =>
                reported.name == required.name
                && Satisfies(reported.value, operators.GetValueOrDefault(required.name, Operator.e), required.value)
            )
        );
    }

    /// <summary>
    /// "4;5;6" is split into whole parts, so "5" is found but "45" isn't. Parts aren't trimmed: a
    /// blank after the semicolon would belong to the choice.
    /// </summary>
    private static bool MultipleCompare(Cookie required, Cookie reported) =>
        required.name == reported.name && required.value.Contains(';') && required.value.Split(';').Contains(reported.value);

    /// <summary>
    /// Only gte and lte parse their values; the other operators also work with text that isn't a
    /// number.
    /// </summary>
    private static bool Satisfies(string reported, Operator op, string required) =>
        op switch
        {
            Operator.gte => Parse(reported) >= Parse(required),
            Operator.lte => Parse(reported) <= Parse(required),
            Operator.e => reported == required,
            Operator.any => true,
            _ => throw new ArgumentException($"Missing logic to handle operator of type {op}"),
        };

    /// <summary>
    /// Negative, fractional or empty text throws, and the exception leaves Match. The invariant
    /// culture keeps the device's language out of the result.
    /// </summary>
    private static uint Parse(string number) => uint.Parse(number, CultureInfo.InvariantCulture);
}
