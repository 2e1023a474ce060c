/*
 * Keeps one table for each kind of reward and finds rows in it by number. The tables arrive with
 * text keys; OnMapValue converts them through ById into dictionaries with int keys, which the
 * getters read. Until it has run, the lookups by id give null and the equipment list is empty. The
 * caller has to know the kind, because the same number can stand in several tables.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Rewards by number, for all tables that name one. Each kind counts for itself.</summary>
public sealed class RewardConfig : Config
{
    [JsonInclude]
    private Dictionary<string, FragmentRewardInfo> equipmentFragmentInfos = [];

    [JsonInclude]
    private Dictionary<string, CatalystRewardInfo> catalystRewardInfo = [];

    [JsonInclude]
    private Dictionary<string, EssenceRewardInfo> equipmentEssenceInfos = [];

    [JsonInclude]
    private Dictionary<string, EquipmentRewardInfo> equipmentInfos = [];

    [JsonInclude]
    private Dictionary<string, PetRewardInfo> petInfos = [];

    [JsonInclude]
    private Dictionary<string, PackRewardInfo> packInfos = [];

    [JsonInclude]
    private Dictionary<string, PotionRewardInfo> potionInfos = [];

    /// <summary>
    /// Not readonly, because OnMapValue replaces these dictionaries as a whole. Running it again
    /// therefore leaves no old rows behind.
    /// </summary>
    private Dictionary<int, FragmentRewardInfo> idToFragmentInfo = [];
    private Dictionary<int, CatalystRewardInfo> idToCatalystInfos = [];
    private Dictionary<int, EssenceRewardInfo> idToEssenceInfos = [];
    private Dictionary<int, EquipmentRewardInfo> idToEquipmentInfos = [];
    private Dictionary<int, PetRewardInfo> idToPetInfos = [];
    private Dictionary<int, PackRewardInfo> idToPackInfos = [];
    private Dictionary<int, PotionRewardInfo> idToPotionInfos = [];

    public void OnMapValue(string text)
    {
        // Each index must be built from the table of its own kind; a kind left out here would
        // answer null for every id.
        idToFragmentInfo = ById(equipmentFragmentInfos);
        idToEquipmentInfos = ById(equipmentInfos);
        idToEssenceInfos = ById(equipmentEssenceInfos);
        idToCatalystInfos = ById(catalystRewardInfo);
        idToPetInfos = ById(petInfos);
        idToPackInfos = ById(packInfos);
        idToPotionInfos = ById(potionInfos);
    }

    /// <summary>
    /// Null for an unknown id, as in the other lookups here, so the caller decides whether a
    /// missing row is an error.
    /// </summary>
    public FragmentRewardInfo? GetObscureFragmentInfo(int id) => idToFragmentInfo.GetValueOrDefault(id);

    public EssenceRewardInfo? GetObscureEssenceInfo(int id) => idToEssenceInfos.GetValueOrDefault(id);

    public CatalystRewardInfo? GetObscureCatalystInfo(int id) => idToCatalystInfos.GetValueOrDefault(id);

    public EquipmentRewardInfo? GetEquipmentRewardInfo(int id) => idToEquipmentInfos.GetValueOrDefault(id);

    /// <summary>
    /// Goes through the index, so a row that ById dropped as a duplicate is not listed.
    /// </summary>
    public IEnumerable<EquipmentRewardInfo> GetAllEquipmentRewardInfos() => idToEquipmentInfos.Values;

    public PetRewardInfo? GetPetRewardInfo(int id) => idToPetInfos.GetValueOrDefault(id);

    public PackRewardInfo? GetPackRewardInfo(int id) => idToPackInfos.GetValueOrDefault(id);

    public PotionRewardInfo? GetPotionRewardInfo(int id) => idToPotionInfos.GetValueOrDefault(id);

    /// <summary>
    /// The number comes from the table's key, not from an id inside the row; pack and pet rows hold
    /// no id of their own.
    /// </summary>
    private static Dictionary<int, T> ById<T>(Dictionary<string, T> infos)
    {
        var byId = new Dictionary<int, T>(infos.Count);
        // If two keys convert to the same number, TryAdd keeps the row met first and drops the
        // other without an exception.
        foreach (var (key, info) in infos)
            byId.TryAdd(key.ToInt(), info);
        return byId;
    }
}
