namespace Vitrail.Modes;

/// <summary>The duel in progress.</summary>
public sealed record ArenaCharacterBattleInfo(ArenaCharacterInfo EnemyInfo, ArenaCharacterInfo SelfInfo); // NotBuilt.Yet(): its other fields.
