namespace Vitrail.Shell;

/// <summary>Run-time state that is never saved.</summary>
public static class StaticDataRunTime
{
    private static readonly RunState<State> Current = new(() => new());

    /// <summary>Some day of the seven-day event waits for its reward.</summary>
    public static bool Event7DayCanClaim
    {
        get => Current.Value.Event7DayCanClaim;
        set => Current.Value.Event7DayCanClaim = value;
    }

    public static bool EnableNotifyEvent => Event7DayCanClaim;

    /// <summary>A dungeon was entered in this run.</summary>
    public static bool LogEnterDungeon
    {
        get => Current.Value.LogEnterDungeon;
        set => Current.Value.LogEnterDungeon = value;
    }

    public static bool canShowNews
    {
        get => Current.Value.CanShowNews;
        set => Current.Value.CanShowNews = value;
    }

    /// <summary>Notes the present game time under a name.</summary>
    public static void SetTimeWithKey(string key) => Current.Value.TimeTracking[key] = (float)Clock.Time;

    /// <summary>Game seconds; 0 for a name that was never noted.</summary>
    public static float GetTimeWithKey(string key) => Current.Value.TimeTracking.GetValueOrDefault(key);

    public static bool HasTimeWithKey(string key) => Current.Value.TimeTracking.ContainsKey(key);

    public static void SetTimeOpenPopup(Type type) => SetTimeWithKey(type.FullName!);

    public static float GetTimeOpenPopup(Type type) => GetTimeWithKey(type.FullName!);

    /// <summary>The account of the signed-in user.</summary>
    public static void SetUserID(string userId) => Current.Value.UserId = userId;

    public static string GetUserId() => Current.Value.UserId;

    public static bool HasUserId() => !string.IsNullOrEmpty(GetUserId());

    /// <summary>The gift code that is being claimed.</summary>
    public static void SetCacheGiftcode(string code) => Current.Value.Giftcode = code;

    public static string GetCacheGiftcode() => Current.Value.Giftcode;

    /// <summary>How many videos a day each place offers. The map itself is kept.</summary>
    public static void SetMaxAdsPerDay(Dictionary<AdRewardReason, int> input) => Current.Value.AdsPerday = input;

    public static Dictionary<AdRewardReason, int> GetMaxAdsPerDay() => Current.Value.AdsPerday;

    public static bool GetFirstViewLobby() => Current.Value.FirstViewLobby;

    public static void SetFirstViewLobby(bool value) => Current.Value.FirstViewLobby = value;

    /// <summary>The first purchase is offered after a lost adventure, until the offer was seen.</summary>
    public static bool IsShouldAutoShowFirstPurchase() => Current.Value.ShouldAutoShowFirstPurchase;

    public static void SetShouldAutoShowFirstPurchase(bool value) => Current.Value.ShouldAutoShowFirstPurchase = value;

    /// <summary>Whether the hold-to-enhance hint still has to be shown.</summary>
    public static bool GetShouldShowHoldFastUprade() => Current.Value.ShouldShowHoldFastUpgrade;

    public static void SetShouldShowHoldFastUprade(bool value) => Current.Value.ShouldShowHoldFastUpgrade = value;

    /// <summary>The screen that the next metric is sent from.</summary>
    public static void SetLocation(LocationSendMetric location) => Current.Value.Location = location;

    public static string GetLocation() => Current.Value.Location.ToString();

    private sealed class State
    {
        public readonly Dictionary<string, float> TimeTracking = [];
        public Dictionary<AdRewardReason, int> AdsPerday = [];
        public string UserId = "",
            Giftcode = "";
        public bool Event7DayCanClaim = true,
            CanShowNews = true,
            ShouldShowHoldFastUpgrade = true;
        public bool LogEnterDungeon,
            FirstViewLobby,
            ShouldAutoShowFirstPurchase;
        public LocationSendMetric Location;
    }
}
