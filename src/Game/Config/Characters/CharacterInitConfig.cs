using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What each hero brings along.</summary>
public sealed class CharacterInitConfig : Config
{
    [JsonInclude]
    private Dictionary<string, CharacterInitInfo> config = [];
    private readonly Dictionary<int, CharacterInitInfo> groupIdToInfo = [];

    public void OnMapValue(string text)
    {
        foreach (var info in config.Values)
            groupIdToInfo.TryAdd(info.GroupId, info);
    }

    public CharacterInitInfo? GetCharacterInitInfo(int groupId) => groupIdToInfo.GetValueOrDefault(groupId);

    public List<CharacterId> ListCharacterAvailable() => [new(3, 1)];
}

/// <summary>The starting kit of one hero. Pieces are ids of the reward table; one without an entry is skipped.</summary>
public sealed class CharacterInitInfo
{
    [JsonInclude]
    private int groupId;

    [JsonInclude]
    private int blood;

    [JsonInclude]
    private int soul;

    [JsonInclude]
    private int pet;

    [JsonInclude]
    private int weapon,
        helmet,
        chestArmor,
        pant,
        ring,
        amulet,
        wing;

    /// <summary>Pieces for the bag, each as "id_enhance level".</summary>
    [JsonInclude]
    private string[] equipments = [];

    [JsonInclude]
    private int goldenCard;

    public int GroupId => groupId;
    public int Blood => blood;
    public int Soul => soul;

    /// <summary>The group of the first companion; -1 for none.</summary>
    public int PetId => pet;

    /// <summary>A hero with fewer is given this many at each start.</summary>
    public int GoldenCard => goldenCard;

    public int GetRandomEquipmentId(EquipmentType type) =>
        type switch
        {
            EquipmentType.Weapon => weapon,
            EquipmentType.Helmet => helmet,
            EquipmentType.ChestArmor => chestArmor,
            EquipmentType.Pant => pant,
            EquipmentType.Amulet => amulet,
            EquipmentType.Ring => ring,
            EquipmentType.Wing => wing,
            _ => -1,
        };

    public List<RandomEquipmentWithEnhance> GetRandomEquipmentWithEnhances() =>
        [.. equipments.Select(text => new RandomEquipmentWithEnhance(text))];
}
