namespace Vitrail.Battle;

/// <summary>A number of kills that a stage asks for.</summary>
/// <param name="target">The monster to kill; null if any enemy counts.</param>
public sealed class StageGoal(int stageId, int require, CharacterId? target = null)
{
    public int StageId { get; } = stageId;
    public int Require { get; } = require;
    public int Count { get; private set; }
    public GoalType Type => target == null ? GoalType.KillAllEnemy : GoalType.Kill_SpecificEnemy;
    public bool IsCompleted => Count >= Require;

    /// <summary>Returns whether the death advanced the goal.</summary>
    public bool TryCount(Entity dead)
    {
        if (IsCompleted || !IsValid(dead))
            return false;

        Count++;
        return true;
    }

    public string GetGoalTargetStr(ConfigManager configManager)
    {
        if (target == null)
            return string.Format(LocalizationText.GetString("OBJECTIVE_HIGHLIGHT_KILL_ALL"), Require);

        return configManager.GetConfig<HeroAndMonsterConfig>().FindBasicStats(target, out _)
            ? string.Format(LocalizationText.GetString("OBJECTIVE_HIGHLIGHT_SPECIFIC"), Utils.GetCharacterName(target))
            : target.StringValue;
    }

    private bool IsValid(Entity dead)
    {
        if (dead.Group is not (EntityGroup.GROUP_B or EntityGroup.GROUP_C))
            return false;

        // The required number comes from the spawner, which lists no summons.
        if (BattleUtils.SpawnSourceOf(dead) == SpawnSource.Skill)
            return false;

        return target == null
            ? dead.GetComponent<StatsComponent>()!.BasicStatsFromConfig.ShowRole() != EntityRole.Environment
            : target.Equals(dead.GetComponent<SkillComponent>()?.CharacterId);
    }
}
