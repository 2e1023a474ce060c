namespace Vitrail.Foundation;

/// <summary>A way through space that designers write: x, y and z over the seconds.</summary>
public sealed class AnimationCurveContainer
{
    public Curve[] xyzCurves = [];
}
