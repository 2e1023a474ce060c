namespace Vitrail.Battle;

/// <summary>Holds what an event put on others.</summary>
public sealed class ModifierAndTargetLoopable(IReadOnlyList<(Skills.Character Target, Modifier Modifier)> characterAndModifier)
    : ImmediatelyFinishedLoopable
{
    public IReadOnlyList<(Skills.Character Target, Modifier Modifier)> CharacterAndModifier { get; } = characterAndModifier;
}
