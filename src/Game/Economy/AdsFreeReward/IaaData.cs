namespace Vitrail.Economy;

/// <summary>The board of free rewards: what each step holds, and the level of the board.</summary>
public sealed class IaaData
{
    /// <summary>By the number of the step.</summary>
    public Dictionary<string, LogIaa> logIaas = [];
    public int currentLevelPool = 1;
    public int currentPoint;

    /// <summary>Earned, but not granted until the level-up has been shown.</summary>
    public List<int> dueMilestoneIds = [];

    public LogIaa? GetLogIaa(string step) => logIaas.GetValueOrDefault(step);

    public void SetLogIaa(string step, LogIaa log) => logIaas[step] = log;

    public void AddPoint() => currentPoint++;

    public void IncreaseLevelPool() => currentLevelPool++;
}

public sealed class LogIaa
{
    /// <summary>Seconds of the local clock since 1970; 0 before the first claim.</summary>
    public int lastTimeClaimed;
    public int currentRewardId;
    public bool hasClaimed;

    public LogIaa() { }

    public LogIaa(int rewardId, bool hasClaimed)
    {
        currentRewardId = rewardId;
        this.hasClaimed = hasClaimed;
    }
}
