/*
 * Exercises figures from JSON on disk to posed joints and drawn vertices. Four constants hold a
 * skeleton, its clips, a knight and the sword it wears; Open writes those that are missing, opens
 * the content folder and instantiates one figure by name. A test that needs altered data must
 * therefore write it before it calls Open. From there the tests step frames and read joint
 * positions, surface bounds, pixels or error messages. Lengths in the JSON are hundredths of a
 * world unit, so 90 becomes 0.9.
 */
namespace Vitrail.Engine.Tests;

public sealed class FigureTests : TestRun
{
    /// <summary>
    /// The leg is 40 + 40 long and hangs from Root_M at height 80, so it is just straight at rest.
    /// The hand is turned by -90, which lays a blade drawn upwards out to the right. The tests
    /// below calculate with these numbers, so a change here shifts their expected values.
    /// </summary>
    private const string Skeleton = """
        { "body": [40, 90], "joints": {
            "root": {}, "Foot": { "parent": "root" },
            "Root_M": { "parent": "root", "at": [0, 80] },
            "Hip": { "parent": "Root_M" }, "Knee": { "parent": "Hip", "at": [0, -40] }, "Ankle": { "parent": "Knee", "at": [0, -40] },
            "Hand": { "parent": "Root_M", "at": [20, 40], "angle": -90 },
            "Cape": { "parent": "Root_M", "at": [-10, 50] } },
          "limbs": [{ "joints": ["Hip", "Knee", "Ankle"], "goal": "Foot" }],
          "springs": [{ "joints": ["Cape"], "tip": [0, -40], "drag": 900, "maxAngle": 70 }],
          "clips": ["Figures/Clips"] }
        """;

    /// <summary>
    /// A pose entry starts with an angle, followed by an offset in x and y that is added to the
    /// place in the skeleton: Stand lowers Root_M from 80 to 76. Crouch starts from Stand and
    /// overrides Root_M alone, so the foot keeps its target while the hips sink.
    /// </summary>
    private const string Clips = """
        { "poses": { "Stand": { "Root_M": [0, 0, -4], "Foot": [0, 10, 5] } },
          "clips": {
            "Idle": { "frames": 30, "loop": true, "keys": [{ "at": 0, "pose": "Stand" }] },
            "Crouch": { "keys": [{ "at": 0, "pose": "Stand" }, { "at": 10, "ease": "EaseOutQuad", "pose": "Stand", "Root_M": [0, 0, -30] }] },
            "Duck": { "like": "Crouch" } } }
        """;

    private const string Knight = """
        { "ids": ["1_1"], "skeleton": "Figures/Skeleton", "palette": { "metal": "a0b0c0" }, "wears": ["Figures/Sword"],
          "surfaces": { "body": [{ "on": "Root_M", "panes": [{ "points": [-10, 0, 10, 0, 0, 40], "color": "metal" }] }] } }
        """;

    /// <summary>
    /// The sword takes its skeleton from the knight through "like", while the knight in turn wears
    /// the sword, so loading has to cope with the two naming each other. The look "rare" is
    /// addressed as Figures/Sword_rare and replaces the metal colour.
    /// </summary>
    private const string Sword = """
        { "like": "Figures/Knight", "isOutfit": true, "stance": "great", "looks": { "rare": { "metal": "ff0000" } },
          "surfaces": { "weapon": [{ "on": "Hand", "order": 5, "panes": [{ "points": [-2, 0, 2, 0, 0, 90], "color": "metal-0.1", "lead": 0 }] }] } }
        """;

    private void Write(string name, string text)
    {
        Directory.CreateDirectory(Path.Combine(ContentFolder, "Figures"));
        File.WriteAllText(Path.Combine(ContentFolder, "Figures", name + ".json"), text);
    }

    /// <summary>
    /// Keeps files that already exist, which lets a test plant a broken version first. Throws if
    /// the data is invalid, because loading and instantiating happen here.
    /// </summary>
    private SceneObject Open(string name = "Knight")
    {
        foreach (var (file, text) in new[] { ("Skeleton", Skeleton), ("Clips", Clips), ("Knight", Knight), ("Sword", Sword) })
            if (!File.Exists(Path.Combine(ContentFolder, "Figures", file + ".json")))
                Write(file, text);
        Resources.Open(ContentFolder);
        return Templates.Instantiate(Templates.Find("Figures/" + name)!);
    }

    [Fact]
    public void Pictures_are_cut_out_of_figures()
    {
        // Called for the files it writes; the figure it returns is not needed.
        Open();
        Directory.CreateDirectory(Path.Combine(ContentFolder, "Pictures"));
        foreach (var (name, surface) in new[] { ("sword", "weapon"), ("nothing", "wing") })
            File.WriteAllText(
                Path.Combine(ContentFolder, "Pictures", name + ".json"),
                $$"""{ "height": 98, "cut": { "figure": "Figures/Sword_rare", "surface": "{{surface}}", "turn": 90 } }"""
            );
        // The folder is opened again because the pictures were written after Open had read it.
        Resources.Open(ContentFolder);

        // The hand points to the right at rest, and the turn lifts the sword up again.
        var picture = Picture.Find("sword")!;
        // The blade runs from 0 to 90 and is centred in the picture, hence -45 to 45.
        Assert.Equal([-2, -45, 2, -45, 0, 45], picture.Panes.Single().Points.Select(place => (int)MathF.Round(place)));
        Assert.Equal("ff0000", picture.Palette["metal"]);
        // No figure here has a surface "wing", so the cut yields no picture instead of an empty
        // one.
        Assert.Null(Picture.Find("nothing"));
    }

    [Theory]
    [InlineData("ffffff")]
    [InlineData("ffffff80")]
    public void A_pane_glows_alike_at_every_size(string color)
    {
        var camera = SceneObject.Create("Camera").Add(new Camera { LayerMask = 1, Size = 100 });
        var small = LightAround(80);
        // The light must fall off from the pane outwards and still be above zero in the outermost
        // sample.
        Assert.True(small[0] > small[1] && small[1] > small[^1] && small[^1] > 0, string.Join(' ', small));
        Assert.All(LightAround(200).Zip(small), pair => Assert.InRange(pair.First - pair.Second, -2, 2));

        // In the pane, and in each ring to the right of it.
        int[] LightAround(float size)
        {
            // The right edge stays at x = 0 for both sizes, so the same pixel columns can be
            // compared although the pane grows to the left, up and down.
            var pane = new Pane
            {
                Points = [-size, -size, 0, -size, 0, size, -size, size],
                Color = color,
                IsFlat = true,
                Lead = 0,
                Glow = 10,
            };
            var shown = SceneObject.Create("pane").Add(new PaneRenderer(new([pane], Palette.Empty)));
            var picture = Drawing.Capture(camera, 200, 200);
            // Without this the pane of the first call would still be drawn in the second picture.
            shown.Owner.DestroyNow();
            // Samples row 100 of a picture 200 pixels wide, with four bytes to a pixel, and takes
            // the first byte of each. Column 95 lies inside the pane, the others to the right of
            // its edge.
            return [.. new[] { 95, 101, 103, 105, 107, 109 }.Select(x => (int)picture.Pixels[(100 * 200 + x) * 4])];
        }
    }

    [Fact]
    public void A_figure_tree_has_the_nodes_that_game_code_looks_up()
    {
        var knight = Open();
        Assert.Equal("Figures/Knight", Figures.PathOf("1_1"));
        Assert.Null(Figures.PathOf("9_9"));
        Assert.Equal("Renderer", knight.Children[0].Name);
        Assert.Equal(["body", "weapon", "root"], knight.Children[0].Children.Select(child => child.Name));
        // The clip has to run before the joints stand in the pose of Idle, which starts unasked.
        Frames(2);
        Assert.True(knight.Get<ClipPlayer>() is { Stance: "great" } player && player.IsPlaying("Idle") && player.Has("Duck"));
        // Height 80 + 40 - 4 from the Stand pose gives 116, that is 1.16.
        Assert.True(new Vector3(0.2f, 1.16f) == knight.FindNearest("Hand")!.Transform.Position);

        // The blade points where the hand does, and away from it when the figure looks left.
        SceneObject.Create("camera").Add(new Camera { LayerMask = 1 });
        var weapon = knight.FindNearest("weapon")!.Get<Surface>()!;
        // The hand at 20 plus a blade of 90 gives 110, that is 1.1; mirrored, the same length
        // counts to the left.
        Assert.Equal(1.1f, weapon.Bounds.Right, 0.01f);
        knight.Transform.Right = Vector3.Left;
        Assert.Equal(-1.1f, weapon.Bounds.Left, 0.01f);
        Assert.Null(Templates.Find("Figures/Nobody"));
    }

    [Fact]
    public void Outfits_rebind_to_joints_of_the_same_names()
    {
        var knight = Open();
        var weapon = knight.FindNearest("weapon")!.Get<Surface>()!;
        var outfit = Templates.Instantiate(Templates.Find("Figures/Sword_rare")!);
        Assert.Null(outfit.Get<ClipPlayer>());
        // Cleared so that the "great" expected below can come from Wear alone, not from the sword
        // the knight already had.
        knight.Get<ClipPlayer>()!.Stance = "";
        weapon.Wear(outfit.GetInChildren<Surface>()!, knight.FindNearest("root")!);
        // The outfit goes before the checks, which shows that the surface hangs on the knight's
        // own joints and not on those of the outfit.
        outfit.DestroyNow();
        Assert.Equal("great", knight.Get<ClipPlayer>()!.Stance);
        Assert.Same(knight.FindNearest("Hand"), weapon.Bones.Single());

        SceneObject.Create("camera").Add(new Camera { LayerMask = 1 });
        Assert.Contains(Drawing.Build().Vertices.ToArray(), IsRed);
        weapon.Material.SetFloat(Material.Alpha, 0);
        // Transparent corners may still be in the list, so alpha in the top byte is checked too.
        Assert.DoesNotContain(Drawing.Build().Vertices.ToArray(), corner => IsRed(corner) && corner.Color >> 24 > 0);
        weapon.Enabled = false;
        Assert.DoesNotContain(Drawing.Build().Vertices.ToArray(), IsRed);
        weapon.Enabled = true;
        weapon.Bones = [null];
        Assert.DoesNotContain(Drawing.Build().Vertices.ToArray(), IsRed);

        // Red is the lowest byte and green the next. The plain metal a0b0c0 has too much green to
        // pass, so a match means the rare look.
        static bool IsRed(Vertex corner) => (corner.Color & 255) > 150 && (corner.Color >> 8 & 255) < 60;
    }

    /// <summary>
    /// With the hips at 76 and the ankle wanted at (10, 5), the distance is about 72, less than the
    /// leg's 80, so the knee has to bend. The ankle must hold its place while the hips sink, and
    /// mirrored when the figure faces left.
    /// </summary>
    [Fact]
    public void A_foot_stays_where_the_clip_puts_it()
    {
        var knight = Open();
        knight.Get<ClipPlayer>()!.Play("Crouch");
        foreach (var facing in new[] { 1, -1 })
        {
            knight.Transform.Right = new(facing, 0);
            Frames(6);
            var ankle = knight.FindNearest("Ankle")!.Transform;
            Assert.Equal(0.1f * facing, ankle.Position.X, 0.002f);
            Assert.Equal(0.05f, ankle.Position.Y, 0.002f);
            Assert.True(ankle.Parent!.Position.X * facing > 0.1f, "the knee bends forwards");
            Assert.Equal(facing, ankle.Plane.M11, 0.01f);
        }
    }

    [Fact]
    public void A_cape_lags_behind_and_comes_to_rest()
    {
        var knight = Open();
        var cape = knight.FindNearest("Cape")!.Transform;
        Frames(120);
        Assert.Equal(0, Angles.Difference(0, cape.LocalEuler.Z), 0.1f);
        for (var i = 0; i < 60; i++)
        {
            knight.Transform.Position += new Vector3(0.08f, 0);
            Frames(1);
        }
        // Moving right swings the cape backwards; -70 is the skeleton's maxAngle, which the drag
        // must not exceed.
        Assert.InRange(Angles.Difference(0, cape.LocalEuler.Z), -70, -20);

        // Neither turning nor teleporting must act as wind.
        Frames(240);
        knight.Transform.Right = Vector3.Left;
        Frames(1);
        knight.Transform.Position = new(40, 3);
        Frames(1);
        Assert.Equal(0, Angles.Difference(0, cape.LocalEuler.Z), 2f);
    }

    [Fact]
    public void A_chain_reaches_for_its_goal_within_its_limits()
    {
        var body = SceneObject.Create("body");
        var bones = new List<Transform>();
        // Each bone becomes the parent of the next. The first sits on the body and the other three
        // one unit further out each, so the chain reaches 3 units, and the goal at a distance of
        // about 2.1 is within it.
        for (var parent = body; bones.Count < 4; parent = bones[^1].Owner)
        {
            bones.Add(SceneObject.Create($"bone{bones.Count}", parent).Transform);
            if (bones.Count > 1)
                bones[^1].LocalPosition = new(1, 0);
        }
        body.Transform.Right = Vector3.Left;
        var solver = body.Add(new ChainSolver { Bones = [.. bones], Goal = new(-1.5f, 1.5f) });
        Frames(5);
        Assert.True((bones[^1].Position - solver.Goal).Length < 0.02f, $"{bones[^1].Position}");

        foreach (var bone in bones)
            bone.Owner.Add(new JointLimit { Min = -10, Max = 10 });
        Frames(5);
        Assert.All(bones, bone => Assert.InRange(Angles.Difference(0, bone.LocalEuler.Z), -10.01f, 10.01f));
        // With 10 degrees per joint the end can rise to sin 10 + sin 20 + sin 30, about 1.02. More
        // than 0.9 shows that the chain still strains towards a goal it cannot reach.
        Assert.True(bones[^1].Position.Y > 0.9f);
    }

    [Theory]
    [InlineData("Knight", "\"metal\": \"a0b0c0\"", "\"metal\": \"blue\"", "Knight.json", "palette.metal", "blue")]
    [InlineData("Knight", "\"on\": \"Root_M\"", "\"on\": \"Elbow\"", "Knight.json", "surfaces.body[0].on", "Elbow")]
    [InlineData("Knight", "\"color\": \"metal\"", "\"color\": \"mettle\"", "Knight.json", "surfaces.body[0].panes", "mettle")]
    [InlineData("Knight", "\"order\"", "\"ordre\"", "Sword.json", "$.surfaces.weapon[0]", "ordre")]
    [InlineData("Knight", "\"lead\": 0", "\"led\": 0", "Sword.json", "$.surfaces.weapon[0].panes[0]", "led")]
    [InlineData("Knight", "Figures/Skeleton", "Figures/Bones", "Knight.json", "skeleton", "Bones")]
    [InlineData("Knight", "\"parent\": \"Knee\"", "\"parent\": \"Kne\"", "Skeleton.json", "joints.Ankle.parent", "Kne")]
    [InlineData("Knight", "\"on\": \"Hand\"", "\"on\": \"Wrist\"", "Sword.json", "surfaces.weapon[0].on", "Wrist")]
    [InlineData("Knight", "\"goal\": \"Foot\"", "\"goal\": \"Fot\"", "Skeleton.json", "limbs", "Fot")]
    [InlineData("Knight", "\"at\": 10", "\"at\": 0", "Clips.json", "clips.Crouch", "the key at 0")]
    [InlineData("Knight", "\"like\": \"Crouch\"", "\"like\": \"Crawl\"", "Clips.json", "clips.Duck", "Crawl")]
    [InlineData("Knight", "\"pose\": \"Stand\"", "\"pose\": \"Sit\"", "Clips.json", "clips.Idle", "Sit")]
    public void Invalid_data_reports_file_key_and_reason(string figure, string right, string wrong, string file, string key, string reason)
    {
        // The replacement runs over all four texts, and the files are in place before Open, which
        // then leaves them alone. The knight is opened even when the fault is in the sword,
        // skeleton or clips, so the message must name the file at fault, not the one asked for.
        foreach (var (name, text) in new[] { ("Skeleton", Skeleton), ("Clips", Clips), ("Knight", Knight), ("Sword", Sword) })
            Write(name, text.Replace(right, wrong));
        var message = Assert.ThrowsAny<Exception>(() => Open(figure)).Message;
        foreach (var part in new[] { file, key, reason })
            Assert.Contains(part, message);
    }
}
