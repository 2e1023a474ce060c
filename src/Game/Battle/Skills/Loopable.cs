namespace Vitrail.Battle;

/// <summary>The work of one event of a skill, done over some frames. Its skill steps it until it is finished.</summary>
public interface Loopable
{
    /// <summary>The skill drops the element without another step.</summary>
    bool IsFinished { get; }

    /// <summary>The normal end of the skill interrupts the element as well, not only an interruption.</summary>
    bool EndsWithSkill => false;

    void Update(float dt);
    void LateUpdate(float dt);
    void Interrupt();

    /// <summary>The caster landed.</summary>
    void OnCharacterGround() { }
}
