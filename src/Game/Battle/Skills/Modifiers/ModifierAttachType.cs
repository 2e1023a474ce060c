namespace Vitrail.Battle;

/// <summary>Main: makes the state of the combatant. Sub: was added on top of a stronger state.</summary>
public enum ModifierAttachType
{
    Main = 0,
    Sub = 1,
}
