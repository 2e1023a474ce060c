/*
 * Draws a turning rose window from pane meshes that are cut once for each outline and colour.
 * OnFrame changes only the transform, by a steady turn and by the arrow keys. Draw works out the
 * breathing from the clock and places the panes by matrices, so no pane keeps a position between
 * frames. The outlines in Rings and Heart are flat lists of x, y pairs.
 */
using System.Numerics;

namespace Vitrail.Shell;

/// <summary>Rings of panes around a round one; they breathe apart and together while the whole turns.</summary>
public sealed class RoseWindow : Renderer
{
    private const float DegreesASecond = 12, UnitsASecond = 4, BreathSeconds = 5;

    private sealed record Ring(int Count, float Distance, float Breath, float[] Outline, string[] Colors);

    private static readonly Ring[] Rings =
    [
        new(12, 3.05f, 0.45f, [-0.62f, -0.1f, -0.42f, -0.75f, 0.42f, -0.75f, 0.62f, -0.1f, 0.38f, 0.55f, 0, 0.95f, -0.38f, 0.55f], ["3b6fd0", "7a4fd0", "d04a6b"]),
        new(6, 1.45f, 0.2f, [-0.62f, 0.1f, -0.3f, -0.7f, 0.3f, -0.7f, 0.62f, 0.1f, 0, 0.72f], ["e8a33a", "36a98f"]),
    ];

    private static readonly float[] Heart = [0.62f, 0, 0.31f, 0.54f, -0.31f, 0.54f, -0.62f, 0, -0.31f, -0.54f, 0.31f, -0.54f];

    private readonly PaneMesh heart = Cut(Heart, "fff0d0");
    /// <summary>
    /// Indexed by ring, then by colour. Panes of one colour share a mesh, so the twelve outer panes
    /// need only three.
    /// </summary>
    private readonly PaneMesh[][] petals = [.. Rings.Select(ring => ring.Colors.Select(color => Cut(ring.Outline, color)).ToArray())];

    protected override void OnFrame()
    {
        Transform.Rotate(DegreesASecond * Clock.Delta, Engine.Vector3.Forward);
        // Opposite keys cancel out: holding both left and right gives 1 - 1 = 0.
        var way = new Engine.Vector3(Pressed(Key.Right) - Pressed(Key.Left), Pressed(Key.Up) - Pressed(Key.Down), 0);
        Transform.LocalPosition += way * (UnitsASecond * Clock.Delta);
    }

    protected override void Draw(DrawList list, Camera camera)
    {
        // Swings from 0 to 1 and back in five seconds: 0 at the start, 1 after 2.5 s. The outer
        // ring then stands at 3.05 + 0.45 = 3.5.
        var breath = (1 - MathF.Cos((float)(Clock.Time / BreathSeconds * Math.Tau))) / 2;
        for (var i = 0; i < Rings.Length; i++)
        {
            var ring = Rings[i];
            for (var petal = 0; petal < ring.Count; petal++)
            {
                // The pane is moved out first and rotated second, so it travels around the centre;
                // the other way round it would only spin at one spot. In the ring of six, petal 1
                // stands at 60 degrees.
                var place = Matrix3x2.CreateTranslation(0, ring.Distance + ring.Breath * breath)
                    * Matrix3x2.CreateRotation(petal * MathF.Tau / ring.Count);
                // Colours repeat around the ring. Each count is a multiple of its number of
                // colours, so the pattern closes without two equal neighbours.
                petals[i][petal % ring.Colors.Length].Draw(list, place * Transform.Plane, PaneLook.Plain);
            }
        }
        heart.Draw(list, Transform.Plane, PaneLook.Plain);
    }

    private static float Pressed(Key key) => Input.IsHeld(key) ? 1 : 0;

    private static PaneMesh Cut(float[] outline, string color) =>
        new([new() { Points = outline, Color = color, Lead = 0.08f, Bevel = 0.55f }], Palette.Empty);
}
