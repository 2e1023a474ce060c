namespace Vitrail.Lobby;

/// <summary>
/// A tutorial of <see cref="HighlightStep"/>s. The mask makes way for a notice or a loading screen that covers the step's control, and the
/// tutorial gives up if the control does not appear.
/// </summary>
public abstract class HighlightTutorial(TutorialName name, TutorialManager manager) : BaseTutorial(name, manager)
{
    private bool canBeCompleted;

    protected virtual float MaxSecondsWithoutTarget => 3;

    private static AbsPopup? Front => Get<PopupManager>() is { HasPopupShow: true } popups ? popups.GetLastShowPopup() : null;

    /// <summary>The open popup of a type, or null.</summary>
    protected static T? Shown<T>()
        where T : AbsPopup => Get<PopupManager>().GetPopupShow<T>();

    protected void Add(HighlightStep step)
    {
        var isFirst = CurrentStage == null;
        canBeCompleted |= step.Completes;
        if (isFirst)
            Hold(step);
        AddTutorialStage(step.Suffix, () => RunInStage(Follow(step, isFirst)), () => TutorialPopup.ListenOnNextPress(() => OnPress(step)));
    }

    /// <summary>Sends the analytics event of a press.</summary>
    protected virtual void Report(string stepName) => Analytics.SendTutorialUpgradeClick(Hero, stepName);

    /// <summary>Admits and starts another tutorial once the press has been handled.</summary>
    protected static void HandOver(TutorialName next, View? screen) =>
        MainThread.Enqueue(() =>
        {
            Get<AddTutorialQueueSignal>().Dispatch(next, _ => { });
            Get<AddTutorialRequestSignal>().Dispatch(next, new CircleTutorialShapePoint(screen));
        });

    private IEnumerator<Wait> Follow(HighlightStep step, bool isFirst)
    {
        var screen = Get<PopupManager>().FindScreen();
        Hold(step);
        // A screen is laid out and refreshed at the end of the frame of the press, in which this routine resumes once.
        yield return Wait.Frame;
        for (var missingSeconds = 0f; missingSeconds < MaxSecondsWithoutTarget; )
        {
            yield return Wait.Frame;
            var target = step.FindTarget() is { } found && Interface.IsOnScreen(found) ? found : null;
            missingSeconds = target == null ? missingSeconds + Clock.RealDelta : 0;
            var isLoading = Get<SceneLoader>().IsLoading;
            if (!isLoading && IsCovered(target, screen))
                TutorialPopup.Hide();
            else if (target == null || isLoading || Get<PopupNotifyManager>().IsNoticeImminent)
                Hold(step);
            else if (TutorialPopup.Target != target)
                ShowButton(step, target);
        }
        TutorialPopup.Hide();
        GiveUp(wasLeft: isFirst && ShapePoint?.View is { IsActive: false });
    }

    /// <summary>Whether the player has to close something first.</summary>
    /// <param name="screen">What was in front when the step began.</param>
    private bool IsCovered(SceneObject? target, AbsPopup? screen) =>
        target == null ? Front != TutorialPopup && Front != screen : Interface.IsCovered(target, ignoring: TutorialPopup.Owner);

    /// <summary>Keeps the player from going another way before the control can be shown.</summary>
    private void Hold(HighlightStep step)
    {
        if (step.Blocks)
            TutorialPopup.Hold();
        else
            TutorialPopup.Hide();
    }

    private void ShowButton(HighlightStep step, SceneObject target)
    {
        TutorialPopup.Open(step.Blocks);
        TutorialPopup.UpdateAlphaBackground(step.Blocks ? DimAlpha : 0);
        TutorialPopup.CopySizeAndPosition(step.Shape, target, takesPresses: true);
        TutorialPopup.SetLabel(step.Label, step.Control ?? GameControls.Confirm);
        if (step.Control == null)
            TutorialPopup.AcceptConfirmKey();
        CurrentStage!.NextStage();
    }

    private void OnPress(HighlightStep step)
    {
        var (stepName, target) = (CurrentStage!.StepName, TutorialPopup.Target!);
        TutorialPopup.Hide();
        NextStage();
        if (step.Completes)
            Complete();
        (step.Press ?? target.Get<PressArea>()!.Click)();
        step.Then?.Invoke();
        Report(stepName);
    }

    /// <summary>A lesson that cannot go on counts as completed, because others wait for it.</summary>
    /// <param name="wasLeft">The requesting screen closed before anything was taught, and will ask again.</param>
    private void GiveUp(bool wasLeft)
    {
        DLog.Log($"Tutorial step {CurrentStage!.StepName} has no target and is given up");
        ClearAllStage();
        if (canBeCompleted && !wasLeft)
            Complete();
    }
}
