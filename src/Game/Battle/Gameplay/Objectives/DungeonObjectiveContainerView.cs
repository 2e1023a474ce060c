/*
 * Shows the objective manager's state: its events fill the goal rows, the progress total and the
 * timed banner, while OnFrame judges the star rows again from elapsed seconds and health.
 * OnStarted subscribes first and then reads the manager's present state, so goals set up before or
 * after it both appear. The update that ends the battle also stops the judging per frame.
 */
namespace Vitrail.Battle;

/// <summary>The current stage's objectives, the banner that announces them, and the star rules.</summary>
public sealed class DungeonObjectiveContainerView : View
{
    private const float TimeHoldHighlight = 3;

    [Child]
    private readonly List<DungeonStarObjectiveView> listStarConditionView;

    [Child]
    private readonly List<DungeonObjectiveItemView> listDOView;

    [Child]
    private readonly Label lb_highlight;

    [Child]
    private readonly Label objectiveCompleteTrack;

    [Child]
    private readonly SceneObject highlightObjective;

    [Child]
    private readonly SceneObject container;

    [Child]
    private readonly SceneObject stars;

    private TaskHandle? highlightTask;
    private bool isBattleOver;

    /// <summary>What the stars were last judged by.</summary>
    private (int Seconds, int Health) judged = (-1, -1);

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    private DungeonObjectiveManager Manager => Driver.DungeonObjectiveManager;

    public void Hide() => container.Active = stars.Active = highlightObjective.Active = false;

    protected override void OnStarted()
    {
        base.OnStarted();
        Manager.OnSuccessInitDungeonObjective += OnShowHighlightObjective;
        Manager.UpdateNewStageGoal += Show;
        Manager.UpdateStageGoalProgress += UpdateData;
        Manager.UpdateStarCondition += UpdateStarCondition;
        // Show leaves out the banner for stage 1, so it is raised separately here.
        if (Manager.GetCurrentObjectiveInStages() is { } goals)
        {
            Show(goals);
            OnShowHighlightObjective(goals[0]);
        }
        UpdateStarCondition(Manager.StarRules, isEndGame: false);
    }

    protected override void OnFrame()
    {
        if (isBattleOver || !stars.Active || Driver.EntityToControl?.GetComponent<HealthComponent>() is not { } health)
            return;
        var state = (Driver.BattleSeconds, health.Health);
        // Skips the config lookup and the judging while neither the seconds nor the health have
        // changed.
        if (state == judged)
            return;
        judged = state;
        var node = ConfigManager.GetConfig<DungeonConfig>().FindNode(Driver.dungeonId);
        // The cast keeps the ratio fractional: 50 of 200 health gives 0.25.
        var chances = AdventureStarRules.Judge(node, state.BattleSeconds, (float)state.Health / health.MaxHealth);
        // With a threshold of 120 and 45 seconds gone, 75 is passed; the value turns negative once
        // the threshold is exceeded.
        listStarConditionView[0].ShowChance(chances[0].IsComplete(), node.timeThreshold - state.BattleSeconds);
        listStarConditionView[1].ShowChance(chances[1].IsComplete());
    }

    private void Show(List<StageGoal> goals)
    {
        container.Active = true;
        // Zip stops at the shorter list, so rows left over from a stage with more goals must be
        // hidden first.
        listDOView.ForEach(row => row.Hide());
        foreach (var (row, goal) in listDOView.Zip(goals))
            row.Show(goal);
        ShowProgress();
        // The banner of stage 1 comes from OnSuccessInitDungeonObjective instead.
        if (Manager.CurrentStageIndex != 1)
            OnShowHighlightObjective(goals[0]);
    }

    private void UpdateData(List<StageGoal> goals)
    {
        foreach (var (row, goal) in listDOView.Zip(goals))
            row.UpdateData(goal);
        ShowProgress();
    }

    private void ShowProgress() => objectiveCompleteTrack.Text = $"({Manager.CompletedObjectiveCount}/{Manager.GetListObjectiveCount()})";

    private void OnShowHighlightObjective(StageGoal goal)
    {
        // The timer of an earlier banner would otherwise hide this one before its 3 seconds are
        // over.
        highlightTask?.Stop();
        highlightObjective.Active = true;
        lb_highlight.Text = goal.GetGoalTargetStr(ConfigManager);
        highlightTask = Tasks.WaitThenInvoke(TimeHoldHighlight, () => highlightObjective.Active = false, this);
    }

    private void UpdateStarCondition(IDungeonGetStarRule[] rules, bool isEndGame)
    {
        stars.Active = rules.Length > 0;
        isBattleOver = isEndGame;
        foreach (var (row, rule) in listStarConditionView.Zip(rules))
            row.Show(rule, isEndGame);
    }
}
