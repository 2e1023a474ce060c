namespace Vitrail.Economy;

public sealed class BuyShopCardPackageFromTutSignal : Signal<ShopCardPackageInfo, bool>;

/// <summary>The tutorial's scripted draw. It costs nothing and leaves seeds and guarantee counters alone.</summary>
public sealed class BuyShopCardPackageFromTutCmd : AbsBuyShopCardPackageCmd
{
    public override void Execute() => Grant(ShopUtils.GenerateRewardForTutorial(ConfigManager), AddReason.Tutorial);
}
