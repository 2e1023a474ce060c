using System.Text.Json.Serialization;

namespace Vitrail.Modes;

/// <summary>A hero's season in the boss mode. Counts of keys and of tries are the server's.</summary>
public sealed class BossModeData
{
    /// <summary>Where two records are of one level and difficulty, the first one counts.</summary>
    [JsonInclude]
    private List<Progress> progresses = [];

    [JsonInclude]
    private int lastTimeLogin;
    public int ticket;
    public int seasonId;

    /// <summary>Purchases that are left today.</summary>
    public int limitTicketCanPurchase;
    public int limitTicketCanViewAds;
    public int lastLevelEnter;
    public Difficulty lastDifficultyEnter;

    [JsonIgnore]
    public int LastTimeLogin => lastTimeLogin;

    public Progress? GetProgress(int level, Difficulty difficulty) =>
        progresses.Find(progress => progress.level == level && progress.diffuculty == difficulty);

    public Progress NewProgress(int level, Difficulty difficulty)
    {
        var progress = new Progress { level = level, diffuculty = difficulty };
        progresses.Add(progress);
        return progress;
    }

    public void ClearSeason()
    {
        progresses = [];
        lastLevelEnter = 1;
        lastDifficultyEnter = Difficulty.Normal;
    }

    public void SetLastTimeLogin(int time) => lastTimeLogin = time;

    public sealed class Progress
    {
        /// <summary>1 to 20.</summary>
        public int level;

        /// <summary>Misspelt in every save.</summary>
        public Difficulty diffuculty;
        public bool isClear;
        public int tryCount;
        public int loseCount;

        public void AddTryCount() => tryCount++;

        public void AddLoseCount() => loseCount++;

        public void SetClear() => isClear = true;
    }
}
