namespace Vitrail.Engine;

/// <summary>A rose window: two rings of petals in shades of one colour, open in the middle.</summary>
public sealed record RoseForm(Color Color, int Petals) : Form
{
    private static readonly Color Warm = Color.Parse("ffd98a");

    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var radius = MathF.Min(width, height) / 2;
        for (var i = 0; i < Petals; i++)
        {
            yield return Petal(2 * i + 1, Color.Lerp(Color, Color.White, i % 2 == 0 ? 0.35f : 0.15f), radius, foot: (0.4f, 0.86f), shoulder: (0.6f, 0.92f), tip: 0.69f);
            yield return Petal(2 * i, i % 2 == 0 ? Color : Color.Lerp(Color, Warm, 0.45f), radius, foot: (0.66f, 0.5f), shoulder: (0.86f, 0.92f), tip: 1);
        }
    }

    /// <summary>Distances from the middle are shares of the radius, widths shares of a petal's room.</summary>
    private Pane Petal(int halfSteps, Color color, float radius, (float Distance, float Width) foot, (float Distance, float Width) shoulder, float tip)
    {
        var half = MathF.PI / Petals;
        return Gem([At(-foot.Width, foot.Distance), At(-shoulder.Width, shoulder.Distance), At(0, tip), At(shoulder.Width, shoulder.Distance), At(foot.Width, foot.Distance)],
            color, 0.5f, radius * 0.035f, radius * 0.035f, 2.6f);

        Vector2 At(float aside, float distance)
        {
            var angle = (halfSteps + aside) * half;
            return new(MathF.Sin(angle) * distance * radius, MathF.Cos(angle) * distance * radius);
        }
    }
}
