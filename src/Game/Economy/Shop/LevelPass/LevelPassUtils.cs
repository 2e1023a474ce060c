namespace Vitrail.Economy;

/// <summary>The three tiers of the level pass, counted from 0.</summary>
public static class LevelPassUtils
{
    public const int MIN_LEVEL_ACTIVE_PASS = 1,
        TARGET_OF_LEVEL_1 = 30,
        TARGET_OF_LEVEL_2 = 60,
        TARGET_OF_LEVEL_3 = 100;

    private static readonly int[] LastLevels = [TARGET_OF_LEVEL_1, TARGET_OF_LEVEL_2, TARGET_OF_LEVEL_3];

    /// <summary>The tier that pays for a level.</summary>
    public static int GetPackIndex(int level) =>
        level > TARGET_OF_LEVEL_2 ? 2
        : level > TARGET_OF_LEVEL_1 ? 1
        : 0;

    public static int LastLevel(int tier) => LastLevels[tier];

    public static string Title(int tier) => LocalizationText.GetString($"LEVEL_PASS_TITLE_{tier + 1}");

    /// <summary>The levels of a tier that have rewards.</summary>
    public static List<int> Levels(int tier, ConfigManager configManager) =>
        configManager
            .GetConfig<GrowthPassConfig>()
            .GetLevels(tier == 0 ? MIN_LEVEL_ACTIVE_PASS : LastLevels[tier - 1] + 1, LastLevels[tier]);

    /// <summary>What both passes of a tier pay together.</summary>
    public static int TotalQuantity(int tier, ConfigManager configManager)
    {
        var config = configManager.GetConfig<GrowthPassConfig>();
        return Levels(tier, configManager).Sum(level => config.GetRewardNormal(level).quantity + config.GetRewardPremium(level).quantity);
    }

    public static PassShopItemView.Status StatusOf(int level, bool isNormal, MainCharacterData hero) =>
        (isNormal ? hero.levelPass.HasClaimNormal(level) : hero.levelPass.HasClaimPremium(level)) ? PassShopItemView.Status.Claimed
        : !hero.levelPass.HasPurchase(GetPackIndex(level), isNormal) ? PassShopItemView.Status.Lock
        : hero.level < level ? PassShopItemView.Status.CantClaim
        : PassShopItemView.Status.Available;

    /// <summary>A tier is offered from the last level of the one before, until all its rewards are claimed; the main tab while any is.</summary>
    public static bool IsTabOffered(ShopTabType tab, MainCharacterData hero, ConfigManager configManager) =>
        tab == ShopTabType.Pass
            ? Enumerable.Range(0, LastLevels.Length).Any(tier => IsTierOffered(tier, hero, configManager))
            : IsTierOffered(tab - ShopTabType.LevelPass1, hero, configManager);

    private static bool IsTierOffered(int tier, MainCharacterData hero, ConfigManager configManager) =>
        hero.level >= (tier == 0 ? MIN_LEVEL_ACTIVE_PASS : LastLevels[tier - 1])
        && Levels(tier, configManager).Exists(level => !hero.levelPass.HasClaimNormal(level) || !hero.levelPass.HasClaimPremium(level));
}
