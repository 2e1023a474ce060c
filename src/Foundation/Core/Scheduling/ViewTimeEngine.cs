/*
 * Measures the time since its last update and hands it to three observer lists in a fixed order:
 * physics steps, the whole frame, then clock ticks. Each clock observer is wrapped in a record
 * that keeps its own unspent time, so one frame may bring it several ticks or none. The first
 * update also covers the time since construction.
 */
namespace Vitrail.Foundation;

/// <summary>Follows the frames as they come: bounded physics steps, the frame itself, and ticks of any size.</summary>
public sealed class ViewTimeEngine(float timePerFrame)
{
    /// <summary>Frame time beyond this many physics steps is dropped.</summary>
    private const int MAX_PHYS_FRAMES_PER_VIEW_FRAME = 5;

    private readonly ObserverList<ViewPhysicsTimeObserver> physTimeObservers = new(static (observer, dt) => observer.OnViewPhysicsTime(dt));
    private readonly ObserverList<ViewFrameTimeObserver> frameTimeObservers = new(static (observer, dt) => observer.OnViewFrameTime(dt));
    private readonly ObserverList<ViewClockTimeObserver> clockTimeObservers = new(static (record, dt) => record.Pass(dt));
    private double timeLast = Clock.Time;

    public double Now => Clock.Time;

    public void RegisterPhysicsTimeObserver(ViewPhysicsTimeObserver? observer) => physTimeObservers.Add(observer);

    public void UnregisterPhysicsTimeObserver(ViewPhysicsTimeObserver? observer) => physTimeObservers.Remove(observer);

    public void RegisterFrameTimeObserver(ViewFrameTimeObserver? observer) => frameTimeObservers.Add(observer);

    public void UnregisterFrameTimeObserver(ViewFrameTimeObserver? observer) => frameTimeObservers.Remove(observer);

    /// <summary>Observers of one tick size tick together, the first one at whole multiples of the size.</summary>
    public void RegisterClockTimeObserver(ClockTimeObserver? observer, float tickSize)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(tickSize);
        // An observer that is already registered keeps its old tick size; unregister it first to
        // change that.
        if (observer == null || RecordOf(observer) != null)
            return;
        // Copying the unspent time of a record with the same size keeps both in step. Without one,
        // the remainder of the clock is used: at 10.3 s with a size of 0.5 it is 0.3, so the first
        // tick comes 0.2 s later, at 10.5.
        var accumulator = clockTimeObservers.Find(record => record.TickSize == tickSize)?.Accumulator ?? (float)(timeLast % tickSize);
        clockTimeObservers.Add(new(observer, tickSize, accumulator));
    }

    public void UnregisterClockTimeObserver(ClockTimeObserver? observer) => clockTimeObservers.Remove(RecordOf(observer));

    public void UnregisterAll()
    {
        physTimeObservers.Clear();
        frameTimeObservers.Clear();
        clockTimeObservers.Clear();
    }

    public void OnUpdate()
    {
        var dt = (float)(Now - timeLast);
        timeLast = Now;

        var remaining = dt;
        // With steps of 0.033, a frame of 0.1 s gives three full steps and one of about 0.001. A
        // frame of 0.5 s stops after five, about 0.165 s, while the other two lists still get all
        // of it.
        for (var i = 0; i < MAX_PHYS_FRAMES_PER_VIEW_FRAME && remaining > 0; i++)
        {
            physTimeObservers.CallAll(MathF.Min(remaining, timePerFrame));
            remaining -= timePerFrame;
        }
        frameTimeObservers.CallAll(dt);
        clockTimeObservers.CallAll(dt);
    }

    private ViewClockTimeObserver? RecordOf(ClockTimeObserver? observer) => clockTimeObservers.Find(record => record.Observer == observer);
}

/// <summary>An observer with its tick size and the time not yet spent on ticks, in seconds.</summary>
public sealed class ViewClockTimeObserver(ClockTimeObserver observer, float tickSize, float accumulator)
{
    public ClockTimeObserver Observer { get; set; } = observer;
    public float TickSize { get; set; } = tickSize;
    public float Accumulator { get; set; } = accumulator;

    internal void Pass(float dt)
    {
        Accumulator += dt;
        while (Accumulator >= TickSize)
        {
            // Subtracted before the call, so a tick whose observer throws is spent and not
            // repeated in the next frame.
            Accumulator -= TickSize;
            Observer.OnViewClockTime(TickSize);
        }
    }
}
