namespace Vitrail.Engine;

/// <summary>An effect attached to a joint of the outfit's wearer.</summary>
[HandWritten]
public sealed record OutfitEffect
{
    /// <summary>The path of its template.</summary>
    public required string Effect { get; init; }

    public required string On { get; init; }

    /// <summary>From the joint.</summary>
    public Vector2 At { get; init; }

    /// <summary>The only look of the outfit that has it; null for all.</summary>
    public string? Look { get; init; }

    /// <summary>Only where the thing is shown off.</summary>
    public bool ShowOff { get; init; }

    /// <summary>The same place in units.</summary>
    public Vector2 Place => At * FigureFile.Unit;
}

/// <summary>Holds an outfit's effects for the code that puts it on a figure.</summary>
public sealed class OutfitEffects(OutfitEffect[] all) : Component
{
    public IReadOnlyList<OutfitEffect> All => all;
}
