using System.Globalization;

namespace Vitrail.Economy;

/// <summary>Subscriptions count the server's days, which turn at midnight UTC.</summary>
public static class SubscriptionUtils
{
    /// <summary>A preference by which developers move the calendar, in days.</summary>
    public const string SUBSCRIPTION_KEY = "QNAVC";

    /// <summary>Waits behind the overlay. A time-out shows its own toast, and a later reply is dropped.</summary>
    public static void GetTimeFromServer(Action<DateTime> onDate, Action onError, Action? onTimeout = null) =>
        (ServerRequest.Query with { OnError = _ => onError(), OnTimeout = onTimeout }).Send(
            RequestSeconds(),
            text => new ServerDate(TimeUtils.ParseToDateTime(int.Parse(text, CultureInfo.InvariantCulture))),
            reply => onDate(reply.Date.AddDays(DeveloperMode.IsOn ? PlayerPrefsX.GetInt(SUBSCRIPTION_KEY) : 0))
        );

    /// <summary>Null unless the subscription is running.</summary>
    public static TimeSpan? GetRemainingTime(SubscriptionItemProduct product, DateTime date, MainCharacterData hero) =>
        hero.subscriptionData.CheckLogBuy(product)?.AddDays(product.GetExpiryTime()) is { } end && date < end ? end - date : null;

    public static bool ClaimSubscriptionAvailable(SubscriptionItemProduct product, DateTime date, MainCharacterData hero) =>
        GetRemainingTime(product, date, hero) != null && hero.subscriptionData.CheckLogClaim(product) != date.Date;

    private static async Task<string> RequestSeconds() => $"{await ServerAPI.Call("getCurrentTimestamp", [])}";

    private sealed record ServerDate(DateTime Date);
}
