namespace Vitrail.Battle.AI;

/// <summary>
/// Passes for every second fighter of a queue before the target, as long as fewer stand beyond the target than ahead of it. So those who decide
/// at once don't all change sides.
/// </summary>
[AddNodeMenu("Condition/FlankOpenCondition")]
public sealed class FlankOpenCondition : Condition
{
    /// <summary>Allies further from the target don't count.</summary>
    public float range = 5;

    public override bool Evaluate(AIAgent agent, float dt)
    {
        if (agent.TargetMovement is not { Position.X: var x })
            return false;
        var own = agent.Movement.Position.X - x;
        var surplus = 0;
        foreach (var ally in agent.Team)
        {
            if (!agent.IsAlly(ally))
                continue;
            var place = ally.GetComponent<MovementComponent>()!.Position.X - x;
            if (MathF.Abs(place) > range)
                continue;
            if (place > 0 != own > 0)
                surplus--;
            else if ((MathF.Abs(place), ally.UniqueId).CompareTo((MathF.Abs(own), agent.Self.UniqueId)) < 0)
                surplus++;
        }
        return surplus > 0 && surplus % 2 == 1;
    }
}
