/*
 * Tells hits from immunity; CombatEvent stores the member's name, not its number.
 */
namespace Vitrail.Battle.CombatSfx;

public enum EventName
{
    BeHit = 0,
    Immune = 1,
}
