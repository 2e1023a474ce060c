/*
 * Sorts entities by kind; BaseTemplate refuses Undefined, the default value.
 */
namespace Vitrail.Battle;

public enum EntityType
{
    Undefined = 0,
    Creature = 1,
    Projectile = 2,
    Obstacle = 3,
}
