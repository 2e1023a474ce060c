using System.Text.Json.Serialization;

namespace Vitrail.Collection;

/// <summary>What a pet is.</summary>
public sealed class PetConfigId
{
    public int groupId;
    public Rarity rarity;
    public int subId;

    public PetConfigId() { }

    public PetConfigId(int groupId, Rarity rarity, int subId)
    {
        this.groupId = groupId;
        this.rarity = rarity;
        this.subId = subId;
    }
}

/// <summary>The key under which the inventory keeps a pet.</summary>
public sealed record PetCollectId(int collectId)
{
    public string CollectId => $"p_{collectId}";
}

/// <summary>A pet that a hero owns.</summary>
public sealed class PetCollectData : ICollectData
{
    public int collectId;
    public PetConfigId petConfigId;
    public int enhanceLevel = 1;
    public int evolveLevel;

    public PetCollectData() { }

    public PetCollectData(PetConfigId petConfigId, int collectId)
    {
        this.petConfigId = petConfigId;
        this.collectId = collectId;
    }

    [JsonIgnore]
    public int CollectId => collectId;

    [JsonIgnore]
    public CollectType CollectType => CollectType.Pet;

    public void IncreaseLevel() => enhanceLevel++;

    public void IncreaseOculus() => evolveLevel++;

    /// <summary>Sets the level and the evolutions that a pet of this level has behind it.</summary>
    public void ForceSetLevel(int level)
    {
        enhanceLevel = Math.Max(1, level);
        evolveLevel = Math.Max(0, enhanceLevel / 10 - 1);
    }
}
