namespace Vitrail.Battle;

/// <summary>How a clip starts.</summary>
public enum PlayMethod
{
    Play = 0,
    ForcePlay = 1,
    Crossfade = 2,
    Queue = 3,
    CrossfadeQueued = 4,
}
