namespace Vitrail.Economy;

/// <summary>The Off conditions that end an offer some minutes after one of its On conditions first held. Results are in seconds.</summary>
public static class PackTimers
{
    /// <summary>
    /// Each mark is written once for a condition. An offer that began on a wrong date begins now: it would last until that date, or be
    /// gone unseen.
    /// </summary>
    public static void Start(PackConditionData on, MainCharacterData hero)
    {
        var now = TimeUtils.CurrentTimeInSecond();
        if (PackUtils.ReadMark(hero, CooldownKey(on)) is not { } start || TimeUtils.Trust(start, now) != start)
            hero.SetKeyValue(new(CooldownKey(on), now));
        PackUtils.MarkOnce(hero, new(PlayingTimeKey(on), hero.playTime));
    }

    /// <summary>Time on the device's clock; null when it has run out or never began.</summary>
    public static int? CooldownLeft(PackConditionData off, MainCharacterData hero, PackConfig table) =>
        Left(off, CooldownKey, TimeUtils.CurrentTimeInSecond(), hero, table) is > 0 and var left ? left : null;

    /// <summary>Time of play; null when it has been exceeded or never began.</summary>
    public static int? PlayingTimeLeft(PackConditionData off, MainCharacterData hero, PackConfig table) =>
        Left(off, PlayingTimeKey, hero.playTime, hero, table) is >= 0 and var left ? left : null;

    /// <summary>The longest of the group's running cooldowns; null if there is none.</summary>
    public static int? CooldownLeft(BundleGroupInfo group, MainCharacterData hero, PackConfig table) =>
        Limits(group, PackConditionCategory.Cooldown, table).Max(off => CooldownLeft(off, hero, table));

    public static int? PlayingTimeLeft(BundleGroupInfo group, MainCharacterData hero, PackConfig table) =>
        Limits(group, PackConditionCategory.PlayingTime, table).Max(off => PlayingTimeLeft(off, hero, table));

    public static List<PackConditionData> Limits(BundleGroupInfo group, PackConditionCategory category, PackConfig table) =>
        PackUtils.FindCondition(group, BundleCondition.Condition.Off, category, table);

    /// <summary>Counts from the latest start, so that a group that returns through another On condition gets its full time.</summary>
    private static int? Left(
        PackConditionData off,
        Func<PackConditionData, string> keyOf,
        int now,
        MainCharacterData hero,
        PackConfig table
    )
    {
        if (table.GetBundleGroupBy(off.GroupId) is not { } group || !int.TryParse(off.Values[0], out var minutes))
            return null;
        var start = PackUtils
            .MergeCondition(group, BundleCondition.Condition.On, table)
            .Select(on => PackUtils.ReadMark(hero, keyOf(on)))
            .Where(mark => mark is { } start && TimeUtils.Trust(start, now) == start)
            .Max();
        return minutes * 60 - (now - start);
    }

    private static string CooldownKey(PackConditionData on) => $"Pack: Cooldown: condition: {on}";

    private static string PlayingTimeKey(PackConditionData on) => $"Pack: Playing time: condition: {on}";
}
