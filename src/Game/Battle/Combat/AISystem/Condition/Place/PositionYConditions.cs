/*
 * Checks a height against a limit that is drawn on entry. The base class picks whose height is
 * measured, and the two sealed classes only supply the direction of the comparison.
 */
namespace Vitrail.Battle.AI;

/// <summary>Compares the world height of the combatant or its target with a limit.</summary>
public abstract class PositionYCondition(PositionYComparerType comparer) : Condition
{
    public RandomValue positionY = 1.5f;
    public Target target;

    /// <summary>
    /// A missing target fails the pattern, so the higher and the lower variant both return false
    /// then; neither is the plain negation of the other.
    /// </summary>
    public override bool Evaluate(AIAgent agent, float dt) =>
        (target == Target.Self ? agent.Movement : agent.TargetMovement) is { } measured
        && comparer.Holds(measured.Position.Y, positionY.GetValue());

    protected override void OnEnter(AIAgent agent) => positionY.GenerateValue();
}

[AddNodeMenu("Condition/PositionYHigherThanCondition")]
public sealed class PositionYHigherThanCondition() : PositionYCondition(PositionYComparerType.Higher);

[AddNodeMenu("Condition/PositionYLowerThanCondition")]
public sealed class PositionYLowerThanCondition() : PositionYCondition(PositionYComparerType.Lower);
