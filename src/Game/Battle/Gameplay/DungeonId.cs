using System.Globalization;
using System.Text.Json.Serialization;

namespace Vitrail.Battle;

/// <summary>Names a battle: the map, the node in it and the difficulty, as in "4_9_Normal".</summary>
public sealed class DungeonId
{
    public DungeonId(int mapId, int nodeId, Difficulty difficulty)
    {
        MapId = mapId;
        NodeId = nodeId;
        Difficulty = difficulty;
        StringValue = $"{mapId}_{nodeId}_{difficulty}";
    }

    /// <summary>Keeps the text as it is given; a difficulty may also be its number.</summary>
    public DungeonId(string stringValue)
    {
        var parts = stringValue.Split('_');
        if (parts.Length < 3)
            throw new FormatException($"Invalid dungeon id: '{stringValue}'");
        MapId = int.Parse(parts[0], CultureInfo.InvariantCulture);
        NodeId = int.Parse(parts[1], CultureInfo.InvariantCulture);
        Difficulty = Enum.Parse<Difficulty>(parts[2]);
        StringValue = stringValue;
    }

    [JsonConstructor]
    private DungeonId() => StringValue = "";

    [JsonInclude, JsonPropertyName("mapId")]
    public int MapId { get; private set; }

    /// <summary>In the tower: floor × 100 + room.</summary>
    [JsonInclude, JsonPropertyName("nodeId")]
    public int NodeId { get; private set; }

    [JsonInclude, JsonPropertyName("difficulty")]
    public Difficulty Difficulty { get; private set; }

    [JsonInclude, JsonPropertyName("stringValue")]
    public string StringValue { get; private set; }

    /// <summary>The way through the adventure: difficulty first, then map, then node.</summary>
    [JsonIgnore]
    public int Order => (int)Difficulty * 1_000_000 + MapId * 100 + NodeId;

    public override string ToString() => StringValue;

    public override bool Equals(object? other) =>
        other is DungeonId id && id.MapId == MapId && id.NodeId == NodeId && id.Difficulty == Difficulty;

    public override int GetHashCode() => HashCode.Combine(MapId, NodeId, Difficulty);
}
