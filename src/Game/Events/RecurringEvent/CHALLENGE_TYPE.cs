namespace Vitrail.Events;

/// <summary>What counts for a challenge; servers send the name.</summary>
public enum CHALLENGE_TYPE
{
    normal = 0,
    daily = 1,
    weekly = 2,
    monthly = 3,
    vantle_card = 4,
    golden_card = 5,
    ads = 6,
    client_progress = 7,
}
