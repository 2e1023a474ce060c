/*
 * Describes the back and face of a card as glass panes. Both forms work from the frame inward and
 * derive their measures from the given size, so the designs scale with the card.
 */
namespace Vitrail.Economy;

/// <summary>The back of a card: a small round window on violet glass.</summary>
public sealed record CardBackForm : Form
{
    public override IEnumerable<Pane> Cut(float width, float height)
    {
        const int petals = 8;

        var (rim, radius) = (width * 0.05f, width * 0.34f);
        yield return Gem(Octagon(width, height, rim * 2), Look.FrameGold, 0.45f, rim, rim, 2.6f);
        yield return Gem(Octagon(width, height, rim * 1.4f, rim), Look.Glass, 0.25f, rim * 1.5f, rim * 1.5f, 1.5f);
        for (var i = 0; i < petals; i++)
        {
            var color = i % 2 == 0 ? Look.Bright(Tone.Violet) : Look.Bright(Tone.Blue);
            // Petals stand 45 degrees apart and reach 22.5 to either side, so neighbours share a
            // corner.
            var (angle, half) = (i * 360f / petals, 180f / petals);
            // Petals 0 and 4, pointing up and down, are longer. At a width of 156 they reach about
            // 82, more than the half width of 78, so only the vertical ones have room.
            var tip = i % (petals / 2) == 0 ? 1.55f : 1;
            yield return Gem([At(tip, angle), At(0.62f, angle - half), Vector2.Zero, At(0.62f, angle + half)], color, 0.45f, 4, 4, 1.6f);
        }
        yield return Gem(Octagon(radius * 0.6f, radius * 0.6f, radius * 0.18f), Look.Gold, 0.5f, 4, 4, 1.6f);

        Vector2 At(float share, float degrees) => Vector2.Up.Rotated(degrees) * (radius * share);
    }
}

/// <summary>The face of a card: a pointed window in the colour of its rarity, above a dark bed for the name.</summary>
public sealed record CardFaceForm(Color Rarity) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var rim = width * 0.05f;
        // For a card of 156 by 220, the window is about 63 wide to either side and runs from 97
        // down to -31, which leaves the name below it.
        var (x, top, sill) = (width / 2 - rim * 1.9f, height / 2 - rim * 1.7f, height * -0.14f);
        yield return Gem(Octagon(width, height, rim * 2), Rarity, 0.45f, rim, rim, 2.6f);
        yield return Plain(Octagon(width, height, rim * 1.4f, rim), Color.Lerp(Rarity, Look.Night, 0.82f), lead: 1.5f);
        Vector2[] window =
        [
            new(0, top),
            new(x * 0.72f, top - x * 0.3f),
            new(x, top - x * 0.8f),
            new(x, sill),
            new(-x, sill),
            new(-x, top - x * 0.8f),
            new(x * -0.72f, top - x * 0.3f),
        ];
        yield return Gem(window, Color.Lerp(Rarity, Look.Night, 0.42f), 0.3f, rim * 1.4f, rim * 1.4f, 1.6f);
    }
}
