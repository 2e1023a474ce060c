using System.Text.Json.Serialization;

namespace Vitrail.Collection;

/// <summary>What a costume is.</summary>
public sealed class CostumeConfigId
{
    public CostumeType costumeType;
    public int visualId;

    public CostumeConfigId() { }

    public CostumeConfigId(CostumeType costumeType, int visualId)
    {
        this.costumeType = costumeType;
        this.visualId = visualId;
    }
}

/// <summary>The key under which the inventory keeps a costume.</summary>
public sealed record CostumeCollectId(int collectId = 1)
{
    public string CollectId => $"cos_{collectId}";
}

/// <summary>A costume that a hero owns; the same one may be owned twice.</summary>
public sealed class CostumeCollectData : ICollectData
{
    public CostumeConfigId costumeConfigId;
    public int collectId;

    public CostumeCollectData() { }

    public CostumeCollectData(CostumeConfigId costumeConfigId, int collectId)
    {
        this.costumeConfigId = costumeConfigId;
        this.collectId = collectId;
    }

    [JsonIgnore]
    public int CollectId => collectId;

    [JsonIgnore]
    public CollectType CollectType => CollectType.Costume;

    [JsonIgnore]
    public CostumeType CostumeType => costumeConfigId.costumeType;
}
