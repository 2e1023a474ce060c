namespace Vitrail.Battle.AI;

/// <summary>The result of ticking a behaviour tree node.</summary>
public enum NodeStatus
{
    Failure = 0,
    Success = 1,
    Running = 2,
    None = 3,
}

/// <summary>Where a developer stops a node.</summary>
[Flags]
public enum Breakpoint
{
    None = 2,
    OnEnter = 4,
    OnExit = 8,
    OnSuccess = 16,
    OnFailure = 32,
}
