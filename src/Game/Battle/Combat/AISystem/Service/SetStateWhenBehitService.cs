namespace Vitrail.Battle.AI;

/// <summary>Also reacts to a hit taken before the node was entered.</summary>
[AddServiceMenu("SetStateWhenBehitService")]
public sealed class SetStateWhenBehitService : SetStateWhenService
{
    private readonly HitFlag hit = new();

    public override void OnStart(AIAgent agent, AINode node) => hit.Start(agent);

    protected override bool HasHappened(AIAgent agent) => hit.Take();
}
