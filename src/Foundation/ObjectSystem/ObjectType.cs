namespace Vitrail.Foundation.ObjectSystem;

public enum ObjectType
{
    Undefined = 0,
    Hero = 1,
    Pet = 2,
    Monster = 3,
    Boss = 4,
    Clone = 5,
    Projectile = 6,
    Trap = 7,
    Background = 8,
    Midground = 9,
    Foreground = 10,
    Item = 11,
    Powerup = 12,
    Obstacle = 13,
}
