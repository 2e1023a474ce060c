/*
 * Checks what materials, cameras and meshes do to the triangles and pixels that are drawn. The
 * constructor sets up one camera and one unit square; a test changes a material, a mesh or the
 * camera and then reads the result, either from the vertices that Picture returns, whose size Area
 * measures, or from pixels of a software device or a capture. Other tests check that a change to
 * one renderer does not leak into its twins.
 */
using System.Numerics;

namespace Vitrail.Engine.Tests;

public sealed class MaterialTests : TestRun
{
    /// <summary>A square from 0 to 1, in two triangles.</summary>
    private sealed class Square : Renderer
    {
        public Color Color { get; set; } = new(1, 0, 0);

        protected internal override void Draw(DrawList list, Camera camera)
        {
            var place = Transform.Plane;
            // Only the offset of the transform is used, so turning or scaling the object leaves
            // the square as it is.
            Vertex Corner(float x, float y) =>
                new()
                {
                    X = x + place.M31,
                    Y = y + place.M32,
                    Color = Color.Packed,
                };
            list.Quad(Corner(0, 0), Corner(1, 0), Corner(1, 1), Corner(0, 1));
        }
    }

    private readonly Square square;

    public MaterialTests()
    {
        SceneObject.Create("Camera").Add(new Camera { LayerMask = 1 });
        square = SceneObject.Create("Square").Add<Square>();
    }

    private static Vertex[] Picture() => Drawing.Build().Vertices.ToArray();

    /// <summary>
    /// Adds up the triangles, each half the cross product of two edges, so corners must come in
    /// threes. The absolute value makes mirrored triangles count as well, which the test with a
    /// negative scale relies on.
    /// </summary>
    private static float Area(Vertex[] corners)
    {
        var area = 0f;
        for (var i = 0; i < corners.Length; i += 3)
            area +=
                MathF.Abs(
                    Vector2.Cross(
                        new(corners[i + 1].X - corners[i].X, corners[i + 1].Y - corners[i].Y),
                        new(corners[i + 2].X - corners[i].X, corners[i + 2].Y - corners[i].Y)
                    )
                ) / 2;
        return area;
    }

    [Fact]
    public void Renderers_change_only_their_own_copies()
    {
        var shared = new Material("Skin");
        square.SharedMaterials = [shared];
        var twin = Templates.Instantiate(square.Owner).Get<Square>()!;
        Assert.Same(shared, twin.SharedMaterials[0]);

        // Reading Materials gives the square a copy of its own, and reading again returns that
        // same copy; the twin still has the shared one.
        var own = square.Materials[0];
        Assert.NotSame(shared, own);
        Assert.Same(own, square.Materials[0]);
        own.SetFloat(Material.FlashValue, 1);
        Assert.Equal(0, twin.Material.GetFloat(Material.FlashValue));
        Assert.Equal(0, Templates.Instantiate(square.Owner).Get<Square>()!.Materials[0] == own ? 1 : 0);

        // Materials that were read can be assigned back, and a kept reference still changes the picture.
        var before = square.Materials;
        square.Material = new("Ice");
        square.Materials = before;
        own.SetColor(Material.FlashColor, new(0, 0, 1));
        Assert.Same(own, square.Materials[0]);
        // The flash value of 1 set above is still in own, so the new colour shows in full. The
        // twin is drawn too, without a flash, hence the search for one corner rather than all.
        Assert.Contains(Picture(), corner => corner.Flash == new Color(0, 0, 1).Packed);
    }

    [Fact]
    public void A_shine_covers_bright_glass_and_leaves_the_lead_lines()
    {
        square.Material.SetFloat(Material.ShineValue, 0.5f);
        Assert.All(Picture(), corner => Assert.Equal(new Color(1, 1, 1, 0.5f).Packed, corner.Flash));
        square.Color = Glass.Lead;
        // The top byte is the alpha, so over lead the shine has no strength, whatever its colour
        // bytes are.
        Assert.All(Picture(), corner => Assert.Equal(0u, corner.Flash >> 24));
    }

    /// <summary>Two squares, the second in front of a half of the first, both half clear.</summary>
    private sealed class Fading : Renderer
    {
        protected internal override void Draw(DrawList list, Camera camera)
        {
            var first = list.RunCount;
            foreach (var (x, color) in new[] { (0, new Color(1, 0, 0, 0.5f).Packed), (1, new Color(0, 1, 0, 0.5f).Packed) })
            {
                list.Triangle(new(x, 0), new(x + 2, 0), new(x + 2, 2), color);
                list.Triangle(new(x, 0), new(x + 2, 2), new(x, 2), color);
            }
            // Makes one figure of the runs added since first, so that the green square replaces
            // the red behind it instead of mixing with it.
            list.MakeGhost(first);
        }
    }

    [Fact]
    public void A_fading_figure_hides_its_inner_layers()
    {
        square.Owner.Active = false;
        SceneObject.Create("Fading").Add<Fading>();
        SceneObject.Create("Fading behind").Add<Fading>().SortOrder = -1;
        var device = new SoftwareDevice();
        device.Draw(Drawing.Build(), Screen.Width, Screen.Height);
        // Two such figures lie on top of each other. The rear one leaves 0.5 × 255, about 128; the
        // front one adds half of 255 to half of that, 127.5 + 64, about 192. At 1.5, where red and
        // green overlap, no red may be left.
        var pixels = device.Pixels();
        // Half of the red, and then half of the green in its place; each thing covers only itself.
        Assert.Equal((192, 0), At(0.5f));
        Assert.Equal((0, 192), At(1.5f));

        (int Red, int Green) At(float x)
        {
            var place = Drawing.Cameras.Single().ToPixels(new(x, 0.2f));
            var at = ((int)place.Y * Screen.Width + (int)place.X) * 4;
            return (pixels[at], pixels[at + 1]);
        }
    }

    [Fact]
    public void A_camera_may_colour_all_that_it_shows()
    {
        var camera = Drawing.Cameras.Single();
        camera.Background = new(0, 0, 1);
        camera.Grading = new();
        Assert.All(Picture(), corner => Assert.Equal(new Color(1, 0, 0).Packed, corner.Color));
        // A third of the colour circle turns the red square green and the blue background red, so
        // the background is graded too.
        camera.Grading.Hue = 1 / 3f;
        Assert.All(Picture(), corner => Assert.Equal(new Color(0, 1, 0).Packed, corner.Color));
        Assert.Equal(new Color(1, 0, 0).Packed, Drawing.Build().Passes[0].Background!.Value.Packed);
        (camera.Grading.Saturation, camera.Grading.Value) = (-1, 0.5f);
        // Green counts 0.59 in the grey, and the value halves it: 0.59 × 0.5 = 0.295.
        Assert.All(Picture(), corner => Assert.Equal(new Color(0.295f, 0.295f, 0.295f).Packed, corner.Color));
        camera.Grading.DarkTones = camera.Grading.LightTones = new(1, 0, 1);
        Assert.All(Picture(), corner => Assert.Equal(new Color(1, 0, 1).Packed, corner.Color));
    }

    [Fact]
    public void Properties_can_be_queried()
    {
        var material = new Material();
        Assert.True(material.Has("_flashColor") && material.Has("_flashValue") && material.Has("_MainColor") && material.Has("_Alpha"));
        Assert.False(material.Has("_Cutoff"));
        Assert.Equal((0f, Color.Clear), (material.GetFloat("_Cutoff"), material.GetColor("_Cutoff")));
        material.SetFloat("_Cutoff", 0.5f);
        material.SetTextureOffset("_MainTex", new(0.25f, 0));
        // The copy holds the values of this moment: it keeps 0.5 when the cutoff of material goes
        // to 1.
        var copy = material.Copy();
        material.SetFloat("_Cutoff", 1);
        Assert.Equal(
            (0.5f, new Vector2(0.25f, 0), Vector2.One),
            (copy.GetFloat("_Cutoff"), copy.GetTextureOffset("_MainTex"), copy.GetTextureScale("_MainTex"))
        );
    }

    [Fact]
    public void Looks_reach_the_picture()
    {
        var material = square.Material;
        material.SetColor(Material.MainColor, new(0.5f, 1, 1));
        material.SetFloat(Material.Alpha, 0.5f);
        material.SetFloat(Material.Grey, 1);
        var color = Picture()[0].Color;
        Assert.Equal(127u, color >> 24);
        Assert.Equal(color >> 8 & 255, color >> 16 & 255);
        // Red is 1 × 0.5 from the main colour; weighed with about 0.3 for the grey it gives 0.15 ×
        // 255, about 38.
        Assert.InRange((int)(color & 255), 36, 40);

        // Half as wide and half as high leaves a quarter of the area; the minus sign only mirrors
        // the square.
        material.SetFloat(Material.Scale, -0.5f);
        Assert.Equal(0.25f, Area(Picture()), 0.001f);
    }

    /// <summary>
    /// The square fills only a quarter turn of the dial, so a circular cutoff of 0.125 takes half
    /// of it and 0.3 takes it all.
    /// </summary>
    [Theory]
    [InlineData(Cut.Length, 0.25f, 0.75f)]
    [InlineData(Cut.Circle, 0.125f, 0.5f)]
    [InlineData(Cut.Circle, 0.3f, 0f)]
    [InlineData(Cut.Dissolve, 0f, 1f)]
    [InlineData(Cut.Dissolve, 1f, 0f)]
    public void A_cutoff_removes_its_fraction(Cut cut, float cutoff, float left)
    {
        // The square is in the first quarter of the dial around its origin.
        square.SharedMaterials = [new Material { Cut = cut }];
        square.Material.SetFloat("_Cutoff", cutoff);
        Assert.Equal(left, Area(Picture()), 0.001f);
    }

    /// <summary>
    /// The square covers 3 to 4 and the plane stands at 3.25, so a quarter goes and 3.25 to 4
    /// remains. Bounds follows the cut as the vertices do.
    /// </summary>
    [Fact]
    public void A_plane_cuts_off_the_side_it_points_to()
    {
        square.Transform.Position = new(3, 0);
        var material = square.Material;
        material.SetVector("_planeOrigin", new(3.25f, 0));
        material.SetVector("_planeNormal", Vector3.Right);
        var corners = Picture();
        Assert.Equal(0.75f, Area(corners), 0.001f);
        Assert.All(corners, corner => Assert.InRange(corner.X, 3.249f, 4.001f));
        Assert.Equal(3.25f, square.Bounds.Left, 0.001f);
    }

    [Fact]
    public void A_capture_renders_one_camera_at_the_given_size()
    {
        var camera = Drawing.Cameras[0];
        (camera.Size, camera.Background) = (1, new(0, 0, 1));
        // A second camera with a higher order and a white background; none of it may appear in the
        // capture of the first.
        SceneObject
            .Create("Above")
            .Add(
                new Camera
                {
                    LayerMask = 2,
                    Order = 1,
                    Background = Color.White,
                }
            );
        // A size of 1 shows 2 units in 20 pixels, so 10 pixels a unit, with the origin at (20,
        // 10). The square covers columns 20 to 29 and rows 0 to 9; the three blue places lie just
        // outside. Screen keeps its own width.
        var photograph = Drawing.Capture(camera, 40, 20);
        Assert.Equal((40, 20, 1280), (photograph.Width, photograph.Height, Screen.Width));
        // The square fills the upper half from the middle on, as high as wide.
        Assert.Equal(
            ["0000FF", "FF0000", "FF0000", "0000FF", "0000FF"],
            new[] { (19, 5), (20, 5), (29, 0), (30, 5), (25, 10) }.Select(place => At(place))
        );

        string At((int X, int Y) place) => Convert.ToHexString(photograph.Pixels, (place.Y * 40 + place.X) * 4, 3);
    }

    [Fact]
    public void A_mesh_is_shared_until_it_is_changed()
    {
        var mesh = new Mesh
        {
            Vertices = [new(0, 0), new(1, 0), new(0, 1)],
            Triangles = [0, 1, 2],
            TextureCoordinates = [new(0, 1), new(1, 1), new(0, 0)],
        };
        var first = SceneObject.Create("First").Add(new MeshRenderer { SharedMesh = mesh });
        var second = Templates.Instantiate(first.Owner).Get<MeshRenderer>()!;
        // Reading Mesh gives first its own copy, so this write does not reach mesh or second.
        first.Mesh.TextureCoordinates[0] = new(0.5f, 0.5f);
        Assert.Same(first.Mesh, first.Mesh);
        Assert.Equal((mesh, 0f), (second.SharedMesh, second.SharedMesh!.TextureCoordinates[0].X));
        square.Owner.DestroyNow();
        first.Material.SetTextureOffset("_MainTex", new(0.25f, 0));
        // Each mesh is one triangle, so every third corner is the first of a mesh: 0.5 + 0.25 for
        // first, an unchanged 0 for second.
        Assert.Equal([0.75f, 0f], Picture().Where((_, i) => i % 3 == 0).Select(corner => corner.U));
    }
}
