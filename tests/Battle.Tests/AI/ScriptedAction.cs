namespace Vitrail.Game.Tests.Trees;

using Vitrail.Battle.AI;

/// <summary>Answers with the next letter of its script (S, F, R, or ! to throw), and repeats the last one.</summary>
public sealed class ScriptedAction(string script, List<string>? trace = null) : Action
{
    public int Runs { get; private set; }

    protected override void OnEnter(AIAgent agent) => trace?.Add("enter");

    protected override void OnExit(AIAgent agent) => trace?.Add("exit");

    protected override void OnExitByConstraint(AIAgent agent) => trace?.Add("cut");

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        trace?.Add("execute");
        return script[Math.Min(Runs++, script.Length - 1)] switch
        {
            'S' => NodeStatus.Success,
            'F' => NodeStatus.Failure,
            'R' => NodeStatus.Running,
            _ => throw new InvalidOperationException("scripted fault"),
        };
    }
}
