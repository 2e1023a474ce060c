/*
 * Turns the end of bought ad-free time into whole days left and decides from that whether the
 * purchase button shows.
 */
namespace Vitrail.Economy;

public static class AdsInterstitialUtils
{
    private const int DaysWithoutOffer = 30;

    public static int GetRemainingDayRemoveAdsPack(MainCharacterData hero) =>
        (int)((hero.GetEndTimeRemoveAds() - TimeUtils.CurrentUtcTimeInSecond()) / TimeSpan.SecondsPerDay);

    /// <summary>
    /// With 29 days and 23 hours left the division gives 29 and the button shows; at 30 full days
    /// it hides.
    /// </summary>
    public static bool ShouldShowButtonRemoveAdsPack(MainCharacterData hero) => GetRemainingDayRemoveAdsPack(hero) < DaysWithoutOffer;
}
