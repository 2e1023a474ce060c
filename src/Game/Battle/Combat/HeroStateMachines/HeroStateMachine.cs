namespace Vitrail.Battle;

/// <summary>What a character does, as one of several named states.</summary>
public abstract class HeroStateMachine
{
    /// <summary>The character is out of control and takes no input.</summary>
    public abstract bool IsInputBlocked { get; }

    public abstract string GetCurrentStateName();
}
