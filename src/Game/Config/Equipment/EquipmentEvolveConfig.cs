using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The evolutions of each rarity, in the order in which they come.</summary>
public sealed class EquipmentEvolveConfig : Config
{
    [JsonInclude]
    private Dictionary<string, EquipmentEvolveInfo> resources = [];
    private readonly Dictionary<int, List<EquipmentEvolveInfo>> resourcesCache = [];

    [JsonInclude]
    private Dictionary<string, EvolveMaterialRate> rates = [];
    private readonly Dictionary<Rarity, EvolveMaterialRate> ratesCache = [];

    public void OnMapValue(string text)
    {
        foreach (var info in resources.Values)
            resourcesCache.GetOrAdd((int)info.Rarity).Add(info);
        foreach (var rate in rates.Values)
            ratesCache.TryAdd(rate.Rarity, rate);
    }

    /// <summary>The row of the rarity that a piece of this one evolves into.</summary>
    public EvolveMaterialRate? GetEvolveMaterialRate(Rarity rarity) => ratesCache.GetValueOrDefault(rarity + 1);

    public EvolveMaterialRate? GetEvolveMaterialRate(EquipmentConfigId id) => GetEvolveMaterialRate(id.rarity);

    /// <summary>The step that a piece is offered at its enhance level, whether it has taken it or not.</summary>
    public EquipmentEvolveInfo? GetEquipmentEvolveInfoByEnhanceLevel(EquipmentCollectData piece) =>
        Steps(piece).Find(info => info.Enhance == piece.enhanceLevel);

    /// <summary>The last step that a piece has taken.</summary>
    public EquipmentEvolveInfo? GetEquipmentEvolveInfoByEvolveLevel(EquipmentCollectData piece) =>
        Steps(piece).Find(info => info.Evolve == piece.evolveCount);

    /// <summary>All steps up to one.</summary>
    public List<EquipmentEvolveInfo> ReturnEvolveMaterialInfo(Rarity rarity, int evolveLevel) =>
        Steps(rarity).FindAll(info => info.Evolve <= evolveLevel);

    private List<EquipmentEvolveInfo> Steps(EquipmentCollectData piece) => Steps(piece.equipmentConfigId.rarity);

    private List<EquipmentEvolveInfo> Steps(Rarity rarity) => resourcesCache.GetValueOrDefault((int)rarity) ?? [];
}
