/*
 * Moves a stored end time valuePerHit seconds earlier in a tick that finds a hit. The hit flag is
 * started along with the node, before any entry.
 */
namespace Vitrail.Battle.AI;

[AddServiceMenu("DecreaseCooldownWhenBeHitService")]
public sealed class DecreaseCooldownWhenBeHitService : Service
{
    public string stateName = BlackboardKey.DEFAULT;

    /// <summary>Seconds. Several hits between two ticks count once.</summary>
    public float valuePerHit;

    private readonly HitFlag hit = new();

    public override string Title => $"Decrease {stateName} {valuePerHit}s/hit";

    public override void OnStart(AIAgent agent, AINode node) => hit.Start(agent);

    /// <summary>
    /// Hits taken before this entry don't count.
    /// </summary>
    public override void OnEnter(AIAgent agent, AINode node) => hit.Clear();

    public override void OnExecute(AIAgent agent, AINode node, float dt)
    {
        // An end time of 12 with 3 per hit becomes 9; with 2 it would stop at 0.
        if (hit.Take())
            agent.AiBlackboard.SetValue(MathF.Max(agent.EndTimeOf(stateName) - valuePerHit, 0), stateName);
    }
}
