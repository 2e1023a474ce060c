namespace Vitrail.Economy;

/// <summary>One offer of the vendor; it can be bought once.</summary>
public sealed class ShopVendorItemData
{
    public ShopVendorProductInfo productInfo;
    public bool soldOut;

    /// <summary>The reward as it was drawn, as text; empty when there is none.</summary>
    public string rewardInfo = "";

    public int curInvest;

    /// <summary>A new object at each call; null if the text cannot be read.</summary>
    public AbsRewardLogic? Reward() => ShopUtils.DeserializeReward(rewardInfo)?.RewardLogic;

    public bool IsValidForCharacter(MainCharacterData hero, ConfigManager configManager) =>
        Reward()?.NameText(hero.CharacterId(), configManager).ToUpperInvariant() is not (null or "" or "NULL");

    public void SoldOut() => soldOut = true;

    public void Invest(int value) => curInvest += Math.Max(0, value);
}

/// <summary>Wraps a reward, so that its text names its class.</summary>
public sealed record ShopVendorItem(AbsRewardLogic? RewardLogic);
