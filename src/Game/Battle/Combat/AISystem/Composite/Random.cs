/*
 * Asks Choose for a child on entry and keeps to it until exit, which also forces that child to
 * end.
 */
namespace Vitrail.Battle.AI;

/// <summary>Runs one of its enabled children; succeeds when there is none.</summary>
[AddNodeMenu("Composite/Random")]
public class Random : Composite
{
    private AINode? chosenChild;

    protected sealed override void OnEnter(AIAgent agent) => chosenChild = Choose(agent);

    protected sealed override NodeStatus OnExecute(AIAgent agent, float dt) => chosenChild?.Run(agent, dt) ?? NodeStatus.Success;

    protected override void OnExit(AIAgent agent) => chosenChild?.ForceExit(agent);

    protected virtual AINode? Choose(AIAgent agent)
    {
        // The index counts enabled children only: with A, a disabled B and C, index 1 passes over
        // B and returns C.
        var index = SharedRandom.Range(0, children.Count(child => child.Enable));
        foreach (var child in children)
            if (child.Enable && index-- == 0)
                return child;
        return null;
    }
}
