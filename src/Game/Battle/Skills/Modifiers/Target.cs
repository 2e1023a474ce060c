namespace Vitrail.Battle;

/// <summary>Who gets a modifier: the caster or the combatant that was hit.</summary>
public enum Target
{
    Self = 0,
    Target = 1,
}
