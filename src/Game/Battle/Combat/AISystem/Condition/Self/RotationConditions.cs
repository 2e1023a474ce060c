namespace Vitrail.Battle.AI;

/// <summary>Compares the size of the body's angle in the plane of play with a limit.</summary>
public abstract class RotationCondition(PositionYComparerType comparer) : Condition
{
    /// <summary>Degrees.</summary>
    public RandomValue rotateZ = new();

    public override bool Evaluate(AIAgent agent, float dt) =>
        comparer.Holds(MathF.Abs(agent.Movement.Transform.LocalEuler.Z), rotateZ.GetValue());

    protected override void OnEnter(AIAgent agent) => rotateZ.GenerateValue();
}

[AddNodeMenu("Condition/RotationHigherThanCondition")]
public sealed class RotationHigherThanCondition() : RotationCondition(PositionYComparerType.Higher);

[AddNodeMenu("Condition/RotationLowerThanCondition")]
public sealed class RotationLowerThanCondition() : RotationCondition(PositionYComparerType.Lower);
