/*
 * Numbers the kinds by which a request names itself, as BlastRequest does with Blast.
 */
namespace Vitrail.Battle;

/// <summary>The kinds of movement request.</summary>
public enum RequestType
{
    Run = 0,
    Dash = 1,
    StationaryJump = 2,
    MovingJump = 3,
    Fall = 4,
    ChangeMovingDirection = 5,
    Blast = 6,
    Move = 7,
    Teleport = 8,
    Vibration = 9,
}
