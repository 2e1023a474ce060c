/*
 * Cuts a highlight ring into flat four-cornered panes. Cut layers three bands, each of which joins
 * an outer and an inner outline of the same shape corner by corner. Outline picks the corners by
 * shape, and any value other than circle and rhombus becomes an octagon.
 */
namespace Vitrail.Lobby;

/// <summary>A glowing outline that is open in the middle. Around a wide control, circle and rhombus keep their shape at both ends.</summary>
public sealed record HighlightForm(ShapePointType Shape) : Form
{
    private const float Thickness = 4,
        GlowWidth = 7,
        CornerCut = 12,
        MaxPoint = 30;

    /// <summary>
    /// Insets count inwards, so negative ones lie outside the control. The bands run from -14 to 0,
    /// from -7 to 11 and from 0 to 4, which makes the glow fade away from the solid line.
    /// </summary>
    public override IEnumerable<Pane> Cut(float width, float height) =>
        [
            .. Band(width, height, -2 * GlowWidth, 0, Look.Gold.WithAlpha(0.14f)),
            .. Band(width, height, -GlowWidth, Thickness + GlowWidth, Look.Gold.WithAlpha(0.28f)),
            .. Band(width, height, 0, Thickness, Look.Focus),
        ];

    /// <summary>The ring between two insets from the outline.</summary>
    private IEnumerable<Pane> Band(float width, float height, float from, float to, Color color)
    {
        // An inset applies to both sides: at width 100, -14 gives an outline 128 wide and 4 gives
        // one of 92. Both outlines need the same number of corners, as they are paired by index.
        var (outer, inner) = (Outline(width - 2 * from, height - 2 * from), Outline(width - 2 * to, height - 2 * to));
        for (var i = 0; i < outer.Length; i++)
        {
            // The last corner joins the first again, which closes the ring.
            var next = (i + 1) % outer.Length;
            yield return Plain([outer[i], outer[next], inner[next], inner[i]], color);
        }
    }

    /// <summary>
    /// The point of the rhombus grows with the height up to a limit: 60 gives 21, while 100 would
    /// give 35 and is held at 30.
    /// </summary>
    private Vector2[] Outline(float width, float height) =>
        Shape switch
        {
            ShapePointType.CIRCLE => Rounded(width, height),
            ShapePointType.RHOMBUS => Pointed(width, height, MathF.Min(height * 0.35f, MaxPoint)),
            _ => Octagon(width, height, CornerCut),
        };

    private static Vector2[] Rounded(float width, float height)
    {
        const int corners = 20;
        // Half the shorter side, so that the longer side keeps a straight stretch. At 200 by 60
        // the radius is 30 and the two half circles are centred 70 left and right of the middle.
        var radius = MathF.Min(width, height) / 2;
        // The half step puts the corners at 9, 27, 45 degrees and so on, never on an axis. Neither
        // sign is therefore 0, and each corner is pushed clearly to one end.
        return
        [
            .. from i in Enumerable.Range(0, corners)
            let way = Vector2.Right.Rotated((i + 0.5f) * -360 / corners)
            select way * radius + new Vector2(MathF.Sign(way.X) * (width / 2 - radius), MathF.Sign(way.Y) * (height / 2 - radius)),
        ];
    }
}
