namespace Vitrail.Battle;

/// <summary>The battle's clock, which star rules, results and reports read.</summary>
public sealed class DungeonTimerSystem : EntitySystemWithTime
{
    private float timeElapsed;

    public bool enable { get; set; } = true;

    public override void Process(float deltaTime)
    {
        if (enable)
            timeElapsed += deltaTime;
    }

    /// <summary>Adds the time even while the timer is disabled.</summary>
    public void OverrideSetDeltaTime(float deltaTime) => timeElapsed += deltaTime;

    public void SetEnable(bool value) => enable = value;

    /// <summary>Seconds.</summary>
    public float GetTimeElapsed() => timeElapsed;
}
