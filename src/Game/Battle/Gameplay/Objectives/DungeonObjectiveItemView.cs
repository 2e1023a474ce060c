/*
 * Shows one goal as text with its count, a completed or uncompleted mark and a short status word.
 * Show assigns a goal to the row, and UpdateData redraws it as kills are counted; both go through
 * Refresh and leave the word's timing to Announce. Subclasses can change the text and the status
 * key.
 */
namespace Vitrail.Battle;

/// <summary>One objective with its count. A word drops out of the row when the objective is new or complete.</summary>
public class DungeonObjectiveItemView : View
{
    private const float NewObjectiveDelay = 0.5f;
    private const string SparklePath = "Effect/Effect_UI/Common/Sparkle";

    [Child]
    private readonly Label lb_content;

    [Child]
    private readonly Label lb_status;

    [Child]
    private readonly SceneObject wgCompleted;

    [Child]
    private readonly SceneObject wgUncompleted;

    private StageGoal? goal;
    private TaskHandle? announcement;

    [Inject]
    protected ConfigManager ConfigManager { get; set; }

    public void Show(StageGoal shown)
    {
        // Hide keeps the goal, so only the first goal that the row ever receives goes without the
        // status word.
        var isFirstTime = goal == null;
        goal = shown;
        Owner.Active = true;
        Refresh(shown, isUpdate: false);
        if (!isFirstTime)
            Announce(NewObjectiveDelay);
    }

    /// <summary>Does nothing unless the row shows this goal.</summary>
    public void UpdateData(StageGoal changed)
    {
        if (changed != goal)
            return;

        // Read before Refresh overwrites the mark, so the word appears on the update that
        // completes the goal and not on later ones.
        var wasCompleted = wgCompleted.Active;
        Refresh(changed, isUpdate: true);
        if (changed.IsCompleted && !wasCompleted)
            Announce(delay: 0);
    }

    public void Hide() => Owner.Active = false;

    protected virtual string ContentOf(StageGoal shown)
    {
        var target =
            shown.Type == GoalType.KillAllEnemy ? LocalizationText.GetString("OBJECTIVE_1") : shown.GetGoalTargetStr(ConfigManager);
        return $"{target} [FFD400]({shown.Count}/{shown.Require})[-]";
    }

    /// <summary>
    /// This version ignores isUpdate; an override can use it to tell a progress update from a newly
    /// shown goal.
    /// </summary>
    protected virtual string StatusKeyOf(StageGoal shown, bool isUpdate) => shown.IsCompleted ? "OBJECTIVE_COMPLETE" : "OBJECTIVE_NEW";

    protected override void OnCreated()
    {
        base.OnCreated();
        InPanel.Attach(TemplateUtils.InstantiateTemplate(lb_status.Owner, SparklePath)!, 1);
        // Switching the word off when its fade ends lets the next activation start the tweens
        // again.
        lb_status.Get<TweenAlpha>()!.Finished.Add(() => lb_status.Owner.Active = false);
    }

    private void Refresh(StageGoal shown, bool isUpdate)
    {
        lb_content.Text = shown.IsCompleted ? $"[57B02CFF]{ContentOf(shown)}[-]" : ContentOf(shown);
        lb_status.TextKey = StatusKeyOf(shown, isUpdate);
        lb_status.Color = shown.IsCompleted ? Look.Growth : Look.Gold;
        wgCompleted.Active = shown.IsCompleted;
        wgUncompleted.Active = !shown.IsCompleted;
    }

    /// <summary>The word's tweens start when it becomes active.</summary>
    private void Announce(float delay)
    {
        // A pending announcement is cancelled and the word switched off, because activating an
        // object that is already active would not restart its tweens.
        announcement?.Stop();
        lb_status.Owner.Active = false;
        announcement = Tasks.WaitThenInvoke(delay, () => lb_status.Owner.Active = true, this);
    }
}
