namespace Vitrail.Lobby;

/// <summary>Places in the game that links lead to; data names them.</summary>
public enum QuickPathName
{
    None = 0,
    Adventure = 1,
    Arcana = 2,
    BloodTower = 3,
    Boss = 4,
    Inventory = 5,
    Arena = 6,
    Aeon = 7,
    Achievement = 8,
    RecurringEvent = 9,
    SaleOffEvent = 10,
    CheckInEvent = 11,
    ChallengeMetric = 12,
    Shop = 13,
}
