namespace Vitrail.Lobby;

/// <summary>A free offer or a reward of the level pass waits.</summary>
public sealed class MainSceneShopIconNotify : AbsHeroIconNotify
{
    protected override float delay => 1.5f;

    protected override bool IsNotify() =>
        ShopUtils.FindTabWithGift(Hero, ConfigManager) != null || LevelPassUtils.HasNews(Hero, ConfigManager);
}
