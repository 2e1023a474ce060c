namespace Vitrail.Lobby;

/// <summary>A card can be drawn with a token or after a video.</summary>
public sealed class ArcanaLoseTipIconNotify : AbsHeroIconNotify
{
    private static readonly ShopCardPackType[] PackTypes = [ShopCardPackType.Weapon, ShopCardPackType.Armor, ShopCardPackType.Accessory];

    protected override float delay => 0.5f;

    protected override bool IsNotify() =>
        Hero.GetVantleToken() > 0
        || Hero.GetGoldenCard() > 0
        || Array.Exists(
            PackTypes,
            pack => TimeUtils.CurrentTimeInSecond() - Hero.shopCardData.GetLastTimeWatchAds(pack) > TimeSpan.SecondsPerDay
        );
}
