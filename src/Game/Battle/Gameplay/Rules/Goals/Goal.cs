namespace Vitrail.Battle.Dungeons;

/// <summary>A stage is cleared when all its goals are achieved.</summary>
public interface Goal
{
    bool IsAchieved { get; }

    /// <summary>Becomes true at once, even where the goal is judged only now and then.</summary>
    bool IsMet => IsAchieved;

    /// <summary>Why the goal is not achieved, for diagnostics.</summary>
    string Reason { get; }

    void Update(float dt);

    void OnAddedToStage(DefaultStage stage) { }
}
