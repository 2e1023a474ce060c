namespace Vitrail.Foundation;

/// <summary>Called for every step of a game loop; the time is in seconds.</summary>
public interface SimTimeObserver
{
    void OnSimTime(float dt);
}

/// <summary>Called with bounded steps of frame time.</summary>
public interface ViewPhysicsTimeObserver
{
    void OnViewPhysicsTime(float dt);
}

/// <summary>Called once per frame.</summary>
public interface ViewFrameTimeObserver
{
    void OnViewFrameTime(float dt);
}

/// <summary>Called for each whole tick of its own interval.</summary>
public interface ClockTimeObserver
{
    void OnViewClockTime(float dt);
}
