/*
 * Tells what caused a spawn; the default value is Hero.
 */
namespace Vitrail.Battle;

public enum SpawnSource
{
    Hero = 0,
    Dungeon_System = 1,
    Skill = 2,
    MimicSystem = 3,
    BloodParticle = 4,
    PowerUpRune = 5,
}
