namespace Vitrail.Battle.AI;

/// <summary>When a service does its work. "AfterExcute": once, after the first step of its node.</summary>
public enum ProcessPhase
{
    OnEnter = 0,
    OnExit = 1,
    AfterExcute = 2,
}
