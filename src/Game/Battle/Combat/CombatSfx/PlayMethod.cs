/*
 * Lists the play methods, which CombatEvent keeps by name and parses back.
 */
namespace Vitrail.Battle.CombatSfx;

public enum PlayMethod
{
    Simultaneous = 0,
    StopAndPlay = 1,
}
