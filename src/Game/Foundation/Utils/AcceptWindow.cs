namespace Vitrail.Foundation;

/// <summary>A span of seconds, both ends included, whose start can be moved for a while.</summary>
public class AcceptWindow(float start, float end)
{
    private float start = start;
    private readonly float originalStart = start;

    public virtual bool IsAccept(float time) => start <= time && time <= end;
    public virtual float Start() => start;
    public virtual float End() => end;

    /// <summary>Each call adds to those before it.</summary>
    public virtual void StartSoonerBy(float value) => start -= value;
    public virtual void ReturnToOriginalValue() => start = originalStart;
}
