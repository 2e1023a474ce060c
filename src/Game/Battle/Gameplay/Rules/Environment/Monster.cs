namespace Vitrail.Battle.Dungeons;

/// <summary>The record of one death.</summary>
public interface Monster
{
    /// <summary>Seconds since the battle scene was loaded.</summary>
    float DeadTime { get; }
    MonsterType Type { get; }
    CharacterId CharacterId { get; }
    long UniqueId { get; }
}

public sealed record EntityMonster(float DeadTime, CharacterId CharacterId, long UniqueId) : Monster
{
    public MonsterType Type => MonsterType.Normal;
}
