namespace Vitrail.Engine;

/// <summary>Plays named clips on the joints below its object.</summary>
public sealed class ClipPlayer : Component
{
    internal static void AdvanceAll(float seconds) { }
}
