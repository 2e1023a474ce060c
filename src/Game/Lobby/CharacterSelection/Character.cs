namespace Vitrail.Lobby;

/// <summary>
/// The five heroes. Their number is not their group id. The host of skills has the same name in <c>Vitrail.Battle.Skills</c>.
/// </summary>
public enum Character
{
    Davoziv = 0,
    Zoriv = 1,
    Durud = 2,
    Morvak = 3,
    Dazave = 4,
}

/// <summary>The three weapon styles of a hero.</summary>
public enum PlayStyle
{
    WeaponStyle1 = 0,
    WeaponStyle2 = 1,
    WeaponStyle3 = 2,
}
