namespace Vitrail.Engine;

/// <summary>A figure as its file describes it. Lengths are hundredths of a unit, angles degrees, y up, looking right.</summary>
[HandWritten]
public sealed record FigureFile
{
    /// <summary>Units in the scene for one of the file's.</summary>
    internal const float Unit = 0.01f;

    /// <summary>A base figure that supplies everything this file omits.</summary>
    public string? Like { get; init; }

    /// <summary>The ids by which the game refers to the figure, such as "1_1".</summary>
    public string[] Ids { get; init; } = [];

    public string? Skeleton { get; init; }

    /// <summary>Growth of the drawing and of the joints' distances; what hangs on a joint keeps its own size.</summary>
    public float? Size { get; init; }

    /// <summary>Width and height of the body at size 1, without protruding parts; defaults to the skeleton's.</summary>
    public float[]? Body { get; init; }

    /// <summary>Half the width of the shadow on the ground; 0 for none.</summary>
    public float? Shadow { get; init; }

    /// <summary>Colours by the names that the panes use.</summary>
    public Dictionary<string, string> Palette { get; init; } = [];

    /// <summary>
    /// Other palettes for the same drawing, by name: "Sabre" with the look "rare" is "Sabre_rare", and looks may follow
    /// each other.
    /// </summary>
    public Dictionary<string, Dictionary<string, string>> Looks { get; init; } = [];

    /// <summary>Joints beside those of the skeleton, or other places for its own.</summary>
    public Dictionary<string, JointData> Joints { get; init; } = [];

    /// <summary>Loose joints beside those of the skeleton.</summary>
    public SpringData[] Springs { get; init; } = [];

    /// <summary>A chain of joints, from the body to the tip, in place of the skeleton's.</summary>
    public string[]? Chain { get; init; }

    /// <summary>Where the figure can be hit beside its body, the most important first.</summary>
    public HitBoxData[]? HitBoxes { get; init; }

    /// <summary>Components of other areas for the figure's own object, each with the name of its class. Outfits get none.</summary>
    public Component[] Components { get; init; } = [];

    /// <summary>Things to wear, each in a file of its own, put on in this order.</summary>
    public string[] Wears { get; init; } = [];

    /// <summary>An outfit, not a figure: it has only its own surfaces and is not animated.</summary>
    public bool IsOutfit { get; init; }

    /// <summary>Surfaces that an outfit takes over from the figure that it is like, to show them in other colours.</summary>
    public string[] Takes { get; init; } = [];

    /// <summary>Joints whose parts are left out of the surfaces that an outfit takes.</summary>
    public string[] Omits { get; init; } = [];

    /// <summary>Files whose colours and parts an outfit adds to what it takes, so that several figures can share a drawing.</summary>
    public string[] Adds { get; init; } = [];

    /// <summary>The wearer's stance: "" or a stance that has its own clips, such as "great".</summary>
    public string? Stance { get; init; }

    /// <summary>Panes by what can be changed: "body", "head", "weapon", "shield", "wing".</summary>
    public Dictionary<string, PartData[]> Surfaces { get; init; } = [];

    /// <summary>What an outfit shows besides its surfaces.</summary>
    public OutfitEffect[] Effects { get; init; } = [];

    /// <summary>Clip files of an outfit. The first clip plays on the wearer, beside the wearer's own clips.</summary>
    public string[] Animation { get; init; } = [];

    /// <summary>Files with clips of the figure's own; they replace those of the skeleton by name.</summary>
    public string[] Clips { get; init; } = [];
}

/// <summary>Panes attached to one joint, or spanning two.</summary>
[HandWritten]
public sealed record PartData
{
    public required string On { get; init; }

    /// <summary>A child of the joint, for cloth: the panes reach from one joint to the other and bend with both.</summary>
    public string? To { get; init; }

    /// <summary>Higher is drawn over lower, regardless of the surface.</summary>
    public int Order { get; init; }

    public required Pane[] Panes { get; init; }
}

/// <summary>A box that moves and turns with a joint.</summary>
[HandWritten]
public sealed record HitBoxData
{
    public required string On { get; init; }

    /// <summary>The centre, from the joint.</summary>
    public Vector2 At { get; init; }
    public required Vector2 Size { get; init; }

    /// <summary>Multiplies the damage of hits here.</summary>
    public float Weight { get; init; } = 1;
}

/// <summary>Joints that figures share, and how they move.</summary>
[HandWritten]
public sealed record SkeletonFile
{
    /// <summary>Parents precede their children.</summary>
    public required Dictionary<string, JointData> Joints { get; init; }

    /// <summary>Width and height of a body at size 1; null for what is no body of its own.</summary>
    public float[]? Body { get; init; }

    public LimbData[] Limbs { get; init; } = [];
    public SpringData[] Springs { get; init; } = [];

    /// <summary>A chain of joints, from the body to the tip, that the game may bend towards a goal.</summary>
    public string[] Chain { get; init; } = [];

    /// <summary>Files with clips, in the order in which players list them.</summary>
    public string[] Clips { get; init; } = [];
}

[HandWritten]
public sealed record JointData
{
    /// <summary>The joint that carries this one; null for the lowest.</summary>
    public string? Parent { get; init; }

    /// <summary>x and y from the parent, at rest.</summary>
    public float[]? At { get; init; }

    public float? Angle { get; init; }

    /// <summary>The scale at rest, which a clip's size multiplies.</summary>
    public float? Size { get; init; }

    /// <summary>How far a chain may turn the joint.</summary>
    public float[]? Limits { get; init; }
}

/// <summary>An arm or leg that reaches for a joint whenever a clip moves that joint.</summary>
[HandWritten]
public sealed record LimbData
{
    /// <summary>Hip, knee and ankle, or shoulder, elbow and wrist.</summary>
    public required string[] Joints { get; init; }

    public required string Goal { get; init; }

    /// <summary>1 bends the middle joint as an elbow, -1 as a knee.</summary>
    public float Bend { get; init; } = -1;
}

/// <summary>A row of joints that lag behind the body.</summary>
[HandWritten]
public sealed record SpringData
{
    /// <summary>From the body outwards.</summary>
    public required string[] Joints { get; init; }

    /// <summary>From the last joint to the end of what it carries.</summary>
    public Vector2 Tip { get; init; } = Vector2.Down;

    /// <summary>Pull back to the pose.</summary>
    public float Stiffness { get; init; } = 120;

    /// <summary>How soon swinging dies down.</summary>
    public float Damping { get; init; } = 9;

    /// <summary>How much the air holds it back.</summary>
    public float Drag { get; init; } = 500;

    public float Weight { get; init; }

    /// <summary>Wind that always blows a little, in units per second.</summary>
    public float Breeze { get; init; }

    /// <summary>Degrees that a joint may leave its pose.</summary>
    public float MaxAngle { get; init; } = 70;

    /// <summary>Hangs loose only while the whole figure does.</summary>
    public bool OnlyLimp { get; init; }
}
