namespace Vitrail.Lobby;

/// <summary>
/// A tutorial of <see cref="HighlightStep"/>s. The mask is up only while the step's control can be seen: it makes way for a notice or a
/// loading screen that covers the control, and the tutorial gives up if the control does not appear.
/// </summary>
public abstract class HighlightTutorial(TutorialName name, TutorialManager manager) : BaseTutorial(name, manager)
{
    private bool canBeCompleted;

    protected virtual float MaxSecondsWithoutTarget => 3;

    /// <summary>The open popup of a type, or null.</summary>
    protected static T? Shown<T>()
        where T : AbsPopup => Get<PopupManager>().GetPopupShow<T>();

    protected void Add(HighlightStep step)
    {
        var isFirst = CurrentStage == null;
        canBeCompleted |= step.Completes;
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
        // A screen is laid out and refreshed at the end of the frame of the press, in which this routine resumes once.
        yield return Wait.Frame;
        for (var missingSeconds = 0f; missingSeconds < MaxSecondsWithoutTarget; )
        {
            yield return Wait.Frame;
            var target = step.FindTarget() is { } found && Interface.IsOnScreen(found) ? found : null;
            missingSeconds = target == null ? missingSeconds + Clock.RealDelta : 0;
            if (target == null || MustMakeWay(target))
                TutorialPopup.Hide();
            else if (TutorialPopup.Target != target)
                ShowButton(step, target);
        }
        GiveUp(wasLeft: isFirst && ShapePoint?.View is { IsActive: false });
    }

    private bool MustMakeWay(SceneObject target) =>
        Interface.IsCovered(target, ignoring: TutorialPopup.Owner)
        || Get<SceneLoader>().IsLoading
        || Get<PopupNotifyManager>().IsNoticeImminent;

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

    /// <summary>A lesson that cannot go on, or that the player has left, counts as completed, because others wait for it.</summary>
    /// <param name="wasLeft">The requesting screen closed before anything was taught, and will ask again.</param>
    private void GiveUp(bool wasLeft)
    {
        DLog.Log($"Tutorial step {CurrentStage!.StepName} has no target and is given up");
        ClearAllStage();
        if (canBeCompleted && !wasLeft)
            Complete();
    }
}
