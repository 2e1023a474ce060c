/*
 * Supplies conditions for casting that keep no timers, so Update has nothing to do. StateCondition
 * holds the fixed reason text and leaves the test to its subclasses; those for ground, air and
 * jump charge ask their combatant anew at each query.
 */
namespace Vitrail.Battle;

/// <summary>A condition that is one test of the present state.</summary>
public abstract class StateCondition(string reason) : Condition
{
    public abstract bool IsMeet { get; }
    public string Reason => reason;

    public void Update(float dt) { }
}

public sealed class CharacterOnGround(Skills.Character character) : StateCondition("Char is not on ground")
{
    /// <summary>
    /// The field hides the parameter of the same name, so a null character fails on construction
    /// and not at the first query.
    /// </summary>
    private readonly Skills.Character character = character ?? throw new NullReferenceException("Character is null");

    public override bool IsMeet => character.IsOnGround;
}

public sealed class CharacterInTheAir(Skills.Character character) : StateCondition("Char is not in the air")
{
    private readonly Skills.Character character = character ?? throw new NullReferenceException("Character is null");

    public override bool IsMeet => !character.IsOnGround;
}

public sealed class MainCharacterIsAliveCondition() : StateCondition("Main char is not alive")
{
    public override bool IsMeet => false;
}

public sealed class HeroHasEnoughJumpChargeCondition(Hero hero) : StateCondition("Hero does not have enough jump charge")
{
    public override bool IsMeet => hero.HasEnoughJumpCharge();
}
