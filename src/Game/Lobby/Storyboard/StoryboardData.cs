namespace Vitrail.Lobby;

/// <summary>The storyboards that a hero has seen.</summary>
public sealed class StoryboardData
{
    /// <summary>By the name of the <see cref="LoadStoryboardType"/>.</summary>
    public Dictionary<string, List<DungeonId>> storyBoardDatas = [];

    /// <summary>Whether it was seen already.</summary>
    public bool EnableStoryboard(LoadStoryboardType type, DungeonId dungeonId) =>
        storyBoardDatas.TryGetValue(type.ToString(), out var seen) && seen.Contains(dungeonId);

    public void AddLogStoryboard(LoadStoryboardType type, DungeonId dungeonId)
    {
        if (!storyBoardDatas.TryGetValue(type.ToString(), out var seen))
            storyBoardDatas[type.ToString()] = seen = [];
        seen.Add(dungeonId);
    }
}
