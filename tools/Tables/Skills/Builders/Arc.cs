namespace Vitrail.Tables;

/// <summary>The path of a weapon, which gives both the slash that is drawn and the hit box.</summary>
/// <param name="Reach">Units from the caster's feet to the front of the slash.</param>
/// <param name="From">Degrees at which it begins: 0 is ahead, 90 up, 180 behind.</param>
public sealed record Arc(double Reach, double From, double To)
{
    /// <summary>The centre of the arc.</summary>
    public double X { get; init; } = 0.3;
    public double Y { get; init; } = 1.05;

    /// <summary>Height over width: 1 is a circle, 0.3 a level sweep seen from the side.</summary>
    public double Flat { get; init; } = 0.75;

    /// <summary>Degrees by which the whole slash is turned; positive lifts its front.</summary>
    public double Tilt { get; init; }

    /// <summary>The widest part of the crescent, as a share of the radius.</summary>
    public double Width { get; init; } = 0.34;
    public double Seconds { get; init; } = 0.16;

    /// <summary>Null for the creature's own.</summary>
    public string? Color { get; init; }

    /// <summary>Drawn twice, mirrored about its axis.</summary>
    public bool IsMirrored { get; init; }

    private double Radius => Reach - X;

    public static Arc Down(double reach) => new(reach, 115, -48);

    public static Arc Up(double reach) => new(reach, -48, 110);

    public static Arc Level(double reach) => new(reach, 128, -80) { Flat = 0.3, Width = 0.42 };

    public static Arc Around(double reach) => new(reach, 250, -100) { X = 0, Flat = 0.3, Width = 0.36, Seconds = 0.22 };

    public static Arc Thrust(double reach) => new(reach, 165, 0) { X = reach * 0.56, Flat = 0.13, Width = 0.95, IsMirrored = true };

    /// <summary>The smallest box around the slash and the caster's chest, reaching down far enough for small victims.</summary>
    /// <param name="body">Units behind the chest that it covers too.</param>
    public Area Bounds(double body = 0)
    {
        const int Samples = 24;
        const double Knee = 0.4, Head = 1.7;
        var points = Enumerable.Range(0, Samples + 1).Select(i => PointAt(From + (To - From) * i / Samples)).Append(Units.Point(-body, Knee)).Append(Units.Point(-body, Head)).ToList();
        return new(points.Min(point => point.X), points.Min(point => point.Y), points.Max(point => point.X), points.Max(point => point.Y));
    }

    /// <summary>The content of the effect's file.</summary>
    public object ToEffect(string ownColor)
    {
        var color = Color ?? ownColor;
        List<object> parts = [Crescent(color, 1)];
        if (IsMirrored) parts.Add(Crescent(color, -1));
        parts.Add(Sparks(color));
        return new { components = new[] { new { __type__ = nameof(ParticleRotation), __value__ = new { } } }, children = parts };
    }

    private Vector2 PointAt(double degrees)
    {
        var (sin, cos) = Math.SinCos(double.DegreesToRadians(degrees));
        return Units.Point(X, Y) + Units.Point(cos * Radius, sin * Radius * Flat).Rotated((float)Tilt);
    }

    private object Crescent(string color, int side) => new
    {
        angle = Tilt,
        slash = new { color, radius = Units.Number(Radius), from = From * side, to = To * side, width = Width, flat = Flat, duration = Seconds },
    };

    private object Sparks(string color) => new
    {
        position = new[] { Units.Number(Radius * 0.55), 0 },
        particles = new
        {
            shape = "Spark", colors = new[] { "ffffff", color }, duration = 0.1, delay = 0.03, burst = 7, life = new[] { 0.12, 0.24 }, speed = new[] { 4, 8 },
            angle = Units.Number(Tilt + (IsMirrored ? 0 : Math.Sign(To - From) * 50 * Flat)), spread = IsMirrored ? 20 : 70, radius = IsMirrored ? 0.2 : 0.5,
            size = new[] { 0.05, 0.08 }, stretch = 5, drag = 3, alphaOverLife = new[] { 1, 1, 0 },
        },
    };
}
