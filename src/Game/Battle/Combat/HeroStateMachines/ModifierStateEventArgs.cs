namespace Vitrail.Battle;

/// <summary>A crowd-control modifier changed the character's state.</summary>
public readonly record struct ModifierStateEventArgs(CharacterState NewState);
