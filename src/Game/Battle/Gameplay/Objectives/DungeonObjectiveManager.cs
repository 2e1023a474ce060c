/*
 * Turns a node's objective strings into goals grouped by stage, counts deaths against them and
 * reports changes through events. InitDungeonObjective comes first: it sets the id on which
 * IsAdventure depends, fills the goals and star rules and opens stage 1.
 * UpdateListGoalOnChangeState then selects the stage whose goals deaths advance, and
 * OnDungeonComplete publishes the judged rules.
 */
namespace Vitrail.Battle;

/// <summary>The objectives of an adventure battle's stages and its two visible star rules. Other modes have none.</summary>
public sealed class DungeonObjectiveManager
{
    private static readonly Color Red = new(1, 0, 0, 1);

    private readonly Dictionary<int, List<StageGoal>> listObjectiveGoal = [];
    private DungeonId? currentDungeonId;

    /// <summary>Carries the first goal of the first stage.</summary>
    public event Action<StageGoal>? OnSuccessInitDungeonObjective;

    public event Action<List<StageGoal>>? UpdateNewStageGoal;
    public event Action<List<StageGoal>>? UpdateStageGoalProgress;

    /// <summary>Carries the rules and whether the battle is over.</summary>
    public event Action<IDungeonGetStarRule[], bool>? UpdateStarCondition;

    public IDungeonGetStarRule[] StarRules { get; private set; } = [];

    /// <summary>From 1; -1 before the first stage.</summary>
    public int CurrentStageIndex { get; private set; } = -1;

    /// <summary>
    /// Runs across all stages, like GetListObjectiveCount, so the two together give the progress of
    /// the whole battle.
    /// </summary>
    public int CompletedObjectiveCount { get; private set; }

    /// <summary>
    /// False while no id is set, since null does not equal true.
    /// </summary>
    private bool IsAdventure => currentDungeonId?.IsAdventureMode() == true;

    public List<StageGoal>? GetCurrentObjectiveInStages() => listObjectiveGoal.GetValueOrDefault(CurrentStageIndex);

    public int GetListObjectiveCount() => listObjectiveGoal.Values.Sum(goals => goals.Count);

    public void InitDungeonObjective(int mapId, int nodeId, Difficulty difficulty, ConfigManager configManager, DungeonLogic dungeonLogic)
    {
        // Set even for other modes, because the later handlers check it to decide whether to act.
        currentDungeonId = new(mapId, nodeId, difficulty);
        if (!IsAdventure)
        {
            DLog.Log("Init Dungeon Objective Fail : Not In Adventure Mode", Red);
            return;
        }

        var config = configManager.GetConfig<DungeonConfig>();
        // Without objectives the star rules stay empty too, and the stage index is not advanced.
        if (FindObjectives(config, currentDungeonId) is not { } objectives)
            return;

        objectives.ForEach(objective => AddObjective(objective, dungeonLogic));
        var node = config.FindNode(currentDungeonId);
        StarRules =
        [
            new ClearWithinTimeStarRule(node.timeThreshold, isComplete: false),
            new RemainingHpStarRule((float)node.hpThreshold, isComplete: false),
        ];
        // Raised while CurrentStageIndex still has its earlier value, so a handler should use the
        // goal it receives. All goals have been added by now, which makes the total count
        // complete.
        if (listObjectiveGoal.TryGetValue(1, out var goals))
            OnSuccessInitDungeonObjective?.Invoke(goals[0]);
        UpdateListGoalOnChangeState(1);
        UpdateStarCondition?.Invoke(StarRules, false);
    }

    /// <param name="objective">"KillAllEnemy.2" or "Kill_SpecificEnemy.1.4001_1": type, stage and monster.</param>
    public void AddObjective(string objective, DungeonLogic dungeonLogic)
    {
        if (!CheckValidObjectiveConfig(objective, out var type, out var stage, out var target) || type == GoalType.None)
            return;

        // Objectives number stages from 1 but the dungeon logic from 0: "KillAllEnemy.2" asks for
        // the monsters of stage index 1. A null target counts them all.
        var require =
            target == null
                ? dungeonLogic.ShowMonsterCountOfStage(stage - 1)
                : dungeonLogic.ShowMonsterCountSpecialIDOfStage(stage - 1, target.GroupId, target.SubId);
        // A stage gets its list together with its first goal, which is why goals[0] can be read
        // without a check.
        listObjectiveGoal.GetOrAdd(stage).Add(new(stage, require, target));
    }

    public void UpdateListGoalOnChangeState(int stageOrder)
    {
        if (!IsAdventure)
            return;

        CurrentStageIndex = stageOrder;
        if (GetCurrentObjectiveInStages() is { } goals)
            UpdateNewStageGoal?.Invoke(goals);
        else
            DLog.Log("Missing Objective Config For This Stage", Red);
    }

    public void DamageCalculationSystemOnEntityDeathEvent(object? sender, EntityDeathEventArgs args)
    {
        // Deaths count only towards the current stage; before the first stage, or in one without
        // goals, they are ignored.
        if (GetCurrentObjectiveInStages() is not { } goals)
            return;

        var hasChanged = false;
        foreach (var goal in goals)
        {
            if (!goal.TryCount(args.Entity))
                continue;
            hasChanged = true;
            // Relies on TryCount returning false for a goal that is already complete; otherwise a
            // further death would count the goal twice.
            if (goal.IsCompleted)
                CompletedObjectiveCount++;
        }
        // Raised once after the loop, so listeners see the final counts even when one death
        // advances several goals.
        if (hasChanged)
            UpdateStageGoalProgress?.Invoke(goals);
    }

    /// <summary>Replaces the star rules with the judged ones. Trials have no stars.</summary>
    public void OnDungeonComplete(DungeonDataManager dataManager)
    {
        if (!IsAdventure || currentDungeonId!.MapId == 0)
            return;

        // Listeners pair rules with rows by position, so the first judged rule is dropped to make
        // the rest line up with the time and health rows.
        StarRules = dataManager.GetAdventureModeStarRule()[1..];
        UpdateStarCondition?.Invoke(StarRules, true);
    }

    private static List<string>? FindObjectives(DungeonConfig config, DungeonId id)
    {
        try
        {
            return config.GetListDungeonObjective(id.MapId, id.NodeId, id.Difficulty);
        }
        catch (KeyNotFoundException)
        {
            DLog.Log("Init Dungeon Objective Fail : Config Is Not Valid", Red);
            return null;
        }
    }

    private static bool CheckValidObjectiveConfig(string objective, out GoalType type, out int stage, out CharacterId? target)
    {
        (type, stage, target) = (GoalType.None, 0, null);
        var parts = objective.Split('.');
        // IsDefined accepts only exact member names, so a number such as "2", which Enum.Parse
        // would take, is rejected. A missing stage part becomes null and fails TryParse.
        if (!Enum.IsDefined(typeof(GoalType), parts[0]) || !int.TryParse(parts.ElementAtOrDefault(1), out stage))
        {
            DLog.Log("Not Define This Objective Type", Red);
            return false;
        }

        type = Enum.Parse<GoalType>(parts[0]);
        if (type != GoalType.Kill_SpecificEnemy)
            return true;
        // Only a specific enemy needs the third part; the other types have returned with a null
        // target.
        if (parts.Length < 3)
        {
            DLog.Log("Not Config Specific Enemy Id For Objective", Red);
            return false;
        }

        target = new(parts[2]);
        return true;
    }
}
