namespace Vitrail.Lobby;

/// <summary>Tells which features of the game are open to a hero. Nothing is cached: a feature opens the moment its node is won.</summary>
public static class FeatureUtils
{
    private const string NoDungeon = "NULL";

    /// <summary>A caller's own test, on top of the unlock test.</summary>
    public interface Condition
    {
        bool IsSatisfyingConditions();
    }

    /// <summary>A feature that the table lacks is locked.</summary>
    public static bool IsUnlockFeature(FeatureName feature, MainCharacterData hero, ConfigManager configManager) =>
        InfoOf(feature, configManager) is { enable: true } info
        && (info.dungeonRequire == NoDungeon || IsUnlockFeature(info.dungeonRequire, hero));

    /// <summary>For what a battle opens by itself: whether the hero has won it.</summary>
    public static bool IsUnlockFeature(string dungeonId, MainCharacterData hero) =>
        hero.worldMapData.GetNodeProgress(new(dungeonId)).GetNodeStatus() > NodeStatus.Unlocked;

    public static bool IsUnlockFeature(FeatureName feature, Condition condition, MainCharacterData hero, ConfigManager configManager) =>
        IsUnlockFeature(feature, hero, configManager) && condition.IsSatisfyingConditions();

    /// <summary>Shows the button only while its feature is open.</summary>
    public static void CheckUnlockFeature(
        SceneObject button,
        FeatureName feature,
        Condition condition,
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        button.Active = IsUnlockFeature(feature, condition, hero, configManager);
        button.GetInParents<Table>()?.Reposition();
    }

    /// <summary>Enters an open feature; a locked one tells where it opens.</summary>
    public static void CheckAndShowErrorUnlock(
        FeatureName feature,
        MainCharacterData hero,
        ConfigManager configManager,
        ShowTooltipPopupSignal toast,
        Action enter
    )
    {
        if (IsUnlockFeature(feature, hero, configManager))
            enter();
        else
            toast.Dispatch(new(GetStringUnlock(feature, configManager, showDifficulty: true)));
    }

    /// <summary>"Opens at 4-9". A feature that no node opens is announced as coming.</summary>
    public static string GetStringUnlock(FeatureName feature, ConfigManager configManager, bool showDifficulty = false)
    {
        if (InfoOf(feature, configManager) is not { enable: true } || RequiredNode(feature, configManager) is not { } node)
            return LocalizationText.GetString("COMING_SOON");
        var difficulty = showDifficulty ? $" {LocalizationText.GetString($"{node.Difficulty}".ToUpperInvariant())}" : "";
        return string.Format(LocalizationText.UNLOCK_AT_FORMAT, $"{node.MapId}-{node.NodeId}{difficulty}");
    }

    /// <summary>The feature that opens first; of equal ones the last.</summary>
    public static FeatureName GetFeatureMinDungeonRequire(IEnumerable<FeatureName> features, ConfigManager configManager) =>
        features.Reverse().MinBy(feature => RequiredNode(feature, configManager)?.Order ?? 0);

    /// <summary>Whether its unlocking deserves a notice, shown already or not. Features that are open from the start get none.</summary>
    public static bool ShouldShowNotify(FeatureName feature, MainCharacterData hero, ConfigManager configManager) =>
        InfoOf(feature, configManager) is { enableNotify: true, dungeonRequire: not NoDungeon }
        && IsUnlockFeature(feature, hero, configManager);

    public static FeatureName GetFeatureNameByCharacter(Character character) =>
        character switch
        {
            Character.Zoriv => FeatureName.Character3,
            Character.Morvak => FeatureName.Character4,
            Character.Dazave => FeatureName.Character5,
            _ => FeatureName.Character2,
        };

    /// <summary>Heroes who were bought before their node is won are never announced as new.</summary>
    public static void UnlockFeaturesByOwnedCharacters(MainCharacterData hero, UserData userData, ConfigManager configManager)
    {
        foreach (var owned in userData.charactersUnlock.Select(group => group.ToCharacter()))
        {
            var feature = GetFeatureNameByCharacter(owned);
            if (owned == Character.Davoziv || IsUnlockFeature(feature, hero, configManager))
                continue;
            hero.featureUnlockedData.UnlockFeature(feature);
            Log.Info($"Unlock feature: {feature}");
        }
    }

    private static FeatureUnlockInfo? InfoOf(FeatureName feature, ConfigManager configManager) =>
        configManager.GetConfig<FeatureUnlockConfig>().GetFeatureUnlockInfo(feature);

    private static DungeonId? RequiredNode(FeatureName feature, ConfigManager configManager) =>
        InfoOf(feature, configManager)?.dungeonRequire is { } node and not ("" or NoDungeon) ? new(node) : null;

    public sealed class DefaultCondition : Condition
    {
        public bool IsSatisfyingConditions() => true;
    }

    /// <summary>The feature's node has been played, won or lost.</summary>
    public sealed class WinLoseCondition(MainCharacterData hero, ConfigManager configManager, FeatureName feature) : Condition
    {
        public bool IsSatisfyingConditions() =>
            RequiredNode(feature, configManager) is { } node && hero.worldMapData.GetNodeProgress(node).nodeCombatLogInfo.tryCount > 0;
    }
}
