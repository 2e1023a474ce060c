namespace Vitrail.Foundation;

/// <summary>The frame of an item in the colour of its rarity, with a dark bed for its icon.</summary>
public sealed record CellForm(Color Rarity) : Form
{
    private static readonly Color Rim = Color.Parse("241a40"),
        Bed = Color.Parse("1d1535");

    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var corner = MathF.Min(width, height) * 0.095f;
        var rim = MathF.Min(width, height) * 0.08f;
        yield return Gem(Octagon(width, height, corner), Color.Lerp(Rarity, Rim, 0.35f), 0.45f, rim, rim, 2.6f);
        yield return Plain(Octagon(width, height, corner, rim * 1.12f), Color.Lerp(Rarity, Bed, 0.72f));
    }
}
