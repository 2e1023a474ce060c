namespace Vitrail.Battle;

/// <summary>A behaviour tree as its author stores it.</summary>
public sealed class AIAsset
{
    /// <summary>The lines of its text.</summary>
    public string[] serializedData = [];
}
