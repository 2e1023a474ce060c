namespace Vitrail.Configuration;

/// <summary>The colours of things by their rarity, and the rarity that a kind of reward shows when it has none of its own.</summary>
public sealed class RarityConfig
{
    public List<RarityInfo> borderRarityInfos = [];
    public List<RarityInfo> bgRarityInfos = [];
    public List<RarityItemType> rarityRewardTypes = [];

    public RarityInfo? GetBGRarityInfo(Rarity rarity) => bgRarityInfos.Find(info => info.rarity == rarity);

    public RarityInfo? GetBorderRariryInfo(Rarity rarity) => borderRarityInfos.Find(info => info.rarity == rarity);

    public Rarity GetRarityOfReward(RewardType rewardType) =>
        rarityRewardTypes.Find(info => info.rewardType == rewardType)?.rarity ?? Rarity.Common;

    public Rarity GetRarityOfReward(AbsRewardLogic reward) => GetRarityOfReward(reward.GetRewardType());
}

public sealed class RarityInfo
{
    public Rarity rarity;
    public Color color;
}

public sealed class RarityItemType
{
    public RewardType rewardType;
    public Rarity rarity;
}
