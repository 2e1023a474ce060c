namespace Vitrail.Engine;

/// <summary>A kind of cut glass that can be made in any size; rims and corners keep theirs.</summary>
public abstract record Form
{
    /// <summary>The panes around the middle.</summary>
    public abstract IEnumerable<Pane> Cut(float width, float height);

    protected static Pane Gem(Vector2[] outline, Color color, float light, float rimX, float rimY, float lead) =>
        new()
        {
            Outline = outline,
            Color = color.ToString(),
            Light = light,
            Rim = [rimX, rimY],
            Lead = lead,
        };

    protected static Pane Plain(Vector2[] outline, Color color, float lead = 0, float glow = 0) =>
        new()
        {
            Outline = outline,
            Color = color.ToString(),
            IsFlat = true,
            Lead = lead,
            Glow = glow,
        };

    /// <summary>A rectangle without its corners.</summary>
    protected static Vector2[] Octagon(float width, float height, float cut, float inset = 0)
    {
        var corners = new Vector2[8];
        Octagon(corners, width, height, cut, inset);
        return corners;
    }

    /// <summary>The same into eight places that are there already.</summary>
    internal static void Octagon(Span<Vector2> corners, float width, float height, float cut, float inset = 0)
    {
        var (x, y) = (width / 2 - inset, height / 2 - inset);
        cut = MathF.Min(cut, MathF.Min(x, y) * 0.9f);
        (corners[0], corners[1], corners[2], corners[3]) = (new(cut - x, y), new(x - cut, y), new(x, y - cut), new(x, cut - y));
        (corners[4], corners[5], corners[6], corners[7]) = (new(x - cut, -y), new(cut - x, -y), new(-x, cut - y), new(-x, y - cut));
    }

    /// <summary>Pointed at both sides.</summary>
    protected static Vector2[] Pointed(float width, float height, float point)
    {
        var (x, y) = (width / 2, height / 2);
        return [new(point - x, y), new(x - point, y), new(x, 0), new(x - point, -y), new(point - x, -y), new(-x, 0)];
    }
}

/// <summary>What can be pressed: a stone with pointed ends.</summary>
public sealed record ButtonForm(Color Color) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height) =>
        [Gem(Pointed(width, height, height * 0.35f), Color, 0.5f, MathF.Min(height * 0.3f, width * 0.07f), height * 0.07f + 0.4f, 3)];
}

/// <summary>A small stone for a picture: close, add, settings.</summary>
public sealed record KnobForm(Color Color) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height) =>
        [Gem(Octagon(width, height, MathF.Min(width, height) * 0.26f), Color, 0.5f, width * 0.1f, height * 0.1f, 2.6f)];
}

/// <summary>A hexagonal button.</summary>
public sealed record HexagonForm(Color Color) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var (x, y) = (width / 2, height / 2);
        Vector2[] outline = [new(0, y), new(x, y / 2), new(x, -y / 2), new(0, -y), new(-x, -y / 2), new(-x, y / 2)];
        return [Gem(outline, Color, 0.5f, width * 0.15f, height * 0.15f, 3)];
    }
}

/// <summary>Six-sided with its points at the sides.</summary>
public sealed record BadgeForm(Color Color) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height) =>
        [Gem(Pointed(width, height, width * 0.24f), Color, 0.4f, width * 0.09f, height * 0.09f, 3)];
}

/// <summary>Dark glass in a golden frame that throws a shadow.</summary>
public sealed record FrameForm(Color Glass, float Corner = 18, float Rim = 7) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var outline = Octagon(width, height, Corner);
        var cut = Corner - Rim * 0.7f;
        var inside = Octagon(width, height, cut, Rim);
        var shadow = Array.ConvertAll(outline, corner => corner + new Vector2(4, -8));
        yield return Plain(shadow, Look.Shadow, glow: 7);
        yield return Gem(outline, Look.FrameGold, 0.45f, Rim, Rim, 3);
        yield return Plain(inside, Glass, lead: 1.5f);
        // Light lies across the upper part of the glass.
        var (x, top) = (width / 2 - Rim, height / 2 - Rim);
        yield return Plain(
            [
                new(-x, top - cut),
                new(cut - x, top),
                new(x - cut, top),
                new(x, top - cut),
                new(x, top - cut - height * 0.16f),
                new(-x, top - cut - height * 0.3f),
            ],
            Color.White.WithAlpha(0.05f)
        );
    }
}

/// <summary>Dark glass without a frame.</summary>
public sealed record GlassForm(Color Glass, float Corner = 12) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height) => [Gem(Octagon(width, height, Corner), Glass, 0.35f, 4, 4, 2.4f)];
}

/// <summary>One plain colour with small corners: rows, masks, bubbles' insides.</summary>
public sealed record PlainForm(Color Color, float Corner = 4) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height) => [Plain(Octagon(width, height, Corner), Color)];
}

/// <summary>The tongue of a tab, wider below.</summary>
public sealed record TabForm(Color Color) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var (x, y) = (width / 2, height / 2);
        return [Gem([new(10 - x, y), new(x - 10, y), new(x, -y), new(-x, -y)], Color, 0.4f, 7, 3, 2.4f)];
    }
}

/// <summary>The dark bed of a number, pointed at both sides.</summary>
public sealed record PlateForm(Color Color) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height) =>
        [Gem(Pointed(width, height, height * 0.28f), Color, 0.35f, 7, 1.8f, 2.6f)];
}

/// <summary>A slanted bar, or its bed.</summary>
public sealed record BarForm(Color Color, float Lead = 2, float Light = 0.5f) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var (x, y) = (width / 2, height / 2);
        var slant = MathF.Min(height * 0.45f, width * 0.4f);
        return
        [
            Gem(
                [new(slant - x, y), new(x, y), new(x - slant, -y), new(-x, -y)],
                Color,
                Light,
                MathF.Min(height, width * 0.2f),
                height * 0.1f,
                Lead
            ),
        ];
    }
}

/// <summary>A light rim around what is chosen.</summary>
public sealed record GlowForm(Color Color, float Corner = 8) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height)
    {
        for (var ring = 1; ring <= 5; ring++)
            yield return Plain(Octagon(width + ring * 3.4f, height + ring * 3.4f, Corner + ring), Color.WithAlpha(0.16f));
    }
}

/// <summary>A diamond of one colour: stars, marks.</summary>
public sealed record DiamondForm(Color Color, float Lead = 1) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var (x, y) = (width / 2, height / 2);
        return [Plain([new(0, y), new(x, 0), new(0, -y), new(-x, 0)], Color, Lead)];
    }
}

/// <summary>A small square stone: the mark on new things.</summary>
public sealed record MarkForm(Color Color) : Form
{
    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var (x, y) = (width / 2, height / 2);
        return [Gem([new(-x, y), new(x, y), new(x, -y), new(-x, -y)], Color, 0.36f, width * 0.2f, height * 0.2f, 2)];
    }
}
