namespace Vitrail.Events;

/// <summary>What the event screens share: the open event, its tabs and its rewards. Nothing of it is saved.</summary>
public static partial class RecurringEventUtils
{
    public const string PrefabFolder = "UIPrefabs/RecurringEvent/",
        TextureFolder = "Textures/BG/";

    /// <summary>Sources and items of analytics events.</summary>
    public const string SPIN = "spin",
        TOKEN = "token",
        CHEST_REWARD = "chest_reward";

    private static readonly RunState<State> Current = new(() => new());

    /// <summary>Empty until an event is opened, as are the other texts of the selected event.</summary>
    public static string LastSelectedEventId => Current.Value.Event.Id;
    public static string LastSelectedEventName => Current.Value.Event.Name;
    public static string SelectedTokenEventIconName => Current.Value.Event.TokenIcon;
    public static string SelectedSpinTicketIconName => Current.Value.Event.SpinIcon;
    public static string SelectedEventChallengeIconName => Current.Value.Event.PointIcon;
    public static string SelectedEventAtlasName => Current.Value.Event.Atlas;
    public static int SelectedEventStartAt => Current.Value.Event.StartAt;

    /// <summary>When its shop and rewards close.</summary>
    public static int SelectedEventEndAt => Current.Value.Event.EndAt;

    /// <summary>The open event's name in analytics.</summary>
    public static string SelectedEventMetricName => GetEventNameToSendMetric(LastSelectedEventName, SelectedEventStartAt);

    public static SHOP_OPEN_TYPE shopOpenContext
    {
        get => Current.Value.ShopOpenContext;
        set => Current.Value.ShopOpenContext = value;
    }

    public static void UpdateLastSelectedEventInfo(
        string eventId,
        string name,
        string tokenIcon,
        string spinIcon,
        string challengePointIcon,
        string atlasName,
        int startAt,
        int endAt
    ) => Current.Value.Event = new(eventId, name, tokenIcon, spinIcon, challengePointIcon, atlasName, startAt, endAt);

    public static void UpdateLastSelectedEventInfo(ShowRecurringEventPopupParameter opened) =>
        UpdateLastSelectedEventInfo(
            opened.eventId,
            opened.eventName,
            opened.tokenIcon,
            opened.spinTicketIcon,
            opened.challengePointIcon,
            opened.eventAtlasName,
            opened.startEventAt,
            opened.exchangeRewardDate
        );

    public static bool IsCurrentEventShowingExpired() => TimeUtils.CurrentUtcTimeInSecond() >= SelectedEventEndAt;

    /// <summary>The English name and the first day, such as "Night of Candles 2026-05-04".</summary>
    public static string GetEventNameToSendMetric(string? eventName, int startAt) =>
        string.IsNullOrEmpty(eventName)
            ? ""
            : $"{LocalizationText.GetStringOverrideLanguage(eventName, true, "English")} {TimeUtils.GetDateTimeFormatToSendMetric(startAt)}";

    /// <exception cref="ArgumentException">The id names no tab.</exception>
    public static RecurringEventTabType ParseTab(string tabId) => Enum.Parse<RecurringEventTabType>(tabId, ignoreCase: true);

    public static RecurringEventTabType GetLastTabEventShowing(string eventId, MainCharacterData hero) =>
        Current.Value.LastTabs.GetValueOrDefault($"{eventId}{hero.CharacterId()}", RecurringEventTabType.NONE);

    public static void SetLastTabEventShowing(string eventId, MainCharacterData hero, RecurringEventTabType tab) =>
        Current.Value.LastTabs[$"{eventId}{hero.CharacterId()}"] = tab;

    public static void SetNotifyTab(RecurringEventTabType tab, bool isOn) => Current.Value.NotifyBus[tab] = isOn;

    public static bool IsNotifyTab(RecurringEventTabType tab) => Current.Value.NotifyBus.GetValueOrDefault(tab);

    public static void ResetNotifyBus() => Current.Value.NotifyBus.Clear();

    /// <summary>The question to a player who is short of tickets or tokens.</summary>
    public static ShowConfirmPopupParameter OfferBundles(string textKey, Action onAccept) =>
        new(LocalizationText.GetString(textKey), LocalizationText.GetString("BTN_OK"), LocalizationText.GetString("CANCEL"), onAccept);

    /// <summary>The store's ids of the bundles that events may sell.</summary>
    public static string[] GetSkuOfPackForRecurringEvent()
    {
        return [.. Bundles("token", 1, 6), Sku.GetFinalSku("event.unlock.dazave"), .. Bundles("spin", 1, 6), .. Bundles("token", 7, 2)];

        static IEnumerable<string> Bundles(string kind, int first, int count) =>
            Enumerable.Range(first, count).Select(number => Sku.GetFinalSku($"event.{kind}.ticket.bundle.{number}"));
    }

    /// <param name="day">Of the event, counted from 1.</param>
    public static bool IsClaimable(RecurringEventChallengeServerData quest, int day) =>
        quest.day <= day && !quest.isClaimed && quest.currentProgress >= quest.totalProgress;

    /// <summary>Counts a metric for the challenges of all running events. The server is told when the event is next opened.</summary>
    public static void UpdateChallengeProgress(MainCharacterData hero, int metricId, int value, Cookie[] cookies)
    {
        var store = hero.GetRecurringEventLocalData();
        store.LockEndedEvents();
        foreach (var progress in store.listEventProgressData.Values.Where(progress => !progress.IsLockAddResouces))
        foreach (var challenge in progress.listChallengDataConfig ?? [])
        {
            if (challenge.metricId != metricId || !(challenge.finalCookies ?? []).TrueForAll(cookies.Contains))
                continue;
            challenge.currentProgress += value;
            progress.hasChangeEventChallenge = true;
        }
    }

    private sealed record SelectedEvent(
        string Id,
        string Name,
        string TokenIcon,
        string SpinIcon,
        string PointIcon,
        string Atlas,
        int StartAt,
        int EndAt
    );

    private sealed class State
    {
        public readonly Dictionary<string, RecurringEventTabType> LastTabs = [];
        public readonly Dictionary<RecurringEventTabType, bool> NotifyBus = [];
        public SelectedEvent Event = new("", "", "", "", "", "", 0, 0);
        public SHOP_OPEN_TYPE ShopOpenContext;
    }
}
