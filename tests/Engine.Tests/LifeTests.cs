/*
 * Checks that the scene survives components that throw, destroy, move or add objects from inside
 * their own callbacks, and that copies and query results are independent of their source. Actor
 * writes its callbacks to the static list Calls and may then run an action; the tests drive frames
 * and examine that list. Calls is shared by the instances of the class, so the constructor empties
 * it before each test. Row has no callbacks and serves the tests of copying and searching.
 */
namespace Vitrail.Engine.Tests;

/// <summary>Components that change the scene while it calls them.</summary>
public sealed class LifeTests : TestRun
{
    private static readonly List<string> Calls = [];

    public LifeTests() => Calls.Clear();

    private sealed class Actor(string on = "", Action<Component>? act = null) : Component
    {
        protected internal override void OnCreated() => Note("created");

        protected internal override void OnActivated() => Note("activated");

        protected internal override void OnStarted() => Note("started");

        protected internal override void OnFrame() => Note("frame");

        protected internal override void OnDeactivated() => Note("deactivated");

        protected internal override void OnDestroyed() => Note("destroyed");

        private void Note(string what)
        {
            // Noted before the action runs, so a callback that throws or destroys its own object
            // still leaves its entry.
            Calls.Add($"{Owner.Name} {what}");
            if (what == on)
                act!(this);
        }
    }

    private static SceneObject Pair(string on, Action<Component> act)
    {
        var parent = new SceneObject("a", new Actor(on, act));
        // The child is attached before the parent enters the scene, so both come in with one Add,
        // and both are created before either is activated.
        new SceneObject("b", new Actor()).Parent = parent;
        Scenes.Add(parent);
        return parent;
    }

    /// <summary>
    /// Each case names a callback of a, what a does in it, and the calls that must result from one
    /// frame. An object added while a is starting still catches up: c is started after b and gets
    /// its first frame. Added during the frame of a, c is created and activated but neither started
    /// nor updated in that frame. A child destroyed while a is being activated gets no
    /// deactivation, since it was not active yet.
    /// </summary>
    [Fact]
    public void Callbacks_may_throw_destroy_move_and_add_objects()
    {
        (string On, Action<Component> Act, string Expected)[] cases =
        [
            (
                "created",
                _ => throw new InvalidOperationException("broken"),
                "a created, b created, a activated, b activated, a started, b started, a frame, b frame"
            ),
            ("created", a => a.Owner.Active = false, "a created, b created"),
            ("created", a => a.Owner.DestroyNow(), "a created, a destroyed"),
            ("activated", a => a.Owner.Children[0].DestroyNow(), "a created, b created, a activated, b destroyed, a started, a frame"),
            ("activated", a => a.Owner.Active = false, "a created, b created, a activated, a deactivated"),
            (
                "started",
                a => a.Owner.Children[0].Parent = null,
                "a created, b created, a activated, b activated, a started, b started, a frame, b frame"
            ),
            (
                "frame",
                a => a.Owner.Children[0].DestroyNow(),
                "a created, b created, a activated, b activated, a started, b started, a frame, b deactivated, b destroyed"
            ),
            (
                "frame",
                a => a.Owner.Active = false,
                "a created, b created, a activated, b activated, a started, b started, a frame, a deactivated, b deactivated"
            ),
            (
                "started",
                a => SceneObject.Create("c", a.Owner).Add(new Actor()),
                "a created, b created, a activated, b activated, a started, c created, c activated, b started, c started, a frame, b frame, c frame"
            ),
            (
                "frame",
                a => SceneObject.Create("c", a.Owner).Add(new Actor()),
                "a created, b created, a activated, b activated, a started, b started, a frame, c created, c activated, b frame"
            ),
        ];
        foreach (var (on, act, expected) in cases)
        {
            // Destroying the roots of the previous case noted further calls, which must not count
            // here.
            Calls.Clear();
            Pair(on, act);
            Frames(1);
            Assert.Equal(expected, string.Join(", ", Calls));
            // The roots are copied first because destroying one changes the list. There can be
            // two: the case that sets the parent of b to null makes b a root.
            foreach (var root in Scenes.Roots.ToArray())
                root.DestroyNow();
        }
    }

    [Fact]
    public void Objects_added_to_a_parent_being_destroyed_are_destroyed_too()
    {
        var parent = Pair(
            "destroyed",
            a =>
            {
                // Runs while a is being destroyed: a child joins the dying parent, which is then
                // destroyed again from within. Equal counts of creations and destructions show
                // that nothing is left behind.
                SceneObject.Create("late", a.Owner).Add(new Actor());
                a.Owner.DestroyNow();
            }
        );
        parent.Destroy();
        Frames(2);
        Assert.Equal(Calls.Count(call => call.EndsWith(" created")), Calls.Count(call => call.EndsWith(" destroyed")));
        Assert.DoesNotContain("late frame", Calls);

        Assert.Throws<InvalidOperationException>(() => Templates.Instantiate(new("x", new Actor()), parent));
        Assert.Throws<InvalidOperationException>(() => parent.Add(new Actor()));
        Assert.DoesNotContain("x created", Calls);
    }

    [Fact]
    public void A_callback_that_fails_in_every_frame_is_logged_once()
    {
        SceneObject.Create("clumsy").Add(new Actor("frame", _ => throw new InvalidOperationException("broken")));
        Frames(100);
        Assert.Equal(100, Problems.Count);
        // Problems keeps all 100 failures, while the log has the text once and a count for the
        // rest, 1 + 99. The log is read only after the run is disposed.
        Run.Dispose();
        var log = File.ReadAllText(Path.Combine(DataFolder, "log.txt"));
        Assert.Single(System.Text.RegularExpressions.Regex.Matches(log, "Actor on \"clumsy\": broken"));
        Assert.Contains("99 times more", log);
    }

    private sealed class Shared;

    private sealed class Counter
    {
        public int Count;
    }

    private sealed class Row : Component
    {
        private static readonly Shared Blank = new();
        private readonly Counter counter = new();
        private Counter laps = new();
        private readonly Shared blank = Blank;
        private HashSet<Component> seen = [];
        private Queue<int> queue = new([1, 2]);

        public Shared? Picture;
        public readonly Promise Ready = new();
        public Counter Counter => counter;
        public Counter Laps => laps;
        public bool IsBlank => ReferenceEquals(blank, Blank);
        public HashSet<Component> Seen => seen;
        public Queue<int> Queue => queue;
    }

    [Fact]
    public void Copies_share_pictures_but_no_state()
    {
        var template = new SceneObject("row", new Row { Picture = new() });
        var original = template.Get<Row>()!;
        original.Seen.Add(original);
        original.Counter.Count = 3;

        var (one, other) = (Templates.Instantiate(template).Get<Row>()!, Templates.Instantiate(template).Get<Row>()!);
        one.Ready.Resolve();
        one.Counter.Count++;
        one.Laps.Count++;
        one.Queue.Dequeue();
        Assert.True(other.Ready.IsPending);
        // The copies start with the 3 of the template and then part: one goes to 4 while other and
        // original stay.
        Assert.Equal((4, 3, 3), (one.Counter.Count, other.Counter.Count, original.Counter.Count));
        Assert.Equal((1, 0), (one.Laps.Count, other.Laps.Count));
        Assert.Equal([1, 2], other.Queue);
        Assert.Equal([other], other.Seen);
        // The template's set held the template, yet the copy's set holds the copy. Contains looks
        // it up by hash, so the set must be valid for its new member. Blank and Picture remain the
        // very same objects.
        Assert.True(one.Seen.Contains(one) && one.IsBlank && ReferenceEquals(one.Picture, original.Picture));
    }

    /// <summary>
    /// Moving a row changes the child lists that were searched, so the results must not be a live
    /// view: once "0" had left, "1" would take its place and be passed over.
    /// </summary>
    [Fact]
    public void Query_results_may_be_moved_during_iteration()
    {
        var (from, to) = (SceneObject.Create("from"), SceneObject.Create("to"));
        for (var i = 0; i < 3; i++)
            SceneObject.Create($"{i}", from).Add(new Row());
        foreach (var row in from.GetAllInChildren<Row>())
            row.Owner.Parent = to;
        Assert.Equal(["0", "1", "2"], to.Children.Select(child => child.Name));
        foreach (var row in Scenes.FindAll<Row>())
            row.Owner.Parent = null;
        Assert.Empty(to.Children);
    }
}
