/*
 * Builds places from JSON files written into the content folder and checks their solids, their
 * ground heights and the picture they give. The constructor registers the Tower piece that the
 * text names, writes the same text under two names and then opens the resources; tests that write
 * a further file open the resources again before they look it up. Templates.Find takes the path
 * without its extension, and Instantiate puts the place into the scene, where GroundBelow and
 * Drawing find it.
 */
namespace Vitrail.Engine.Tests;

public sealed class PlaceTests : TestRun
{
    private const string Street = """
        { "seed": 3, "left": 0, "right": 40,
          "palette": { "wall": "806080", "trim": "604060", "light": "ffe0a0", "edge": "c0a0c0", "ground": "403050" },
          "layers": [ { "speed": 0.4, "pieces": [ { "kind": "Tower", "width": 1, "height": [2, 4] } ] } ],
          "ground": [ { "depth": 3 }, { "left": 10, "right": 14, "top": 2, "depth": 0.3, "platform": true, "kind": "Planks" } ] }
        """;

    public PlaceTests()
    {
        // The eight numbers are four corners, x before y: a plain rectangle from 0 up to the given
        // width and height.
        PlacePieces.Register(
            "Tower",
            (brush, _, width, height) => brush.Gem(brush.Vary(brush.Find("wall"), 0.2f), [0, 0, width, 0, width, height, 0, height])
        );
        Directory.CreateDirectory(Path.Combine(ContentFolder, "Maps/Map4/Terrain"));
        foreach (var name in new[] { "Street", "Twin" })
            File.WriteAllText(Path.Combine(ContentFolder, $"Maps/Map4/Terrain/{name}.json"), Street);
        Resources.Open(ContentFolder);
    }

    [Fact]
    public void A_place_returns_its_ground_height()
    {
        var place = Templates.Instantiate(Templates.Find("Maps/Map4/Terrain/Street")!).Get<Place>()!;
        Assert.Equal((0f, 40f, 2), (place.Left, place.Right, place.Solids.Count));
        // A top of 2 less a depth of 0.3 gives the lower edge, 1.7.
        Assert.Equal((true, new Rect(10, 1.7f, 14, 2)), (place.Solids[1].IsPlatform, place.Solids[1].Box));
        // At the platform the answer depends on the height of the point: 2 from above it, 0 from
        // underneath. -1 stands for no ground, as it is none of the expected heights.
        Assert.Equal([0, 2, 0], new[] { new Vector3(5, 3), new(12, 3), new(12, 1) }.Select(point => Place.GroundBelow(point) ?? -1));
        Assert.Null(Place.GroundBelow(new(12, -1)));
        place.Owner.Active = false;
        Assert.Null(Place.GroundBelow(new(12, 3)));
    }

    [Fact]
    public void A_path_becomes_level_and_sloping_ground()
    {
        File.WriteAllText(
            Path.Combine(ContentFolder, "Maps/Map4/Terrain/Hill.json"),
            """{ "like": "Maps/Map4/Terrain/Street", "ground": [{ "path": [[10, 0], [12, 1], [20, 1], [24, 0.5], [30, 0.5], [30, 0]], "stairs": true }] }"""
        );
        Resources.Open(ContentFolder);
        var place = Templates.Instantiate(Templates.Find("Maps/Map4/Terrain/Hill")!).Get<Place>()!;
        Assert.Equal(6, place.Solids.Count);
        // At 11, halfway up the first slope, the ground is at 0.5; at 22, halfway from 1 down to
        // 0.5, it is at 0.75. 0 and 31 lie outside the path and find level 0.
        float[] heights = [.. new[] { 0f, 11, 15, 22, 29, 31 }.Select(x => Place.GroundBelow(new(x, 3)) ?? -1)];
        Assert.Equal([0, 0.5f, 1, 0.75f, 0.5f, 0], heights);
    }

    [Fact]
    public void The_picture_is_whole_from_end_to_end()
    {
        var eye = Templates.Instantiate(Templates.Find("Maps/Map4/Camera/Street")!);
        Templates.Instantiate(Templates.Find("Maps/Map4/Terrain/Street")!);
        var focus = SceneObject.Create("Focus");
        eye.Get<Camera2D>()!.AddTarget(focus.Transform);
        (int, int, float)[] views = [(1280, 720, 0), (1280, 720, 40), (2520, 1080, 20), (960, 720, 40), (2560, 720, 0), (2560, 720, 40)];
        foreach (var (width, height, x) in views)
        {
            Screen.SetSize(width, height);
            focus.Transform.Position = new(x, 0);
            eye.Get<Camera2D>()!.Jump();
            Frames(1);
            var view = eye.Get<Camera>()!.ViewArea;
            // The place runs from 0 to 40, and the view may pass its ends by 2.5 at most.
            Assert.InRange(view.Left, -2.501f, 41);
            Assert.InRange(view.Right, -1, 42.501f);
            Assert.Equal(2 * 3.9f * 0.25f, -view.Bottom, 0.001f);
            // Drawn in a little because IsInside does not count a point on an edge.
            var (left, bottom, right, top) = view.Inflated(-0.01f);
            Vector2[] corners = [new(left, bottom), new(left, top), new(right, bottom), new(right, top)];
            Assert.All(corners, corner => Assert.True(IsOpaqueAt(corner), $"nothing at {corner} of {view}"));
        }
    }

    [Theory]
    [InlineData("Slabs")]
    [InlineData("Roof")]
    [InlineData("Roots")]
    public void The_ground_hides_all_that_is_left_out_behind_it(string kind)
    {
        File.WriteAllText(
            Path.Combine(ContentFolder, "Maps/Map4/Terrain/Closed.json"),
            $$"""{ "like": "Maps/Map4/Terrain/Street", "ground": [{ "depth": 3, "kind": "{{kind}}" }] }"""
        );
        Resources.Open(ContentFolder);
        var place = Templates.Instantiate(Templates.Find("Maps/Map4/Terrain/Closed")!);
        var covered = place.GetInChildren<Sky>()!.CoveredBelow!.Value;
        foreach (var part in place.GetAllInChildren<Renderer>().Where(part => part.Owner.Name != "Ground"))
            part.Enabled = false;

        // The view ends where the ground should begin to cover it.
        var camera = SceneObject
            .Create("Camera")
            .Add(
                new Camera
                {
                    LayerMask = 1,
                    Size = 0.5f,
                    Background = new(1, 0, 1),
                }
            );
        for (var x = 0; x < 40; x += 4)
        {
            // The centre lies one size below the covered line, so the view, 1 unit high, ends
            // exactly there. At 800 by 100 pixels it is 8 units wide, and steps of 4 make the
            // views overlap.
            camera.Transform.Position = new(x, covered - camera.Size);
            var pixels = Drawing.Capture(camera, 800, 100).Pixels;
            // The background shows as pure magenta wherever the ground has a hole.
            Assert.DoesNotContain(pixels.Chunk(4), pixel => pixel is [255, 0, 255, _]);
        }
    }

    /// <summary>
    /// Looks for one triangle of full alpha over the point; half-clear layers do not add up.
    /// </summary>
    private static bool IsOpaqueAt(Vector2 point)
    {
        const uint opaque = 0xff;
        var corners = Drawing.Build().Vertices;
        for (var i = 0; i < corners.Length; i += 3)
            if (corners[i].Color >> 24 == opaque && IsInside(point, corners[i], corners[i + 1], corners[i + 2]))
                return true;
        return false;
    }

    /// <summary>
    /// Side gives -1, 0 or 1. The sum reaches 3 or -3 only if the point is on the same side of all
    /// three edges, in either winding; on an edge it falls short, as in 1 + 1 + 0.
    /// </summary>
    private static bool IsInside(Vector2 point, Vertex a, Vertex b, Vertex c) =>
        Math.Abs(Side(point, a, b) + Side(point, b, c) + Side(point, c, a)) == 3;

    private static int Side(Vector2 point, Vertex from, Vertex to) =>
        Math.Sign(Vector2.Cross(new Vector2(to.X, to.Y) - new Vector2(from.X, from.Y), point - new Vector2(from.X, from.Y)));

    [Fact]
    public void The_same_seed_builds_the_same_scenery()
    {
        SceneObject.Create("Camera").Add(new Camera { LayerMask = 1, Size = 5 });
        var pictures = new List<Vertex[]>();
        foreach (var name in new[] { "Street", "Twin" })
        {
            var place = Templates.Instantiate(Templates.Find("Maps/Map4/Terrain/" + name)!);
            pictures.Add(Drawing.Build().Vertices.ToArray());
            // Removed before the next place is built, or the second picture would hold both.
            place.DestroyNow();
        }
        Assert.Equal(pictures[0], pictures[1]);
    }
}
