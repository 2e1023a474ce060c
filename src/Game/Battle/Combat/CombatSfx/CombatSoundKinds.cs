/*
 * Names events and play methods, which CombatEvent stores as text and parses back.
 */
namespace Vitrail.Battle.CombatSfx;

public enum EventName
{
    BeHit = 0,
    Immune = 1,
}

public enum PlayMethod
{
    Simultaneous = 0,
    StopAndPlay = 1,
}
