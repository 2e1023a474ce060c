/*
 * Keeps costume products, their looks, sets and shop packs, and finds them by numeric id. The
 * table's dictionaries have string keys, so OnMapValue must index the records by their own ID
 * before GetCostume, GetVisual or GetSet can find anything. Packs have no such index; the pack
 * queries filter the whole list by hero and then by tab.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The costumes: what they look like on each hero, what they bring and cost, and how the shop groups them.</summary>
public sealed class CostumeConfig : Config
{
    [JsonInclude]
    private Dictionary<string, VisualCostumeInfo> allVisual = [];

    [JsonInclude]
    private Dictionary<string, CostumeInfo> costumeInfos = [];

    [JsonInclude]
    private Dictionary<string, SetCostumeInfo> setInfos = [];

    [JsonInclude]
    private Dictionary<string, PackCostumeInfo> packInfos = [];
    /// <summary>
    /// These three start empty and are filled only by OnMapValue; they share their records with the
    /// dictionaries above.
    /// </summary>
    private readonly Dictionary<int, CostumeInfo> costumeCache = [];
    private readonly Dictionary<int, VisualCostumeInfo> visualCache = [];
    private readonly Dictionary<int, SetCostumeInfo> setCache = [];

    public void OnMapValue(string text)
    {
        // TryAdd keeps the first record when two share an ID, where Add would throw and make the
        // whole table fail to load.
        foreach (var info in costumeInfos.Values)
            costumeCache.TryAdd(info.ID, info);
        foreach (var info in allVisual.Values)
            visualCache.TryAdd(info.ID, info);
        foreach (var info in setInfos.Values)
            setCache.TryAdd(info.ID, info);
    }

    public CostumeInfo? GetCostume(int id) => costumeCache.GetValueOrDefault(id);

    public VisualCostumeInfo? GetVisual(int id) => visualCache.GetValueOrDefault(id);

    public SetCostumeInfo? GetSet(int id) => setCache.GetValueOrDefault(id);

    /// <summary>
    /// Returns null both for an unknown id and for a costume that goes into another slot on this
    /// hero, since the slot is stored per hero.
    /// </summary>
    public VisualCostumeInfo? GetVisual(MainCharacterData hero, CostumeType type, int visualId) =>
        GetVisual(new CharacterId(hero.groupId, hero.subId), type, visualId);

    /// <summary>The costume with that id, if it fits that slot of the hero.</summary>
    public VisualCostumeInfo? GetVisual(CharacterId id, CostumeType type, int visualId) =>
        GetVisual(visualId) is { } visual && visual.GetCostumeType(id) == type ? visual : null;

    public List<PackCostumeInfo> GetAllPack(CharacterId id, CostumeTabType tab) => GetAllPack(id).FindAll(pack => pack.TabType == tab);

    public List<PackCostumeInfo> GetAllPack(CharacterId id) => GetAllPack().FindAll(pack => pack.Enable(id));

    /// <summary>
    /// Copies the values into a new list, so callers may sort or trim it without changing the
    /// table.
    /// </summary>
    public List<PackCostumeInfo> GetAllPack() => [.. packInfos.Values];

    /// <summary>Everything here that the store sells.</summary>
    public List<string> AllSku() => [.. costumeInfos.Values.Select(info => info.Sku), .. setInfos.Values.Select(info => info.Sku)];
}
