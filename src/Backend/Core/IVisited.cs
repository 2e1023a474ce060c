namespace Vitrail.Backend;

/// <summary>A family that must know when a hero is played. <see cref="LobbyInfo"/> tells it on each day.</summary>
public interface IVisited
{
    /// <summary>An event mails what the hero has earned in ended rounds and not claimed. Repeated calls change nothing.</summary>
    void Visit(string userId);
}
