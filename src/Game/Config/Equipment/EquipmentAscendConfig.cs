using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What it takes to lift a piece to the next rarity.</summary>
public sealed class EquipmentAscendConfig : Config
{
    [JsonInclude]
    private Dictionary<string, AscendInfo> ascendInfos = [];

    public void OnMapValue(string text) { }

    public AscendInfo? GetAscendInfo(Rarity rarity) => ascendInfos.Values.FirstOrDefault(info => info.Rarity == rarity);
}
