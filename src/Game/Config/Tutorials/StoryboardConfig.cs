using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Short scenes that tell the story before or after a battle.</summary>
public sealed class StoryboardConfig : Config
{
    [JsonInclude]
    private Dictionary<string, StoryboardInfo> info = [];
    private readonly Dictionary<string, List<StoryboardInfo>> storyboardInfosCache = [];

    public void OnMapValue(string text) => Cache();

    /// <summary>Those of one battle, in the order of the table.</summary>
    public List<StoryboardInfo> GetStoryboards(DungeonId? dungeonId) =>
        dungeonId == null ? [] : storyboardInfosCache.GetValueOrDefault(dungeonId.StringValue) ?? [];

    public IEnumerable<StoryboardInfo> GetAll() => info.Values;

    private void Cache()
    {
        foreach (var storyboard in info.Values)
            storyboardInfosCache.GetOrAdd(storyboard.DungeonRequire).Add(storyboard);
    }
}

public sealed class StoryboardInfo
{
    [JsonInclude]
    private int id;

    [JsonInclude]
    private string dungeonRequire,
        loadStoryboardType,
        path;

    public int Id => id;
    public string DungeonRequire => dungeonRequire;
    public LoadStoryboardType LoadStoryboardType => loadStoryboardType.Parse<LoadStoryboardType>();

    /// <summary>The template of the scene.</summary>
    public string Path => path;
}
