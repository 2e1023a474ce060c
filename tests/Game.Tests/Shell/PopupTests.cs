/*
 * Checks how popups stack, close and give way to each other, using small popup classes whose
 * attributes and overrides switch on one behaviour each. Show opens such a popup, Shown lists the
 * open ones from back to front, and Back and Step from the base class drive the key and the time.
 * Later tests cover toasts, the cover shown while a request is pending, and screens that need a
 * connection.
 */
namespace Vitrail.Game.Tests;

public sealed class PopupTests : PopupRun
{
    private readonly List<string> received = [];

    private abstract class TestPopup : AbsPopup
    {
        protected override bool EnableBack => true;

        protected override void OnShowPopup(AbsShowPopupParameter parameter) { }
    }

    private sealed class Window : TestPopup;

    private sealed class OtherWindow : TestPopup;

    private sealed class ToMap : Signal;

    private sealed class ToLobby : Signal;

    [FullScreen]
    private sealed class Map : TestPopup;

    /// <summary>
    /// The entry with From applies when the popup was opened from Map, the plain one otherwise.
    /// </summary>
    [FullScreen]
    [BackTo<ToLobby>]
    [BackTo<ToMap>(From = typeof(Map))]
    private sealed class Bag : TestPopup;

    [StaysOverScreens]
    private sealed class Reward : TestPopup;

    private sealed class OnlineWindow : TestPopup
    {
        protected override bool CheckInternet => true;
    }

    private static T Show<T>()
        where T : TestPopup, new()
    {
        // Searches closed popups too, so showing a type again reuses its object instead of making
        // a second one.
        var popup = Scenes.FindFirst<T>(includeInactive: true);
        if (popup == null)
        {
            var made = new SceneObject(typeof(T).Name, new Panel(), new T());
            made.Parent = CameraUtils.GetCamera(CameraGroup.UI_1);
            // Comes after the parent is set, because the layer is taken from it.
            made.SetLayerOfAll(made.Parent.Layer);
            popup = made.Get<T>()!;
        }
        popup.ShowPopup(new EmptyShowPopupParameter());
        return popup;
    }

    /// <summary>
    /// Ordered by ascending depth, so the last name is the popup in front; closed ones are inactive
    /// and not found.
    /// </summary>
    private static string Shown =>
        string.Join(" ", from popup in Scenes.FindAll<AbsPopup>() orderby popup.Get<Panel>()!.Depth select popup.GetType().Name);

    [Fact]
    public void The_back_key_closes_one_popup_at_a_time_from_the_top()
    {
        Show<Window>();
        Show<OtherWindow>();
        Step(0.1);
        // Shown again, the lower one moves to the top and closes first.
        Show<Window>();
        Assert.Equal("OtherWindow Window", Shown);
        Step(0.1);
        Back();
        Assert.Equal("OtherWindow", Shown);
        Back();
        Assert.Equal("", Shown);

        // A popup that the key itself has opened stays.
        ApplicationHandler.instance.ListenOnBack(() => Show<Window>());
        Back();
        Assert.Equal("Window", Shown);
    }

    [Fact]
    public void A_full_screen_closes_the_others_and_leads_back_to_where_it_was_opened()
    {
        Binder.BindSingleton<ToMap>();
        Binder.BindSingleton<ToLobby>();
        Binder.GetInstance<ToMap>().AddListener(() => received.Add("map"));
        Binder.GetInstance<ToLobby>().AddListener(() => received.Add("lobby"));

        Show<Map>();
        Show<Window>();
        Binder.GetInstance<ShowTooltipPopupSignal>().Dispatch(new("stays"));
        Step(0.1);
        Show<Bag>();
        // Sorted by name, as only the set of survivors matters here: both Map and Window are gone,
        // the toast remains.
        Assert.Equal(["Bag", "TooltipPopup"], Shown.Split(' ').Order());
        Step(0.1);
        Back();
        // Nothing is open behind Bag this time, so going back leads to the lobby and not to the
        // map.
        Show<Bag>();
        Step(0.1);
        Back();
        Assert.Equal(["map", "lobby"], received);
        Assert.False(Popups.HasPopupShow);
    }

    [Fact]
    public void A_screen_that_opens_by_itself_leaves_a_reward_in_front_until_it_was_seen()
    {
        Show<Window>();
        Show<Reward>();
        Step(0.1);
        // Map closes Window but not Reward, which stays in front; FindScreen still returns Map
        // because it looks for the full screen, not the topmost popup.
        var map = Show<Map>();
        Assert.Same(map, Popups.FindScreen());
        Step(0.1);
        Assert.Equal("Map Reward", Shown);
        Back();
        Assert.Equal("Map", Shown);
        Assert.Same(map, Popups.GetLastShowPopup());
    }

    [Fact]
    public void A_later_toast_takes_the_place_of_the_first_and_goes_by_itself()
    {
        var toast = Binder.GetInstance<ShowTooltipPopupSignal>();
        toast.Dispatch(new("first"));
        Assert.Equal(["ShowPopup"], Received);
        Step(1.5);
        toast.Dispatch(new ShowTooltipParameter("second").SetSfx(Sfx.None));
        // Three seconds have passed since the first toast but only 1.5 since the second, so the
        // time counts anew with each; one more second ends it.
        Step(1.5);
        Assert.Equal("second", Assert.Single(Scenes.FindAll<TooltipPopup>()).Owner.GetInChildren<Label>()!.Text);
        Assert.Empty(Received);
        Step(1);
        Assert.Empty(Scenes.FindAll<TooltipPopup>());
    }

    [Fact]
    public void The_cover_stays_until_every_request_has_completed()
    {
        var waiting = Binder.GetInstance<WaitResponseManager>();
        // An id that was never registered isn't waited for; AddCmdID makes "slow" count further
        // down.
        waiting.OnSendRequest("unknown");
        Assert.False(waiting.AnyActive);

        waiting.OnSendRequestWithTimeOut(WaitResponseManager.LOGIN, (done, text) => received.Add($"login {done} {text}"));
        // Answered after one second, so its callback must not run and "save" never reaches the
        // list.
        waiting.OnSendRequestWithTimeOut(WaitResponseManager.SAVE, (done, text) => received.Add("save"));
        Step(1);
        waiting.OnServerResponseWithTimeout(WaitResponseManager.SAVE);
        // The back key must not close the cover while the login is unanswered.
        Back();
        Assert.NotNull(Scenes.FindFirst<WaitingResponsePopup>());
        Step(10);
        Assert.Equal(["login False The server is dreaming Please try again"], received.Select(text => text.Replace(".", "")));
        Assert.True(waiting.IsTimeOut);

        // The timeout leaves the cover up; it goes only when the late answer arrives.
        waiting.OnServerResponse(WaitResponseManager.LOGIN);
        Assert.Null(Scenes.FindFirst<WaitingResponsePopup>());

        // A quick response never shows the cover; once shown, it stays for a moment.
        waiting.AddCmdID("slow");
        waiting.OnSendRequest("slow");
        Step(0.3);
        waiting.OnServerResponse("slow");
        Assert.Null(Scenes.FindFirst<WaitingResponsePopup>());
        waiting.OnSendRequest("slow");
        // The cover appears somewhere between 0.3 and 0.6 seconds; an answer just after that
        // leaves it visible, and 0.2 seconds later it is gone.
        Step(0.6);
        waiting.OnServerResponse("slow");
        Assert.NotNull(Scenes.FindFirst<WaitingResponsePopup>());
        Step(0.2);
        Assert.Null(Scenes.FindFirst<WaitingResponsePopup>());
    }

    [Fact]
    public void Without_a_connection_online_screens_close_unless_a_request_is_pending()
    {
        Binder.GetInstance<ShowMainScenePopupSignal>().AddListener(() => received.Add("lobby"));
        var waiting = Binder.GetInstance<WaitResponseManager>();
        // This pending request keeps the online window open through four seconds without a
        // connection; once it is answered, three seconds are enough to close it.
        waiting.OnSendRequest(WaitResponseManager.REQUEST);
        Show<OnlineWindow>();
        Step(4);
        Assert.True(Popups.IsShowPopup<OnlineWindow>());

        waiting.OnServerResponse(WaitResponseManager.REQUEST);
        Step(3);
        Assert.Equal("TooltipPopup", Shown);
        // This scene is not the lobby, so its main screen must not open.
        Assert.Empty(received);
    }
}
