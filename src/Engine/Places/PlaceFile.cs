namespace Vitrail.Engine;

/// <summary>
/// A place as data describes it: its extent, light and colours, what stands in it and where one can walk. Colours are
/// hexadecimal digits or names of the palette, with light or shade added: "wall", "wall-0.2".
/// </summary>
[HandWritten]
public sealed record PlaceFile
{
    /// <summary>The same seed always builds the same place.</summary>
    public int Seed { get; init; } = 1;

    /// <summary>Ends of the walkable part, in units.</summary>
    public float Left { get; init; }

    public float Right { get; init; } = 40;

    /// <summary>Points that the game asks for by name, such as where a teleport leads.</summary>
    public Dictionary<string, Vector2> Positions { get; init; } = [];

    public Dictionary<string, string> Palette { get; init; } = [];
    public SkySettings Sky { get; init; } = new();

    /// <summary>The layers behind the play line, farthest first.</summary>
    public LayerSettings[] Layers { get; init; } = [];

    public GroundSettings[] Ground { get; init; } = [];

    /// <summary>Objects on the play line, behind the figures.</summary>
    public PieceSettings[] Props { get; init; } = [];

    /// <summary>Dark shapes between the play and the viewer.</summary>
    public LayerSettings[] Front { get; init; } = [];

    public ShaftSettings? Shafts { get; init; }
    public WaterSettings? Water { get; init; }

    /// <summary>What drifts through the air around the camera.</summary>
    public ParticleSettings[] Air { get; init; } = [];

    /// <summary>How dark the upper and the lower edge of the picture are.</summary>
    public float ShadeAbove { get; init; } = 0.5f;

    public float ShadeBelow { get; init; } = 0.5f;
    public CameraSettings Camera { get; init; } = new();
}

/// <summary>How the battle's camera sees the place.</summary>
[HandWritten]
public sealed record CameraSettings
{
    /// <summary>
    /// Where the ground that is fought on lies, as a fraction of the view's height from below. What is below it belongs to the controls.
    /// </summary>
    public const float PlayLine = 0.25f;

    /// <summary>Half the height of the view, in units.</summary>
    public float Size { get; init; } = 3.9f;

    /// <summary>From the followed figure's feet to the middle of the view. Only places without battles set it.</summary>
    public float Above
    {
        get => field > 0 ? field : Size * (1 - 2 * PlayLine);
        init;
    }

    /// <summary>How far the view may go above the ground at 0.</summary>
    public float Top { get; init; } = 14;
}

[HandWritten]
public sealed record SkySettings
{
    /// <summary>From the top to the horizon, at equal steps.</summary>
    public string[] Colors { get; init; } = ["23306e", "d4627a"];

    /// <summary>Triangles across and down one view.</summary>
    public int Across { get; init; } = 12;

    public int Down { get; init; } = 7;

    /// <summary>How unevenly they are cut, 0 to 1.</summary>
    public float Rough { get; init; } = 0.8f;

    /// <summary>How much neighbours differ in light.</summary>
    public float Variety { get; init; } = 0.045f;

    /// <summary>How bright the lines between them are; below 0 they are dark.</summary>
    public float Lines { get; init; } = 0.1f;

    public SunSettings? Sun { get; init; }

    /// <summary>Small lights in the upper part of one view.</summary>
    public int Stars { get; init; }
}

[HandWritten]
public sealed record SunSettings
{
    /// <summary>From the middle of the view, 1 is its upper edge.</summary>
    public Vector2 At { get; init; } = new(0.7f, 0.4f);

    /// <summary>As a fraction of half the view's height.</summary>
    public float Radius { get; init; } = 0.16f;

    public string Color { get; init; } = "fff6da";

    /// <summary>What it does to the sky around it.</summary>
    public string Glow { get; init; } = "ffd98c";

    public float Reach { get; init; } = 1.7f;

    /// <summary>Share of the disc that lies in the dark, for moons.</summary>
    public float Crescent { get; init; }
}

[HandWritten]
public sealed record LayerSettings
{
    /// <summary>How fast it passes: 1 as the ground does, 0 not at all.</summary>
    public float Speed { get; init; } = 0.5f;

    /// <summary>The fraction of the haze.</summary>
    public float Haze { get; init; } = 0.38f;

    public string Air { get; init; } = "e08a86";

    /// <summary>Width of the dark lines, in units.</summary>
    public float Lead { get; init; } = 0.022f;

    /// <summary>Height of what the pieces stand on.</summary>
    public float Base { get; init; }

    public PieceSettings[] Pieces { get; init; } = [];
}

/// <summary>A kind of object repeated in a row with variations.</summary>
[HandWritten]
public sealed record PieceSettings
{
    /// <summary>One of the <see cref="PlacePieces"/>.</summary>
    public string Kind { get; init; } = "";

    /// <summary>Units from one to the next.</summary>
    public FloatRange Every { get; init; } = new(3, 5);

    /// <summary>Or exactly at these places.</summary>
    public float[] At { get; init; } = [];

    public FloatRange Width { get; init; } = 1;
    public FloatRange Height { get; init; } = 2;

    /// <summary>Above the layer's base, or above the path of the ground.</summary>
    public FloatRange Y { get; init; }

    public string Color { get; init; } = "wall";

    /// <summary>Roofs, capitals, leaves: the second colour.</summary>
    public string Trim { get; init; } = "trim";

    /// <summary>Lit windows, fires and lamps.</summary>
    public string Light { get; init; } = "light";

    /// <summary>The fraction of windows that are lit, or of the panes that are whole.</summary>
    public float Lit { get; init; } = 0.7f;

    /// <summary>Colours of stained glass, from its top down.</summary>
    public string[] Glass { get; init; } = [];

    /// <summary>It hangs upside down from its place.</summary>
    public bool Hung { get; init; }

    /// <summary>Units by which it hovers up and down.</summary>
    public float Hover { get; init; }

    /// <summary>Degrees by which it swings about its upper end or turns about its foot.</summary>
    public float Swing { get; init; }

    /// <summary>Degrees per second by which it keeps turning about its foot.</summary>
    public float Turn { get; init; }

    /// <summary>Units per second by which it passes, coming back at the other end of the place. Below 0 it goes to the left.</summary>
    public FloatRange Travel { get; init; }
}

[HandWritten]
public sealed record GroundSettings
{
    public float? Left { get; init; }
    public float? Right { get; init; }

    /// <summary>Height of the edge that figures stand on.</summary>
    public float Top { get; init; }

    /// <summary>How much higher the right end is than the left, for slopes.</summary>
    public float Rise { get; init; }

    /// <summary>
    /// Or the corners of the upper edge from left to right, for ground that rises and falls. Beyond the first and the last it is level.
    /// Two corners above each other make a ledge, which foes do not climb.
    /// Its lowest point has to lie at 0, where creatures appear; they are lifted onto what is higher.
    /// </summary>
    public Vector2[] Path { get; init; } = [];

    /// <summary>Slopes are drawn as stairs. Figures walk on them as on any slope.</summary>
    public bool Stairs { get; init; }

    /// <summary>How far it goes down; platforms are thin.</summary>
    public float Depth { get; init; } = 4;

    /// <summary>Figures may jump up through it.</summary>
    public bool Platform { get; init; }

    public GroundKind Kind { get; init; }
    public string Edge { get; init; } = "edge";
    public string Color { get; init; } = "ground";
    public string Light { get; init; } = "light";

    /// <summary>Fraction of the blocks with glowing cracks.</summary>
    public float Cracks { get; init; }
}

public enum GroundKind
{
    Slabs,
    Roof,
    Planks,
    Roots,
}

[HandWritten]
public sealed record ShaftSettings
{
    public string Color { get; init; } = "ffe2a060";

    /// <summary>Units from one to the next.</summary>
    public FloatRange Every { get; init; } = new(3, 6);

    public FloatRange Width { get; init; } = new(0.6f, 1.4f);

    /// <summary>Degrees from upright; they lean to the right.</summary>
    public float Lean { get; init; } = 24;

    public float Length { get; init; } = 9;

    /// <summary>Some hang in front of the figures.</summary>
    public bool InFront { get; init; }
}

[HandWritten]
public sealed record WaterSettings
{
    /// <summary>Height of its surface.</summary>
    public float Level { get; init; } = -0.6f;

    public string Color { get; init; } = "1d4e63";
    public string Glint { get; init; } = "bdf4ea";

    /// <summary>How much of what stands behind is seen in it.</summary>
    public float Mirror { get; init; } = 0.5f;
}
