/*
 * Names three kinds of damage, with numbers that don't depend on member order.
 */
namespace Vitrail.Battle;

public enum DamageType
{
    Physical = 0,
    Magical = 1,
    Pure = 2,
}
