/*
 * Two enums with explicit values: three loop phases, two execution modes.
 */
namespace Orvik;

public enum GameLoopType
{
    Update = 0,
    LateUpdate = 1,
    Draw = 2,
}

public enum ExecutionType
{
    Synchronous = 0,
    Asynchronous = 1,
}
