/*
 * Exercises how views find and join a context, how mediators follow their views, and what becomes
 * of signals once a context has ended. Each test opens contexts with the shared binding set,
 * creates scene objects holding views, and dispatches the refresh signal through a chosen context.
 * Mediators answer by writing their owner's name to a static list, so the list shows which context
 * a view belongs to. The constructor empties that list before each test.
 */
using Vitrail.Contexts;

namespace Vitrail.Engine.Tests;

public sealed class ContextTests : TestRun
{
    /// <summary>
    /// Static because the nested mediators append to it and hold no reference to the test instance.
    /// </summary>
    private static readonly List<string> Seen = [];

    public ContextTests() => Seen.Clear();

    private sealed class RefreshSignal : Signal;

    private sealed class WinSignal : Signal;

    private class Popup : View
    {
        [Inject]
        public RefreshSignal refresh = null!;
        public bool WasInjectedAtCreation;

        protected override void OnCreated()
        {
            // The base call comes first, so the flag covers injection done before it as well as
            // within it.
            base.OnCreated();
            WasInjectedAtCreation = refresh != null;
        }
    }

    /// <summary>
    /// Has no mediator binding of its own. The first test expects the one bound for its base class
    /// to serve it.
    /// </summary>
    private sealed class BossPopup : Popup;

    private sealed class Bar : View;

    private sealed class MissingBindingView : View
    {
        [Inject]
        private Uri missing = null!;
        public Uri Missing => missing;
    }

    private sealed class PopupMediator : Mediator<Popup>
    {
        [Inject]
        private RefreshSignal refresh = null!;

        protected override void OnRegister() => refresh.AddListener(Refresh);

        protected override void OnRemove()
        {
            // Reads the owner's name, so removal must happen while the view can still reach its
            // scene object.
            Seen.Add($"removed {view.Owner.Name}");
            refresh.RemoveListener(Refresh);
        }

        private void Refresh() => Seen.Add($"refresh {view.Owner.Name}");
    }

    private sealed class SilentMediator : Mediator<View>;

    /// <summary>
    /// Each context that runs this gets its own refresh signal, which is why a dispatch through one
    /// live context reaches only the views that joined it. Uri is deliberately not bound here.
    /// </summary>
    private static void Map(TestContext context)
    {
        context.InjectionBinder.BindSingleton<RefreshSignal>();
        context.MediationBinder.Bind<Popup, PopupMediator>();
        context.MediationBinder.Bind<MissingBindingView, SilentMediator>();
    }

    private static void Refresh(GameContext context) => context.InjectionBinder.GetInstance<RefreshSignal>().Dispatch();

    [Fact]
    public void A_view_joins_the_nearest_context_when_it_is_created()
    {
        var root = TestContext.Open(Map);
        var scene = TestContext.Open(Map);
        Assert.Equal([root, scene], GameContext.Active);
        Assert.Same(root, GameContext.First);

        // The view sits two levels below the scene's own object and must still find that context.
        // The next two have no context above them and fall to the first one.
        var inner = SceneObject.Create("inner", SceneObject.Create("panel", scene.view.Owner)).Add<BossPopup>();
        var outer = SceneObject.Create("outer").Add<Popup>();
        var bar = SceneObject.Create("bar").Add<Bar>();
        Assert.True(inner.WasInjectedAtCreation && outer.registeredWithContext && bar.registeredWithContext);
        Refresh(scene);
        Refresh(root);
        Assert.Equal(["refresh inner", "refresh outer"], Seen);

        Seen.Clear();
        var copy = Templates.Instantiate(inner.Owner, scene.view.Owner);
        // The mediator reads the name when the signal arrives, so renaming after instantiation
        // still shows up in the log.
        copy.Name = "copy";
        Refresh(scene);
        Assert.Equal(["refresh inner", "refresh copy"], Seen);

        Seen.Clear();
        // The mediator is removed by hand before its object is destroyed, and the log must hold
        // its removal once, not twice.
        inner.Get<PopupMediator>()!.Remove();
        inner.Destroy();
        scene.view.Owner.Destroy();
        Frames(1);
        Assert.Equal(["removed inner", "removed copy"], Seen);
        Assert.True(scene.IsRemoved);
        Assert.Equal([root], GameContext.Active);
        // The scene's context has ended, so its signal is carried over to the remaining root and
        // reaches the outer popup.
        Refresh(scene);
        Assert.Equal(["removed inner", "removed copy", "refresh outer"], Seen);
    }

    [Fact]
    public void A_signal_of_an_ended_scene_runs_in_the_current_one_if_every_context_binds_it()
    {
        // This context binds only the refresh signal. That keeps the win signal from being carried
        // over, although the current scene binds it too.
        TestContext.Open(Map);
        var ended = TestContext.Open(MapScene);
        var (refresh, win) = (ended.InjectionBinder.GetInstance<RefreshSignal>(), ended.InjectionBinder.GetInstance<WinSignal>());
        ended.view.Owner.DestroyNow();
        var current = TestContext.Open(MapScene);
        SceneObject.Create("current", current.view.Owner).Add<Popup>();
        current.InjectionBinder.GetInstance<WinSignal>().AddListener(() => Seen.Add("won"));

        refresh.Dispatch();
        win.Dispatch();
        Assert.Equal(["refresh current"], Seen);

        static void MapScene(TestContext context)
        {
            Map(context);
            context.InjectionBinder.BindSingleton<WinSignal>();
        }
    }

    [Fact]
    public void Views_that_came_before_their_context_join_when_it_starts()
    {
        var owner = SceneObject.Create("context");
        var contextView = owner.Add(new TestContextView());
        var early = SceneObject.Create("early", owner).Add<Popup>();
        // Built directly and made inactive before it gets a parent, so it is never active under
        // the context.
        var hidden = new SceneObject("hidden", new Popup()) { Active = false };
        hidden.Parent = owner;
        var outside = SceneObject.Create("outside").Add<Popup>();
        Assert.False(early.registeredWithContext);

        // The callback dispatches as soon as the context has started. Both views below it, even
        // the inactive one, must have joined by then, while the outside view joins by the next
        // frame.
        contextView.Open(Map, Refresh);
        Assert.Equal(["refresh early", "refresh hidden"], Seen);
        Frames(1);
        Assert.True(outside.registeredWithContext);
        Assert.Empty(Problems);
    }

    [Fact]
    public void A_view_with_a_missing_binding_is_reported_and_continues()
    {
        TestContext.Open(Map);
        var greedy = SceneObject.Create("greedy").Add<MissingBindingView>();
        Assert.True(greedy.registeredWithContext);
        // The unresolved field stays null, yet the view is registered and still gets its mediator.
        Assert.Null(greedy.Missing);
        Assert.NotNull(greedy.Get<SilentMediator>());
        Assert.Contains(Problems, problem => problem.Contains("MissingBindingView needs System.Uri"));
    }
}
