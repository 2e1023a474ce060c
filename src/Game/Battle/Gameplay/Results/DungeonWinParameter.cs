namespace Vitrail.Battle;

/// <summary>The result of a won battle, for the win effect and the win popups.</summary>
public sealed class DungeonWinParameter(
    IDungeonGetStarRule[] starRules,
    int battleTime,
    int hpLost,
    float levelBefore,
    float levelAfter,
    int soulCollected
) : AbsShowPopupParameter
{
    public int HpLost { get; } = hpLost;
    public IDungeonGetStarRule[] StarRules { get; } = starRules;
    public int star { get; } = starRules.Count(rule => rule.IsComplete());

    /// <summary>Whole seconds.</summary>
    public int battleTime { get; } = battleTime;

    /// <summary>The blood that the clear paid.</summary>
    public int soulCollected { get; } = soulCollected;

    /// <summary>The fraction is the progress towards the next level.</summary>
    public float levelBefore { get; set; } = levelBefore;
    public float levelAfter { get; set; } = MathF.Max(levelBefore, levelAfter);

    /// <summary>Adventure: the drops. Tower: the room's first-clear rewards. Instant clear: blood and drops.</summary>
    public List<AbsRewardLogic> rewards { get; init; } = [];

    /// <summary>Listed first. Adventure: the first-clear reward. Boss trial: the level's rewards. Tower: those drawn by chance.</summary>
    public List<AbsRewardLogic> firstTimeRewards { get; } = [];

    public void AddReward(AbsRewardLogic reward) => rewards.Add(reward);

    public void AddRewardObtained(List<AbsRewardLogic> obtained) => firstTimeRewards.AddRange(obtained);
}
