/*
 * Two outcome enums, for battle and stage, both defaulting to Undefined.
 */
namespace Vitrail.Battle;

public enum DungeonResult
{
    Undefined = 0,
    Completed = 1,
    Failed = 2,
}

public enum StageResult
{
    Undefined = 0,
    Completed = 1,
    Failed = 2,
}
