namespace Vitrail.Economy;

/// <summary>Which bundles are on offer. Asking also writes marks into the hero's data, such as when an offer began, and saves them.</summary>
public static partial class PackUtils
{
    /// <summary>The category's bundles for money that are on offer.</summary>
    public static List<BundleProductInfo> GetAllBundleSatisfyActive(
        PackCategory category,
        MainCharacterData hero,
        ConfigManager configManager
    ) =>
        configManager
            .GetConfig<PackConfig>()
            .GetAllProductBundleBy(category)
            .FindAll(bundle =>
                bundle.ShopType == ShopItemType.Money
                && IsBundleSatisfyActiveCondition(bundle, hero, configManager, checkOffCondition: true)
            );

    /// <summary>Those on offer that the lobby may open by itself.</summary>
    public static List<BundleProductInfo> GetAllBundleSatisfyShow(
        PackCategory category,
        MainCharacterData hero,
        ConfigManager configManager
    ) =>
        GetAllBundleSatisfyActive(category, hero, configManager)
            .FindAll(bundle =>
                GroupOf(bundle, configManager) is var group
                && !CheckHasShowGroupInfo(group, hero)
                && Holding(group, BundleCondition.Condition.Show, hero, configManager).Any()
            );

    public static bool IsBundleSatisfyActiveCondition(
        BundleProductInfo bundle,
        MainCharacterData hero,
        ConfigManager configManager,
        bool checkOffCondition
    ) => Evaluate(bundle, hero, configManager, checkOffCondition) != null;

    public static bool HasReachedLimitPurchased(MainCharacterData hero, BundleProductInfo bundle) =>
        bundle.Limit != -1 && hero.firstBundleData.GetPurchasedCount(bundle.Id) >= bundle.Limit;

    /// <summary>For bundles that were found through their category, and so have a group.</summary>
    public static BundleGroupInfo GroupOf(BundleProductInfo bundle, ConfigManager configManager) =>
        configManager.GetConfig<PackConfig>().GetBundleGroupBy(bundle)!;

    /// <summary>The known conditions of one of the group's texts, in order. Both ";" and "_" mean "or", so the list is flat.</summary>
    public static List<PackConditionData> MergeCondition(BundleGroupInfo group, BundleCondition.Condition kind, PackConfig table)
    {
        var text = kind switch
        {
            BundleCondition.Condition.On => group.OnCondition,
            BundleCondition.Condition.Off => group.OffCondition,
            _ => group.ShowCondition,
        };
        List<PackConditionData> conditions = [];
        foreach (var piece in (text ?? "").Split(';', '_'))
            if (int.TryParse(piece, out var id) && table.GetCondition(id) is { } row)
                conditions.Add(new(id, group.GroupId, row.Type, (row.Value ?? "").Split(';')));
        return conditions;
    }

    public static List<PackConditionData> FindCondition(
        BundleGroupInfo group,
        BundleCondition.Condition kind,
        PackConditionCategory category,
        PackConfig table
    ) => MergeCondition(group, kind, table).FindAll(condition => condition.Category == category.ToString());

    private static IEnumerable<PackConditionData> Holding(
        BundleGroupInfo group,
        BundleCondition.Condition kind,
        MainCharacterData hero,
        ConfigManager configManager
    ) =>
        MergeCondition(group, kind, configManager.GetConfig<PackConfig>())
            .Where(condition => PackConditionMethod.LogicOf(condition)?.IsSatisfy(condition, hero, configManager) == true);

    /// <summary>The On condition through which the bundle is on offer, or null.</summary>
    private static PackConditionData? Evaluate(
        BundleProductInfo bundle,
        MainCharacterData hero,
        ConfigManager configManager,
        bool checkOffCondition
    )
    {
        var group = GroupOf(bundle, configManager);
        var on = Holding(group, BundleCondition.Condition.On, hero, configManager)
            .LastOrDefault(each => !CheckSatisfiedOffCondition(group, each, hero));
        if (on == null)
            return null;

        PackTimers.Start(on, hero);
        if (Holding(group, BundleCondition.Condition.Off, hero, configManager).Any())
        {
            Retire(group, on, hero);
            foreach (var id in group.PackIds)
                MarkOnce(hero, StaminaMark(ExpiredKey(id), hero));
            if (checkOffCondition)
                return null;
        }
        if (HasReachedLimitPurchased(hero, bundle))
            return null;

        TriggerPackUnlock(on, bundle, hero, configManager);
        MarkOnce(hero, new(ActiveKey(group), true));
        return on;
    }
}
