namespace Vitrail.Foundation;

/// <summary>Hides itself automatically.</summary>
public sealed class AutoHideView : Component
{
    private float delay;
    private bool started;

    /// <summary>The given number of seconds from now, counted while the object can be seen.</summary>
    public void Init(float seconds) => (delay, started) = (seconds, true);

    protected override void OnFrame()
    {
        if (!started)
            return;
        delay -= Clock.Delta;
        if (delay >= 0)
            return;
        started = false;
        Owner.Active = false;
    }
}
