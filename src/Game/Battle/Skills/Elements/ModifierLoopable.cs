namespace Vitrail.Battle;

/// <summary>Holds what an event put on the caster; nothing when that had no effect.</summary>
public sealed class ModifierLoopable(Modifier? modifier) : ImmediatelyFinishedLoopable
{
    public Modifier? Modifier { get; } = modifier;
}
