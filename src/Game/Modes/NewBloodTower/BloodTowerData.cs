using System.Text.Json.Serialization;

namespace Vitrail.Modes;

/// <summary>A hero's season in the tower. Counts of tickets and tries are the server's.</summary>
public sealed class BloodTowerData
{
    /// <summary>A record for each room that was ever opened, as "1000_307" for floor 3, room 7.</summary>
    public Dictionary<string, NodeProgress> nodeProgresses = [];

    /// <summary>The id of the skill picked last in this run.</summary>
    public string? lastSelectedBuff;

    /// <summary>Floors whose first clear was rewarded.</summary>
    public List<int> logsClaimedRewardClearFloor = [];
    public Buff BuffData = new();

    /// <summary>What is on offer.</summary>
    public Buff ChooseBuffCache = new();
    public RefreshBuff RefreshByAd;
    public RefreshBuff RefreshBySoul;
    public int ticket;
    public int devTicket;

    /// <summary>Still allowed today, as the next.</summary>
    public int limitedBuyTicket;
    public int limitedAdsFree;

    /// <summary>A run can be continued.</summary>
    public bool archivedProgress;

    /// <summary>The server's stamp of the last new day.</summary>
    public string? lastDayJoin;
    public DungeonId? lastdungeonIdEnter;
    public bool isClearLastDungeon;

    /// <summary>Times are seconds since 1970.</summary>
    public long endSeasonTime;
    public long startSeasonTime;
    public int seasonId;

    /// <summary>What the hero takes along into the next room.</summary>
    public float healthPercent = 100;
    public int floorSweep;

    /// <summary>When the running sweep ends.</summary>
    public long lastTimeSweep;

    /// <summary>Until its reward is claimed.</summary>
    public bool isSweeping;

    /// <summary>Sweeps still allowed today.</summary>
    public int numRaid;
    public int maxNumRaid;

    public NodeProgress? GetNodeProgress(DungeonId id)
    {
        if (nodeProgresses.TryGetValue(KeyOf(id), out var progress))
            return progress;
        Log.Error($"Error get node progress: {id}");
        return null;
    }

    public void AddNodeProgress(DungeonId id) => nodeProgresses.TryAdd(KeyOf(id), new(id));

    public bool IsExistNodeProgress(DungeonId id) => nodeProgresses.ContainsKey(KeyOf(id));

    /// <summary>The furthest room that was opened, won or not.</summary>
    public BloodTowerId GetHighestFloor()
    {
        if (nodeProgresses.Count == 0)
            return new(1, 1);
        var highest = lastdungeonIdEnter == null ? new(1, 1) : NewBloodTowerUtils.GenerateBloodTowerId(lastdungeonIdEnter);
        foreach (var progress in nodeProgresses.Values)
        {
            var place = NewBloodTowerUtils.GenerateBloodTowerId(progress.dungeonId);
            if (place > highest)
                highest = place;
        }
        return highest;
    }

    public void AddBuffInListLastSelect(string skillId) => lastSelectedBuff = skillId;

    public void RemoveBuffInListLastSelected()
    {
        if (lastSelectedBuff != null)
            BuffData.DecreaseBuff(new(lastSelectedBuff));
    }

    public void ClearBuffInListSelected() => lastSelectedBuff = null;

    public void AddLogClearFloor(int floor)
    {
        if (CanClaimRewardClearFloor(floor))
            logsClaimedRewardClearFloor.Add(floor);
    }

    public bool CanClaimRewardClearFloor(int floor) => !logsClaimedRewardClearFloor.Contains(floor);

    /// <summary>Tickets, buffs, health and a sweep outlast the season.</summary>
    public void ResetSeason()
    {
        nodeProgresses.Clear();
        logsClaimedRewardClearFloor.Clear();
        lastSelectedBuff = null;
    }

    private static string KeyOf(DungeonId id) => $"{id.MapId}_{id.NodeId}";

    /// <summary>Buffs of a run, each once, with its level as strength.</summary>
    public sealed class Buff
    {
        /// <summary>Texts of skill ids.</summary>
        public List<string> allBuff = [];

        [JsonIgnore]
        public bool HasBuff => allBuff is { Count: > 0 };

        public List<SkillId> GetAllBuff() => ConvertStringToSkillId(allBuff);

        public static List<SkillId> ConvertStringToSkillId(List<string> texts) => [.. texts.Select(text => new SkillId(text))];

        public void AddBuff(SkillId skillId) => AddBuffToData(skillId, allBuff);

        public void AddBuffs(List<SkillId> skillIds) => skillIds.ForEach(AddBuff);

        /// <summary>A higher level replaces a lower one and goes to the end.</summary>
        public static void AddBuffToData(SkillId skillId, List<string> list)
        {
            var held = ConvertStringToSkillId(list).Find(skillId.CompareBuff);
            if (held?.Level >= skillId.Level)
                return;
            if (held != null)
                list.Remove(held.StringValue);
            list.Add(skillId.StringValue);
        }

        public void DecreaseBuff(SkillId skillId) => DecreaseBuffData(skillId, allBuff);

        /// <summary>Takes one level from a buff that is held at just this level.</summary>
        public static void DecreaseBuffData(SkillId skillId, List<string> list)
        {
            Log.Info($"DecreaseBuff | {skillId}");
            var held = ConvertStringToSkillId(list).Find(buff => buff.CompareBuff(skillId) && buff.Level == skillId.Level);
            if (held == null)
                return;
            list.Remove(held.StringValue);
            if (held.Level > 1)
                list.Add(new SkillId(held.GroupId, held.Category, held.MinorId, held.Level - 1).StringValue);
        }

        public void ClearAllBuff() => allBuff.Clear();
    }

    public struct RefreshBuff
    {
        /// <summary>Counts the next refresh, from 1.</summary>
        public int time;
        public int limitPerDay;

        [JsonIgnore]
        public readonly bool CanRefresh => limitPerDay >= time;
    }
}
