namespace Vitrail.Battle.AI;

/// <summary>The delay before an action begins, in seconds.</summary>
public struct StartupTime(float startupTime)
{
    private float time;

    public void Start() => time = 0;

    /// <summary>Advances the timer.</summary>
    public bool IsFnishStartup(float dt) => (time += dt) >= startupTime;
}
