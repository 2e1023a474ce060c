namespace Vitrail.Engine;

/// <summary>An effect that hangs on a joint of whoever wears the outfit.</summary>
[HandWritten]
public sealed record OutfitEffect
{
    /// <summary>The path of its template.</summary>
    public required string Effect { get; init; }

    public required string On { get; init; }

    /// <summary>From the joint.</summary>
    public Vector2 At { get; init; }

    /// <summary>The only look of the outfit that has it; nothing for all.</summary>
    public string? Look { get; init; }

    /// <summary>Only where the thing is shown off.</summary>
    public bool ShowOff { get; init; }

    /// <summary>The same place in units.</summary>
    public Vector2 Place => At * FigureFile.Unit;
}

/// <summary>Carries the effects of an outfit, for whoever puts it on a figure.</summary>
public sealed class OutfitEffects(OutfitEffect[] all) : Component
{
    public IReadOnlyList<OutfitEffect> All => all;
}
