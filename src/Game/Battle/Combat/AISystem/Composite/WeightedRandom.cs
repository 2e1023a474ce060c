namespace Vitrail.Battle.AI;

/// <summary>
/// Chooses a child by weight. Weights are probabilities: what they leave below 1 is the chance that no child runs. The
/// children are started anew on every entry.
/// </summary>
[AddNodeMenu("Composite/Weighted Random")]
public sealed class WeightedRandom : Random
{
    public override string Title => "Weighted Random";

    protected override void OnStart(AIAgent agent) => Status = NodeStatus.None;

    protected override void OnExit(AIAgent agent)
    {
        base.OnExit(agent);
        foreach (var child in children)
            child.ForceExit(agent);
    }

    protected override AINode? Choose(AIAgent agent)
    {
        foreach (var child in children)
            child.Start(agent);
        var draw = SharedRandom.Range(0f, 1f);
        foreach (var child in children)
        {
            var weight = child.GetWeightFromKey ? agent.AiBlackboard.GetValue<float>(child.KeyGetWeight) : child.Weight;
            if (draw < weight)
                return child;
            draw -= weight;
        }
        return null;
    }
}
