namespace Vitrail.Economy;

/// <summary>Both calls answer with an <see cref="AdsInterstitialData"/>.</summary>
public static class AdsAPI
{
    /// <param name="receipt">Identifies the purchase, so that a repeated call adds no days.</param>
    public static Task<string> BuyRemoveAdsPack(MainCharacterData hero, int days, int packId, string receipt) =>
        ServerAPI.APISend(
            hero,
            new()
            {
                ["day"] = days,
                ["packId"] = packId,
                ["receipt"] = receipt,
            },
            "adInterstitial-buyPack",
            allowsNoData: true
        );

    public static Task<string> GetRemainingTimeRemoveAds(MainCharacterData hero) =>
        ServerAPI.APISend(hero, [], "adInterstitial-getPack", allowsNoData: true);

    /// <summary>Every failure but a missing or unreadable reply is shown as a lost connection.</summary>
    public static void ShowError(ErrorCode code) =>
        ServerRequest.ShowError(code is ErrorCode.ERROR_PARSE_DATA or ErrorCode.NULL_EMPTY_DATA ? code : ErrorCode.NO_INTERNET);
}
