/*
 * Searches from the owner's position and facing instead of the pet's. Evaluate keeps the find, and
 * OnExit publishes it as the pet's own target once the node has succeeded.
 */
namespace Vitrail.Battle.AI;

/// <summary>For pets: finds a target on the side that the owner faces.</summary>
[AddNodeMenu("Condition/FoundTargetInFrontOfOwnerCondition")]
public sealed class FoundTargetInFrontOfOwnerCondition : TargetSearchCondition
{
    private static readonly Vector2 SearchBox = new(999, 20);

    private Entity? target;

    /// <summary>
    /// A combatant without a PetOwnerComponent has no owner to search from, so the condition fails.
    /// </summary>
    public override bool Evaluate(AIAgent agent, float dt) =>
        (target = agent.Self.GetComponent<PetOwnerComponent>() is { } pet ? FindInFrontOf(pet.Owner, agent.World) : null) != null;

    protected override void OnExit(AIAgent agent)
    {
        if (Status == NodeStatus.Success)
            Publish(agent, target);
    }

    /// <summary>
    /// Takes the first candidate in view, in list order, that is also inside the box ahead of the
    /// owner; no distances are compared here.
    /// </summary>
    private Entity? FindInFrontOf(Entity owner, PromiseWorld world) =>
        BattleUtils
            .FindAllTarget(owner, world, viewRange, _targetInfo)
            .Find(candidate =>
                BattleUtils.IsTargetInRange(owner, candidate, Vector2.Zero, SearchBox, checkTargetInFrontOf: true, VerticalType.All)
            );
}
