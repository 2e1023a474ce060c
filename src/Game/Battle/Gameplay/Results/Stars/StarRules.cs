namespace Vitrail.Battle;

/// <summary>The condition of one star, judged when it is constructed.</summary>
public interface IDungeonGetStarRule
{
    bool IsComplete();

    string Description();
}

/// <summary>The rules of an adventure battle that can be missed, judged by its state.</summary>
public static class AdventureStarRules
{
    /// <param name="remainingHealth">The fraction of the hero's maximum health.</param>
    public static IDungeonGetStarRule[] Judge(DungeonConfig.Node node, int seconds, float remainingHealth) =>
        [new ClearWithinTimeStarRule(node.timeThreshold, seconds), new RemainingHpStarRule((float)node.hpThreshold, remainingHealth)];
}

public sealed class CompleteAllObjectiveStarRule(bool isComplete) : IDungeonGetStarRule
{
    public bool IsComplete() => isComplete;

    public string Description() => LocalizationText.GetString("STAR_RULE_COMPLETE_ALL_OBJECTIVE");
}

/// <param name="timeThreshold">Seconds; a clear must be strictly faster.</param>
public sealed class ClearWithinTimeStarRule(float timeThreshold, bool isComplete) : IDungeonGetStarRule
{
    public ClearWithinTimeStarRule(float timeThreshold, float timeClear)
        : this(timeThreshold, timeClear < timeThreshold) { }

    public bool IsComplete() => isComplete;

    public string Description() => string.Format(LocalizationText.GetString("STAR_RULE_CLEAR_WITHIN_TIME"), timeThreshold);
}

/// <param name="hpThreshold">The least fraction of the maximum health that must remain.</param>
public sealed class RemainingHpStarRule(float hpThreshold, bool isComplete) : IDungeonGetStarRule
{
    public RemainingHpStarRule(float hpThreshold, float hpRemaining)
        : this(hpThreshold, hpThreshold <= hpRemaining) { }

    public bool IsComplete() => isComplete;

    public string Description() => string.Format(LocalizationText.GetString("STAR_RULE_REMAINING_HP"), Numbers.Round(hpThreshold * 100));
}

/// <param name="hpThreshold">The largest fraction of the maximum health that may be lost.</param>
public sealed class DamageTakenStarRule(float hpThreshold, bool isComplete) : IDungeonGetStarRule
{
    public DamageTakenStarRule(float hpThreshold, float hpLost)
        : this(hpThreshold, hpLost <= hpThreshold) { }

    public bool IsComplete() => isComplete;

    public string Description() => string.Format(LocalizationText.GetString("STAR_RULE_DAMAGE_TAKEN"), Numbers.ToInt(hpThreshold * 100));
}
