namespace Vitrail.Battle.AI;

/// <summary>Passes when a cooldown has ended. It always reads the agent's blackboard, for the key "self" too.</summary>
[AddNodeMenu("Condition/CooldownCondition")]
public sealed class CooldownCondition : Condition
{
    [EditorLabel("Key")]
    public string key = BlackboardKey.SELF;

    /// <summary>Passes so many seconds early.</summary>
    public float cdToPass;

    public override string Title => string.IsNullOrEmpty(key) ? base.Title : key;

    public override bool Evaluate(AIAgent agent, float dt) => agent.LifeTime >= agent.EndTimeOf(key) - cdToPass;
}
