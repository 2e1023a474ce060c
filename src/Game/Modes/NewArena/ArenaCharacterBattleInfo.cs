namespace Vitrail.Modes;

/// <summary>The duel in progress.</summary>
/// <param name="EnemyData">Rebuilt from the server's reply, and never saved.</param>
public sealed record ArenaCharacterBattleInfo(
    ArenaCharacterInfo EnemyInfo,
    ArenaCharacterInfo SelfInfo,
    MainCharacterData EnemyData,
    MainCharacterData SelfData
)
{
    /// <summary>For the analytics.</summary>
    public string BattleType => EnemyInfo.isBot ? "bot" : "user";

    public ArenaOpponentMode Mode => NewArenaUtils.GetOpponentMode(EnemyInfo.bonusPoint);
}
