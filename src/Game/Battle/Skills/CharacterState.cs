namespace Vitrail.Battle;

/// <summary>What crowd control does to a combatant. The number is the rank: a higher one takes over.</summary>
public enum CharacterState
{
    _ = -2147483648,
    Default = 0,
    Stagger = 5,
    Stun = 10,
    Trip = 15,
    Launcher = 25,
    Blast = 30,
    Knockdown = 35,
    Shackle = 40,
    Ragdoll = 50,
    Vanish = 70,
    Immune = 80,
    Death = 2147483647,
}
