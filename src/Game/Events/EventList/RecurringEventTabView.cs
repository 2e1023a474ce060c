/*
 * Fills one row of the event list and decides what a click on it does. Show has to run first,
 * because the click and the progress request read the info that it stores. A click goes through
 * the checks for time, app version and unlock condition in that order, and the first one that
 * fails answers with a toast or the update popup. When all of them pass, the event's type selects
 * the signal that opens its screen.
 */
namespace Vitrail.Events;

/// <summary>A row of the list of events. A click opens the event's own screen.</summary>
public sealed class RecurringEventTabView : View
{
    [Child]
    private readonly TextureWidget bannerTexture;

    [Child]
    private readonly Label lbEventName;

    [Child]
    private readonly Label lbEventDescription;

    [Child]
    private readonly EventTimer timer;

    [Child]
    private readonly Button btnOpen;

    private EventActiveInfo info = new();
    /// <summary>
    /// Passed along with each opening and replaced by what the callback hands back, so the next
    /// opening starts from the latest parameter.
    /// </summary>
    private ShowEvent7DayPopupParameter cacheEvent7DayParameter = new();

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowEvent7DayPopupSignal ShowEvent7DayPopupSignal { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ChangeDisplayNameSignal ChangeDisplayNameSignal { get; set; }

    [Inject]
    private ShowChangeDisplayNamePopupSignal ShowChangeDisplayNamePopupSignal { get; set; }

    [Inject]
    private ShowRecurringPopupSignal ShowRecurringEventSignal { get; set; }

    [Inject]
    private ShowEventCommunityPopupSignal ShowEventCommunityPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowUpdateNewVersionPopupSignal ShowUpdateNewVersionPopupSignal { get; set; }

    /// <summary>
    /// Null when the type's text is unknown to EventTypeMethod; the row is still shown, but Open
    /// then does nothing.
    /// </summary>
    private EventType? Type => EventTypeMethod.Find(info.type);

    /// <summary>Compares dotted numbers; parts that are missing or unreadable count as 0.</summary>
    public static bool CheckVersion(string own, string required)
    {
        var (have, need) = (ParseToInt(own), ParseToInt(required));
        // The first part that differs decides. For "1.10" against a required "1.9.2" the orders
        // are 0, 1, -1, so the 1 wins and the version passes. "1.2" against "1.2.1" fails on the
        // missing part, which counts as 0. Parts beyond the required ones are not looked at.
        return need.Select((part, i) => have.ElementAtOrDefault(i).CompareTo(part)).FirstOrDefault(order => order != 0) >= 0;

        static int[] ParseToInt(string version) =>
            Array.ConvertAll(version.Split('.'), part => int.TryParse(part, out var number) ? number : 0);
    }

    public void Show(EventActiveInfo listed)
    {
        info = listed;
        Owner.Active = true;
        Owner.Name = $"event_{info.type}";
        lbEventName.Text = LocalizationText.GetString(info.name);
        lbEventDescription.Text = LocalizationText.GetString(info.description);
        bannerTexture.Picture = RecurringEventUtils.LoadTexture(info.miniBanner);
        timer.Show(info.exchangeRewardDate);
    }

    /// <summary>Creates the hero's first week on the server. After a failure, the list asks again when it is next opened.</summary>
    public void TaskInitProgress()
    {
        if (info.initProgress || Type != EventType.FIRST_SEVEN_DAYS)
            return;
        ServerRequest.Claim.Send(
            Event7DayAPI.InitProgress(
                Hero,
                Event7DayUtils.InitQuestFromConfig(ConfigManager),
                Event7DayUtils.InitTreasureFromConfig(ConfigManager)
            ),
            reply =>
            {
                if (Event7DayAPI.IsRefusal(reply))
                    ServerRequest.ShowError(ErrorCode.ERORR_GET_DATA);
            }
        );
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnOpen.Clicked += Click;
        // The whole row acts like the button. The PressArea has to be on the same object, where
        // the template puts it.
        Get<PressArea>()!.Clicked += Click;
    }

    private void Click()
    {
        // Map, node and difficulty joined by underscores. A locked "2_4_hard" is told to the
        // player as 2-5, since one is added to the node, followed by the text for HARD. A
        // condition that doesn't split into three parts doesn't hold back the click.
        var condition = info.unlockCondition.adventure;
        if (TimeUtils.CurrentUtcTimeInSecond() >= info.exchangeRewardDate)
            Toast("EVENT_EXPIRED");
        else if (!CheckVersion(Application.Version, info.appVersion))
            ShowUpdateNewVersionPopupSignal.Dispatch();
        else if (condition.Split('_') is [var map, var node, var difficulty] && !FeatureUtils.IsUnlockFeature(condition, Hero))
            Toast("UNLOCK_EVENT1", $"{map}-{node.ToInt() + 1} {LocalizationText.GetString(difficulty.ToUpperInvariant())}");
        else
            Open();
    }

    private void Open()
    {
        if (Type is EventType.RECURRING or EventType.PAID)
            OpenWithName();
        else if (Type == EventType.COMMUNITY_CHECKIN)
            ShowEventCommunityPopupSignal.Dispatch(new(new() { eventId = info.eventId }), _ => { });
        else if (Type == EventType.FIRST_SEVEN_DAYS)
            ShowEvent7DayPopupSignal.Dispatch(cacheEvent7DayParameter, late => cacheEvent7DayParameter = late);
    }

    /// <summary>The leaderboards show the hero's name, so it is asked for once.</summary>
    private void OpenWithName()
    {
        if (Hero.FindByKey(ChallengeModePopup.HasSetName, out _))
            ShowRecurringEventSignal.Dispatch(new() { eventId = info.eventId }, _ => { });
        else
            ShowChangeDisplayNamePopupSignal.Dispatch(new(allowHide: true, TakeName));
    }

    private void TakeName(string name)
    {
        ChangeDisplayNameSignal.Dispatch(name);
        // Has to be stored before OpenWithName runs again, or that method would ask for the name
        // once more.
        Hero.SetKeyValue(new(ChallengeModePopup.HasSetName, true));
        OpenWithName();
    }

    private void Toast(string key, params object[] values) =>
        ShowTooltipPopupSignal.Dispatch(new(string.Format(LocalizationText.GetString(key), values)));
}
