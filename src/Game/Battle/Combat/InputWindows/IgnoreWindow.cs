namespace Vitrail.Battle;

/// <summary>A span in which input is ignored.</summary>
public sealed class IgnoreWindow(float start, float end)
{
    public bool IsIgnore(float time) => start <= time && time <= end;

    public float Start() => start;

    public float End() => end;
}
