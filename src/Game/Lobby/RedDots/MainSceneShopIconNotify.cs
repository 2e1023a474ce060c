namespace Vitrail.Lobby;

/// <summary>A free offer or a reward of the level pass waits.</summary>
public sealed class MainSceneShopIconNotify : AbsHeroIconNotify, IDailyGift
{
    public bool IsGiftWaiting => ShopUtils.FindTabWithGift(Hero, ConfigManager) != null;

    protected override float delay => 1.5f;

    protected override bool IsNotify() => IsGiftWaiting || LevelPassUtils.HasNews(Hero, ConfigManager);
}
