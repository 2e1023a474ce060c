namespace Vitrail.Battle;

/// <summary>The maps that code refers to by number.</summary>
public enum MapId
{
    Zero = 0,
    Four = 4,
    Five = 5,
    Six = 6,
    Seven = 7,
    Pvp = 99,
    Boss = 100,
    BloodTower = 1000,
}
