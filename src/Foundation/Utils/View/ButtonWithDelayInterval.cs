namespace Vitrail.Foundation;

/// <summary>Disables and greys out the button for a while after a click, to prevent duplicate requests.</summary>
public sealed class ButtonWithDelayInterval : Component
{
    private float timeTracking;

    /// <summary>Seconds of rest.</summary>
    public float timeInterval { get; set; } = 1;

    public bool isCooldown { get; private set; }

    /// <summary>Ends the rest at once.</summary>
    public void OnCooldownDone()
    {
        isCooldown = false;
        Get<Button>()!.SetUsable(true);
    }

    protected override void OnCreated() => Get<Button>()!.Clicked += Rest;

    protected override void OnFrame()
    {
        if (!isCooldown)
            return;
        timeTracking += Clock.RealDelta;
        if (timeTracking >= timeInterval)
            OnCooldownDone();
    }

    private void Rest()
    {
        (isCooldown, timeTracking) = (true, 0);
        Get<Button>()!.SetUsable(false);
    }
}
