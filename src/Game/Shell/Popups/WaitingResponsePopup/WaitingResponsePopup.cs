/*
 * Keeps the popup open from the request until the hide signal, which the mediator forwards as
 * OnReceiveResponse. The container stays inactive until the delay has run out, and once visible it
 * remains for at least MinTimeToShow. OnFrame advances these timers in real time and retries the
 * closing after a response.
 */
namespace Vitrail.Shell;

/// <summary>Blocks input while a response is pending, and becomes visible if that takes long.</summary>
[StaysOverScreens]
public sealed class WaitingResponsePopup : AbsPopup<ShowWaitingResponsePopupParameter>
{
    private const float DELAY_TO_SHOW = 0.5f;

    /// <summary>Seconds of the countdown that pass before it can be seen.</summary>
    private const float minTimeToShowTimeout = 2;

    [Child]
    private readonly SceneObject container;

    [Child]
    private readonly Label timeoutLabel;

    private ShowWaitingResponsePopupParameter shown = new();
    private float delay,
        visibleFor,
        timeoutTimer;
    private bool severResponse;

    protected override bool EnableBack => false;

    /// <summary>
    /// A response that comes before the container appears closes the popup at once; otherwise the
    /// minimum time must pass first.
    /// </summary>
    private bool IsOver => !container.Active || (severResponse && visibleFor >= shown.MinTimeToShow);

    /// <summary>The response has arrived.</summary>
    public void OnReceiveResponse()
    {
        severResponse = true;
        CheckHide();
    }

    /// <summary>
    /// The instance is reused, so each showing has to reset the state left by the last one.
    /// </summary>
    protected override void OnShowPopup(ShowWaitingResponsePopupParameter parameter)
    {
        shown = parameter;
        severResponse = false;
        visibleFor = 0;
        delay = parameter.Instance ? 0 : DELAY_TO_SHOW;
        timeoutTimer = parameter.Timeout;
        container.Active = false;
        timeoutLabel.Owner.Active = false;
    }

    protected override void OnFrame()
    {
        if (!container.Active && (delay -= Clock.RealDelta) <= 0)
            container.Active = true;
        else if (container.Active)
            visibleFor += Clock.RealDelta;
        if (shown.ShowTimeout)
            CountDown();
        if (severResponse)
            CheckHide();
    }

    private void CountDown()
    {
        timeoutTimer = MathF.Max(0, timeoutTimer - Clock.RealDelta);
        timeoutLabel.Text = $"{(int)timeoutTimer}s";
        // With a timeout of 10 the label appears once 8 seconds or less remain, so quick replies
        // show no countdown.
        timeoutLabel.Owner.Active = timeoutTimer <= shown.Timeout - minTimeToShowTimeout;
    }

    private void CheckHide()
    {
        if (IsOver)
            Hide();
    }
}

public sealed class WaitingResponsePopupMediator : Mediator<WaitingResponsePopup>
{
    [Inject]
    private HideWaitingResponsePopupSignal HideWaitingResponsePopupSignal { get; set; }

    protected override void OnRegister() => Listen(HideWaitingResponsePopupSignal, OnResponse);

    private void OnResponse()
    {
        // The signal may also arrive while the popup is closed, and is then ignored.
        if (view.IsActive)
            view.OnReceiveResponse();
    }
}
