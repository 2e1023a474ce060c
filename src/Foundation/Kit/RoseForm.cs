namespace Vitrail.Foundation;

/// <summary>A round window in its golden ring, without light in its petals.</summary>
public sealed record RoseForm : Form
{
    internal const int Petals = 12;

    private const float Ring = 9,
        Lead = 5;

    private static readonly Color Dark = Color.Parse("3a2d66");

    public override IEnumerable<Pane> Cut(float width, float height)
    {
        yield return Gem(Round(width / 2), Look.FrameGold, 0.45f, Ring, Ring, 3);
        yield return Plain(Round(width / 2 - Ring), Look.Night);
        for (var i = 0; i < Petals; i++)
            foreach (var pane in new RosePetalForm(i, Dark).Cut(width, height))
                yield return pane;
    }

    /// <summary>A pointed pane, and before it a small one towards the middle.</summary>
    internal static IEnumerable<Vector2[]> Petal(int index, float radius)
    {
        const float half = 180f / Petals;

        var outer = radius - Ring - Lead;
        yield return [At(0.99f, 0), At(0.9f, 0.9f), At(0.6f, 0.86f), At(0.5f, 0), At(0.6f, -0.86f), At(0.9f, -0.9f)];
        yield return [At(0.46f, 0.42f), At(0.56f, 1), At(0.46f, 1.58f), At(0.28f, 1.5f), At(0.28f, 0.5f)];

        Vector2 At(float share, float turn) => Vector2.Up.Rotated(-(index * 2 + turn) * half) * (outer * share);
    }

    private static Vector2[] Round(float radius) =>
        [.. Enumerable.Range(0, Petals * 2).Select(i => Vector2.Up.Rotated(-(i + 0.5f) * 180 / Petals) * radius)];
}

/// <summary>One petal of a round window with light in it.</summary>
public sealed record RosePetalForm(int Index, Color Color) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height) =>
        RoseForm.Petal(Index, width / 2).Select(outline => Gem(outline, Color, 0.4f, 7, 7, 2));
}
