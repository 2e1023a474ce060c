namespace Vitrail.Lobby;

/// <summary>The dot of a lobby button whose screen has a gift each day.</summary>
public interface IDailyGift
{
    bool IsGiftWaiting { get; }
}
