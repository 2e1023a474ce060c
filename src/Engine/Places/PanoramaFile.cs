namespace Vitrail.Engine;

/// <summary>A place seen from above, with a road through it. Positions are interface units from the middle of the screen.</summary>
[HandWritten]
public sealed record PanoramaFile
{
    /// <summary>The path of the <see cref="PlaceFile"/> that gives the sky and the palette.</summary>
    public required string Place { get; init; }

    public int Seed { get; init; } = 1;

    /// <summary>Replaces the position of the place's sun, in the units of <see cref="SunSettings.At"/>.</summary>
    public Vector2 Sun { get; init; }

    /// <summary>The colour that distant things fade to.</summary>
    public string Air { get; init; } = "light";

    public string Ground { get; init; } = "ground";

    /// <summary>The ground beside the road.</summary>
    public string Verge { get; init; } = "ground";

    public string Road { get; init; } = "edge";

    /// <summary>The road's height at each of its stops, which are spread evenly from left to right.</summary>
    public float[] Stops { get; init; } = [];

    /// <summary>Scales all pieces.</summary>
    public float Size { get; init; } = 1;

    /// <summary>What stands along the horizon.</summary>
    public PieceSettings[] Skyline { get; init; } = [];

    /// <summary>What stands in rows on the ground, wherever it does not hide the road.</summary>
    public PieceSettings[] Scatter { get; init; } = [];
}
