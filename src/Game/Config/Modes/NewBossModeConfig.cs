using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The boss mode: what each trial and level pays, where the bosses wait and what keys cost.</summary>
public sealed class NewBossModeConfig : Config
{
    private const int LastMap = 7,
        LastNode = 20;

    [JsonInclude]
    private Dictionary<string, Trial> trials = [];

    [JsonInclude]
    private Dictionary<string, LevelInfo> levelInfos = [];

    [JsonInclude]
    private Dictionary<string, SpawnInfo> spawnInfos = [];

    [JsonInclude]
    private Dictionary<string, PurchaseInfo> purchases = [];

    [JsonInclude]
    private Dictionary<string, BuffPool> buffPool = [];
    private readonly Dictionary<int, Trial> cacheTrials = [];
    private readonly Dictionary<string, SpawnInfo> cacheSpawns = [];

    public void OnMapValue(string text) => CacheTrial();

    /// <summary>The battle that opens a difficulty.</summary>
    public DungeonId UnlockDifficulty(Difficulty difficulty) =>
        levelInfos.Values.FirstOrDefault(level => level.level == 1 && level.difficulty == difficulty.ToString()) is { } first
            ? new(first.unlockAt)
            : new(LastMap, LastNode, difficulty);

    /// <summary>Throws if a level lacks the quantity of a trial's reward.</summary>
    public void ValidateReward()
    {
        foreach (var trial in trials.Values)
        foreach (var (key, level) in levelInfos)
            if (trial.TrialRewards.Count != level.RewardQuantities.Length)
                throw new FormatException($"Number of reward is wrong, recheck {key}");
    }

    /// <summary>The last price holds for all further purchases.</summary>
    public int GetPrice(int purchase) =>
        (purchases.Values.FirstOrDefault(price => price.purchaseTimes == purchase) ?? purchases.Values.Last()).soulPrice;

    public LevelInfo GetLevelInfo(int level, Difficulty difficulty) => levelInfos[$"{difficulty}_{level}"];

    public int GetNumRewardOfTrial() => GetTrials()[0].TrialRewards.Count;

    public Trial[] GetTrials() => [.. cacheTrials.Values];

    public Trial GetTrialInfo(int id) => trials[$"{id}"];

    [JsonIgnore]
    public IEnumerable<SpawnInfo> Spawns => cacheSpawns.Values;

    public SpawnInfo GetSpawn(string monsterId) => cacheSpawns[monsterId];

    /// <summary>Buffs that a season can bring, as category and number with level.</summary>
    public string[] Buffs() => buffPool["b"].buffs;

    private void CacheTrial()
    {
        foreach (var trial in trials.Values)
        {
            trial.BuildRewards();
            cacheTrials[trial.TrialId] = trial;
        }
        foreach (var spawn in spawnInfos.Values)
            cacheSpawns[spawn.monsterId] = spawn;
    }

    /// <summary>One of the ways to play a season; each pays other things.</summary>
    public sealed class Trial
    {
        [JsonInclude]
        private int trialId,
            value1,
            value2,
            value3;

        [JsonInclude]
        private string localizeName,
            bigImage,
            obtainableReward1,
            obtainableReward2,
            obtainableReward3;

        [JsonInclude]
        private bool enableMultiply1,
            enableMultiply2,
            enableMultiply3;
        private readonly List<BossModeBasicReward> trialRewards = [];

        public int TrialId => trialId;
        public string LocalizeName => localizeName;
        public string BigImage => bigImage;

        /// <summary>Each with a quantity of 1; the level supplies the real quantity.</summary>
        public List<BossModeBasicReward> TrialRewards => trialRewards;

        internal void BuildRewards()
        {
            AddReward(obtainableReward1, value1, enableMultiply1);
            AddReward(obtainableReward2, value2, enableMultiply2);
            AddReward(obtainableReward3, value3, enableMultiply3);
        }

        private void AddReward(string? type, int value, bool enableMultiply)
        {
            if (string.IsNullOrEmpty(type) || type.ToUpperInvariant() is "NULL" or "NONE")
                return;
            trialRewards.Add(new(type.ToItemType(), value, 1, enableMultiply));
        }
    }

    public sealed class LevelInfo
    {
        public string difficulty;
        public int level;
        public string rewardQuantities;

        /// <summary>The battle of the adventure that has to be open first.</summary>
        public string unlockAt;
        public int recommendedCP;

        /// <summary>One for each reward of a trial.</summary>
        public int[] RewardQuantities => rewardQuantities.SplitToIntArray(';');
    }

    /// <summary>Where a boss waits.</summary>
    public sealed class SpawnInfo
    {
        public string monsterId;
        public string dungeonId;
        public float xPosition;

        public DungeonId DungeonId => new(dungeonId);
    }

    public sealed class PurchaseInfo
    {
        /// <summary>Counted from 0.</summary>
        public int purchaseTimes;
        public int soulPrice;
    }

    public sealed class BuffPool
    {
        public string[] buffs = [];
    }
}
