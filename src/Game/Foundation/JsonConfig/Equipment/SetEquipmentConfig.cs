using System.Text.Json.Serialization;

namespace Vitrail.Foundation;

/// <summary>Which pieces belong together, and what each hero gains from wearing them.</summary>
public sealed class SetEquipmentConfig : Config
{
    [JsonInclude] private Dictionary<string, SetDefineInfo> define = [];
    [JsonInclude] private Dictionary<string, SetStatInfo> davozivStats = [];
    [JsonInclude] private Dictionary<string, SetStatInfo> zorivStats = [];
    [JsonInclude] private Dictionary<string, SetStatInfo> morvakStats = [];
    [JsonInclude] private Dictionary<string, SetStatInfo> durudStats = [];
    [JsonInclude] private Dictionary<string, SetStatInfo> dazaveStats = [];
    private OrderedDictionary<int, SetDefineInfo> cacheOfDefine = [];
    private Dictionary<Character, OrderedDictionary<int, SetStatInfo>> allCharStats = [];

    public void OnMapValue(string text)
    {
        cacheOfDefine = new(define.Values.Select(set => KeyValuePair.Create(set.id, set)));
        foreach (var set in define.Values) set.all = [set.helmet, set.armor, set.paint, set.ring, set.amulet];
        allCharStats = new()
        {
            [Character.Davoziv] = ById(davozivStats),
            [Character.Zoriv] = ById(zorivStats),
            [Character.Morvak] = ById(morvakStats),
            [Character.Durud] = ById(durudStats),
            [Character.Dazave] = ById(dazaveStats),
        };
    }

    /// <summary>The set that has a look in a slot, counted as helmet, breastplate, greaves, ring and amulet; -1 for none.</summary>
    public int FindSet(int visualId, int slotIndex)
    {
        if (slotIndex > 4) return -1;
        foreach (var (id, set) in cacheOfDefine)
            if (set.all[slotIndex] == visualId) return id;
        return -1;
    }

    /// <summary>The looks of a set, by slot.</summary>
    public List<int> GetIdEquipments(int setId) => cacheOfDefine[setId].all;

    /// <summary>A term.</summary>
    public string GetNameOfSet(int setId) => cacheOfDefine[setId].name;

    public int[] GetAllSetId(Character character) => [.. allCharStats[character].Keys];

    public SetEquipmentStatData[] GetAllStat(Character character, int setId) => [.. allCharStats[character][setId].stats];

    private static OrderedDictionary<int, SetStatInfo> ById(Dictionary<string, SetStatInfo> rows)
    {
        foreach (var row in rows.Values) row.stats = [.. row.Bonuses().Where(bonus => bonus.Value is not (null or "" or "-1")).Select(bonus => new SetEquipmentStatData(bonus.Type, bonus.Value))];
        return new(rows.Values.Select(row => KeyValuePair.Create(row.id, row)));
    }

    public sealed class SetDefineInfo
    {
        public int id;
        public string name;
        public int ring, amulet, helmet, armor;

        /// <summary>The greaves; tables have always written it so.</summary>
        public int paint;
        [JsonIgnore] public List<int> all = [];
    }

    public sealed class SetStatInfo
    {
        public int id;

        /// <summary>A stat with its amount, or "Passive" with the id of a skill; "-1" for none.</summary>
        public string type1, value1;
        public string type2, value2;
        public string type3, value3;
        [JsonIgnore] public List<SetEquipmentStatData> stats = [];

        internal (string Type, string Value)[] Bonuses() => [(type1, value1), (type2, value2), (type3, value3)];
    }
}
