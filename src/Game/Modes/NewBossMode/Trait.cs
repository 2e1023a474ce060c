namespace Vitrail.Modes;

/// <summary>The trait of the boss mode; it changes with time.</summary>
public enum Trait
{
    Poison = 0,
    Shock = 1,
    Bleed = 2,
    Dark = 3,
}
