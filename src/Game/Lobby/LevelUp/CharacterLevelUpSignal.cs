namespace Vitrail.Lobby;

/// <summary>A hero has reached a new level, or several at once.</summary>
public sealed class CharacterLevelUpSignal : Signal<LevelUpParameter>;

public sealed record LevelUpParameter(MainCharacterData MainCharacterData, int LevelBefore, int LevelAfter);
