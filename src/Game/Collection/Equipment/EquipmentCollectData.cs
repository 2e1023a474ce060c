using System.Text.Json.Serialization;

namespace Vitrail.Collection;

/// <summary>A piece of equipment that a hero owns.</summary>
public sealed class EquipmentCollectData : ICollectData
{
    public int collectId;
    public EquipmentConfigId equipmentConfigId;
    public int enhanceLevel;
    public int evolveCount;

    /// <summary>
    /// What the piece gives back for its upgrades. Null until the first one, and in a piece from before this was recorded: then it follows
    /// from the levels.
    /// </summary>
    public EquipmentRefund? refund;

    public EquipmentCollectData() { }

    public EquipmentCollectData(EquipmentConfigId equipmentConfigId, int collectId)
    {
        this.equipmentConfigId = equipmentConfigId;
        this.collectId = collectId;
    }

    [JsonIgnore]
    public int CollectId => collectId;

    [JsonIgnore]
    public CollectType CollectType => CollectType.Equipment;

    public void IncreaseEnhanceLevel() => enhanceLevel++;

    public void SetEnhanceLevel(int level) => enhanceLevel = level;

    public void Evolve() => evolveCount++;
}

/// <summary>What selling a piece, or using it up in a merge, gives back for its upgrades.</summary>
public sealed class EquipmentRefund
{
    public int blood;
    public List<MaterialInfo> materials = [];
}

/// <summary>The key under which the inventory keeps a piece and its sub-stats.</summary>
public sealed record EquipmentCollectId(int collectId = 1)
{
    public string CollectId => $"e_{collectId}";
}
