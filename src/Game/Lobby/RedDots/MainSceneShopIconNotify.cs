namespace Vitrail.Lobby;

/// <summary>The level pass was never opened, or a free offer waits.</summary>
public sealed class MainSceneShopIconNotify : AbsHeroIconNotify
{
    protected override float delay => 1.5f;

    protected override bool IsNotify() =>
        !Hero.levelPass.FirstUnlockFeature
        || Array.Exists(Enum.GetValues<ShopTabType>(), tab => ShopUtils.HasFreeOffer(tab, Hero, ConfigManager));
}
