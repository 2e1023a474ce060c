namespace Vitrail.Economy;

/// <summary>Stands in for a video: shows a tip while a window lights up, and closes by itself.</summary>
[StaysOverScreens]
public sealed class AdBreakPopup : AbsPopup<AdBreakParameter>
{
    /// <summary>The share of the break in which the petals light up; the rest shows the whole window.</summary>
    private const float LightingShare = 0.8f;

    [Child]
    private readonly SceneObject window;

    [Child]
    private readonly Label lb_seconds;

    [Child]
    private readonly Label lb_tip;

    [Child]
    private readonly SceneObject lb_reward;

    [Child]
    private readonly Button btn_close;

    private AdBreakParameter? running;
    private float secondsLeft;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    protected override void OnShowPopup(AdBreakParameter parameter)
    {
        (running, secondsLeft) = (parameter, parameter.Seconds);
        var tips = LoadingSceneView.FilterTip();
        lb_tip.Text = tips.ElementAtOrDefault(SharedRandom.Range(0, tips.Length)) ?? "";
        lb_reward.Active = parameter.IsRewarded;
        ShowProgress(parameter.Seconds);
        // An impatient press must not give up the reward.
        Focus.WaitForMainControl(Owner);
    }

    protected override void OnFrame()
    {
        if (running == null)
            return;
        secondsLeft -= Clock.RealDelta;
        if (secondsLeft > 0)
        {
            ShowProgress(running.Seconds);
            return;
        }
        var finished = running;
        running = null;
        Hide();
        finished.OnEnded(true);
    }

    /// <summary>Also runs when a scene change destroys the popup.</summary>
    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        var cancelled = running;
        running = null;
        cancelled?.OnEnded(false);
    }

    private void ShowProgress(float seconds)
    {
        lb_seconds.Text = $"{MathF.Ceiling(secondsLeft)}";
        var petals = window.Children;
        for (var i = 0; i < petals.Count; i++)
            petals[i].Active = seconds - secondsLeft >= seconds * LightingShare * i / petals.Count;
    }
}
