/*
 * Loads the running events and lists them in rows. Refresh sends the query and reports a failure
 * through the caller's action; a good reply goes to Show, which fills the rows, switches the text
 * for an empty list, scrolls back and sets the focus.
 */
namespace Vitrail.Events;

/// <summary>The list of the running events.</summary>
public sealed class DailyEventContainer : View
{
    /// <summary>
    /// Caps the rows: of twelve events the first ten in the server's order are listed.
    /// </summary>
    private const int maxEvent = 10;

    private readonly List<RecurringEventTabView> tabs = [];

    [Child]
    private readonly SceneObject table;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly SceneObject lbNoEvent;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    public static SceneObject Build(string name) =>
        Kit.Frame(name, Kit.Text("lbNoEvent", "NO_EVENT", TextLook.Question).Hidden(), Kit.List("scrollView", Kit.Column("table")))
            .With(new DailyEventContainer());

    /// <summary>Asks the server each time, because events begin and end while the game runs.</summary>
    /// <param name="onFailure">Runs after the toast of an error or a time-out.</param>
    public void Refresh(Action onFailure)
    {
        // The with expression makes a copy, so these handlers apply to this request and the shared
        // Query keeps its own.
        var request = ServerRequest.Query with
        {
            OnTimeout = onFailure,
            OnError = code =>
            {
                ServerRequest.ShowError(code);
                onFailure();
            },
        };
        request.Send<EventActiveInfo[]>(RecurringEventAPI.APICheckAllEvents(Hero), Show);
    }

    private void Show(EventActiveInfo[] eventInfos)
    {
        // The reply can arrive after the view is gone; then no row is touched and no metric is
        // sent.
        if (!IsAlive)
            return;
        tabs.Fill(
            table,
            AssetPaths.EVENT_TAB_VIEW,
            eventInfos.Take(maxEvent),
            (row, info) =>
            {
                row.Show(info);
                row.WaitUntilFinshRegister(row.TaskInitProgress);
            }
        );
        // Tests the reply itself, so the text stays hidden when events exist but their rows aren't
        // active yet.
        lbNoEvent.Active = eventInfos.Length == 0;
        scrollView.ResetPosition();
        // If no row is active, the focus stays where it was.
        if (tabs.Find(tab => tab.Owner.Active) is { } first)
            Focus.Enter(first.Owner);
        Metrics.Event.ClickEventTab(Hero, ConfigManager);
    }
}
