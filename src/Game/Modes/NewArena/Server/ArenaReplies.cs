using System.Text.Json.Serialization;

namespace Vitrail.Modes;

/// <summary>A reply that names a rank. An unknown name fails the parsing, so that no such reply is half applied.</summary>
public abstract class ArenaRankData : IJsonOnDeserialized
{
    public string rankName = nameof(ArenaRankName.Bronze);
    public int rankTier;

    [JsonIgnore]
    public ArenaRankName ArenaRankName => Enum.Parse<ArenaRankName>(rankName);

    void IJsonOnDeserialized.OnDeserialized()
    {
        if (!Enum.IsDefined(typeof(ArenaRankName), rankName ?? ""))
            throw new InvalidDataException($"There is no rank {rankName}");
    }
}

/// <summary>What every reply says of a player.</summary>
public class ArenaProfileData : ArenaRankData
{
    public string userId = "";
    public string? displayName;
    public bool isBot;
    public int characterGroupId;
    public int characterLevel;
    public int characterPower;
    public int point;

    public virtual ArenaCharacterInfo Get() =>
        new()
        {
            userId = userId,
            name = displayName ?? "",
            isBot = isBot,
            groupId = characterGroupId,
            level = characterLevel,
            power = characterPower,
            point = point,
            rankName = ArenaRankName,
            rankTier = rankTier,
        };
}

/// <summary>The rank after a duel.</summary>
public sealed class EndDuel : ArenaRankData
{
    public int addPoint;
}

/// <summary>The tickets after a purchase, and what is left of the day's allowances.</summary>
public sealed class BuyArena
{
    public int currentTicket;
    public int buyTicketPerDay;
    public int freeAdsPerDay;
}

public sealed class OpponentData
{
    public ShowArenaPopupCmd.CharacterOpponentData[] opponents = [];
}
