/*
 * Gives the kinds of action fixed numbers, so that a new member can't shift the others; action
 * classes such as AnimationAction pass their kind to the constructor of BaseAction.
 */
namespace Vitrail.Battle;

/// <summary>What an event of a skill does.</summary>
public enum ActionType
{
    CastProjectile = 0,
    Impact = 1,
    Jump = 2,
    Dash = 3,
    Camera = 4,
    Vfx = 5,
    Modifier = 6,
    Animation = 7,
    CastEnemySkill = 8,
    Teleport = 9,
    FacingDirection = 10,
    DashTowardTarget = 11,
    JumpTowardTarget = 12,
    AddModifierToTarget = 13,
    SpawnCharacter = 14,
    Rotation = 15,
    ResourceConsumption = 16,
    Timer = 17,
    Sound = 18,
    PassiveSkillOnOff = 19,
    DistanceTracker = 20,
    EventRandom = 21,
    AutoCast = 22,
    ScaleStatSkill = 23,
    SceneObjectOnOff = 24,
}
