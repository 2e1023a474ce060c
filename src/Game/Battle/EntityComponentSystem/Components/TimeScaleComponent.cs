namespace Vitrail.Battle;

/// <summary>How fast time passes for one entity. Pauses nest.</summary>
public sealed class TimeScaleComponent(float timeScale) : IComponent
{
    private readonly float originalTimeScale = timeScale;
    private int pauseCount;

    public float TimeScale { get; private set; } = timeScale;

    public bool IsPaused => pauseCount > 0;

    /// <summary>One pause is in force, not several.</summary>
    public bool IsFirstPause => pauseCount == 1;

    public void Pause() => pauseCount++;

    public void Unpause() => pauseCount = Math.Max(0, pauseCount - 1);

    public void ChangeTimeScaleTo(float value) => TimeScale = value;

    public void ReturnToOriginalTimeScale() => TimeScale = originalTimeScale;
}
