using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The tower: each room's monsters, the rewards of rooms and floors, and the costs of a run.</summary>
public sealed class NewBloodTowerConfig : Config
{
    private const int RoomsOfFloor = 10;
    private const float DefaultRank = 999;

    [JsonInclude]
    private Dictionary<string, FloorRoomSpawnInfo> spawnInfos = [];

    [JsonInclude]
    private Dictionary<string, FloorRewardInfo> floorRewardInfos = [];

    [JsonInclude]
    private Dictionary<string, RoomRewardInfo> roomRewardInfos = [];

    [JsonInclude]
    private Dictionary<string, RewardInfo> rewardInfos = [];

    [JsonInclude]
    private Dictionary<string, MonsterRankInfo> rankInfos = [];

    [JsonInclude]
    private Dictionary<string, RefreshBuffInfo> refreshInfos = [];

    [JsonInclude]
    private Dictionary<string, PriceInfo> refreshPrice = [],
        ticketPrice = [];

    [JsonInclude]
    private Dictionary<string, BuffInfo> buffInfos = [];

    [JsonInclude]
    private Dictionary<string, CommonInfo> commonInfos = [];
    private readonly Dictionary<string, List<FloorRoomSpawnInfo>> cacheSpawn = [];
    private readonly Dictionary<int, FloorRewardInfo> cacheFloorReward = [];
    private readonly Dictionary<string, RoomRewardInfo> cacheRoomReward = [];
    private readonly Dictionary<int, RewardInfo> cacheReward = [];

    public void OnMapValue(string text)
    {
        foreach (var wave in spawnInfos.Values)
            cacheSpawn.GetOrAdd(KeyOf(wave.floorId, wave.roomId)).Add(wave);
        foreach (var floor in floorRewardInfos.Values)
            cacheFloorReward.Add(floor.floorId, floor);
        foreach (var room in roomRewardInfos.Values)
            cacheRoomReward.Add(KeyOf(room.floorId, room.roomId), room);
        foreach (var reward in rewardInfos.Values)
            cacheReward.Add(reward.rewardId, reward);
    }

    public int TotalFloor() => cacheFloorReward.Count;

    /// <summary>The waves of a room; null when there is no such room.</summary>
    public List<FloorRoomSpawnInfo>? GetSpawnInfo(int floor, int room) => cacheSpawn.GetValueOrDefault(KeyOf(floor, room));

    public RewardInfo? GetRewardInfo(int id) => cacheReward.GetValueOrDefault(id);

    public RewardInfo[] GetFirstRewardInfoRoom(int floor, int room) => Resolve(FindRoom(floor, room)?.firstRewards);

    /// <summary>Of the whole floor, room by room.</summary>
    public RewardInfo[] GetAllFirstRewardInfoRoom(int floor) =>
        [.. Enumerable.Range(1, RoomsOfFloor).SelectMany(room => GetFirstRewardInfoRoom(floor, room))];

    /// <summary>The possible rewards of a win, each with the rate at the same index.</summary>
    public RewardInfo[] GetObtainRewardInfoRoom(int floor, int room) => Resolve(FindRoom(floor, room)?.obtainRewards);

    public float[] GetObtainRate(int floor, int room) => FindRoom(floor, room)?.obtainRate ?? [];

    public RewardInfo[] GetClearRewardFloor(int floor) => Resolve(cacheFloorReward.GetValueOrDefault(floor)?.firstRewards);

    public RewardInfo[] GetSweepRewardFloor(int floor) => Resolve(cacheFloorReward.GetValueOrDefault(floor)?.sweepRewards);

    public int GetRecommnededCP(int floor) => cacheFloorReward[floor].recommendedCP;

    /// <summary>The part of a wave's points that a monster takes.</summary>
    public float GetMonsterRank(string monsterId) => rankInfos.GetValueOrDefault(monsterId)?.rank ?? DefaultRank;

    public int GetMonsterType(string monsterId) => rankInfos.GetValueOrDefault(monsterId)?.type ?? 1;

    public bool MonsterIsBoss(string monsterId) => rankInfos.GetValueOrDefault(monsterId)?.isBoss ?? false;

    /// <summary>As category and number, without hero and level.</summary>
    public string[] AllBuff() => [.. buffInfos.Values.Select(buff => buff.buff)];

    public int GetRefreshBuffByAd() => refreshInfos["ads"].refreshPerFloor;

    public int GetRefreshBuffBySoul() => refreshInfos["soul"].refreshPerFloor;

    /// <summary>Of the n-th refresh or purchase, from 1.</summary>
    public int GetPriceRefreshBuffAtEntry(int refresh) => refreshPrice[$"{Math.Min(refresh, GetRefreshBuffBySoul())}"].price;

    public int GetPriceBuyTicketAtEntry(int purchase) => ticketPrice[$"{Math.Min(purchase, GetBuyLimitedTicket())}"].price;

    public int GetBuyLimitedTicket() => commonInfos["buyLimitedTicket"].value;

    public int GetTicketMaxStore() => commonInfos["maxStoreTicket"].value;

    public int GetTicketDefaultReset() => commonInfos["defaultReset"].value;

    private static string KeyOf(int floor, int room) => $"{floor}_{room}";

    private RoomRewardInfo? FindRoom(int floor, int room) => cacheRoomReward.GetValueOrDefault(KeyOf(floor, room));

    private RewardInfo[] Resolve(int[]? ids) => [.. (ids ?? []).Select(GetRewardInfo).OfType<RewardInfo>()];

    /// <summary>One wave of a room.</summary>
    public sealed class FloorRoomSpawnInfo
    {
        public int floorId;
        public int roomId;
        public int waveId;

        /// <summary>Spent on the monsters by their ranks: once on each, then on any of them.</summary>
        public float rankPoint;
        public Enemy enemies = new();
        public Limit limit = new();
        public Map mapInfo = new();
        public string difficulty;

        /// <summary>Monsters come in groups of this size, seconds apart.</summary>
        public int minSpawn;
        public int maxSpawn;
        public int delaySpawn;

        /// <summary>How many kinds of buffs a run may hold on this floor; that of its first room counts.</summary>
        public int maxBuffType;

        public List<string> GetEnemies() =>
            [.. new[] { enemies.enemy1, enemies.enemy2, enemies.enemy3 }.Where(enemy => !string.IsNullOrEmpty(enemy))];

        /// <summary>Place by place those of the enemies.</summary>
        public List<int> LimitSpawnPerEnemy() => [.. new[] { limit.enemy1, limit.enemy2, limit.enemy3 }.Where(max => max > 0)];

        public Vector2 WorldSpawn() => mapInfo.WorldSpace;

        public Difficulty GetDifficulty() => difficulty.Parse<Difficulty>();
    }

    public sealed class Enemy
    {
        public string enemy1;
        public string enemy2;
        public string enemy3;
    }

    /// <summary>The most of each enemy in a wave.</summary>
    public sealed class Limit
    {
        public int enemy1;
        public int enemy2;
        public int enemy3;
    }

    /// <summary>Where monsters may appear.</summary>
    public sealed class Map
    {
        public float start;
        public float end;

        public Vector2 WorldSpace => new(start, end);
    }

    public sealed class FloorRewardInfo
    {
        public int floorId;
        public int[] sweepRewards = [];
        public int[] firstRewards = [];
        public int recommendedCP;
    }

    public sealed class RoomRewardInfo
    {
        public int floorId;
        public int roomId;
        public int[] firstRewards = [];
        public int[] obtainRewards = [];
        public int[] sweepRewards = [];

        /// <summary>0 to 1.</summary>
        public float[] obtainRate = [];
    }

    public sealed class RewardInfo
    {
        public int rewardId;
        public string rewardType;
        public int value;
        public int quantity;

        public ItemType GetRewardType() => rewardType.ToItemType();
    }

    public sealed class MonsterRankInfo
    {
        public float rank;
        public bool isBoss;

        /// <summary>The frame around its picture, from 1.</summary>
        public int type;
    }

    public sealed class RefreshBuffInfo
    {
        public int refreshPerFloor;
    }

    public sealed class PriceInfo
    {
        public int price;
    }

    public sealed class BuffInfo
    {
        public string buff;
    }

    public sealed class CommonInfo
    {
        public int value;
    }
}
