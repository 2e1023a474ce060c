namespace Vitrail.Lobby;

/// <summary>Before a battle, or after a won one.</summary>
public enum StatusLoadStoryBoard
{
    Entry = 0,
    Exit = 1,
}

public enum LoadStoryboardType
{
    Enter_One = 0,
    Enter_Loop = 1,
    Win_One = 2,
    Win_Loop = 3,
    Special = 4,
}
