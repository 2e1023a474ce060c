/*
 * Cuts the wheel into panes, from the shadow and the rim through the two rings to the hub and the
 * sockets. The order of the list matters, as later panes cover parts of earlier ones. Only the
 * width is read, so the shape has to be square, and Divide and Hub are fixed lengths that don't
 * grow with it.
 */
namespace Vitrail.Events;

/// <summary>The wheel's glass: one pane behind each slot, in a golden rim with sockets for lamps.</summary>
public sealed record WheelForm : Form
{
    public const int Sockets = 32,
        Rim = 16;

    private const float Divide = 143,
        Hub = 44;

    private static readonly Color[] OuterColors = [Color.Parse("8a2f62"), Color.Parse("2f5c9e")],
        InnerColors = [Color.Parse("c27a26"), Color.Parse("6a3fb0")];

    /// <summary>
    /// The middle of the rim: for a width of 520 the radius is (520 - 16) / 2 = 252.
    /// </summary>
    public static Vector2 SocketAt(int index, float width) => Vector2.Up.Rotated(index * 360f / Sockets) * ((width - Rim) / 2);

    public override IEnumerable<Pane> Cut(float width, float height) =>
        [
            Plain(Round(width / 2, new(4, -8)), Look.Shadow, glow: 7),
            Gem(Round(width / 2), Look.FrameGold, 0.45f, Rim / 2, Rim / 2, 3),
            Plain(Round(width / 2 - Rim), Look.Night, lead: 2),
            .. Ring(RecurringEventSpinWheelController.maxOutsideSpinItem, width / 2 - Rim - 2, OuterColors),
            Gem(Round(Divide + 3), Look.FrameGold, 0.45f, 5, 5, 2.5f),
            .. Ring(RecurringEventSpinWheelController.maxInsideSpinItem, Divide - 3, InnerColors),
            Gem(Round(Hub), Look.FrameGold, 0.45f, 6, 6, 3),
            Plain(Round(Hub - 7), Look.Plate, lead: 1.5f),
            .. Enumerable.Range(0, Sockets).Select(i => Gem(Round(4.5f, SocketAt(i, width), 4), Look.Alert, 0.5f, 2, 2, 1.5f)),
        ];

    /// <summary>Wedges from the middle; the next ring covers their points.</summary>
    private static IEnumerable<Pane> Ring(int count, float radius, Color[] colors)
    {
        const int arcSteps = 4;
        for (var i = 0; i < count; i++)
        {
            // Centres each wedge on the angle of its slot. For slot 0 of 8 the angles are 22.5,
            // 11.25, 0, -11.25 and -22.5.
            var arc = Enumerable.Range(0, arcSteps + 1).Select(step => (i + 0.5f - (float)step / arcSteps) * 360 / count);
            Vector2[] outline = [Vector2.Zero, .. arc.Select(angle => Vector2.Up.Rotated(angle) * radius)];
            // Two colours alternate, and an even count keeps the last wedge different from the
            // first.
            yield return Gem(outline, colors[i % colors.Length], 0.4f, 8, 8, 3);
        }
    }

    private static Vector2[] Round(float radius, Vector2 middle = default, int corners = Sockets) =>
        [.. Enumerable.Range(0, corners).Select(i => middle + Vector2.Up.Rotated(-i * 360f / corners) * radius)];
}
