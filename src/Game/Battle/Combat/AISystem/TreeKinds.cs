namespace Vitrail.Battle.AI;

public enum AIPhase
{
    Phase1 = 0,
    Phase2 = 1,
    Phase3 = 2,
    Phase4 = 3,
}

public enum AggressiveLevel
{
    LOW = 0,
    MEDIUM = 1,
    HIGH = 2,
}

/// <summary>Seen from where the creature looks.</summary>
public enum Side
{
    All = 0,
    InFrontOf = 1,
    Behind = 2,
}

/// <summary>A part of the view.</summary>
public enum Pivot
{
    Left = 0,
    Center = 1,
    Right = 2,
}

public enum Target
{
    Self = 0,
    Opponent = 1,
}

public enum TargetGroup
{
    OPPONENT_TEAM = 0,
    TEAM = 1,
}

public enum VerticalType
{
    All = 0,
    Up = 1,
    Down = 2,
}

public enum PositionYComparerType
{
    Higher = 0,
    Lower = 1,
}

/// <summary>When a service does its work. "AfterExcute": once, after the first step of its node.</summary>
public enum ProcessPhase
{
    OnEnter = 0,
    OnExit = 1,
    AfterExcute = 2,
}

public enum SetCooldownType
{
    Reset = 0,
    IncreaseIfSmallerThan = 1,
    Decrease = 2,
}

public enum ValueType
{
    Int = 0,
    Float = 1,
}

public enum LogLevel
{
    Info = 0,
    Warning = 1,
    Error = 2,
}
