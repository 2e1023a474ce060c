namespace Vitrail.Battle;

/// <summary>The transitions of a knocked-down body that can be blended.</summary>
public enum AnimationMix
{
    UpperToFallLoop = 0,
    FallLoopToLie = 1,
    LieToLieLoop = 2,
    LieLoopToIdle = 3,
}
