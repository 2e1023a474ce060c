namespace Vitrail.Lobby;

/// <summary>The level pass was never opened, or a free offer waits.</summary>
public sealed class MainSceneShopIconNotify : AbsHeroIconNotify
{
    private static readonly ShopTabType[] Tabs = Enum.GetValues<ShopTabType>();

    protected override float delay => 1.5f;

    protected override bool IsNotify() =>
        !Hero.levelPass.FirstUnlockFeature || Tabs.Any(tab => ShopUtils.HasFreeOffer(tab, Hero, ConfigManager));
}
