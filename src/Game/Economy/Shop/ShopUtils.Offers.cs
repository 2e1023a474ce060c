namespace Vitrail.Economy;

/// <summary>Which offers the tabs of the resource shop list.</summary>
public static partial class ShopUtils
{
    /// <summary>Empty for the tabs that list no bundles.</summary>
    public static ShopMappingData[] GenerateMapping(ShopTabType tab, ConfigManager configManager) =>
        Enum.TryParse<PackCategory>(tab.ToString(), out var category)
            ?
            [
                .. from bundle in configManager.GetConfig<PackConfig>().GetAllProductBundleBy(category)
                where bundle.ShopFilter
                select new ShopMappingData(bundle.ShopType, tab, bundle),
            ]
            : [];

    /// <summary>What the tab lists now: gifts, videos, offers for a currency, then those for money.</summary>
    public static List<ShopMappingData> GetShownOffers(ShopTabType tab, MainCharacterData hero, ConfigManager configManager) =>
        [
            .. GenerateMapping(tab, configManager)
                .Where(offer => IsValid(offer, hero, configManager))
                .OrderBy(offer => offer.ShopItemType == ShopItemType.Blood ? ShopItemType.Soul : offer.ShopItemType),
        ];

    public static bool HasFreeOffer(ShopTabType tab, MainCharacterData hero, ConfigManager configManager) =>
        GenerateMapping(tab, configManager)
            .Any(offer =>
                offer.ShopItemType == ShopItemType.Free
                && IsValid(offer, hero, configManager)
                && CheckEnableItemAvailableInMainScene(offer, hero)
            );

    /// <summary>Whether the offer's tab lists it now.</summary>
    public static bool IsValid(ShopMappingData offer, MainCharacterData hero, ConfigManager configManager) =>
        offer switch
        {
            { ShopItemType: ShopItemType.Free } => IsFreeStampOver(offer, hero),
            { ShopItemType: ShopItemType.Ad } => FindOpenStep(offer, hero, configManager) == offer,
            { ShopItemType: ShopItemType.Money, ShopTabType: ShopTabType.Soul } => true,
            { ShopItemType: ShopItemType.Money, ShopTabType: not ShopTabType.Blood } => PackUtils.IsBundleSatisfyActiveCondition(
                offer.Bundle,
                hero,
                configManager,
                checkOffCondition: false
            ),
            _ => !PackUtils.HasReachedLimitPurchased(hero, offer.Bundle),
        };

    /// <summary>The video offers of the same tab and reward type, by id. One of them is listed each day.</summary>
    public static List<ShopMappingData> GetAdLadder(ShopMappingData offer, ConfigManager configManager) =>
        [.. Similar(offer, ShopItemType.Ad, configManager).OrderBy(step => step.Bundle.Id)];

    /// <summary>What a bundle holds. A row that names no reward is logged and left out.</summary>
    public static List<AbsRewardLogic> GetRewards(BundleProductInfo bundle, MainCharacterData hero, ConfigManager configManager) =>
        BundleContents.Find(bundle, hero, configManager).ConvertAll(item => item.Reward);

    /// <summary>The reward of a table row; logs and returns null if the row names none.</summary>
    public static AbsRewardLogic? CreateReward(ItemType type, int value, int quantity, ConfigManager configManager)
    {
        var reward = RewardUtils.ParseToRewardInfo(type, value, quantity, configManager);
        if (reward == null)
            Log.Error($"{type} {value} is no reward");
        return reward;
    }

    /// <summary>Draw tokens beyond their counter's limit would be paid for and lost.</summary>
    public static bool ExceedsTokenLimit(AbsRewardLogic reward, MainCharacterData hero) =>
        reward switch
        {
            VantleTicketRewardLogic => hero.vantleTicketData,
            GoldenCardRewardLogic => hero.goldenCardData,
            WingTokenRewardLogic => hero.wingTokenData,
            _ => null,
        }
            is { } counter
        && Numbers.ToInt(counter.CurrentKeyNow()) + reward.Quantity() > counter.MaxKey;

    /// <summary>The shop's bundles are named like "SOUL_500".</summary>
    public static string NameWithoutAmount(BundleProductInfo bundle)
    {
        var key = string.Concat(bundle.LocalizationNamePack.Where(letter => !char.IsDigit(letter)).SkipLast(1));
        return string.Format(LocalizationText.GetString(key), bundle.Cookie);
    }

    public static BasicReward? FirstReward(BundleProductInfo bundle, ConfigManager configManager) =>
        RewardRows(bundle, configManager).FirstOrDefault()?.Reward;

    private static List<BundleRewardInfo> RewardRows(BundleProductInfo bundle, ConfigManager configManager) =>
        configManager.GetConfig<PackConfig>().GetAllRewardOfBundle(bundle.Id);

    private static IEnumerable<ShopMappingData> Similar(ShopMappingData offer, ShopItemType kind, ConfigManager configManager)
    {
        var type = FirstReward(offer.Bundle, configManager)?.RewardType;
        return GenerateMapping(offer.ShopTabType, configManager)
            .Where(other => other.ShopItemType == kind && FirstReward(other.Bundle, configManager)?.RewardType == type);
    }

    /// <summary>Today's step stays listed after its claim. Null while the free offer of the same reward waits.</summary>
    private static ShopMappingData? FindOpenStep(ShopMappingData offer, MainCharacterData hero, ConfigManager configManager)
    {
        var ladder = GetAdLadder(offer, configManager);
        if (ladder.Count < 2 || Similar(offer, ShopItemType.Free, configManager).Any(free => IsFreeStampOver(free, hero)))
            return null;
        var early = ladder[..^1];
        return early.FindLast(step => IsClaimedToday(step, hero))
            ?? early.Find(step => GetLastTimeClaimItemInShop(step.Bundle, hero) == NeverClaimed)
            ?? ladder[^1];
    }
}
