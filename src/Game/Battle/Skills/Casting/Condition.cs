namespace Vitrail.Battle;

/// <summary>What must hold for a skill to be cast.</summary>
public interface Condition
{
    bool IsMeet { get; }

    /// <summary>Why the condition doesn't hold.</summary>
    string Reason { get; }
    void Update(float dt);
}
