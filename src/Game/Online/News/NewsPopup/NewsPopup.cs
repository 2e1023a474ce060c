/*
 * Shows the day's news one panel at a time, with arrows that wrap round and a row of knobs for the
 * position. OnShowPopup turns the days since the stored start date into a key from 1 to 7, looks
 * up the panel names for it and keeps the matching panels in todayNewsItems. ChangeNews then does
 * all the switching, for the first panel as for the arrows.
 */
using System.Globalization;

namespace Vitrail.Online;

/// <summary>A carousel of today's news. The days since the first opening run through a cycle of seven.</summary>
public sealed class NewsPopup : AbsPopup<ShowNewsPopupParameter>
{
    private const string StartDayKey = "StartDay",
        DateFormat = "yyyy-MM-dd";
    private const int DaysInCycle = 7;

    [Child]
    private readonly List<NewsGeneralPackContainer> listContainer;

    [Child]
    private readonly SceneObject knobs;

    [Child]
    private readonly Button btn_previous;

    [Child]
    private readonly Button btn_next;

    [Child]
    private readonly Button btn_close;

    private List<NewsGeneralPackContainer> todayNewsItems = [];
    private int currentNewsIndex;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override Action? CloseAction => (parameter as ShowNewsPopupParameter)?.OnClose;

    /// <summary>Leaving the news leaves the tabs too.</summary>
    public override void BackPopup(SceneObject? clicked = null)
    {
        base.BackPopup(clicked);
        PopupManager.GetPopupShow<NewsEventPopup>()?.BackPopup();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_close.Clicked += () => BackPopup();
        btn_previous.Clicked += () => ChangeNews(currentNewsIndex - 1);
        btn_next.Clicked += () => ChangeNews(currentNewsIndex + 1);
    }

    protected override void OnShowPopup(ShowNewsPopupParameter parameter)
    {
        // Days 0 to 6 read entries 1 to 7, and day 7 starts again at 1. A missing entry gives an
        // empty list.
        var names = ConfigManager.GetConfig<NewsPopupConfig>().GetNewsInfo(CountDays() % DaysInCycle + 1)?.OrderValue ?? [];
        // Going through the names first keeps the order of the config, not that of the scene. A
        // name without an available panel drops out.
        todayNewsItems =
        [
            .. names.SelectMany(name => listContainer.Where(container => container.Owner.Name == name && container.IsAvailable)),
        ];
        ChangeNews(0);
    }

    private void ChangeNews(int index)
    {
        var count = todayNewsItems.Count;
        // Adding count before the remainder wraps the step back: with 3 items, -1 becomes 2 and 3
        // becomes 0. An empty list must skip this, as the remainder by zero would throw; current
        // is then null and every panel is hidden.
        currentNewsIndex = count == 0 ? 0 : (index + count) % count;
        var current = todayNewsItems.ElementAtOrDefault(currentNewsIndex);
        foreach (var container in listContainer)
            container.Owner.Active = container == current;
        current?.Refresh();
        // Knobs beyond today's count are hidden. The first child of a knob is its lit dot.
        foreach (var (place, knob) in knobs.Children.Index())
            (knob.Active, knob.Children[0].Active) = (place < count, place == currentNewsIndex);
    }

    private static int CountDays()
    {
        var today = DateOnly.FromDateTime(Clock.LocalNow.DateTime);
        // A start date that is absent or unreadable is replaced by today, which counts as day 0.
        // If the clock is set back before the start, Max keeps the count at 0, so the key can't
        // fall below 1.
        if (
            DateOnly.TryParseExact(
                Preferences.GetText(StartDayKey),
                DateFormat,
                CultureInfo.InvariantCulture,
                DateTimeStyles.None,
                out var start
            )
        )
            return Math.Max(0, today.DayNumber - start.DayNumber);
        Preferences.Set(StartDayKey, today.ToString(DateFormat, CultureInfo.InvariantCulture));
        return 0;
    }
}
