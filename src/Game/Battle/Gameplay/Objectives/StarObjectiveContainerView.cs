namespace Vitrail.Battle;

/// <summary>An objective row in two lines that also tells an update from a new objective.</summary>
public sealed class StarObjectiveContainerView : DungeonObjectiveItemView
{
    protected override string ContentOf(StageGoal shown)
    {
        var target = shown.Type == GoalType.KillAllEnemy ? "Kill All Enemy" : $"Kill [FFD400]{shown.GetGoalTargetStr(ConfigManager)}[-]";
        return $"{target}\n{shown.Count}/{shown.Require}";
    }

    protected override string StatusKeyOf(StageGoal shown, bool isUpdate) =>
        isUpdate && !shown.IsCompleted ? "UPDATE" : base.StatusKeyOf(shown, isUpdate);
}
