namespace Vitrail.Economy;

/// <summary>What the hero's key-value list records about offers. The keys are part of the save format.</summary>
public static partial class PackUtils
{
    /// <summary>The lobby opens a group by itself only once.</summary>
    public static void TriggerShowGroupInfo(BundleGroupInfo group, MainCharacterData hero) => hero.SetKeyValue(new(ShownKey(group), true));

    public static bool CheckHasShowGroupInfo(BundleGroupInfo group, MainCharacterData hero) => hero.FindByKey(ShownKey(group), out _);

    /// <summary>Whether the group is on offer and has not been opened from its banner.</summary>
    public static bool CheckPackActive(BundleGroupInfo group, MainCharacterData hero) =>
        hero.FindByKey(ActiveKey(group), out var mark) && mark.BooleanValue;

    public static void InActivePack(BundleGroupInfo group, MainCharacterData hero) => hero.SetKeyValue(new(ActiveKey(group), false));

    /// <summary>Returns false, and writes nothing, if the key has a value already.</summary>
    internal static bool MarkOnce(MainCharacterData hero, KeyValue mark)
    {
        if (hero.FindByKey(mark.key, out _))
            return false;
        hero.SetKeyValue(mark);
        Service.Get<SaveAndLoadController>()?.Save();
        return true;
    }

    internal static int? ReadMark(MainCharacterData hero, string key) => hero.FindByKey(key, out var mark) ? mark.IntValue : null;

    /// <summary>The condition no longer offers the group, unless the group can be bought again.</summary>
    private static void Retire(BundleGroupInfo group, PackConditionData on, MainCharacterData hero)
    {
        if (MarkOnce(hero, new(RetiredKey(group, on), true)))
            PlayerPrefsX.SetString(RetiredKey(group, on), bool.TrueString);
        hero.RemoveKeyValue(ActiveKey(group));
    }

    private static bool CheckSatisfiedOffCondition(BundleGroupInfo group, PackConditionData on, MainCharacterData hero) =>
        !group.CanBuyMore && hero.FindByKey(RetiredKey(group, on), out _);

    private static void TriggerPackUnlock(
        PackConditionData on,
        BundleProductInfo bundle,
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        if (MarkOnce(hero, new($"Pack: Unlock: {bundle.Id}", true)))
            GameContext
                .First.InjectionBinder.GetInstance<Metrics>()
                .ShopAndIap.SendIAPPackUnlock(hero, configManager, bundle.Sku, $"{on.ConditionId}");
    }

    private static string ShownKey(BundleGroupInfo group) => $"Pack: OnGroup: groupId: {group.GroupId}";

    private static string ActiveKey(BundleGroupInfo group) => $"Pack: Active: {group.GroupId}";

    private static string RetiredKey(BundleGroupInfo group, PackConditionData on) =>
        $"Pack: OffGroup: groupId: {group.GroupId}, condition: {on}";
}
