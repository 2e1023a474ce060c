/*
 * Checks what becomes of server replies and rewards when the player, the scene or the open window
 * has changed since they were asked for. The tests hold a reply back, either with a delay on the
 * local backend or with a task they complete themselves, make the change, and then let the reply
 * in. Purchases and claims must still take effect, a query's callback is dropped at the title, and
 * no covering popup may remain.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>Replies that arrive after the player has moved on.</summary>
public sealed class LateReplyTests : SavedGameRun
{
    private const string Function = "getLobbyInfo";

    private static Faults Faults => LocalFunctions.Current.Faults;
    /// <summary>
    /// Any of these three popups, left behind by a lost reply, would lie over the scene.
    /// </summary>
    private static bool IsCovered => IsActive<BlackMaskPopup>() || IsActive<WaitingResponsePopup>() || IsActive<RewardPopup>();

    [Fact]
    public void A_late_purchase_waits_for_the_hero_who_paid_and_reaches_the_new_lobby()
    {
        Enter();
        var (player, buyer, soul, refreshes) = (Player, Hero, Hero.GetSoul(), 0);
        // Both signals are taken from the first lobby on purpose: they are dispatched after it has
        // been replaced and must still reach the new one.
        var (grant, refresh) = (Get<AddRewardFromItemInfoSignal>(), Get<OnPurchaseIapSuccessSignal>());
        Faults.Delay(Purchaser.PurchaseFunction, 12);
        Get<PurchaseIAPSignal>().Dispatch(new("gems", 4.99, () => grant.Dispatch(Soul(9))));
        Step(0.3);
        Press("btn_purchase");
        Step(9);
        // Nine seconds after the press the reply, due at 12, is still out. The placeholder is
        // bound before it lands, so at 13 neither the placeholder nor the buyer may have the 9
        // souls.
        Get<InjectionBinder>().BindPlaceholderPlayer(Tables);
        Step(4);
        Assert.Equal((0, soul), (Hero.GetSoul(), buyer.GetSoul()));

        Get<InjectionBinder>().BindPlayer(player);
        ReloadLobby();
        Assert.Equal(soul + 9, buyer.GetSoul());
        CloseRewards();
        Assert.False(IsCovered);

        Get<OnPurchaseIapSuccessSignal>().AddListener(_ => refreshes++);
        // The listener was added through the new lobby, the dispatch goes through the signal held
        // since the old one.
        refresh.Dispatch("gems");
        Assert.Equal(1, refreshes);
    }

    /// <summary>
    /// A claim answered between scenes keeps its callback until the next scene's context exists,
    /// which is why the callback records the context at the moment it runs.
    /// </summary>
    [Fact]
    public void A_reply_between_two_scenes_runs_in_the_second_and_no_cover_stays()
    {
        Enter();
        GameContext? repliedIn = null;
        var reply = new TaskCompletionSource<string>();
        ServerRequest.Claim.Send(reply.Task, _ => repliedIn = GameContext.Latest);
        Get<LoadMainSceneSignal>().Dispatch();
        // Here the lobby's context is gone and the next is not yet made, so only the first context
        // is left.
        StepUntil(() => GameContext.Latest == GameContext.First);
        reply.SetResult("{}");
        Faults.Delay(Function, 3);
        // This query starts between the scenes and is answered 3 s later; the wait of 4 s after
        // loading covers that, so any cover it raised must be gone.
        ServerRequest.Query.Send(ServerAPI.APISend(Hero, [], Function));
        StepUntil(() => !Shared<SceneLoader>().IsLoading);
        Step(4);

        Assert.IsType<MainContext>(repliedIn);
        Assert.False(IsCovered);
    }

    /// <summary>
    /// Unlike a claim, a query loses its callback once the game has gone back to the title, even
    /// though its reply arrives.
    /// </summary>
    [Fact]
    public void What_the_lobby_asked_for_opens_nothing_over_the_title()
    {
        Enter();
        var replies = 0;
        var reply = new TaskCompletionSource<string>();
        ServerRequest.Query.Send(reply.Task, _ => replies++);
        Scenes.Load(nameof(SceneName.Title)).Done();
        StepUntil(() => Scenes.FindFirst<TitleSceneView>() != null);
        reply.SetResult("{}");
        Step(0.2);

        Assert.Equal(0, replies);
        Assert.False(IsCovered);
    }

    /// <summary>
    /// One window shows the sum 1 + 2 + 4 = 7, the 4 having come while it was open. The empty grant
    /// has nothing to show and finishes ahead of the others; the rest finish in order of arrival
    /// when the window is hidden.
    /// </summary>
    [Fact]
    public void Rewards_that_arrive_while_others_are_shown_join_their_window()
    {
        Enter();
        List<string> finished = [];
        Get<AddRewardFromItemInfoSignal>().Dispatch(Soul(1, () => finished.Add("first")));
        Get<ShowMultiRewardReceiveSignal>().Dispatch(new([new SoulRewardLogic(2)], () => finished.Add("second")));
        Get<ShowMultiRewardReceiveSignal>().Dispatch(new([], () => finished.Add("empty")));
        Step(0.1);
        Get<AddRewardFromItemInfoSignal>().Dispatch(Soul(4, () => finished.Add("late")));
        Step(2);

        var window = Shared<PopupManager>().GetPopupShow<RewardPopup>()!;
        Assert.Equal("7", window.Owner.FindDeepChild("lb_quantity")!.Get<Label>()!.Text);
        Assert.True(IsActive<BlackMaskPopup>());
        window.Hide();
        Assert.Equal(["empty", "first", "second", "late"], finished);
        Assert.False(IsCovered);
    }

    private static AddRewardParameter Soul(int amount, Action? finish = null) =>
        new(new SoulRewardLogic(amount), finish ?? (() => { }), showPopup: true, AddReason.Developer);

    private static bool IsActive<T>()
        where T : AbsPopup => Scenes.FindFirst<T>() != null;

    /// <summary>
    /// Waits until loading has ended, so that the checks that follow meet the finished lobby.
    /// </summary>
    private void ReloadLobby()
    {
        Get<LoadMainSceneSignal>().Dispatch();
        StepUntil(() => !Shared<SceneLoader>().IsLoading);
    }
}
