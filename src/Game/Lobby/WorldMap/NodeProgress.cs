namespace Vitrail.Lobby;

/// <summary>How far a hero has come with one node at one difficulty.</summary>
public sealed class NodeProgress
{
    /// <summary>The best result; it never falls.</summary>
    public NodeStatus status = NodeStatus.Lock;
    public DungeonId dungeonId;

    /// <summary>Local hour, day, month and year of the first clear, as in "14_3_11_2024".</summary>
    public string firstTimeClear = "";
    public bool wasReceivedFirstTimeReward;
    public NodeBestRunInfo nodeBestRunInfo = new();
    public NodeCombatLogInfo nodeCombatLogInfo = new();

    /// <summary>Of the best win: all objectives, within the time, enough health left.</summary>
    public bool[] starCompleted = new bool[3];
    public bool isSetStarRuleStatusByWin;

    public NodeProgress() { }

    public NodeProgress(DungeonId dungeonId) => this.dungeonId = dungeonId;

    public NodeStatus GetNodeStatus() => status;

    public void SetNodeStatus(NodeStatus status)
    {
        this.status = status;
        if (status <= NodeStatus.Unlocked || firstTimeClear != "")
            return;
        var now = Clock.LocalNow;
        firstTimeClear = $"{now.Hour}_{now.Day}_{now.Month}_{now.Year}";
    }

    public void ReceiveFirstTimeReward() => wasReceivedFirstTimeReward = true;

    /// <summary>Until a win has written the flags, the first <see cref="status"/> stars count as completed.</summary>
    public bool IsCompletedStar(int index) => (!isSetStarRuleStatusByWin && index < (int)status) || starCompleted[index];

    public void SetStarStatus(int index, bool completed) => starCompleted[index] = completed;

    public void SetStarRuleStatusByWinDungeon() => isSetStarRuleStatusByWin = true;
}

/// <summary>The best run through a node; -1 where there is none.</summary>
public sealed class NodeBestRunInfo
{
    /// <summary>Seconds of the fastest win.</summary>
    public int battleTime = -1;
    public int comboCount = -1;

    /// <summary>Damage taken in the fastest win.</summary>
    public int damageTakenFlat = -1;

    public void UpdateInfo(int battleTime, int damageTaken, int combo)
    {
        comboCount = Math.Max(comboCount, combo);
        if (this.battleTime >= 0 && battleTime >= this.battleTime)
            return;
        this.battleTime = battleTime;
        damageTakenFlat = damageTaken;
    }
}

/// <summary>What is counted at a node; -1 means never.</summary>
public sealed class NodeCombatLogInfo
{
    public int deathCount = -1;
    public int tryCount = -1;

    /// <summary>Seconds played.</summary>
    public int totalTime;
    public int loseCount;

    public void AddDeathCount(int count) => deathCount = Math.Max(deathCount, 0) + count;

    public void AddTryCount(int count) => tryCount = Math.Max(tryCount, 0) + count;

    public void AddLoseCount(int count) => loseCount = Math.Max(loseCount, 0) + count;

    public void AddTotalTime(int seconds) => totalTime += seconds;
}
