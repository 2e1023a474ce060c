namespace Vitrail.Lobby;

/// <summary>A stage that highlights one control.</summary>
/// <param name="Suffix">Follows the tutorial's name in the stage's name, which analytics report.</param>
/// <param name="FindTarget">Returns null while the control does not exist; called every frame.</param>
/// <param name="Label">A text key. "" shows only the key that presses the highlight, and null nothing besides the highlight.</param>
public sealed record HighlightStep(string Suffix, ShapePointType Shape, Func<SceneObject?> FindTarget, string? Label = "")
{
    /// <summary>Replaces the control's own click.</summary>
    public Action? Press { get; init; }

    /// <summary>The press completes the tutorial. This happens first, so that a save made by the press includes it.</summary>
    public bool Completes { get; init; }

    /// <summary>Runs after the press.</summary>
    public Action? Then { get; init; }

    /// <summary>False leaves the rest of the screen bright and usable.</summary>
    public bool Blocks { get; init; } = true;

    /// <summary>The battle control whose key presses the highlight; null for the confirm key.</summary>
    public string? Control { get; init; }
}
