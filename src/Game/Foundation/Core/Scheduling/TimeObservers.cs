namespace Vitrail.Foundation;

/// <summary>Hears every step of a game loop; the time is in seconds.</summary>
public interface SimTimeObserver
{
    void OnSimTime(float dt);
}

/// <summary>Hears bounded steps of frame time.</summary>
public interface ViewPhysicsTimeObserver
{
    void OnViewPhysicsTime(float dt);
}

/// <summary>Hears every frame once.</summary>
public interface ViewFrameTimeObserver
{
    void OnViewFrameTime(float dt);
}

/// <summary>Hears each whole tick of a size of its own.</summary>
public interface ClockTimeObserver
{
    void OnViewClockTime(float dt);
}
