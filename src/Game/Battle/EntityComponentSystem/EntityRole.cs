namespace Vitrail.Battle;

/// <summary>What a character is in battle; configurations name it.</summary>
public enum EntityRole
{
    Undefined = 0,
    Environment = 1,
    Hero = 2,
    Mob = 3,
    Boss = 4,
    MiniBoss = 5,
}
