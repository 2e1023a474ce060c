namespace Vitrail.Lobby;

/// <summary>Plays the story of a battle's start or end, if it has one that the hero has not seen.</summary>
public sealed class CheckShowStoryboardSignal : Signal<StoryboardParameter>;

/// <param name="start">Runs before a story is shown.</param>
/// <param name="finish">Runs when the story closes, or at once if there is none.</param>
public sealed record StoryboardParameter(DungeonId DungeonId, StatusLoadStoryBoard StatusLoadStoryBoard, Action? start, Action? finish);
