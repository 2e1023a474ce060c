namespace Vitrail.Battle;

/// <summary>The templates that entities are built from.</summary>
public enum TemplateName
{
    Hero = 0,
    Monster = 1,
    Boss = 2,
    Projectile = 3,
    Pet = 4,
}
