namespace Vitrail.Battle;

public enum EntityType
{
    Undefined = 0,
    Creature = 1,
    Projectile = 2,
    Obstacle = 3,
}

/// <summary>None is a bit of its own, not 0.</summary>
[Flags]
public enum EntityTag
{
    None = 2,
    Boss = 4,
    MainCharacter = 8,
    Pet = 16,
    Player2 = 256,
}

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

/// <summary>Where the scene object of an entity comes from, and so where it goes back to.</summary>
public enum SceneObjectSource
{
    Undefined = 0,
    Pooled = 1,
    Unmanaged = 2,
}
