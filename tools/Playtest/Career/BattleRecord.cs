namespace Vitrail.Playtest;

/// <param name="IsRepeat">The node had been won before.</param>
/// <param name="Power">The hero's, at the start.</param>
internal sealed record BattleRecord(DungeonId Id, bool IsWon, bool IsRepeat, int Power, float Seconds);
