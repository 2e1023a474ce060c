using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The looks of equipment: names, icons and figures for each hero.</summary>
public sealed class EquipmentVisualConfig : Config
{
    [JsonInclude]
    private Dictionary<string, EquipmentDefaultVisualInfo> defaults = [];

    [JsonInclude]
    private Dictionary<string, EquipmentVisualAvailableInfo> helmetAvailables = [];

    [JsonInclude]
    private Dictionary<string, EquipmentVisualAvailableInfo> weaponAvailables = [];

    [JsonInclude]
    private Dictionary<string, EquipmentVisualAvailableInfo> chestArmorAvailables = [];

    [JsonInclude]
    private Dictionary<string, EquipmentVisualAvailableInfo> pantAvailables = [];

    [JsonInclude]
    private Dictionary<string, EquipmentVisualAvailableInfo> amuletAvailables = [];

    [JsonInclude]
    private Dictionary<string, EquipmentVisualAvailableInfo> ringAvailables = [];

    [JsonInclude]
    private Dictionary<string, EquipmentVisualAvailableInfo> wingAvailables = [];
    private readonly Dictionary<int, List<int>> dictVisualIdAvailable = [];
    private readonly Dictionary<int, Dictionary<int, EquipmentVisualAvailableInfo>> dictEquipmentVisualInfos = [];

    public void OnMapValue(string text)
    {
        foreach (
            var sheet in new[]
            {
                helmetAvailables,
                chestArmorAvailables,
                weaponAvailables,
                pantAvailables,
                amuletAvailables,
                ringAvailables,
                wingAvailables,
            }
        )
        foreach (var info in sheet.Values)
            Add(info);
    }

    /// <summary>Looks that can be drawn at random; the table's own list.</summary>
    public List<int> GetAllVisualIdForType(EquipmentType type) => dictVisualIdAvailable.GetValueOrDefault((int)type) ?? [];

    /// <summary>A look, whether it can be drawn or not; an empty one when there is none.</summary>
    public EquipmentVisualAvailableInfo GetEquipmentVisualInfo(EquipmentType type, int visualId) => FindInfo(type, visualId) ?? new();

    public bool IsFoundEquipmentVisualInfo(EquipmentType type, int visualId) => FindInfo(type, visualId) != null;

    /// <summary>The hero's appearance when the slot is empty.</summary>
    public EquipmentDefaultVisualInfo GetEquipmentDefaultVisualInfo(EquipmentType type) =>
        defaults.GetValueOrDefault(type.ToString()) ?? new();

    /// <summary>The sheet of a slot.</summary>
    public Dictionary<string, EquipmentVisualAvailableInfo> GetAllEquipmentVisualAvailableInfos(EquipmentType type) =>
        type switch
        {
            EquipmentType.Weapon => weaponAvailables,
            EquipmentType.Helmet => helmetAvailables,
            EquipmentType.ChestArmor => chestArmorAvailables,
            EquipmentType.Pant => pantAvailables,
            EquipmentType.Amulet => amuletAvailables,
            EquipmentType.Ring => ringAvailables,
            EquipmentType.Wing => wingAvailables,
            _ => [],
        };

    /// <summary>All looks of a slot's sheet, drawn or not.</summary>
    public List<int> GetAllVisualIdForType2(EquipmentType type) => GetListIDFromDictionary(GetAllEquipmentVisualAvailableInfos(type));

    public static List<int> GetListIDFromDictionary(Dictionary<string, EquipmentVisualAvailableInfo> infos) =>
        [.. infos.Values.Select(info => info.VisualId).Distinct()];

    private EquipmentVisualAvailableInfo? FindInfo(EquipmentType type, int visualId) =>
        dictEquipmentVisualInfos.GetValueOrDefault((int)type)?.GetValueOrDefault(visualId);

    /// <summary>A look belongs to the type that it names itself, and the first of its number counts.</summary>
    private void Add(EquipmentVisualAvailableInfo info)
    {
        var type = (int)info.EquipmentType;
        var available = dictVisualIdAvailable.GetOrAdd(type);
        if (info.Enable && !available.Contains(info.VisualId))
            available.Add(info.VisualId);
        dictEquipmentVisualInfos.GetOrAdd(type).TryAdd(info.VisualId, info);
    }
}
