/*
 * Tells a clip that ran its length from one cut short by a new play of the same clip.
 */
namespace Vitrail.Battle;

public enum AnimationEndReason
{
    EndOfLifeCycle = 0,
    ForceStop = 1,
}
