namespace Vitrail.Engine.Tests;

public sealed class SceneTests : TestRun
{
    private static readonly List<string> Calls = [];

    public SceneTests() => Calls.Clear();

    private sealed class Recorder : Component
    {
        protected internal override void OnCreated() => Note("created");

        protected internal override void OnActivated() => Note("activated");

        protected internal override void OnStarted() => Note("started");

        protected internal override void OnFrame() => Note("frame");

        protected internal override void OnLateFrame() => Note("late");

        protected internal override void OnDeactivated() => Note("deactivated");

        protected internal override void OnDestroyed() => Note("destroyed");

        private void Note(string what) => Calls.Add($"{Owner.Name} {what}");
    }

    private sealed class Screen : Component
    {
        [Child]
        public SceneObject btn_close;

        [Child]
        public Recorder[] rows = [];

        [Child]
        public Recorder? lb_optional;
        public List<SceneObject> Chosen = [];
        public event Action? Closed;
        public bool HasListeners => Closed != null;
    }

    [Fact]
    public void Callbacks_come_in_order_and_inside_the_causing_call()
    {
        var parent = new SceneObject("p", new Recorder());
        var child = new SceneObject("c", new Recorder()) { Parent = parent, Active = false };
        Scenes.Add(parent);
        Assert.Equal(["p created", "c created", "p activated"], Calls);

        Calls.Clear();
        child.Active = true;
        Assert.Equal(["c activated"], Calls);
        Frames(1);
        Assert.Equal(["c activated", "p started", "c started", "p frame", "c frame", "p late", "c late"], Calls);

        Calls.Clear();
        parent.Active = false;
        Frames(1);
        Assert.Equal(["p deactivated", "c deactivated"], Calls);

        Calls.Clear();
        parent.Destroy();
        Assert.True(child.IsAlive);
        Frames(1);
        Assert.Equal(["p destroyed", "c destroyed"], Calls);
        Assert.False(child.IsAlive);
        Assert.False(child.ActiveInScene);
    }

    [Fact]
    public void A_copy_owns_its_parts_and_finds_its_children()
    {
        var template = new SceneObject("Popup", new Screen());
        var rows = new SceneObject("rows") { Parent = template };
        foreach (var name in (string[])["b", "a"])
            new SceneObject(name, new Recorder()).Parent = rows;
        new SceneObject("btn_close") { Parent = template }
            .Transform
            .LocalPosition = new(3, 4);
        var original = template.Get<Screen>()!;
        original.Chosen.Add(rows);
        original.Closed += () => { };

        var parent = SceneObject.Create("parent");
        var copy = Templates.Instantiate(template, parent).Get<Screen>()!;

        Assert.Empty(Calls.Where(call => call.StartsWith("Popup")));
        Assert.Equal("Popup", copy.Owner.Name);
        Assert.Equal(new Vector3(3, 4), copy.btn_close.Transform.Position);
        Assert.Same(copy.Owner, copy.btn_close.Parent);
        Assert.Equal(["b", "a"], copy.rows.Select(row => row.Owner.Name));
        Assert.Same(copy.Owner, copy.Chosen.Single().Parent);
        Assert.False(copy.HasListeners);
        Assert.Null(copy.lb_optional);
    }

    [Fact]
    public void A_single_load_waits_for_the_end_of_the_frame_and_spares_survivors()
    {
        Scenes.Register("Title", () => [new SceneObject("title")]);
        Scenes.Register("Main", () => [new SceneObject("main")]);
        SceneObject.Create("kept", survives: true);
        Scenes.Load("Title");
        Frames(1);

        Scenes.Load("Main");
        Assert.NotNull(Scenes.Find("title"));
        Frames(1);
        Assert.Null(Scenes.Find("title"));
        Assert.NotNull(Scenes.Find("main"));
        Assert.NotNull(Scenes.Find("kept"));
        Assert.Equal("Main", Scenes.ActiveName);

        var loading = Scenes.LoadAdditive("Title");
        Frames(5);
        Assert.Equal(SceneLoading.ActivationProgress, loading.Progress);
        Assert.Null(Scenes.Find("title"));
        loading.AllowActivation = true;
        Frames(1);
        Assert.True(loading.Done.IsResolved);
        Assert.NotNull(Scenes.Find("main"));

        Assert.True(Scenes.Load("Nowhere").IsRejected);
        Frames(1);
        Assert.NotNull(Scenes.Find("main"));
        Assert.Contains(Problems, problem => problem.Contains("Nowhere"));
    }

    [Fact]
    public void Looking_left_is_half_a_turn_about_the_vertical_axis()
    {
        var hero = SceneObject.Create("hero").Transform;
        hero.Position = new(2, 1);
        hero.Right = Vector3.Left;
        Assert.Equal(180, hero.Euler.Y);
        hero.Rotate(30, Vector3.Forward);
        Assert.Equal(180, hero.Euler.Y);
        hero.LocalEuler = new(0, 180, 0);

        var hand = SceneObject.Create("hand", hero.Owner).Transform;
        hand.LocalPosition = new(1, 0);
        Assert.Equal(new Vector3(1, 1), hand.Position);
        Assert.Equal(new Vector3(1, 0), hero.ToLocal(hand.Position));
        Assert.Equal(1, hand.Plane.M31, 4);
        Assert.Equal(Vector3.Up, hero.Up);

        var free = SceneObject.Create("free");
        free.Transform.Position = new(5, 5);
        free.SetParent(hero.Owner, keepWorldPlace: true);
        Assert.True(new Vector3(5, 5) == free.Transform.Position);
        Assert.True(new Vector3(-3, 4) == free.Transform.LocalPosition);
    }
}
