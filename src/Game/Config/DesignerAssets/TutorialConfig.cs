using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Which tutorials may run. Of several entries with one name the first counts.</summary>
public sealed class TutorialConfig
{
    public List<TutDefineConfig> allTutorialConfig = [];

    /// <summary>-1 without an entry.</summary>
    public int MapUnlock(TutorialName name) => Find(name)?.mapId ?? -1;

    /// <summary>-1 without an entry.</summary>
    public int NodeUnlock(TutorialName name) => Find(name)?.nodeId ?? -1;

    public bool IsEnable(TutorialName name) => Find(name)?.enable ?? false;

    /// <summary>Whether this is the node at which the tutorial is due.</summary>
    public bool IsUnlockNode(TutorialName name, DungeonId? id) =>
        id is { Difficulty: Difficulty.Normal } && id.MapId == MapUnlock(name) && id.NodeId == NodeUnlock(name);

    private TutDefineConfig? Find(TutorialName name) => allTutorialConfig.Find(entry => entry.nameTut == name);
}

public sealed class TutDefineConfig
{
    [JsonConverter(typeof(JsonStringEnumConverter<TutorialName>))]
    public TutorialName nameTut;
    public int mapId;
    public int nodeId;
    public bool enable;
}
