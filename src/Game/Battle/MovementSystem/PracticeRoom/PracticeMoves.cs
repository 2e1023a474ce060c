namespace Vitrail.Battle;

/// <summary>How the hero of the practice room moves: units and seconds.</summary>
public sealed record PracticeMoves
{
    public float RunSpeed { get; init; } = 6;
    public float JumpHeight { get; init; } = 2.5f;
    public float SecondJumpHeight { get; init; } = 2;
    public float TimeToPeak { get; init; } = 0.34f;
    public float TimeToGround { get; init; } = 0.3f;
    public float DashDistance { get; init; } = 3.6f;
    public float DashTime { get; init; } = 0.22f;

    /// <summary>From the end of one dash to the next.</summary>
    public float DashPause { get; init; } = 0.12f;

    /// <summary>How long a press waits for the moment when it can be done.</summary>
    public float InputBufferTime { get; init; } = 0.15f;

    /// <summary>How long after an edge one can still jump from it.</summary>
    public float EdgeTime { get; init; } = 0.1f;

    /// <summary>How long the hero stays down after a blow, rolling included.</summary>
    public float LyingTime { get; init; } = 0.7f;

    public float GetUpTime { get; init; } = 0.5f;
}
