using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>A creature's normal attacks.</summary>
/// <param name="Hits">How far into the chain it goes, 1 to 5.</param>
public sealed record Combo(float Range, float Cooldown, int Hits = 1) : Attack(Range, Cooldown)
{
    /// <summary>Ends the pressing when the chain is shorter than declared.</summary>
    private const float MaxSecondsPerHit = 2;

    public override AINode Perform(Archetype owner)
    {
        var isLastHit = new SelfInStateCondition
        {
            checkInComboAttack1 = Hits == 1,
            checkInComboAttack2 = Hits == 2,
            checkInComboAttack3 = Hits == 3,
            checkInComboAttack4 = Hits == 4,
            checkInComboAttack5 = Hits == 5,
        };
        var isInterrupted = Not(new CanInputCondition { allowInputWhenComboAttack = true });
        return Try(Until(FirstOf(isLastHit, isInterrupted), new ComboAttack().While(AtMost(Hits * MaxSecondsPerHit))));
    }
}
