/*
 * Compares the end time stored under a key with the agent's lifetime. The two sealed classes are
 * exact opposites: one holds from the end time on, the other until then.
 */
namespace Vitrail.Battle.AI;

/// <summary>Tests a cooldown; one that was never set has ended.</summary>
public abstract class CooldownStateConstraint(bool holdsWhenEnded) : Constraint
{
    [EditorLabel("Key")]
    public string key = BlackboardKey.SELF;

    /// <summary>
    /// With an end time of 12, the cooldown has already ended at a lifetime of exactly 12.
    /// </summary>
    protected override bool Evaluate(AIAgent agent, AINode node, float dt) =>
        (agent.CooldownStore(node, key).GetValue<float>(key) <= agent.LifeTime) == holdsWhenEnded;
}

[AddConstraintMenu("CooldownConstraint")]
public sealed class CooldownConstraint() : CooldownStateConstraint(holdsWhenEnded: true);

[AddConstraintMenu("NotFinishCooldownConstraint")]
public sealed class NotFinishCooldownConstraint() : CooldownStateConstraint(holdsWhenEnded: false);
