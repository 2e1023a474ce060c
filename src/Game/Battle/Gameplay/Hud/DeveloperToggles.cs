/*
 * Lists choices as numbered enums: kinds of fighter, parts of the battle interface, colours and
 * cloud environments.
 */
namespace Vitrail.Battle;

public enum DevToolToggleEntityType
{
    CHARACTER = 0,
    MONSTER = 1,
    BOSS = 2,
    PET = 3,
}

public enum DevToolToggleUIGameplayType
{
    CONTROLLER = 0,
    TOPRIGHT = 1,
    PLAYERANDBOSSINFO = 2,
}

public enum DevToolColor
{
    DEFAULT = 0,
    RED = 1,
    GREEN = 2,
    BLUE = 3,
}

public enum CloudEnvironmentType
{
    AndroidFree = 0,
    AndroidPaid = 1,
    Development = 2,
}
