namespace Vitrail.Battle;

/// <summary>Holds the modifier that an event added to the caster; null if none was created.</summary>
public sealed class ModifierLoopable(Modifier? modifier) : ImmediatelyFinishedLoopable
{
    public Modifier? Modifier { get; } = modifier;
}
