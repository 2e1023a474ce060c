namespace Vitrail.Battle;

/// <summary>What a character does, as one of several named states.</summary>
public abstract class HeroStateMachine
{
    /// <summary>The character is out of control and takes no input.</summary>
    public abstract bool IsInputBlocked { get; }

    public abstract string GetCurrentStateName();

    /// <summary>A character jumps, and attacks in the air, only so many times before it lands.</summary>
    public abstract void ConsumeJumpCharge(int count);
    public abstract void ConsumeJumpAttack1Charge(int count);
}
