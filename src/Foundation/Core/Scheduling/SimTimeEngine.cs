namespace Vitrail.Foundation;

/// <summary>Calls its observers in steps of one length and catches up after a slow frame.</summary>
public sealed class SimTimeEngine(float timePerFrame)
{
    private readonly ObserverList<SimTimeObserver> observers = new(static (observer, dt) => observer.OnSimTime(dt));

    /// <summary>Game time up to which the clock has stepped. A float would stop growing after some days.</summary>
    private double timeLast = Clock.Time;
    private float scale = 1;

    /// <summary>Slow motion counts as paused too.</summary>
    public bool IsPaused => (int)scale == 0;

    public double Now => Clock.Time;

    public void RegisterSimTimeObserver(SimTimeObserver? observer) => observers.Add(observer);

    public void UnregisterSimTimeObserver(SimTimeObserver? observer) => observers.Remove(observer);

    public void UnregisterAll() => observers.Clear();

    /// <summary>Makes each step longer or shorter. Time that passed during a pause is not caught up.</summary>
    public void ScaleTime(float newScale)
    {
        if (newScale > 0 && IsPaused)
            timeLast = Now;
        scale = newScale;
    }

    public void OnUpdate()
    {
        var step = timePerFrame * scale;
        if (step <= 0)
            return;
        for (var now = Now; timeLast < now; timeLast += step)
            observers.CallAll(step);
    }
}
