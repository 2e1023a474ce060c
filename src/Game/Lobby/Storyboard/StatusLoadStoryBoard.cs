namespace Vitrail.Lobby;

/// <summary>Before a battle, or after a won one.</summary>
public enum StatusLoadStoryBoard
{
    Entry = 0,
    Exit = 1,
}
