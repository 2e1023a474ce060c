/*
 * Tells which set a look belongs to and which bonuses a hero gets from it. OnMapValue must run
 * first: it builds the slot list of each set, indexes the sets by id, and files the five hero
 * sheets by character and set id. FindSet then leads from a look to a set id, which the other
 * getters take. Unknown ids throw there, so a -1 from FindSet must be caught before it is passed
 * on.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Which pieces belong together, and what each hero gains from wearing them.</summary>
public sealed class SetEquipmentConfig : Config
{
    [JsonInclude]
    private Dictionary<string, SetDefineInfo> define = [];

    [JsonInclude]
    private Dictionary<string, SetStatInfo> davozivStats = [];

    [JsonInclude]
    private Dictionary<string, SetStatInfo> zorivStats = [];

    [JsonInclude]
    private Dictionary<string, SetStatInfo> morvakStats = [];

    [JsonInclude]
    private Dictionary<string, SetStatInfo> durudStats = [];

    [JsonInclude]
    private Dictionary<string, SetStatInfo> dazaveStats = [];
    private readonly Dictionary<int, SetDefineInfo> cacheOfDefine = [];
    private readonly Dictionary<int, Dictionary<int, SetStatInfo>> allCharStats = [];

    public void OnMapValue(string text)
    {
        foreach (var set in define.Values)
        {
            // This order is the meaning of slotIndex in FindSet and of the positions in
            // GetIdEquipments, so both depend on it.
            set.all = [set.helmet, set.armor, set.paint, set.ring, set.amulet];
            // A repeated set id throws, as does a second call of OnMapValue when there are sets.
            cacheOfDefine.Add(set.id, set);
        }
        Add(Character.Davoziv, davozivStats);
        Add(Character.Zoriv, zorivStats);
        Add(Character.Morvak, morvakStats);
        Add(Character.Durud, durudStats);
        Add(Character.Dazave, dazaveStats);
    }

    /// <summary>The set that has a look in a slot, counted as helmet, breastplate, greaves, ring and amulet; -1 for none.</summary>
    public int FindSet(int visualId, int slotIndex)
    {
        // Later slots belong to no set. Negative numbers are not caught here and would fail at the
        // list access below.
        if (slotIndex > 4)
            return -1;
        // If two sets share a look in this slot, the first in table order is returned.
        foreach (var set in define.Values)
            if (set.all[slotIndex] == visualId)
                return set.id;
        return -1;
    }

    /// <summary>The looks of a set, by slot.</summary>
    public List<int> GetIdEquipments(int setId) => cacheOfDefine[setId].all;

    /// <summary>A term.</summary>
    public string GetNameOfSet(int setId) => cacheOfDefine[setId].name;

    /// <summary>
    /// Works for the heroes registered in OnMapValue; another character throws
    /// KeyNotFoundException.
    /// </summary>
    public int[] GetAllSetId(Character character) => [.. allCharStats[(int)character].Keys];

    /// <summary>
    /// The array is new at each call, so reordering it leaves the config intact.
    /// </summary>
    public SetEquipmentStatData[] GetAllStat(Character character, int setId) => [.. allCharStats[(int)character][setId].stats];

    private void Add(Character character, Dictionary<string, SetStatInfo> rows)
    {
        var bonuses = allCharStats.GetOrAdd((int)character);
        foreach (var row in rows.Values)
        {
            // Fills the row's stats, which GetAllStat reads and which would otherwise stay empty.
            row.Prepare();
            bonuses.Add(row.id, row);
        }
    }

    public sealed class SetDefineInfo
    {
        public int id;
        public string name;
        public int ring,
            amulet,
            helmet,
            armor;

        /// <summary>The greaves; tables have always written it so.</summary>
        public int paint;

        [JsonIgnore]
        public List<int> all = [];
    }

    public sealed class SetStatInfo
    {
        public int id;

        /// <summary>A stat with its amount, or "Passive" with the id of a skill; "-1" for none.</summary>
        public string type1,
            value1;
        public string type2,
            value2;
        public string type3,
            value3;

        [JsonIgnore]
        public List<SetEquipmentStatData> stats = [];

        internal void Prepare()
        {
            // A new list, so preparing a row again does not double its stats.
            stats = [];
            Add(type1, value1);
            Add(type2, value2);
            Add(type3, value3);
        }

        private void Add(string type, string value)
        {
            // The value alone decides. With values "5", "-1" and "8" the list gets two entries,
            // and the third pair moves up to second place.
            if (value is not (null or "" or "-1"))
                stats.Add(new(type, value));
        }
    }
}
