/*
 * Maps each kind of offer condition to the code that decides it. An entry's parser turns the text
 * values into a test, and the test runs later against the hero and the table. PackUtils finds the
 * entry through LogicOf when it evaluates an offer, while Validate runs only the parsers. A parser
 * should therefore read its values before it returns the test: PackConditionLogic catches format
 * errors while parsing, not while the test runs.
 */
namespace Vitrail.Economy;

public static class PackConditionMethod
{
    /// <summary>
    /// Each category has one entry. The lookup takes the first match, so a second entry for the
    /// same category would be ignored.
    /// </summary>
    private static readonly PackConditionLogic[] Logics =
    [
        new(PackConditionCategory.LoseMap, condition => Counted(condition, log => log.loseCount)),
        new(PackConditionCategory.TryMap, condition => Counted(condition, log => log.tryCount)),
        new(PackConditionCategory.WinMap, WinMap),
        new(PackConditionCategory.LoopLose, _ => (_, _) => StaticDataRunTime.IsShouldAutoShowFirstPurchase()),
        new(PackConditionCategory.Cooldown, condition => RunOut(condition, PackTimers.CooldownLeft)),
        new(PackConditionCategory.AlwaysTrue, _ => (_, _) => true),
        new(PackConditionCategory.ConsumeStaminaAfterOpenAds, AfterVideo),
        new(PackConditionCategory.ConsumeStaminaAfterOfferPack, condition => After(condition, PackUtils.CheckConsumeStaminaAfterOfferPack)),
        new(PackConditionCategory.ConsumeStaminaAfterBuyPack, condition => After(condition, PackUtils.CheckConsumeStaminaAfterBuyPack)),
        new(PackConditionCategory.ConsumeStaminaAfterExpiredPack, condition => After(condition, PackUtils.CheckStaminaWhenExpiredPack)),
        new(PackConditionCategory.UnlockMapAndBuyPack, UnlockMapAndBuyPack),
        new(PackConditionCategory.PlayingTime, condition => RunOut(condition, PackTimers.PlayingTimeLeft)),
    ];

    /// <summary>Null if the condition's type names no logic.</summary>
    public static PackConditionLogic? LogicOf(PackConditionData condition) =>
        Array.Find(Logics, logic => logic.Category.ToString() == condition.Category);

    /// <summary>Logs every condition whose values cannot be read; a downloaded table has passed no content check.</summary>
    public static void Validate(PackConfig table)
    {
        // Goes through every kind of condition of each group. A condition whose type names no
        // logic is skipped without a log entry.
        foreach (var group in table.GetAllGroupBundle())
        foreach (
            var condition in Enum.GetValues<BundleCondition.Condition>().SelectMany(kind => PackUtils.MergeCondition(group, kind, table))
        )
            LogicOf(condition)?.Valid(condition);
    }

    /// <summary>
    /// Values are a node and a minimum. With "3" as the second value the condition holds from the
    /// third logged try or loss onwards.
    /// </summary>
    private static PackConditionLogic.Test Counted(PackConditionData condition, Func<NodeCombatLogInfo, int> counter)
    {
        var (node, count) = (new DungeonId(condition.Values[0]), condition.Values[1].ToInt());
        return (hero, _) => counter(hero.worldMapData.GetNodeProgress(node).nodeCombatLogInfo) >= count;
    }

    private static PackConditionLogic.Test WinMap(PackConditionData condition)
    {
        var node = new DungeonId(condition.Values[0]);
        return (hero, _) => hero.worldMapData.GetNodeProgress(node).status > NodeStatus.Unlocked;
    }

    /// <summary>
    /// Needs both the node and the buy mark. Buying a higher starter pack removes the marks of the
    /// lower ones, so a condition that names a lower pack then stops holding.
    /// </summary>
    private static PackConditionLogic.Test UnlockMapAndBuyPack(PackConditionData condition)
    {
        var (node, bundleId) = (new DungeonId(condition.Values[0]), condition.Values[1].ToInt());
        return (hero, _) => hero.worldMapData.GetNodeProgress(node).status >= NodeStatus.Unlocked && PackUtils.HasBuyMark(bundleId, hero);
    }

    private static PackConditionLogic.Test AfterVideo(PackConditionData condition)
    {
        var amount = condition.Values[0].ToInt();
        return (hero, _) => PackUtils.CheckConsumeStaminaAfterOpenVideoAds(amount, hero);
    }

    private static PackConditionLogic.Test After(
        PackConditionData condition,
        Func<int, BundleProductInfo, MainCharacterData, bool> hasSpent
    )
    {
        // With "3_5" and "20", bundles 3 and 5 must both be in the table and each have 20 stamina
        // spent since its own mark. One unknown id makes the whole condition fail.
        var (ids, amount) = (Array.ConvertAll(condition.Values[0].Split('_'), id => id.ToInt()), condition.Values[1].ToInt());
        return (hero, table) => ids.All(id => table.GetBundleProductBy(id) is { } bundle && hasSpent(amount, bundle, hero));
    }

    private static PackConditionLogic.Test RunOut(
        PackConditionData condition,
        Func<PackConditionData, MainCharacterData, PackConfig, int?> left
    )
    {
        // A value that can't be read has to fail here, where conditions are validated.
        _ = condition.Values[0].ToInt();
        // Null means the time has run out or never began, and the condition holds in both cases.
        // That is why PackUtils.Evaluate starts the timers before it tests the Off conditions;
        // otherwise a new offer would end at once. With "30", the limit is 1800 seconds: a
        // cooldown holds at 1800, playing time only from 1801.
        return (hero, table) => left(condition, hero, table) == null;
    }
}
