namespace Vitrail.Battle;

/// <summary>A span in seconds since a skill or state began; both ends belong to it.</summary>
public class AcceptWindow(float start, float end)
{
    protected readonly float originalStart = start;
    protected readonly float end = end;
    private float start = start;

    public bool IsAccept(float time) => Start() <= time && time <= End();

    public virtual float Start() => start;

    public virtual float End() => end;

    /// <summary>Opens the window earlier, each time by so much more.</summary>
    public virtual void StartSoonerBy(float value) => start -= value;

    public virtual void ReturnToOriginalValue() => start = originalStart;
}
