namespace Vitrail.Lobby;

/// <summary>How far a node of the world map has been played.</summary>
public enum NodeStatus
{
    Lock = -1,
    Unlocked = 0,
    OneStar = 1,
    TwoStar = 2,
    ThreeStar = 3,
}

public enum ShowWorldMapType
{
    CurrentNode = 0,
    HighestNode = 1,
    SpecificNode = 2,
}
