namespace Vitrail.Backend;

/// <summary>A family whose events end. <see cref="LobbyInfo"/> tells all that implement it that a hero is played today.</summary>
public interface IVisited
{
    /// <summary>Mails what the hero has earned in ended rounds and not claimed, then counts the day. Repeated calls change nothing.</summary>
    void Visit(string userId);
}
